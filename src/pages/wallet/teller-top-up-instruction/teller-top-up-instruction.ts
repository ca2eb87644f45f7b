import { Component } from '@angular/core';
import { ChannelInstructionComponent, type InstructionSection } from '../channel-instruction/channel-instruction';

@Component({
  selector: 'page-teller-top-up-instruction',
  imports: [ChannelInstructionComponent],
  template: '<channel-instruction title="Teller" [sections]="sections" />',
})
export default class TellerTopUpInstructionPage {
  protected readonly sections: InstructionSection[] = [
    {
      label: 'Teller Bank',
      steps: [
        'Ambil nomor antrean untuk teller.',
        'Ambil formulir transfer di meja formulir.',
        'Isi nomor rekening tujuan, yaitu nomor Rekening Dana Lender kamu, dan jumlah dana yang ingin kamu setor.',
        'Serahkan formulir dan uangnya kepada teller, lalu tunggu buktinya.',
        'Terima bukti setoran dari teller setelah pembayaran berhasil, dan simpan baik-baik.',
      ],
      note: 'Dikenakan biaya admin bank',
    },
  ];
}
