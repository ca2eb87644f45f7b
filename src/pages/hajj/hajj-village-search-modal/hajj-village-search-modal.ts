/*
 * Lets the user search villages within one sub-district: the picker shows a search list, which
 * asks the addressing service with the keyword and the sub-district's id.
 */
import { Component, inject, input } from '@angular/core';
import { HajjAddressingService } from '../../../providers/hajj/hajj-addressing-service';
import { SearchList } from '../../../providers/lists/search-list';
import { RegionPickerComponent } from '../region-picker/region-picker';

@Component({
  selector: 'app-hajj-village-search-modal',
  imports: [RegionPickerComponent],
  template: `<hajj-region-picker title="Kelurahan" placeholder="Cari kelurahan berdasarkan nama" [list]="villages" />`,
})
export default class HajjVillageSearchModalPage {
  private readonly addressingService = inject(HajjAddressingService);

  /** The id of the sub-district within which is looked. */
  readonly sub_district = input<number | string | null>();

  /**
   * Reading the sub-district inside the callback makes each search use the id set at that time,
   * not the empty input at creation.
   */
  protected readonly villages = new SearchList((keyword) =>
    this.addressingService.getVillages({ sub_district: this.sub_district(), keyword }, true),
  );
}
