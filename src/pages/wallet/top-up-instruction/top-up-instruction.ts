import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { SlidesComponent } from '../../../components/qirana/slides/slides';

const captions = (number: string) => [
  'Pilih menu Transfer.',
  'Pilih rekening yang akan didebet.',
  'Pilih rekening BNI sebagai tujuan.',
  number,
  'Masukkan jumlah yang akan dibayar.',
  'Bila konfirmasi sudah tampil dan datanya sesuai, tekan YA.',
  'ATM mencetak struk. Simpan sebagai bukti pembayaran.',
];

/** How to pay a bill into a virtual account, whoever asks. */
@Component({
  selector: 'page-top-up-instruction',
  imports: [IonContent, PageHeaderComponent, SlidesComponent, TranslatePipe],
  templateUrl: './top-up-instruction.html',
  styleUrls: ['../steps.css', './top-up-instruction.css'],
})
export default class TopUpInstructionPage {
  protected readonly bniCaptions = captions('Masukkan nomor Virtual Account sebagai nomor tagihan.');
  protected readonly sharedCaptions = captions(
    'Masukkan kode bank dan nomor Virtual Account sesuai dengan jenis pembayaran.',
  );
}
