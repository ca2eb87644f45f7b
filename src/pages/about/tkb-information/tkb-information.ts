import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';

/** What the 90-day success rate means and how it is worked out. */
@Component({
  selector: 'page-tkb-information',
  imports: [IonContent, PageHeaderComponent],
  templateUrl: './tkb-information.html',
  styleUrl: './tkb-information.css',
})
export default class TkbInformationPage {}
