/*
 * Lets the user pick a city by name, within one province if that is given. The search component
 * does the displaying; this page supplies the list's loader and the name of an earlier pick.
 */
import { Component, computed, inject, input } from '@angular/core';
import { map } from 'rxjs';
import { DropshipCityService } from '../../../providers/dropship/dropship-city-service';
import { SearchList } from '../../../providers/lists/search-list';
import { RegionSearchComponent } from '../region-search/region-search';

@Component({
  selector: 'page-city-search-modal',
  imports: [RegionSearchComponent],
  template: `
    <dropship-region-search title="Kota" hint="Cari kota berdasarkan nama" [list]="cities" [preset]="preset()" />
  `,
})
export default class QiranaDropshipCitySearchModalPage {
  private readonly cityService = inject(DropshipCityService);

  /** All cities without one. */
  readonly province = input<number | string | null>();
  /** The one that was picked before. */
  readonly city = input<number | string | null>();

  /**
   * The province is read at each search, not once. An empty string or 0 becomes null, like no
   * province.
   */
  protected readonly cities = new SearchList((keyword) =>
    this.cityService.getCities({ keyword, province: this.province() || null }).pipe(map(({ data }) => data)),
  );
  /**
   * Only the id is handed in, so the name is looked up. Without an id there is no lookup.
   */
  protected readonly preset = computed(() => {
    const id = this.city();
    return id ? this.cityService.getCity(id).pipe(map(({ name }) => name)) : undefined;
  });
}
