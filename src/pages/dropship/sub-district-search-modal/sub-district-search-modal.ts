/*
 * Supplies the region search with sub-districts: a search list that requests them by keyword, and
 * the name of the earlier pick, looked up by its id.
 */
import { Component, computed, inject, input } from '@angular/core';
import { map } from 'rxjs';
import { DropshipSubDistrictService } from '../../../providers/dropship/dropship-sub-district-service';
import { SearchList } from '../../../providers/lists/search-list';
import { RegionSearchComponent } from '../region-search/region-search';

@Component({
  selector: 'page-sub-district-search-modal',
  imports: [RegionSearchComponent],
  template: `
    <dropship-region-search
      title="Kecamatan"
      hint="Cari kecamatan berdasarkan nama"
      [list]="subDistricts"
      [preset]="preset()"
    />
  `,
})
export default class QiranaDropshipSubDistrictSearchModalPage {
  private readonly subDistrictService = inject(DropshipSubDistrictService);

  /** All sub-districts without one. */
  readonly city = input<number | string | null>();
  /** The one that was picked before. */
  readonly subDistrict = input<number | string | null>();

  /**
   * The city is read within the function, so at the time of a request and not while the fields are
   * initialized, when the input has no value yet. An empty text, 0 and undefined are all passed on
   * as null.
   */
  protected readonly subDistricts = new SearchList((keyword) =>
    this.subDistrictService.getSubDistricts({ keyword, city: this.city() || null }).pipe(map(({ data }) => data)),
  );
  /**
   * Without an id there is no stream at all, so a first pick requests no name.
   */
  protected readonly preset = computed(() => {
    const id = this.subDistrict();
    return id ? this.subDistrictService.getSubDistrict(id).pipe(map(({ name }) => name)) : undefined;
  });
}
