/*
 * Searches telephone area codes by code or area. The region picker does all the displaying; this
 * modal only supplies the texts and the list.
 */
import { Component, inject } from '@angular/core';
import { HajjAddressingService } from '../../../providers/hajj/hajj-addressing-service';
import { SearchList } from '../../../providers/lists/search-list';
import { RegionPickerComponent } from '../region-picker/region-picker';

@Component({
  selector: 'app-hajj-phone-area-code-search-modal',
  imports: [RegionPickerComponent],
  template: `<hajj-region-picker
    title="Kode Nomor Telepon"
    placeholder="Cari berdasarkan kode atau area"
    [list]="areaCodes"
  />`,
})
export default class HajjPhoneAreaCodeSearchModalPage {
  private readonly addressingService = inject(HajjAddressingService);

  /**
   * What is typed goes to the service as `key`, so the matching isn't done here.
   */
  protected readonly areaCodes = new SearchList((key) => this.addressingService.getPhoneAreaCodes({ key }, true));
}
