import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { tap } from 'rxjs';
import { type FormPayload, createForm } from '../../../components/form/form-base';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { SubscriberProvider } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { InvestorService } from '../../../providers/people/investor-service';
import { ChangePassFormComponent, ChangePassFormRules, type ConfirmedPasswordChange } from './change-pass-form';

@Component({
  selector: 'page-change-pass',
  imports: [ChangePassFormComponent, IonButton, IonContent, IonFooter, IonToolbar, PageHeaderComponent, TranslatePipe],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    <qirana-page-header [title]="'change-pass.title' | translate" />
    <ion-content class="ion-padding">
      <app-change-pass-form
        #changePassForm
        [form]="form"
        (valueChanges)="readyForSubmit.set($event.status === 'VALID')"
        (submitted)="onSubmit($event)"
      />
    </ion-content>
    <ion-footer class="ion-no-border">
      <ion-toolbar>
        <ion-button color="secondary" expand="block" [disabled]="!readyForSubmit()" (click)="changePassForm.submit()">
          {{ 'change-pass.submit' | translate }}
        </ion-button>
      </ion-toolbar>
    </ion-footer>
  `,
})
export default class ChangePassPage {
  private readonly investorService = inject(InvestorService);
  private readonly navCtrl = inject(NavController);
  private readonly subscriber = inject(SubscriberProvider);

  protected readonly form = createForm(new ChangePassFormRules());
  protected readonly readyForSubmit = signal(false);

  ionViewDidLeave(): void {
    this.subscriber.flush(this);
  }

  protected onSubmit({ data, status }: FormPayload<ConfirmedPasswordChange>): void {
    if (status !== 'VALID') return;
    const change = this.investorService.changePassword(data);
    this.subscriber.subscribe(this, change.pipe(tap(() => void this.navCtrl.pop())));
  }
}
