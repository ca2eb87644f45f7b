import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeaderComponent } from '../../components/qirana/page-header/page-header';

/** Stands in for every page that is yet to be built. */
@Component({
  selector: 'page-coming',
  imports: [IonContent, PageHeaderComponent],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: '<qirana-page-header [title]="title()" /><ion-content />',
})
export default class ComingPage {
  readonly title = input('');
}
