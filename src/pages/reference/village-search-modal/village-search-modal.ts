/*
 * Lets the user pick one village, with the search narrowed by a sub-district that the opener
 * supplies as an observable. A tap closes the modal with the whole object.
 */
import { Component, inject, input } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { type Observable, of, switchMap, take } from 'rxjs';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PickerComponent } from '../../../components/qirana/picker/picker';
import { SearchList } from '../../../providers/lists/search-list';
import { NavController } from '../../../providers/navigation/nav-controller';
import { MasterService } from '../../../providers/reference/master-service';

@Component({
  selector: 'page-village-search-modal',
  imports: [IonItem, PickerComponent, TranslatePipe],
  template: `
    <qirana-picker [title]="'village-search-modal.village' | translate" [list]="villages">
      @for (village of villages.items(); track village.id) {
        <ion-item button [detail]="false" (click)="navCtrl.dismiss(village)">{{ village.name }}</ion-item>
      }
    </qirana-picker>
  `,
})
export default class VillageSearchModalPage {
  private readonly masterService = inject(MasterService);
  protected readonly navCtrl = inject(NavController);

  /** The id of the sub-district whose villages are listed. */
  readonly subDistrict = input<Observable<number | string | null>>(of(null));

  /**
   * Each search takes the sub-district's current value once, then asks the service. The filter key
   * is sub_district, so the value is renamed on the way. Without an input, of(null) still emits,
   * so the search runs with null instead of waiting forever.
   */
  protected readonly villages = new SearchList((keyword) =>
    this.subDistrict().pipe(
      take(1),
      switchMap((subDistrict) => this.masterService.listVillages(keyword, true, { sub_district: subDistrict })),
    ),
  );
}
