import { Component, inject, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { RootNav } from '../../../providers/navigation/root-nav';
import { NoticeComponent } from '../notice/notice';

/** What one can be invited to. Each hands `payload` on: it tells where to return. */
type Invited = 'register-completion' | 'digisign-register' | 'digisign-contract-sign' | 'digisign-sign';

/** The whole of a modal that says why a step is needed, which stands inside the element, and leads to it. */
@Component({
  selector: 'qirana-invitation',
  imports: [IonButton, IonContent, NoticeComponent],
  template: `
    <ion-content class="centred ion-padding">
      <qirana-notice [logo]="true" [img]="img()" [heading]="heading()">
        <p><ng-content /></p>
        <ion-button expand="block" (click)="accept()">{{ button() }}</ion-button>
        <ion-button expand="block" fill="clear" size="small" (click)="navCtrl.dismiss()">Tutup</ion-button>
      </qirana-notice>
    </ion-content>
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
})
export class InvitationComponent {
  protected readonly navCtrl = inject(NavController);
  private readonly rootNav = inject(RootNav);

  readonly img = input.required<string>();
  readonly heading = input.required<string>();
  readonly button = input('Lanjutkan');
  /** Opened on a fresh tab page. Without one, whoever listens to `accepted` leads on. */
  readonly page = input<Invited>();
  readonly payload = input<unknown>();
  readonly accepted = output();

  protected accept(): void {
    this.accepted.emit();
    const page = this.page();
    if (!page) return;
    void this.navCtrl.dismiss();
    void this.rootNav.navCtrl.setPages([Page.Tab, { page, params: { payload: this.payload() } }]);
  }
}
