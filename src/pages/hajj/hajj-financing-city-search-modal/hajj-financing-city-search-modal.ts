/*
 * Lets the user search the cities in which one product is offered and gives the tapped city back
 * to the opener. What is typed goes through the search list to the financing service, and the
 * cities that come back are grouped by province for the template.
 */
import { Component, computed, inject, input } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { IonItemDivider } from '@ionic/angular/ion-item-divider';
import { of } from 'rxjs';
import { PickerComponent } from '../../../components/qirana/picker/picker';
import type { HajjFinancingProduct } from '../../../models/hajj/hajj-financing-product';
import { mapProvinces } from '../../../models/reference/province-group';
import { HajjFinancingService } from '../../../providers/hajj/hajj-financing-service';
import { SearchList } from '../../../providers/lists/search-list';
import { NavController } from '../../../providers/navigation/nav-controller';

/** Only the cities in which a product is offered. */
@Component({
  selector: 'app-hajj-financing-city-search-modal',
  imports: [IonItem, IonItemDivider, PickerComponent],
  template: `
    <qirana-picker title="Kota" hint="Cari kota berdasarkan nama" [list]="found">
      @for (province of provinces(); track province.id) {
        <ion-item-divider sticky>{{ province.name }}</ion-item-divider>
        @for (city of province.cities; track city.id) {
          <ion-item button [detail]="false" (click)="navCtrl.dismiss(city)">{{ city.name }}</ion-item>
        }
      }
    </qirana-picker>
  `,
})
export default class HajjFinancingCitySearchModalPage {
  private readonly financingService = inject(HajjFinancingService);
  protected readonly navCtrl = inject(NavController);

  readonly hajjFinance = input<Pick<HajjFinancingProduct, 'id'>>();

  /**
   * The product is read inside the callback, since inputs aren't bound yet when fields are
   * initialised. Without a product the list stays empty and the service isn't asked.
   */
  protected readonly found = new SearchList((keyword) => {
    const product = this.hajjFinance();
    return product ? this.financingService.getFinancingCities(product.id, { keyword }, true) : of([]);
  });
  /**
   * Derived from the found cities, so the headings follow each new search result.
   */
  protected readonly provinces = computed(() => mapProvinces(this.found.items()));
}
