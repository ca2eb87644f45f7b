/*
 * Opens an address in an iframe, or leaves the page and passes the address to the system browser.
 * The choice is made once, after the view is there, from url and inApp; a later change of these
 * inputs has no effect. Within the app, loading is set before the iframe gets its address and is
 * cleared by the iframe's load event or by fail.
 */
import { AfterViewInit, Component, ElementRef, inject, input, signal, viewChild } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import informationCircleOutline from 'icons/information-circle-outline.svg';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { ZervLoaderComponent } from '../../../components/qirana/zerv-loader-component/zerv-loader-component';
import { isWebAddress } from '../../../models/base/outside-address';
import { openBrowser } from '../../../platform/browser';
import { NavController } from '../../../providers/navigation/nav-controller';

/** Shows a site inside the app, or hands it to the phone's browser and closes. */
@Component({
  selector: 'page-browser-modal',
  imports: [IonContent, PageHeaderComponent, QiranaIconComponent, ZervLoaderComponent],
  template: `
    <qirana-page-header [logo]="!backable()" [leave]="backable() ? 'close-at-start' : 'back'">
      @if (loading()) {
        <zerv-loader-component type="ball-clip-rotate" size="sm" />
      }
    </qirana-page-header>
    <ion-content [scrollY]="false">
      @if (error(); as message) {
        <p class="alert" role="alert"><qirana-icon name="information-circle-outline" /> {{ message }}</p>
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
    // The template asks for this icon by its dashed name, information-circle-outline.
    addIcons({ informationCircleOutline });
  }

  /**
   * Waits for the view because show needs the iframe element. An address that isWebAddress turns
   * down ends in the error, whatever inApp says. Without a url, the page closes when inApp isn't
   * set, and stays with an empty frame when it is.
   */
  ngAfterViewInit(): void {
    const url = this.url();
    if (url && !isWebAddress(url)) this.fail();
    else if (!this.inApp()) void this.leaveFor(url);
    else if (url) this.show(url);
  }

  /**
   * Clears loading as well, or the spinner would go on beside the message.
   */
  protected fail(): void {
    this.loading.set(false);
    this.error.set('Tidak dapat memuat halaman');
  }

  /** Whoever comes back from the browser is where they were. */
  private async leaveFor(url?: string): Promise<void> {
    // The page is popped before the browser opens, so it isn't what the lender returns to; without
    // a url, this is all that happens.
    await this.navCtrl.pop({ animated: false });
    if (url) await openBrowser(url, '_system');
  }

  /**
   * Call it only with an address that has passed isWebAddress: src is set on the element itself,
   * where Angular's checks of template bindings don't apply.
   */
  private show(url: string): void {
    this.loading.set(true);
    this.frame().nativeElement.src = url;
  }
}
