/*
 * Searches postal codes, with the lookup given the village that the opener passes in. The region
 * picker displays the list.
 */
import { Component, inject, input } from '@angular/core';
import { HajjAddressingService } from '../../../providers/hajj/hajj-addressing-service';
import { SearchList } from '../../../providers/lists/search-list';
import { RegionPickerComponent } from '../region-picker/region-picker';

@Component({
  selector: 'app-hajj-postal-code-search-modal',
  imports: [RegionPickerComponent],
  template: `<hajj-region-picker title="Kode Pos" placeholder="Cari kode pos" [numeric]="true" [list]="postalCodes" />`,
})
export default class HajjPostalCodeSearchModalPage {
  private readonly addressingService = inject(HajjAddressingService);

  /** The id of the village within which is looked. */
  readonly village = input<number | string | null>();

  /**
   * The village is read at each search, because the input isn't bound yet when this field is
   * initialised.
   */
  protected readonly postalCodes = new SearchList((key) =>
    this.addressingService.getPostalCodes({ village: this.village(), key }, true),
  );
}
