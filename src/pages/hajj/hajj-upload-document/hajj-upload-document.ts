/*
 * Shows the documents that a submission needs as cards and lets the user replace them while it is
 * a draft. The cards are chosen by marital status, and each is tied to the record that loads its
 * picture. Tapping one opens the upload modal, and an upload that returns data loads the documents
 * again. The cards also decide whether the page counts as finished.
 */
import { Component, OnInit, computed, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import alertCircle from 'icons/alert-circle.svg';
import checkmarkCircle from 'icons/checkmark-circle.svg';
import documentTextOutline from 'icons/document-text-outline.svg';
import { OutdatedNoticeComponent } from '../../../components/qirana/outdated-notice/outdated-notice';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import type { ApplicantFinancing } from '../../../models/hajj/applicant-financing';
import { HajjMaritalStatus } from '../../../models/hajj/hajj-marital-status';
import { HajjSubmissionStatus } from '../../../models/hajj/hajj-submission-status';
import type { LoadedRecord } from '../../../providers/lists/loaded-record';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import type { HajjDocumentName } from '../../../providers/navigation/page-params';
import { ApplicantDocuments } from '../applicant-documents';
import { DocumentPictureComponent } from '../document-picture/document-picture';

/** The documents that a submission needs, and which of them are still missing. */
@Component({
  selector: 'app-hajj-upload-document',
  imports: [
    DocumentPictureComponent,
    IonButton,
    IonContent,
    IonFooter,
    IonToolbar,
    OutdatedNoticeComponent,
    PageHeaderComponent,
    QiranaIconComponent,
  ],
  templateUrl: './hajj-upload-document.html',
  styleUrl: './hajj-upload-document.css',
})
export default class HajjUploadDocumentPage implements OnInit {
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly navCtrl = inject(NavController);

  readonly hajjFinancing = input<ApplicantFinancing>();

  /**
   * Takes a function instead of the id, because the input is not set yet when this field is
   * created.
   */
  protected readonly documents = new ApplicantDocuments(() => this.hajjFinancing()?.applicant_id);
  /**
   * False as well while there is no submission, which then also blocks editing.
   */
  protected readonly isDraft = computed(() => this.hajjFinancing()?.status === HajjSubmissionStatus.DRAFT);
  /**
   * Two cards for most applicants, three for a married one, with the spouse's identity card
   * between the other two.
   */
  protected readonly cards = computed(() => {
    // An unknown marital status counts as not married, so no card for a spouse is asked for.
    const isMarried = this.hajjFinancing()?.applicant?.marital_status === HajjMaritalStatus.MARRIED;
    const { identity, spouseIdentity, familyCard } = this.documents;
    const cards: { name: HajjDocumentName; file: LoadedRecord<string> }[] = [
      { name: 'KTP Pemohon', file: identity },
      ...(isMarried ? [{ name: 'KTP Pasangan' as const, file: spouseIdentity }] : []),
      { name: 'Kartu Keluarga', file: familyCard },
    ];
    return cards;
  });
  /**
   * Looks at the shown cards only, so a missing picture of a spouse does not hold up an unmarried
   * applicant. A picture that is still loading counts as missing, like one that was never
   * uploaded.
   */
  protected readonly disabled = computed(() => this.cards().some(({ file }) => !file.value()));

  constructor() {
    addIcons({ alertCircle, checkmarkCircle, documentTextOutline });
  }

  /**
   * The earliest moment at which the input holds the submission; in the constructor the
   * applicant's id would be undefined.
   */
  ngOnInit(): void {
    this.documents.load();
  }

  protected async openEdit(hajjDocument: HajjDocumentName): Promise<void> {
    // After the draft stage the cards can be looked at but not changed.
    if (!this.isDraft()) return;
    const params = { hajjDocument, hajjFinancing: this.hajjFinancing() };
    const data = await this.modalCtrl.open(Page.Umroh.HajjModalUploadDocument, params, {
      cssClass: 'hajj-modal-upload-document',
    });
    // Without data the modal was closed with nothing uploaded, and the pictures shown remain
    // valid.
    if (data) this.documents.load();
  }

  /**
   * Hands no data back, so whoever opened this page cannot tell from the result whether a document
   * changed; the detail page therefore reloads each time.
   */
  protected dismiss(): void {
    void this.navCtrl.dismiss();
  }
}
