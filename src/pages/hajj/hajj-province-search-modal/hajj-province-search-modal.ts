/*
 * Lets the user search provinces by name by wiring the addressing service to the shared region
 * picker, which gets the list and shows it.
 */
import { Component, inject } from '@angular/core';
import { HajjAddressingService } from '../../../providers/hajj/hajj-addressing-service';
import { SearchList } from '../../../providers/lists/search-list';
import { RegionPickerComponent } from '../region-picker/region-picker';

@Component({
  selector: 'app-hajj-province-search-modal',
  imports: [RegionPickerComponent],
  template: `<hajj-region-picker title="Provinsi" placeholder="Cari provinsi berdasarkan nama" [list]="provinces" />`,
})
export default class HajjProvinceSearchModalPage {
  private readonly addressingService = inject(HajjAddressingService);

  /**
   * Each search asks the service with the current key, and no parent region narrows it.
   */
  protected readonly provinces = new SearchList((key) => this.addressingService.getProvinces({ key }, true));
}
