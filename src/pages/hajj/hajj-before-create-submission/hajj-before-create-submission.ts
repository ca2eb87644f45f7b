import { ChangeDetectionStrategy, Component, OnDestroy, OnInit, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import chevronForward from 'icons/chevron-forward.svg';
import { tap } from 'rxjs';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/qirana-icon/qirana-icon';
import { QiranaImageComponent } from '../../../components/qirana/qirana-image/qirana-image';
import { SubmissionType } from '../../../models/hajj/submission-type';
import { HajjFinancingService } from '../../../providers/hajj/hajj-financing-service';
import { SubscriberProvider } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { MyStorage } from '../../../providers/storage/my-storage';

/** Where an application for hajj financing begins: anew, or with the data of an earlier one. */
@Component({
  selector: 'app-hajj-before-create-submission',
  imports: [IonContent, PageHeaderComponent, QiranaIconComponent, QiranaImageComponent],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './hajj-before-create-submission.html',
  styleUrls: ['../../../components/qirana/choice-cards/choice-cards.css', './hajj-before-create-submission.css'],
})
export default class HajjBeforeCreateSubmissionPage implements OnInit, OnDestroy {
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly service = inject(HajjFinancingService);
  private readonly subscriber = inject(SubscriberProvider);

  private hasPreviousFinancing = false;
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
    const { customer } = this.myStorage;
    if (!customer) return;
    const previous = this.service.findPreviousApplicantFinancings(customer.user_id);
    this.subscriber.subscribe(this, previous.pipe(tap(({ data }) => (this.hasPreviousFinancing = data.length > 0))));
  }

  ionViewDidLeave(): void {
    this.subscriber.flush(this);
  }

  ngOnDestroy(): void {
    this.subscriber.flush(this);
  }

  protected async showFormSubmission(type: SubmissionType): Promise<void> {
    if (type === SubmissionType.NEW || this.hasPreviousFinancing) return this.create(type);
    const modal = await this.modalCtrl.create(Page.Umroh.HajjModalInformationSubmission);
    await modal.present();
    const { data: instead } = await modal.onDidDismiss();
    if (instead) this.create(instead);
  }

  private create(data: SubmissionType): void {
    void this.navCtrl.push(Page.Umroh.HajjCreateSubmission, { data });
  }
}
