/*
 * Lets the user search sub-districts within one city: the picker gets a search list, and the list
 * asks the addressing service with the keyword and the city's id.
 */
import { Component, inject, input } from '@angular/core';
import { HajjAddressingService } from '../../../providers/hajj/hajj-addressing-service';
import { SearchList } from '../../../providers/lists/search-list';
import { RegionPickerComponent } from '../region-picker/region-picker';

@Component({
  selector: 'app-hajj-sub-district-search-modal',
  imports: [RegionPickerComponent],
  template: `<hajj-region-picker
    title="Kecamatan"
    placeholder="Cari kecamatan berdasarkan nama"
    [list]="subDistricts"
  />`,
})
export default class HajjSubDistrictSearchModalPage {
  private readonly addressingService = inject(HajjAddressingService);

  /** The id of the city within which is looked. */
  readonly city = input<number | string | null>();

  /**
   * The city is read inside the callback, at each search, because the input has no value yet when
   * this field is created.
   */
  protected readonly subDistricts = new SearchList((keyword) =>
    this.addressingService.getSubDistricts({ city: this.city(), keyword }, true),
  );
}
