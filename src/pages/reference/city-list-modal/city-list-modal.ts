/*
 * Lets the user pick one city from a searchable list grouped by province. The picker drives the
 * search list, whose results are regrouped for the template, and a tap closes the modal with the
 * whole city object, not just its id.
 */
import { Component, computed, inject, input } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { IonItemDivider } from '@ionic/angular/ion-item-divider';
import { type Observable, of, switchMap, take } from 'rxjs';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PickerComponent } from '../../../components/qirana/picker/picker';
import { mapProvinces } from '../../../models/reference/province-group';
import { SearchList } from '../../../providers/lists/search-list';
import { NavController } from '../../../providers/navigation/nav-controller';
import { MasterService } from '../../../providers/reference/master-service';

@Component({
  selector: 'page-city-list-modal',
  imports: [IonItem, IonItemDivider, PickerComponent, TranslatePipe],
  template: `
    <qirana-picker [title]="'city-search-modal.city' | translate" [list]="cities">
      @for (province of provinces(); track province.id) {
        <ion-item-divider sticky>{{ province.name }}</ion-item-divider>
        @for (city of province.cities; track city.id) {
          <ion-item button [detail]="false" (click)="navCtrl.dismiss(city)">{{ city.name }}</ion-item>
        }
      }
    </qirana-picker>
  `,
})
export default class CityListModalPage {
  private readonly masterService = inject(MasterService);
  protected readonly navCtrl = inject(NavController);

  /** The id of the province whose cities are listed. */
  readonly province = input<Observable<number | string | null>>(of(null));

  /**
   * The province is read afresh for each search, and take(1) ends that reading after one value.
   * Without it, a later change of the province would start another request inside a search already
   * answered. With the default input, null is passed as the province.
   */
  protected readonly cities = new SearchList((keyword) =>
    this.province().pipe(
      take(1),
      switchMap((province) => this.masterService.listCities(keyword, true, { province })),
    ),
  );
  /**
   * Derived from the flat list of items, so the headings follow each new result.
   */
  protected readonly provinces = computed(() => mapProvinces(this.cities.items()));
}
