/*
 * Draws one loaded record by its state, tested in this order: markup, an empty answer, a failure,
 * and otherwise a blank placeholder that keeps the height while nothing has come. The record
 * belongs to the parent, so a retry is only emitted and the parent does the loading. The image
 * rule needs ::ng-deep because elements put in through innerHTML don't get the attribute by which
 * Angular scopes styles.
 */
import { Component, input, output } from '@angular/core';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { ENV } from '../../../environment/env';
import type { LoadedRecord } from '../../../providers/lists/loaded-record';

/** A document as the service draws it, or a stand-in where it has none. */
@Component({
  selector: 'document-picture',
  imports: [LoadFailureComponent],
  template: `
    @let markup = document().value();
    @if (markup) {
      <div class="document-img" [innerHTML]="markup"></div>
    } @else if (markup === '') {
      <img [src]="none" alt="" height="170" />
    } @else if (document().failed()) {
      <qirana-load-failure brief what="Dokumen" (retry)="retry.emit()" />
    } @else {
      <div class="placeholder"></div>
    }
  `,
  styles: `
    /* An identity card takes up no more when it comes. */
    :host {
      display: grid;
      align-content: center;
      min-height: min(280px, 53vw);
    }
    .placeholder {
      height: 170px;
    }
    img {
      display: block;
      margin: 0 auto;
    }
    .document-img {
      overflow: hidden;
      border-radius: var(--radius-md);
      background: var(--ion-color-blur-light);
    }
    .document-img ::ng-deep img {
      display: block;
      width: 100%;
      max-height: 280px;
      object-fit: contain;
    }
  `,
})
export class DocumentPictureComponent {
  /**
   * Required, as the template reads the record's value without checking that there is a record.
   */
  readonly document = input.required<LoadedRecord<string>>();
  readonly retry = output();

  protected readonly none = ENV.DEFAULT_IMAGE;
}
