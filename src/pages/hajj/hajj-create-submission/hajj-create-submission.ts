/*
 * Takes an application through its form and then, by submission type, one of two ways. A new one
 * is sent to the service at once, for the product the form has loaded. An additional one is not
 * sent here but pushed to a preview page with all it needs to be sent from there. The form
 * component owns the loaded product and earlier financing, which are read from it on submit.
 */
import { Component, inject, input, viewChild } from '@angular/core';
import { tap } from 'rxjs';
import { type FormPayload, createForm } from '../../../components/form/form-base';
import { FormPageComponent } from '../../../components/qirana/form-page/form-page';
import type { FinancingApplication } from '../../../models/hajj/financing-application';
import { SubmissionType } from '../../../models/hajj/submission-type';
import { HajjFinancingService } from '../../../providers/hajj/hajj-financing-service';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { HajjCreateSubmissionFormComponent } from '../create-submission-form/create-submission-form';
import {
  type CreateSubmissionForm,
  HajjCreateSubmissionFormRules,
} from '../create-submission-form/create-submission-form-rules';
import { showApplied } from '../show-applied';

/** The amount of "Rp 1.000.000". */
const amountOf = (shown: string) => Number(shown.split(/\s/)[1]?.replaceAll('.', ''));

/** Applies for hajj financing; with the applicant of an earlier submission, everything is shown once more before. */
@Component({
  selector: 'app-hajj-create-submission',
  imports: [FormPageComponent, HajjCreateSubmissionFormComponent],
  template: `
    <qirana-form-page
      title="Tambah Pembiayaan"
      ready
      [button]="formSubmission()?.isShown() ? 'Simpan' : ''"
      (send)="formSubmission()?.submit()"
    >
      <app-hajj-create-submission-form [form]="form" [submissionType]="data()" (submitted)="onSubmit($event)" />
    </qirana-form-page>
  `,
})
export default class HajjCreateSubmissionPage {
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);
  private readonly service = inject(HajjFinancingService);

  readonly data = input<SubmissionType>();

  protected readonly form = createForm(new HajjCreateSubmissionFormRules());
  protected readonly formSubmission = viewChild(HajjCreateSubmissionFormComponent);

  protected onSubmit({ data, status }: FormPayload<CreateSubmissionForm>): void {
    // An invalid form reports its submit too, so the status decides whether anything is done.
    if (status !== 'VALID') return;
    // The form holds the installment as shown text: "Rp 1.000.000" is split at the space,
    // "1.000.000" loses its dots, and 1000000 is sent. Text without a space would give NaN.
    const application = { ...data, installment: amountOf(data.installment) };
    // The type comes from the page's input, not from the form. With neither type, nothing happens.
    if (this.data() === SubmissionType.NEW) this.apply(application);
    if (this.data() === SubmissionType.ADDITIONAL) this.showPreview(application);
  }

  private apply(application: FinancingApplication): void {
    // The assertions hold only once the form component is there and its product has loaded.
    const { id } = this.formSubmission()!.hajjFinance()!;
    const submission = this.service.applyFinancing(application, id);
    this.run(submission.pipe(tap((applied) => showApplied(this.navCtrl, applied))));
  }

  private showPreview(application: FinancingApplication): void {
    const { hajjFinance, hajjPreviousFinance } = this.formSubmission()!;
    const preview = hajjPreviousFinance()!;
    // Has the same shape as the payload onSubmit receives, with the id of the earlier financing
    // added so that the application refers to it.
    const payload = { status: 'VALID', data: { ...application, financing: preview.id } };
    void this.navCtrl.push(Page.Umroh.HajjPreviewSubmission, { preview, payload, product: hajjFinance() });
  }
}
