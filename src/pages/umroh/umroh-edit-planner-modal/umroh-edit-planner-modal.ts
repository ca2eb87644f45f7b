/*
 * Shows the savings form filled with the plan in storage and sends it as one of three requests,
 * chosen by `newFinancial`. `ngOnInit` copies the plan into the form, the footer button submits
 * the form component, and its `submitted` event brings the data to `onSubmit`. From there `save`
 * picks the request, and the plan it emits closes the modal. Without a stored plan neither form
 * nor button is rendered.
 */
import { Component, OnInit, inject, input, signal, viewChild } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { type Observable, catchError, mergeMap, of, tap } from 'rxjs';
import { type FormPayload, createForm } from '../../../components/form/form-base';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import type { FinancialPlanner } from '../../../models/umroh/financial-planner';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { MyStorage } from '../../../providers/storage/my-storage';
import { type PlanForm, UmrohService } from '../../../providers/umroh/umroh-service';
import { toPlanForm } from '../saving-form/plan-form';
import { UmrohSavingFormComponent } from '../saving-form/saving-form';
import { type SavingForm, SavingFormRules } from '../saving-form/saving-form-rules';

/** Changes the held savings plan, or puts a new one in its place. Hands back the plan that there is then. */
@Component({
  selector: 'app-umroh-edit-planner-modal-page',
  imports: [IonButton, IonContent, IonFooter, IonToolbar, PageHeaderComponent, UmrohSavingFormComponent],
  template: `
    <qirana-page-header
      leave="close"
      [title]="newFinancial() === undefined ? 'Ubah Perencanaan Haji & Umroh' : 'Buat Perencanaan Haji & Umroh'"
    />
    <ion-content>
      @if (financialPlanner) {
        <app-umroh-saving-form
          [form]="form"
          [newFinancial]="newFinancial()"
          (valueChanges)="readyForSubmit.set($event.status === 'VALID')"
          (submitted)="onSubmit($event)"
        />
      }
    </ion-content>
    @if (financialPlanner) {
      <ion-footer class="ion-no-border capitalized">
        <ion-toolbar>
          <ion-button color="secondary" expand="block" [disabled]="!readyForSubmit()" (click)="savingForm()?.submit()">
            {{ newFinancial() === undefined ? 'ubah perencanaan' : 'simpan' }}
          </ion-button>
        </ion-toolbar>
      </ion-footer>
    }
  `,
})
export default class UmrohEditPlannerModalPage implements OnInit {
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);
  private readonly umrohService = inject(UmrohService);
  /**
   * The button sits in the footer, outside the form, and so reaches `submit()` through this query.
   */
  protected readonly savingForm = viewChild(UmrohSavingFormComponent);

  /** A new plan: by itself (true), or with what the old one held (false). */
  readonly newFinancial = input<boolean>();
  /** What the old plan held. */
  readonly balance = input<number | string>();

  /**
   * Read once, when the page is made. If the reload in `save` fails, that method goes back to
   * storage for the plan instead of using this field.
   */
  protected readonly financialPlanner = this.myStorage.financialPlanner;
  protected readonly form = createForm(new SavingFormRules());
  protected readonly readyForSubmit = signal(false);

  ngOnInit(): void {
    const plan = this.financialPlanner;
    if (!plan) return;
    this.form.formGroup.reset({
      account_name: plan.wallet?.account_name,
      deposit_unit: plan.deposit_unit,
      package_category: plan.package_category_id,
      total_person: plan.total_person,
    });
  }

  protected onSubmit({ data, status }: FormPayload<SavingForm>): void {
    if (status !== 'VALID' || !this.financialPlanner) return;
    // `customer` comes after the spread so that it wins over a field of that name in the form
    // data; it is undefined when storage holds no customer.
    const form = { ...toPlanForm(data), customer: this.myStorage.customer?.id };
    // Runs on an emitted value only: a failed request doesn't close the modal.
    const close = tap((plan: FinancialPlanner | null) => void this.navCtrl.dismiss(plan));
    this.run(this.save(this.financialPlanner.id, form).pipe(close));
  }

  /**
   * Undefined has to be told apart from false: undefined changes the plan under `id`, true starts
   * a new one, false starts one with the old balance as its deposit. With false and a balance of
   * '3750000.00' the deposit is { amount: '3750000.00' }; without a balance the amount is 0.
   */
  private save(id: number, form: PlanForm): Observable<FinancialPlanner | null> {
    const isNew = this.newFinancial();
    if (isNew === undefined) return this.umrohService.updateFinancialPlanner(id, form);
    const renewal: Observable<unknown> = isNew
      ? this.umrohService.newFinancialPlanner(form)
      : this.umrohService.newFinancialWithDeposit(form, { amount: this.balance() ?? 0 });
    // the renewal is done, whether or not its plan can be read again
    const plan = this.umrohService.loadFinancialPlanner().pipe(catchError(() => of(this.myStorage.financialPlanner)));
    // `plan` is subscribed to only after the renewal has emitted; a renewal that fails skips it.
    return renewal.pipe(mergeMap(() => plan));
  }
}
