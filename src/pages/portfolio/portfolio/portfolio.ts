import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { QiranaTopHeaderComponent } from '../../../components/qirana/qirana-top-header/qirana-top-header';
import { MyStorage } from '../../../providers/storage/my-storage';
import BeforeLoginPage from '../../before-login/before-login';

@Component({
  selector: 'page-portfolio',
  imports: [BeforeLoginPage, IonContent, QiranaTopHeaderComponent],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    @if (user()?.name) {
      <qirana-top-header [hideQr]="true" nativeClass="navbar-background-qirana" />
      <ion-content />
    } @else {
      <page-before-login [tabable]="true" [tabIndex]="0" />
    }
  `,
})
export default class PortfolioPage {
  protected readonly user = toSignal(inject(MyStorage).userChanged$);
}
