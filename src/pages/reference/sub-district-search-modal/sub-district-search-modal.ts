/*
 * Lets the user pick one sub-district, with the search narrowed by a city that the opener supplies
 * as an observable. A tap closes the modal with the whole object.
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
  selector: 'page-sub-district-search-modal',
  imports: [IonItem, PickerComponent, TranslatePipe],
  template: `
    <qirana-picker [title]="'sub-district-search-modal.sub-district' | translate" [list]="subDistricts">
      @for (subDistrict of subDistricts.items(); track subDistrict.id) {
        <ion-item button [detail]="false" (click)="navCtrl.dismiss(subDistrict)">{{ subDistrict.name }}</ion-item>
      }
    </qirana-picker>
  `,
})
export default class SubDistrictSearchModalPage {
  private readonly masterService = inject(MasterService);
  protected readonly navCtrl = inject(NavController);

  /** The id of the city whose sub-districts are listed. */
  readonly city = input<Observable<number | string | null>>(of(null));

  /**
   * The city is looked up when a search runs, not when the modal is built. take(1) keeps one
   * search to one request even if the city changes later; an observable that hasn't emitted yet
   * holds the search back until it does.
   */
  protected readonly subDistricts = new SearchList((keyword) =>
    this.city().pipe(
      take(1),
      switchMap((city) => this.masterService.listSubDistricts(keyword, true, { city })),
    ),
  );
}
