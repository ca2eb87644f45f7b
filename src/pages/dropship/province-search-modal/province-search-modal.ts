/*
 * Sets up the shared region search for provinces. It supplies a list that asks the service by
 * keyword, and a preset that resolves to the name of the province picked before.
 */
import { Component, computed, inject, input } from '@angular/core';
import { map } from 'rxjs';
import { DropshipProvinceService } from '../../../providers/dropship/dropship-province-service';
import { SearchList } from '../../../providers/lists/search-list';
import { RegionSearchComponent } from '../region-search/region-search';

@Component({
  selector: 'page-province-search-modal',
  imports: [RegionSearchComponent],
  template: `
    <dropship-region-search
      title="Provinsi"
      hint="Cari provinsi berdasarkan nama"
      [list]="provinces"
      [preset]="preset()"
    />
  `,
})
export default class QiranaDropshipProvinceSearchModalPage {
  private readonly provinceService = inject(DropshipProvinceService);

  /** The one that was picked before. */
  readonly province = input<number | string | null>();

  /**
   * Only the rows in `data` are passed on; the rest of the answer is dropped.
   */
  protected readonly provinces = new SearchList((keyword) =>
    this.provinceService.getProvinces({ keyword }).pipe(map(({ data }) => data)),
  );
  /**
   * An observable, since only the id is handed in and the name has to be asked for. A missing id,
   * or one of 0, gives no preset.
   */
  protected readonly preset = computed(() => {
    const id = this.province();
    return id ? this.provinceService.getProvince(id).pipe(map(({ name }) => name)) : undefined;
  });
}
