/*
 * Lets the user search for a city by name in a region picker, within one province if one is given.
 */
import { Component, inject, input } from '@angular/core';
import { HajjAddressingService } from '../../../providers/hajj/hajj-addressing-service';
import { SearchList } from '../../../providers/lists/search-list';
import { RegionPickerComponent } from '../region-picker/region-picker';

@Component({
  selector: 'app-hajj-city-search-modal',
  imports: [RegionPickerComponent],
  template: `<hajj-region-picker title="Kota" placeholder="Cari kota berdasarkan nama" [list]="cities" />`,
})
export default class HajjCitySearchModalPage {
  private readonly addressingService = inject(HajjAddressingService);

  /** All cities without one. */
  readonly province = input<number | string | null>();

  /**
   * The province is read inside the callback, at each request, because the input has no value yet
   * when this field is initialised.
   */
  protected readonly cities = new SearchList((keyword) =>
    this.addressingService.getCities({ province: this.province(), keyword }, true),
  );
}
