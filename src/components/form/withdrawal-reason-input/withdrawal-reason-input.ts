import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { map } from 'rxjs';
import { TranslateProvider } from '../../../providers/feedback/translate-provider';
import { CommonService } from '../../../providers/reference/common-service';
import { SelectInput } from '../select-input/select-input';

@Component({
  selector: 'app-withdrawal-reason-input',
  imports: [IonSelect, IonSelectOption],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: '../select-input/select-input.html',
})
export class WithdrawalReasonInputComponent extends SelectInput {
  private readonly texts = inject(TranslateProvider);

  protected readonly placeholder = this.texts.instant('withdraw.reason');
  protected override readonly hint = computed(() => this.texts.instant('withdraw.reason'));
  protected readonly data = this.listed(
    inject(CommonService)
      .listWithdrawalReasons()
      .pipe(map((reasons) => reasons.map(({ id, text }) => ({ id, name: text })))),
  );
}
