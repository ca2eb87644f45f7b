import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import chevronBack from 'icons/chevron-back.svg';
import close from 'icons/close.svg';
import { NavController } from '../../../providers/nav-controller';
import { QiranaIconComponent, addIcons } from '../qirana-icon/qirana-icon';

/** The bar at the top of most pages. What stands inside the element comes to its right. */
@Component({
  selector: 'qirana-page-header',
  imports: [IonButton, IonButtons, IonHeader, QiranaIconComponent, IonTitle, IonToolbar],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    <ion-header [class.ion-no-border]="color()">
      <ion-toolbar [color]="color()">
        @if (leave() !== 'none' && navCtrl.canLeave()) {
          <ion-buttons slot="start">
            <ion-button [attr.aria-label]="leave() === 'close' ? 'Tutup' : 'Kembali'" (click)="go()">
              <qirana-icon slot="icon-only" [name]="leave() === 'close' ? 'close' : 'chevron-back'" />
            </ion-button>
          </ion-buttons>
        }
        <ion-title>
          @if (logo()) {
            <img src="assets/images/logo/qirana-long.png" alt="Qirana" height="30" />
          } @else {
            {{ title() }}
          }
        </ion-title>
        <ion-buttons slot="end"><ng-content /></ion-buttons>
      </ion-toolbar>
    </ion-header>
  `,
  styles: `
    :host {
      display: contents;
    }
    img {
      display: block;
      margin: 0 auto;
    }
  `,
})
export class PageHeaderComponent {
  protected readonly navCtrl = inject(NavController);

  readonly title = input<string | undefined>('');
  /** In place of a title. */
  readonly logo = input(false);
  /** A named colour, in place of the quiet white. */
  readonly color = input<string>();
  /** How the page is left: back to the one behind it, by closing its modal, or not at all. */
  readonly leave = input<'back' | 'close' | 'none'>('back');

  constructor() {
    addIcons({ chevronBack, close });
  }

  protected go(): void {
    void (this.leave() === 'close' ? this.navCtrl.dismiss() : this.navCtrl.pop());
  }
}
