import { ChangeDetectionStrategy, Component, OnDestroy, OnInit, inject, input, signal } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { type Observable, tap } from 'rxjs';
import { AmountInputComponent } from '../../../components/form/amount-input/amount-input';
import { textOf, unFormat } from '../../../components/form/amount-input/amount-text';
import { FormBase } from '../../../components/form/form-base';
import { FormItemComponent } from '../../../components/form/form-item/form-item';
import { FormRulesDirective } from '../../../components/form/form-rules-directive';
import { OptionInputComponent } from '../../../components/form/option-input/option-input';
import { TextInputComponent } from '../../../components/form/text-input/text-input';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { MonthNamePipe } from '../../../components/pipes/month-name-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import type { PackageCategory } from '../../../models/umroh/umroh-package';
import { SubscriberProvider } from '../../../providers/lists/subscriber-provider';
import { MyStorage } from '../../../providers/storage/my-storage';
import { UmrohService } from '../../../providers/umroh/umroh-service';
import { depositPrices } from '../deposit-prices';
import { countMonth } from '../months-left';
import type { SavingForm } from './saving-form-rules';

/** What a family saves for, and when that is enough, which is asked for anew with every change. */
@Component({
  selector: 'app-umroh-saving-form',
  imports: [
    AmountInputComponent,
    FormItemComponent,
    FormRulesDirective,
    MoneyPipe,
    MonthNamePipe,
    OptionInputComponent,
    ReactiveFormsModule,
    TextInputComponent,
    TranslatePipe,
  ],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './saving-form.html',
  styleUrl: './saving-form.css',
})
export class UmrohSavingFormComponent extends FormBase<SavingForm> implements OnInit, OnDestroy {
  private readonly myStorage = inject(MyStorage);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly umrohService = inject(UmrohService);

  /** A plan takes the place of the held one, without what was saved (true) or with it (false). */
  readonly newFinancial = input<boolean>();

  protected readonly financialPlanner = this.myStorage.financialPlanner;
  protected readonly prices = depositPrices;
  protected readonly persons = Array.from({ length: 10 }, (_, index) => ({
    id: index + 1,
    name: `${index + 1} Orang`,
  }));
  protected readonly categories = signal<PackageCategory[]>([]);
  protected readonly categorySelected = signal(this.financialPlanner?.package_category);
  protected readonly estimate = signal<{ month: string; year: number } | null>(null);
  protected readonly isLoading = signal(false);
  protected readonly countMonth = countMonth;
  private asked = 0;

  ngOnInit(): void {
    const { account_name, package_category, total_person, deposit } = this.form().formGroup.controls;
    this.run(this.umrohService.getCategories().pipe(tap((categories) => this.categories.set(categories))));
    this.run(package_category.valueChanges.pipe(tap((id) => this.getCategory(id))));
    this.run(total_person.valueChanges.pipe(tap(() => this.getEstimate())));
    this.run(deposit.valueChanges.pipe(tap(() => this.getEstimate())));
    if (this.financialPlanner) deposit.setValue(textOf(this.financialPlanner.deposit_amount));
    else account_name.setValue(this.myStorage.user?.name ?? '');
  }

  ngOnDestroy(): void {
    this.subscriber.flush(this);
  }

  /** What the whole journey may cost; nothing as long as that isn't known. */
  protected total(): number | undefined {
    const persons = Number(this.form().formGroup.controls.total_person.value);
    const category = this.categorySelected();
    if (category && persons) return category.highest_price_amount * persons;
    const plan = this.financialPlanner;
    return plan?.package_category && plan.package_category.highest_price_amount * plan.total_person;
  }

  /** Prices change: the category is read anew. */
  private getCategory(id: number | ''): void {
    this.run(
      this.umrohService.getCategories().pipe(
        tap((categories) => {
          this.categorySelected.set(categories.find((category) => category.id === id));
          if (this.categorySelected() && this.form().formGroup.controls.total_person.value) this.getEstimate();
        }),
      ),
    );
  }

  private getEstimate(): void {
    const deposit = this.form().formGroup.controls.deposit.value;
    const target = this.targetCount();
    if (!deposit && !(this.financialPlanner && target)) return;
    const asked = ++this.asked;
    this.isLoading.set(true);
    const body = { target, deposit: unFormat(deposit), deposit_unit: 'month' };
    this.run(
      this.umrohService.getEstimateDeparture(body).pipe(
        tap((estimate) => {
          if (asked !== this.asked) return; // it belongs to a figure that has changed since
          this.estimate.set(estimate);
          this.isLoading.set(false);
        }),
      ),
    );
  }

  /** What is still to be saved. */
  private targetCount(): number | undefined {
    const total = this.total();
    const saved = this.newFinancial() ? 0 : Number(this.financialPlanner?.wallet?.balance_amount ?? 0);
    return total === undefined ? undefined : total - saved;
  }

  private run(request: Observable<unknown>): void {
    this.subscriber.subscribe(this, request);
  }
}
