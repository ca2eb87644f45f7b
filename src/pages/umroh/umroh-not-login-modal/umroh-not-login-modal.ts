/*
 * Invites a guest to sign in and, on a tap, swaps the page stack for one that ends in the sign-in
 * page. The invitation depends on `user`, which follows storage, so it goes away once a user with
 * a name is there. `title` completes the sentence in the card, while `header` stands in the bar
 * above.
 */
import { Component, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import type { SignInPayload } from '../../../providers/navigation/page-params';
import { RootNav } from '../../../providers/navigation/root-nav';
import { MyStorage } from '../../../providers/storage/my-storage';

/** Says what a guest has to sign in for, and leads there; `payload` tells where to return. */
@Component({
  selector: 'app-umroh-not-login-modal-page',
  imports: [IonButton, IonContent, PageHeaderComponent, QiranaErrorCardComponent],
  template: `
    <qirana-page-header leave="close" [title]="header()" />
    <ion-content class="centred">
      <qirana-error-card img="assets/images/no-record.png">
        @if (!user()?.name) {
          <p class="text-muted">Masuk untuk {{ title() }}</p>
          <ion-button color="secondary" (click)="notLogin()">Masuk Sekarang</ion-button>
        }
      </qirana-error-card>
    </ion-content>
  `,
})
export default class UmrohNotLoginModalPage {
  private readonly navCtrl = inject(NavController);
  private readonly rootNav = inject(RootNav);

  readonly header = input<string>();
  readonly title = input<string>();
  readonly payload = input<SignInPayload>();

  /**
   * Undefined until the stream emits, which the template treats like a user without a name.
   */
  protected readonly user = toSignal(inject(MyStorage).userChanged$);

  protected notLogin(): void {
    const params = { payload: this.payload(), full: true };
    void this.navCtrl.dismiss();
    // Sets the whole root stack: the tabs lie at the bottom with the sign-in page on top of them.
    // It doesn't wait for the modal to finish closing.
    void this.rootNav.navCtrl.setPages([Page.Tab, { page: Page.BeforeLogin, params }]);
  }
}
