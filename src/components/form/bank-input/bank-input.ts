import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { CommonService } from '../../../providers/common-service';
import { Page } from '../../../providers/page';
import { PickedInput } from '../picked-input/picked-input';
import { PickerBoxComponent } from '../picker-box/picker-box';

@Component({
  selector: 'app-bank-input',
  imports: [PickerBoxComponent],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: '<app-picker-box [text]="name()" [disabled]="isDisabled()" />',
})
export class BankInputComponent extends PickedInput {
  private readonly commonService = inject(CommonService);

  protected readonly find = (id: number | string) => this.commonService.findBank(id);
  protected readonly createPicker = () => this.modalCtrl.create(Page.BankSearchModal);
}
