import {
  AfterViewInit,
  ChangeDetectionStrategy,
  Component,
  ElementRef,
  inject,
  input,
  signal,
  viewChild,
} from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { addIcons } from 'ionicons';
import { informationCircleOutline } from 'ionicons/icons';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { isWebAddress } from '../../../models/outside-address';
import { openBrowser } from '../../../platform/browser';
import { NavController } from '../../../providers/nav-controller';

/** Shows a site inside the app, or hands it to the phone's browser and closes. */
@Component({
  selector: 'page-browser-modal',
  imports: [IonContent, IonIcon, IonSpinner, PageHeaderComponent],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    <qirana-page-header [logo]="!backable()" [leave]="backable() ? 'close' : 'back'">
      @if (loading()) {
        <ion-spinner name="crescent" />
      }
    </qirana-page-header>
    <ion-content [scrollY]="false">
      @if (error(); as message) {
        <p class="alert" role="alert">
          <ion-icon name="information-circle-outline" aria-hidden="true" /> {{ message }}
        </p>
      }
      <iframe #frame title="Halaman web" allowfullscreen (load)="loading.set(false)" (error)="fail()"></iframe>
    </ion-content>
  `,
  styleUrl: './browser-modal.css',
})
export default class BrowserModalPage implements AfterViewInit {
  private readonly navCtrl = inject(NavController);
  private readonly frame = viewChild.required<ElementRef<HTMLIFrameElement>>('frame');

  readonly url = input<string>();
  readonly inApp = input<boolean>();
  /** The header has a close button in place of the logo. */
  readonly backable = input<boolean>();

  protected readonly loading = signal(false);
  protected readonly error = signal('');

  constructor() {
    addIcons({ informationCircleOutline });
  }

  ngAfterViewInit(): void {
    const url = this.url();
    if (!url) return;
    if (!isWebAddress(url)) this.fail();
    else if (this.inApp()) this.show(url);
    else void openBrowser(url, '_system').then(() => this.navCtrl.dismiss());
  }

  protected fail(): void {
    this.loading.set(false);
    this.error.set('Tidak dapat memuat halaman');
  }

  private show(url: string): void {
    this.loading.set(true);
    this.frame().nativeElement.src = url;
  }
}
