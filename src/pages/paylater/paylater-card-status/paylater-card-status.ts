/*
 * Tells the user how the application for a pay-later card stands. Loading first waits for a
 * pay-later token and then fetches the user's cards, of which the first one counts. The template
 * goes through the states in a fixed order: loading, failed, no card, and last the message for the
 * card's status. Someone without a card sees the benefits instead of a message.
 */
import { Component, OnInit, computed, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { filter, mergeMap, take } from 'rxjs';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { ZervLoaderComponent } from '../../../components/qirana/zerv-loader-component/zerv-loader-component';
import { PaylaterStatus } from '../../../models/paylater/paylater-status';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { PaylaterCardService, paylaterCards } from '../../../providers/paylater/paylater-card-service';
import { MyStorage } from '../../../providers/storage/my-storage';
import { type Benefit, BenefitsComponent } from '../benefits';

const BENEFITS: Benefit[] = [
  {
    img: 'paylater-cepat-mudah.png',
    heading: 'Cepat & Mudah',
    text: 'Proses pendaftaran dan bayar tanpa ribet',
  },
  {
    img: 'paylater-limit-besar.png',
    heading: 'Limit Besar',
    text: 'Kamu langsung dapat kredit s.d Rp2.000.000',
  },
  {
    img: 'paylater-bunga.png',
    heading: 'Bunga Rendah',
    text: 'Cuma mulai 1% setiap bulannya',
  },
];

/**
 * One sentence in up to three parts, shown in the order lead, word, end, with the word in bold.
 * Only the lead is required, and parts left out show as nothing.
 */
interface Message {
  lead: string;
  word?: string;
  /**
   * Completes a class name, so danger becomes color-danger. Without it the word gets no class and
   * keeps the colour of the text around it.
   */
  color?: string;
  end?: string;
}

/**
 * Ends the messages for both a blocked and a rejected card.
 */
const CONTACT = 'silahkan kontak customer service kami untuk mendapatkan informasi lebih lanjut.';

/**
 * The Record type demands an entry for each status, so a status added to the enum does not compile
 * until it has a message here. A rejected card, for example, reads 'Pengajuan Qirana PayLater
 * kamu', then 'ditolak' in the danger colour, then the sentence from CONTACT.
 */
const MESSAGES: Record<PaylaterStatus, Message> = {
  [PaylaterStatus.PENDING]: {
    lead: 'Saat ini status pengajuan Qirana PayLater kamu',
    word: 'sedang diajukan',
    end: 'silahkan menyelesaikan proses pengajuan terlebih dahulu.',
  },
  [PaylaterStatus.BLOCKED]: {
    lead: 'Qirana PayLater kamu telah',
    word: 'diblokir',
    color: 'danger',
    end: CONTACT,
  },
  [PaylaterStatus.REJECTED]: {
    lead: 'Pengajuan Qirana PayLater kamu',
    word: 'ditolak',
    color: 'danger',
    end: CONTACT,
  },
  [PaylaterStatus.IN_REVIEW]: {
    lead: 'Pengajuan Qirana PayLater kamu',
    word: 'sedang diverifikasi',
    color: 'secondary',
    end: 'harap menunggu sampai proses verifikasi selesai.',
  },
  [PaylaterStatus.REVIEWED]: {
    lead: 'Pengajuan Qirana PayLater kamu',
    word: 'sudah terverifikasi',
    color: 'secondary',
    end: 'harap menunggu sampai kartu PayLater kamu dapat digunakan.',
  },
  [PaylaterStatus.IN_DOCUMENT_SIGNATURE]: {
    lead: 'Harap menyelesaikan proses tanda tangan digital, sebelum menggunakan Qirana PayLater kamu.',
  },
  [PaylaterStatus.ACTIVATED]: {
    lead: 'Selamat! Pengajuan Qirana PayLater kamu',
    word: 'telah selesai',
    color: 'secondary',
    end: 'kamu sudah dapat menggunakan layanan Qirana PayLater.',
  },
};

/** How far the application for a pay-later card is. */
@Component({
  selector: 'page-paylater-card-status',
  imports: [
    BenefitsComponent,
    IonButton,
    IonContent,
    IonFooter,
    IonToolbar,
    LoadFailureComponent,
    PageHeaderComponent,
    ZervLoaderComponent,
  ],
  providers: paylaterCards,
  template: `
    <qirana-page-header logo="qirana-paylater" leave="close-at-start" [linedAfter]="50" />
    <ion-content class="ion-padding">
      <div class="lead">
        <img src="assets/images/logo/qirana-paylater.png" alt="Qirana PayLater" height="36" />
        <h1>Belanja atau mulai danai pendanaan tanpa harus menabung dulu</h1>
      </div>
      @if (cards.loading()) {
        <zerv-loader-component class="wait" type="ball-clip-rotate" />
      } @else if (cards.failed()) {
        <qirana-load-failure brief what="Status pengajuan" (retry)="load()" />
      } @else if (!card()) {
        <paylater-benefits [benefits]="benefits" />
      } @else if (message(); as message) {
        <p class="text-center">
          {{ message.lead }} <b [class]="message.color ? 'color-' + message.color : ''">{{ message.word }}</b>
          {{ message.end }}
        </p>
      }
    </ion-content>
    <ion-footer class="ion-no-border">
      <ion-toolbar>
        <ion-button expand="block" [disabled]="cards.loading()" (click)="navCtrl.dismiss()">
          @if (cards.loading()) {
            <zerv-loader-component type="ball-clip-rotate" size="sm" />
          } @else {
            Tutup
          }
        </ion-button>
      </ion-toolbar>
    </ion-footer>
  `,
  styleUrl: '../paylater.css',
})
export default class PaylaterCardStatusPage implements OnInit {
  private readonly myStorage = inject(MyStorage);
  private readonly paylaterCardService = inject(PaylaterCardService);
  /**
   * Open to the template, whose button closes the page through it.
   */
  protected readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);

  protected readonly benefits = BENEFITS;
  protected readonly cards = new LoadedRecord(() => this.paylaterCardService.getAuthCards());
  /**
   * Undefined both before an answer and for an empty list. The template therefore checks loading
   * and failure first, so that a missing card there really means the user has none.
   */
  protected readonly card = computed(() => this.cards.value()?.[0]);
  /**
   * Computed only when read, and the template reads it after it has made sure of a card. Read
   * without one it would throw, so keep that order of branches. A status the server sends that is
   * not in the table gives undefined, and then no message is shown.
   */
  protected readonly message = computed((): Message | undefined => MESSAGES[this.card()!.status]);

  ngOnInit(): void {
    this.load();
  }

  protected load(): void {
    // Empty tokens are passed over, so the cards are not asked for until there is one to ask with.
    // Taking just the first ends the wait there, and a token that changes later does not load the
    // cards a second time.
    const token = this.myStorage.paylaterTokenChanged$.pipe(
      filter((token) => !!token),
      take(1),
    );
    // The load is started inside mergeMap and not before it, which is what makes it wait for the
    // token. Waiting and loading form one stream, so a single run covers both.
    this.run(token.pipe(mergeMap(() => this.cards.load())));
  }
}
