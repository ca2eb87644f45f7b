/*
 * Picks a bank in a form: PickedInput and its shared template do the work, and this class supplies
 * only the lookup of a bank by its id and the modal to choose one from.
 */
import { Component, inject } from '@angular/core';
import { Page } from '../../../providers/navigation/page';
import { CommonService } from '../../../providers/reference/common-service';
import { PickedInput } from '../picked-input/picked-input';
import { PickerBoxComponent } from '../picker-box/picker-box';

@Component({
  selector: 'app-bank-input',
  imports: [PickerBoxComponent],
  templateUrl: '../picked-input/picked-input.html',
})
export class BankInputComponent extends PickedInput {
  private readonly commonService = inject(CommonService);

  protected readonly find = (id: number | string) => this.commonService.findBank(id);
  protected readonly openPicker = () => this.modalCtrl.open(Page.BankSearchModal);
}
