/*
 * Edits one traveler in a modal and hands the result back by dismissing it. The child form reports
 * its values and status into `payload`, while the passport number lives in a signal of its own;
 * `readyForSubmit` joins the two and decides both whether the button is ready and whether a submit
 * goes through.
 */
import { Component, OnInit, computed, inject, input, signal } from '@angular/core';
import { type FormPayload, createForm } from '../../../components/form/form-base';
import { FormPageComponent } from '../../../components/qirana/form-page/form-page';
import { NavController } from '../../../providers/navigation/nav-controller';
import type { KnownTraveler } from '../../../providers/navigation/page-params';
import { UmrohTravelerFormComponent } from './traveler-form';
import { type TravelerForm, TravelerFormRules, knownTraveler, toTraveler } from './traveler-form-rules';

/** Asks for one who goes on a journey. */
@Component({
  selector: 'app-umroh-traveler-modal',
  imports: [FormPageComponent, UmrohTravelerFormComponent],
  template: `
    <qirana-form-page
      class="capitalized"
      title="Data Jamaah"
      leave="close"
      button="simpan"
      [ready]="readyForSubmit()"
      (send)="travelerForm.submit()"
    >
      <app-umroh-traveler-form
        #travelerForm
        [form]="form"
        [(passportNumber)]="passportNumber"
        (valueChanges)="payload.set($event)"
        (submitted)="onSubmit($event)"
      />
    </qirana-form-page>
  `,
})
export default class UmrohTravelerModalPage implements OnInit {
  private readonly navCtrl = inject(NavController);

  /** Nobody yet for an empty place. */
  readonly traveler = input<KnownTraveler | null>();

  protected readonly form = createForm(new TravelerFormRules());
  protected readonly passportNumber = signal('');
  protected readonly payload = signal<FormPayload<TravelerForm> | undefined>(undefined);
  protected readonly readyForSubmit = computed(() => {
    // There is no payload until the form first reports, which counts as not ready.
    const { data, status } = this.payload() ?? {};
    // The form's status doesn't cover the passport number: a VALID form with the box ticked and no
    // number isn't ready.
    return status === 'VALID' && (!data?.have_passport || !!this.passportNumber());
  });

  ngOnInit(): void {
    const known = this.traveler();
    // For an empty place the form keeps its blank starting values.
    if (!known) return;
    // `reset` fills in the values and leaves the controls pristine and untouched, so known data
    // doesn't count as the user's own edit.
    this.form.formGroup.reset(knownTraveler(known));
    this.passportNumber.set(known.passport_number ?? '');
  }

  protected onSubmit({ data }: FormPayload<TravelerForm>): void {
    // Checked again because the form can be submitted without the page's button, for instance with
    // the Enter key.
    if (this.readyForSubmit()) void this.navCtrl.dismiss(toTraveler(data, this.passportNumber()));
  }
}
