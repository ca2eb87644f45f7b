/*
 * Lets the user search for a bank and closes with the whole bank that was tapped, not just its id.
 * The picker works on `banks`, which looks up its items by keyword through the service.
 */
import { Component, inject } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PickerComponent } from '../../../components/qirana/picker/picker';
import { SearchList } from '../../../providers/lists/search-list';
import { NavController } from '../../../providers/navigation/nav-controller';
import { CommonService } from '../../../providers/reference/common-service';

@Component({
  selector: 'page-bank-search-modal',
  imports: [IonItem, PickerComponent, TranslatePipe],
  template: `
    <qirana-picker [title]="'bank-search.title' | translate" [list]="banks">
      @for (bank of banks.items(); track bank.id) {
        <ion-item button [detail]="false" (click)="navCtrl.dismiss(bank)">{{ bank.name }}</ion-item>
      }
    </qirana-picker>
  `,
})
export default class BankSearchModalPage {
  private readonly commonService = inject(CommonService);
  /**
   * Protected and not private because the template calls `dismiss` on it.
   */
  protected readonly navCtrl = inject(NavController);

  /**
   * The list decides when to call this; the function only turns a keyword into a request.
   */
  protected readonly banks = new SearchList((keyword) => this.commonService.listBanks(keyword, true));
}
