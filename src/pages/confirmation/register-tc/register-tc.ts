import { ChangeDetectionStrategy, Component, OnDestroy, OnInit, inject, input, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import close from 'icons/close.svg';
import { tap } from 'rxjs';
import { SafeHtmlPipe } from '../../../components/pipes/safe-html-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/qirana-icon/qirana-icon';
import { SubscriberProvider } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { InvestorService } from '../../../providers/people/investor-service';

/** The agency contract of a lender's registration. */
@Component({
  selector: 'page-register-confirmation',
  imports: [
    IonButton,
    IonContent,
    IonFooter,
    IonToolbar,
    PageHeaderComponent,
    QiranaIconComponent,
    SafeHtmlPipe,
    TranslatePipe,
  ],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    <qirana-page-header leave="none" [title]="'register-tc.title' | translate">
      <ion-button aria-label="Tutup" (click)="dismiss()"><qirana-icon slot="icon-only" name="close" /></ion-button>
    </qirana-page-header>
    <ion-content class="ion-padding"><article [innerHTML]="contract() | safeHtml"></article></ion-content>
    <ion-footer class="ion-no-border">
      <ion-toolbar>
        <ion-button expand="block" (click)="continue()">{{ 'common.button.continue' | translate }}</ion-button>
      </ion-toolbar>
    </ion-footer>
  `,
})
export default class RegisterConfirmationPage implements OnInit, OnDestroy {
  private readonly investorService = inject(InvestorService);
  private readonly navCtrl = inject(NavController);
  private readonly subscriber = inject(SubscriberProvider);

  readonly investor = input<{ id: number }>();

  /** HTML. */
  protected readonly contract = signal('');

  constructor() {
    addIcons({ close });
  }

  ngOnInit(): void {
    const investor = this.investor();
    if (!investor) return;
    const contract = this.investorService.getAkadRegistrationHtml(investor);
    this.subscriber.subscribe(this, contract.pipe(tap((html) => this.contract.set(html))));
  }

  ngOnDestroy(): void {
    this.subscriber.flush(this);
  }

  protected continue(): void {
    void this.navCtrl.dismiss({ isContinue: true });
  }

  protected dismiss(): void {
    void this.navCtrl.dismiss({ isContinue: false });
  }
}
