import { ChangeDetectionStrategy, Component } from '@angular/core';
import { ChannelInstructionComponent, type InstructionSection } from '../channel-instruction/channel-instruction';

const ACCOUNT = 'Masukkan nomor rekening tujuan, yaitu nomor Rekening Dana Lender kamu.';
const AMOUNT = 'Masukkan jumlah dana yang ingin kamu setor.';
const CHECK = 'Periksa nama, nomor rekening, dan jumlahnya. Bila sudah sesuai, tekan <b>Benar</b>.';

@Component({
  selector: 'page-internet-top-up-instruction',
  imports: [ChannelInstructionComponent],
  changeDetection: ChangeDetectionStrategy.OnPush,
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
