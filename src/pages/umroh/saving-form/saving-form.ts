import { Component, OnInit, computed, inject, input } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { tap } from 'rxjs';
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
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import type { PackageCategory } from '../../../models/umroh/umroh-package';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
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
    LoadFailureComponent,
    MoneyPipe,
    MonthNamePipe,
    OptionInputComponent,
    ReactiveFormsModule,
    TextInputComponent,
    TranslatePipe,
  ],
  templateUrl: './saving-form.html',
  styleUrl: './saving-form.css',
})
export class UmrohSavingFormComponent extends FormBase<SavingForm> implements OnInit {
  private readonly myStorage = inject(MyStorage);
  private readonly run = runUntilDestroyed(this);
  private readonly umrohService = inject(UmrohService);

  /** A plan takes the place of the held one, without what was saved (true) or with it (false). */
  readonly newFinancial = input<boolean>();

  protected readonly financialPlanner = this.myStorage.financialPlanner;
  protected readonly prices = depositPrices;
  protected readonly persons = Array.from({ length: 10 }, (_, index) => ({
    id: index + 1,
    name: `${index + 1} Orang`,
  }));
  protected readonly categories = new LoadedRecord(() => this.umrohService.getCategories(), { aside: true });
  /** The held plan names its own also without the list. */
  protected readonly options = computed(() => {
    const held = this.financialPlanner?.package_category;
    return this.categories.value() ?? (held ? [held] : []);
  });
  protected readonly estimate = new LoadedRecord(() =>
    this.umrohService.getEstimateDeparture({
      target: this.targetCount(),
      deposit: unFormat(this.form().formGroup.controls.deposit.value),
      deposit_unit: 'month',
    }),
  );
  protected readonly countMonth = countMonth;

  ngOnInit(): void {
    const { account_name, package_category, total_person, deposit } = this.form().formGroup.controls;
    this.run(this.categories.load());
    this.run(package_category.valueChanges.pipe(tap(() => this.getCategory())));
    this.run(total_person.valueChanges.pipe(tap(() => this.getEstimate())));
    this.run(deposit.valueChanges.pipe(tap(() => this.getEstimate())));
    if (this.financialPlanner) deposit.setValue(textOf(this.financialPlanner.deposit_amount));
    else account_name.setValue(this.myStorage.user?.name ?? '');
  }

  protected categorySelected(): PackageCategory | undefined {
    const { package_category } = this.form().formGroup.controls;
    return this.options().find(({ id }) => String(id) === String(package_category.value));
  }

  /** What the whole journey may cost; nothing as long as that isn't known. */
  protected total(): number | undefined {
    const persons = Number(this.form().formGroup.controls.total_person.value);
    const category = this.categorySelected();
    return category && persons ? category.highest_price_amount * persons : undefined;
  }

  protected getEstimate(): void {
    const deposit = this.form().formGroup.controls.deposit.value;
    if (!deposit && !(this.financialPlanner && this.targetCount())) return;
    this.estimate.forget(); // it belongs to a figure that has changed
    this.run(this.estimate.load());
  }

  /** Prices change: the category is read anew, and keeps its former price where that fails. */
  private getCategory(): void {
    const estimate = () => {
      if (this.total() !== undefined) this.getEstimate();
    };
    this.run(this.categories.load().pipe(tap({ next: estimate, error: estimate })));
  }

  /** What is still to be saved. */
  private targetCount(): number | undefined {
    const total = this.total();
    const saved = this.newFinancial() ? 0 : Number(this.financialPlanner?.wallet?.balance_amount ?? 0);
    return total === undefined ? undefined : total - saved;
  }
}
