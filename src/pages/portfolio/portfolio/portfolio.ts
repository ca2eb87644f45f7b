import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { MyStorage } from '../../../providers/storage/my-storage';
import BeforeLoginPage from '../../before-login/before-login';

@Component({
  selector: 'page-portfolio',
  imports: [BeforeLoginPage, IonContent, PageHeaderComponent],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    @if (user()?.name) {
      <qirana-page-header title="Portofolio" />
      <ion-content />
    } @else {
      <page-before-login [tabable]="true" [tabIndex]="0" />
    }
  `,
})
export default class PortfolioPage {
  protected readonly user = toSignal(inject(MyStorage).userChanged$);
}
