/*
 * Shows the applicant's data in one card on a modal page whose header closes it. The financing
 * goes straight through to the data component; nothing is loaded or changed here.
 */
import { Component, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { SectionComponent } from '../../../components/qirana/section/section';
import type { ApplicantFinancing } from '../../../models/hajj/applicant-financing';
import { HajjApplicantDataComponent } from '../applicant-data/applicant-data';

@Component({
  selector: 'app-hajj-applicant-detail-modal',
  imports: [HajjApplicantDataComponent, IonContent, PageHeaderComponent, SectionComponent],
  template: `
    <qirana-page-header title="Data Pemohon" leave="close" />
    <ion-content class="cards">
      <qirana-section heading="Data Pemohon" card>
        <app-hajj-applicant-data-component [hajjFinancing]="hajjFinancing()" />
      </qirana-section>
    </ion-content>
  `,
  styles: `
    qirana-section {
      margin-top: var(--space-5);
    }
  `,
})
export default class HajjApplicantDetailModalPage {
  /**
   * May be undefined and is passed on as it is, so the data component has to cope with a missing
   * financing.
   */
  readonly hajjFinancing = input<ApplicantFinancing>();
}
