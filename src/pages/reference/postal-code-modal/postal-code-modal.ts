/*
 * Finds a postal code by keyword and hands the chosen one back by closing the modal. Each row
 * shows the code beside a line of place names built from the nested regions.
 */
import { Component, inject } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PickerComponent } from '../../../components/qirana/picker/picker';
import type { PostalCode } from '../../../models/reference/postal-code';
import { SearchList } from '../../../providers/lists/search-list';
import { NavController } from '../../../providers/navigation/nav-controller';
import { MasterService } from '../../../providers/reference/master-service';

@Component({
  selector: 'page-postal-code-modal',
  imports: [IonItem, IonLabel, PickerComponent, TranslatePipe],
  template: `
    <qirana-picker
      [title]="'postal-code-modal.postal-code' | translate"
      [list]="postalCodes"
      [numeric]="true"
      [debounce]="500"
    >
      @for (postalCode of postalCodes.items(); track postalCode.id) {
        <ion-item button lines="none" [detail]="false" (click)="navCtrl.dismiss(postalCode)">
          <ion-label class="ion-text-wrap">
            <b>{{ postalCode.code }}</b> {{ place(postalCode) }}
          </ion-label>
        </ion-item>
      }
    </qirana-picker>
  `,
})
export default class PostalCodeModalPage {
  private readonly masterService = inject(MasterService);
  protected readonly navCtrl = inject(NavController);

  protected readonly postalCodes = new SearchList((keyword) => this.masterService.fetchPostalCodes(keyword));

  /**
   * Walks from the village up to the province. A region without a name yields an empty array,
   * which flatMap drops, so no stray comma is left: village A, sub-district B and city C without a
   * province give "A, B, C". A missing sub-district also hides the city and province, as they are
   * reached through it; with no village the text is empty.
   */
  protected place({ village }: PostalCode): string {
    const subDistrict = village?.sub_district;
    const city = subDistrict?.city;
    return [village, subDistrict, city, city?.province].flatMap((region) => region?.name ?? []).join(', ');
  }
}
