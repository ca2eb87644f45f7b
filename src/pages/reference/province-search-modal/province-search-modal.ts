/*
 * Lets the user pick one province from a searchable list. The keyword goes from the picker through
 * the search list to the service, and a tap closes the modal with the chosen object.
 */
import { Component, inject } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PickerComponent } from '../../../components/qirana/picker/picker';
import { SearchList } from '../../../providers/lists/search-list';
import { NavController } from '../../../providers/navigation/nav-controller';
import { MasterService } from '../../../providers/reference/master-service';

@Component({
  selector: 'page-province-search-modal',
  imports: [IonItem, PickerComponent, TranslatePipe],
  template: `
    <qirana-picker [title]="'province-search-modal.province' | translate" [list]="provinces">
      @for (province of provinces.items(); track province.id) {
        <ion-item button [detail]="false" (click)="navCtrl.dismiss(province)">{{ province.name }}</ion-item>
      }
    </qirana-picker>
  `,
})
export default class ProvinceSearchModalPage {
  private readonly masterService = inject(MasterService);
  protected readonly navCtrl = inject(NavController);

  /**
   * Needs no parent region, unlike the pickers for smaller regions, so the keyword alone narrows
   * the result and the service's answer is used directly.
   */
  protected readonly provinces = new SearchList((keyword) => this.masterService.listProvinces(keyword, true));
}
