import { Component } from '@angular/core';
import { ChannelInstructionComponent, type InstructionSection } from '../channel-instruction/channel-instruction';
import { ACCOUNT, AMOUNT, CHECK } from '../channel-instruction/common-steps';

@Component({
  selector: 'page-internet-top-up-instruction',
  imports: [ChannelInstructionComponent],
  template: '<channel-instruction title="Internet / Mobile Banking" [sections]="sections" />',
})
export default class InternetTopUpInstructionPage {
  protected readonly sections: InstructionSection[] = [
    {
      label: 'BNI',
      logo: 'assets/banks/bni_rdl.png',
      steps: [
        'Masuk dengan user ID dan PIN mobile banking (MPIN) kamu.',
        'Pilih <b>Transfer</b>, lalu <b>Antar BNI</b>.',
        ACCOUNT,
        AMOUNT,
        CHECK,
      ],
      note: 'Gratis biaya admin bank',
    },
    {
      label: 'Bank Lain',
      steps: [
        'Masuk dengan user ID dan password kamu.',
        'Pilih <b>Transfer</b>, lalu <b>Rekening Bank Lain</b>.',
        ACCOUNT,
        AMOUNT,
        CHECK,
      ],
      note: 'Dikenakan biaya admin beda bank',
    },
  ];
}
