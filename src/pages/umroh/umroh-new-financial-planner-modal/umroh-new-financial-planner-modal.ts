/*
 * Offers two ways to a new savings plan and leaves the form itself to the edit modal. `renew`
 * opens that modal, waits for its answer and, if a plan comes back, closes with the same plan, so
 * the result passes through to whoever opened this page.
 */
import { Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { MyStorage } from '../../../providers/storage/my-storage';

/** Asks what becomes of the money in the old plan before a new one takes its place. */
@Component({
  selector: 'app-umroh-new-financial-planner-modal-page',
  imports: [IonButton, IonContent, IonFooter, IonToolbar, MoneyPipe, PageHeaderComponent],
  template: `
    <qirana-page-header leave="close" [linedAfter]="1" />
    <ion-content class="ion-padding">
      <h1>Setor menggunakan saldo RDL kamu?</h1>
      @if (balance !== undefined && +balance) {
        <p>
          Kamu memiliki sisa saldo sebesar <b class="amount text-danger">{{ balance | money }}</b>. Saldo dapat di
          kembalikan ke saldo RDL atau dimasukan dalam perencanaan baru.
        </p>
      }
    </ion-content>
    <ion-footer class="ion-no-border">
      <ion-toolbar>
        <div class="pair">
          <ion-button color="light" [disabled]="!financialPlanner" (click)="renew(true)">Buat Baru</ion-button>
          <ion-button color="secondary" [disabled]="!financialPlanner" (click)="renew(false)"
            >Buat Baru dan Setor</ion-button
          >
        </div>
      </ion-toolbar>
    </ion-footer>
  `,
})
export default class UmrohNewFinancialPlannerModalPage {
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly navCtrl = inject(NavController);

  protected readonly financialPlanner = inject(MyStorage).financialPlanner;
  /**
   * Can be a string such as '0.00', which is truthy; the template's `+balance` turns it into 0 and
   * so leaves the paragraph out.
   */
  protected readonly balance = this.financialPlanner?.wallet?.balance_amount;

  /**
   * True starts the plan by itself, false pays the old balance into it. The balance is passed
   * along either way, but the edit modal reads it only for false.
   */
  protected async renew(newFinancial: boolean): Promise<void> {
    const { balance } = this;
    const data = await this.modalCtrl.open(Page.Umroh.UmrohEditPlannerModal, { newFinancial, balance });
    // Without a plan in the answer this page stays open, and the customer can still choose the
    // other way.
    if (data) await this.navCtrl.dismiss(data);
  }
}
