/*
 * Lets the user choose between a new application and one that builds on earlier data. Whether
 * there is earlier data is asked as soon as the page starts, and the answer is shared with later
 * taps. A new application goes straight to the form, while an additional one waits for the answer
 * and leads to the form or to a modal that offers something else.
 */
import { Component, OnInit, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import chevronForward from 'icons/chevron-forward.svg';
import { type Observable, defer, map, mergeMap, of, shareReplay, tap } from 'rxjs';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { QiranaImageComponent } from '../../../components/qirana/image/image';
import { SubmissionType } from '../../../models/hajj/submission-type';
import { MyLoading } from '../../../providers/feedback/my-loading';
import { HajjFinancingService } from '../../../providers/hajj/hajj-financing-service';
import { SubscriberProvider, runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { MyStorage } from '../../../providers/storage/my-storage';
import { UmrohService } from '../../../providers/umroh/umroh-service';

/** Where an application for hajj financing begins: anew, or with the data of an earlier one. */
@Component({
  selector: 'app-hajj-before-create-submission',
  imports: [IonContent, PageHeaderComponent, QiranaIconComponent, QiranaImageComponent],
  templateUrl: './hajj-before-create-submission.html',
  styleUrls: ['../../../components/qirana/choice-cards/choice-cards.css', './hajj-before-create-submission.css'],
})
export default class HajjBeforeCreateSubmissionPage implements OnInit {
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myLoading = inject(MyLoading);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);
  private readonly service = inject(HajjFinancingService);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly umrohService = inject(UmrohService);

  /** Asked for once; again after a failure. */
  private readonly hasPreviousFinancing$ = defer(() => this.findPrevious()).pipe(shareReplay(1));
  protected readonly choices = [
    {
      type: SubmissionType.NEW,
      image: 'pengajuan-baru',
      title: 'Buat Pengajuan Baru',
      text: 'Belum pernah mengajukan, isi kelengkapan data baru dan segera ajukan',
    },
    {
      type: SubmissionType.ADDITIONAL,
      image: 'pengajuan-langsung',
      title: 'Buat Pengajuan Tambahan',
      text: 'Permudah pengajuan dengan menggunakan data pengajuan sebelumnya',
    },
  ];
  protected readonly reasons = [
    {
      icon: 'aman-terpercaya',
      title: 'Aman dan Terpercaya',
      text: 'Sistem kami didukung oleh sistem e-KYC, terintegrasi dengan Ditjen Dukcapil, serta sudah berizin dan diawasi OJK',
    },
    {
      icon: 'cara-termudah',
      title: 'Mudah & Cepat',
      text: 'Isi dan lengkapi data dengan 3 tahapan dari smartphone kamu',
    },
    {
      icon: 'biaya-rendah',
      title: 'Kepastian Nomor Porsi',
      text: 'Setelah pengajuan disetujui akan dibantu dan didampingi hingga mendapatkan nomor porsi haji',
    },
    {
      icon: 'sesuai-syariah',
      title: 'Sesuai Prinsip Syariah',
      text: 'Pembiayaan haji diperbolehkan menurut fatwa MUI',
    },
  ];

  constructor() {
    addIcons({ chevronForward });
  }

  ngOnInit(): void {
    // Subscribes early so that the answer is often there before the first tap. A failure here is
    // not final: shareReplay drops a failed source, so the next subscriber asks again.
    this.run(this.hasPreviousFinancing$);
  }

  ionViewDidLeave(): void {
    // Stops what this page still has running, so that a late answer can't open the form or the
    // modal after the user has left. The shared request isn't counted by its subscribers, so it
    // may still finish and be replayed.
    this.subscriber.flush(this);
  }

  /** Who taps before it is known whether there is something to add to waits for that. */
  protected showFormSubmission(type: SubmissionType): void {
    // Needs no answer about earlier data, so it doesn't wait for the request.
    if (type === SubmissionType.NEW) return this.create(type);
    // If the answer has come already, shareReplay hands it over at once; otherwise this joins the
    // running request rather than sending a second one.
    const previous = this.myLoading.wrap(this.hasPreviousFinancing$);
    this.run(previous.pipe(tap((isThere) => void (isThere ? this.create(type) : this.offerNew()))));
  }

  /**
   * Reached when an additional application was asked for but there is none to add to. The modal
   * resolves to the type to go on with; closed without one, the user stays on this page.
   */
  private async offerNew(): Promise<void> {
    const instead = await this.modalCtrl.open(Page.Umroh.HajjModalInformationSubmission);
    if (instead) this.create(instead);
  }

  private findPrevious(): Observable<boolean> {
    // Without a token there is no customer to ask about, so the answer is no and nothing is
    // requested.
    if (!this.myStorage.token) return of(false);
    // The financings are looked up by user id, which the customer record supplies, so the two
    // requests run one after the other. An empty list gives false, one entry or more gives true.
    return this.umrohService.loadCustomer().pipe(
      mergeMap(({ user_id: userId }) => this.service.findPreviousApplicantFinancings(userId, undefined, true)),
      map(({ data }) => data.length > 0),
    );
  }

  private create(data: SubmissionType): void {
    // The key has to be "data", the name of the input in which the form page takes the type.
    void this.navCtrl.push(Page.Umroh.HajjCreateSubmission, { data });
  }
}
