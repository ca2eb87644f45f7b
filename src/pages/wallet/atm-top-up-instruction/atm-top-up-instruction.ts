/*
 * Lists the steps for topping up at a cash machine, once for BNI and once for other banks, and
 * leaves the display to the shared channel component.
 */
import { Component } from '@angular/core';
import { ChannelInstructionComponent, type InstructionSection } from '../channel-instruction/channel-instruction';
import { ACCOUNT, AMOUNT, CHECK } from '../channel-instruction/common-steps';

/**
 * Both sections open with this same step.
 */
const START = 'Masukkan kartu ATM, pilih bahasa, lalu masukkan PIN kamu.';

@Component({
  selector: 'page-atm-top-up-instruction',
  imports: [ChannelInstructionComponent],
  template: '<channel-instruction title="ATM" [sections]="sections" />',
})
export default class AtmTopUpInstructionPage {
  /**
   * The steps carry bold markup within their text. The second section doesn't use `ACCOUNT`,
   * because a transfer from another bank needs the code 009 in front of the account number.
   */
  protected readonly sections: InstructionSection[] = [
    {
      label: 'BNI',
      logo: 'assets/banks/bni_rdl.png',
      steps: [
        START,
        'Pilih <b>Menu Lainnya</b>, lalu <b>Transfer</b>, lalu <b>Ke Rekening BNI</b>.',
        ACCOUNT,
        AMOUNT,
        CHECK,
      ],
      note: 'Gratis biaya admin bank',
    },
    {
      label: 'Bank Lain',
      steps: [
        START,
        'Pilih <b>Menu Lainnya</b>, lalu <b>Transfer</b>, lalu <b>Rekening Bank Lain</b> / <b>Antarbank</b>.',
        'Masukkan kode bank BNI <b>009</b>, diikuti nomor rekening tujuan, yaitu nomor Rekening Dana Lender kamu.',
        AMOUNT,
        CHECK,
      ],
      note: 'Dikenakan biaya admin beda bank',
    },
  ];
}
