/*
 * Edits one part of a submission, with a form for each part built here and the shown one reached
 * as the editor for its steps. A submit handler turns a valid payload into an update, and save
 * closes the page with the service's answer as its result. While the page is in front it also
 * takes over the back action, so that going back moves through the steps before it leaves.
 */
import { Component, computed, inject, input, signal, viewChild } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { type Observable, type Subscription, tap } from 'rxjs';
import { type FormPayload, createForm } from '../../../components/form/form-base';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { StepsComponent } from '../../../components/qirana/steps/steps';
import type { ApplicantFinancing } from '../../../models/hajj/applicant-financing';
import { HajjSubmissionStatus } from '../../../models/hajj/hajj-submission-status';
import { isStill } from '../../../platform/platform';
import { HajjFinancingService } from '../../../providers/hajj/hajj-financing-service';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import type { SubmissionPart } from '../../../providers/navigation/page-params';
import { HajjEditApplicantDataFormComponent } from '../applicant-form/applicant-form';
import { type ApplicantForm, HajjApplicantDataFormRules } from '../applicant-form/applicant-form-rules';
import type { EditForm } from '../edit-form/edit-form';
import { HajjEditJobDataFormComponent } from '../job-form/job-form';
import { HajjJobDataFormRules, type JobForm } from '../job-form/job-form-rules';
import { HajjEditParticipantDataFormComponent } from '../participant-form/participant-form';
import { HajjParticipantDataFormRules, type ParticipantForm } from '../participant-form/participant-form-rules';

const TITLES: Record<SubmissionPart, string> = {
  'applicant-data': 'Data Pemohon',
  'job-data': 'Data Pekerjaan',
  'participant-data': 'Data Jamaah',
};

/**
 * Takes out every dot, so "18.000.000" gives "18000000". Decimals have to be gone by then:
 * "7500000.00" would give "750000000".
 */
const digits = (amount: string | null) => String(amount).replaceAll('.', '');

/** One part of a submission: shown step by step, and saved as long as the submission is a draft. */
@Component({
  selector: 'app-hajj-edit-submission',
  imports: [
    HajjEditApplicantDataFormComponent,
    HajjEditJobDataFormComponent,
    HajjEditParticipantDataFormComponent,
    IonButton,
    IonContent,
    IonFooter,
    IonToolbar,
    PageHeaderComponent,
    StepsComponent,
  ],
  templateUrl: './hajj-edit-submission.html',
  styles: `
    p {
      margin: 0 0 var(--space-2);
      color: var(--ion-color-light-dark);
      font-size: var(--text-sm);
      text-align: center;
    }
    .buttons {
      display: flex;
      flex-wrap: wrap; /* enlarged text */
      gap: 0 var(--space-3);
    }
    ion-button {
      flex: 1;
      margin-inline: 0;
    }
  `,
})
export default class HajjEditSubmissionPage {
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);
  private readonly service = inject(HajjFinancingService);
  /**
   * Can be read only once the view exists, which holds for go, as it runs on user actions.
   */
  private readonly content = viewChild.required(IonContent);

  readonly param = input<SubmissionPart>();
  readonly hajjFinancing = input<ApplicantFinancing>();

  protected readonly applicantForm = createForm(new HajjApplicantDataFormRules());
  protected readonly jobForm = createForm(new HajjJobDataFormRules());
  protected readonly participantForm = createForm(new HajjParticipantDataFormRules());
  /** The form of the part that is shown. */
  protected readonly editor = viewChild<EditForm<object>>('editor');
  protected readonly isValid = signal(false);

  /**
   * Falls back to an empty title while no part is set.
   */
  protected readonly dataTitle = computed(() => TITLES[this.param()!] ?? '');
  protected readonly isDraft = computed(() => this.hajjFinancing()?.status === HajjSubmissionStatus.DRAFT);
  /**
   * The latest save; its closed flag tells whether the save is still under way.
   */
  private saving?: Subscription;

  ionViewWillEnter(): void {
    // On step 3, going back shows step 2; on step 1 it leaves without a result. With closing set,
    // the page is left from whatever step it is on.
    this.navCtrl.backAction = (closing) => {
      // Before the first save this is undefined and doesn't block. A save that succeeded or failed
      // is closed, so after a refusal the user can leave again.
      if (this.saving?.closed === false) return; // left now, the opener would go on with what was there before
      const editor = this.editor();
      if (!closing && editor && editor.step() > 1) this.go(() => editor.previousStep());
      else void this.navCtrl.dismiss();
    };
  }

  ionViewWillLeave(): void {
    // Gives the back action up, or this page's handler would still answer for the next page.
    this.navCtrl.backAction = undefined;
  }

  /**
   * Changes the step first, then scrolls up so that the new step is seen from its top; with
   * isStill the scroll takes no time.
   */
  protected go(step: () => void): void {
    step();
    void this.content().scrollToTop(isStill ? 0 : 280);
  }

  protected onSubmit({ data, status }: FormPayload<ApplicantForm | JobForm>): void {
    // Only the job form has a salary, so this key tells the two forms apart; applicant data goes
    // out as it is. The amounts are replaced in a copy, which leaves the form's own values alone
    // for another try.
    const body =
      'salary' in data
        ? { ...data, salary: digits(data.salary), monthly_expenses: digits(data.monthly_expenses) }
        : data;
    // Applicant and job data are both stored with the applicant, hence the applicant's id.
    if (status === 'VALID') this.save(this.service.updateApplicant(this.hajjFinancing()!.applicant_id, body));
  }

  protected participantSubmit({ data, status }: FormPayload<ParticipantForm>): void {
    // Participant data goes by the id of the submission itself, not by that of the applicant.
    if (status === 'VALID') this.save(this.service.updateParticipant(this.hajjFinancing()!.id, data));
  }

  /**
   * Dismisses only when the service answers. After an error tap isn't reached, so the page stays
   * open with what was entered.
   */
  private save(saving: Observable<object>): void {
    this.saving = this.run(saving.pipe(tap((saved) => void this.navCtrl.dismiss(saved))));
  }
}
