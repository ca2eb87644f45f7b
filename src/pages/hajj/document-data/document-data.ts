/*
 * Shows the applicant's identity card and, for a married applicant, the spouse's as well, each
 * under a heading that gains a checkmark once its record has a value. One ApplicantDocuments
 * object holds the records: it is asked to load them when the component starts, and a retry from
 * one picture passes that record back to the same load.
 */
import { Component, OnInit, computed, input } from '@angular/core';
import checkmarkCircle from 'icons/checkmark-circle.svg';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import type { ApplicantFinancing } from '../../../models/hajj/applicant-financing';
import { HajjMaritalStatus } from '../../../models/hajj/hajj-marital-status';
import { ApplicantDocuments } from '../applicant-documents';
import { DocumentPictureComponent } from '../document-picture/document-picture';

/** The identity cards that come with a submission. */
@Component({
  selector: 'app-hajj-document-component',
  imports: [DocumentPictureComponent, QiranaIconComponent],
  template: `
    @for (document of shown(); track document.name) {
      <h3>
        {{ document.name }}
        @if (document.file.value()) {
          <qirana-icon name="checkmark-circle" />
        }
      </h3>
      <document-picture [document]="document.file" (retry)="documents.load(document.file)" />
    }
  `,
  styles: `
    h3 {
      display: flex;
      align-items: center;
      gap: var(--space-2);
      margin: var(--space-3) 0 var(--space-2);
      font-size: var(--text-md);
    }
    qirana-icon {
      color: var(--ion-color-secondary-text);
    }
    document-picture {
      margin-bottom: var(--space-4);
    }
  `,
})
export class HajjDocumentComponent implements OnInit {
  readonly hajjFinancing = input<ApplicantFinancing>();

  /**
   * Takes a function, not the id itself: inputs are not yet set while fields are initialised, so
   * the id has to be read later.
   */
  protected readonly documents = new ApplicantDocuments(() => this.hajjFinancing()?.applicant_id);
  /**
   * Computed again when the input changes. While the financing or its applicant is missing, the
   * list holds just the first card.
   */
  protected readonly shown = computed(() => {
    const isMarried = this.hajjFinancing()?.applicant?.marital_status === HajjMaritalStatus.MARRIED;
    return [
      { name: 'KTP Pemohon', file: this.documents.identity },
      ...(isMarried ? [{ name: 'KTP Pasangan', file: this.documents.spouseIdentity }] : []),
    ];
  });

  constructor() {
    addIcons({ checkmarkCircle });
  }

  ngOnInit(): void {
    this.getDocumentImg();
  }

  getDocumentImg(): void {
    this.documents.load();
  }
}
