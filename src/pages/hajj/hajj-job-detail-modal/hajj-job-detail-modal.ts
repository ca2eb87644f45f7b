/*
 * Shows the job data of a submission in a modal of its own. The submission is handed on as it is
 * to the job data component, which does the displaying; nothing is loaded, changed or given back
 * here.
 */
import { Component, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { SectionComponent } from '../../../components/qirana/section/section';
import type { ApplicantFinancing } from '../../../models/hajj/applicant-financing';
import { HajjJobDataComponent } from '../job-data/job-data';

@Component({
  selector: 'app-hajj-job-detail-modal',
  imports: [HajjJobDataComponent, IonContent, PageHeaderComponent, SectionComponent],
  template: `
    <qirana-page-header title="Data Pekerjaan" leave="close" />
    <ion-content class="cards">
      <qirana-section heading="Data Pekerjaan" card>
        <app-hajj-job-data-component [hajjFinancing]="hajjFinancing()" />
      </qirana-section>
    </ion-content>
  `,
  styles: `
    qirana-section {
      margin-top: var(--space-5);
    }
  `,
})
export default class HajjJobDetailModalPage {
  /**
   * Optional, so the job data component has to cope with undefined.
   */
  readonly hajjFinancing = input<ApplicantFinancing>();
}
