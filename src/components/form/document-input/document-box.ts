import { Component, input, model, output } from '@angular/core';
import { TranslatePipe } from '../../pipes/translate-pipe';

/** What the box shows: a picture's address, the markup of a document that isn't one, or how far it is. */
export interface Content {
  picture?: string;
  markup?: string;
  loading?: boolean;
  unreadable?: boolean;
  failed?: boolean;
}

/** The face of a `DocumentInput`. Its buttons stand inside the element. */
@Component({
  selector: 'app-document-box',
  imports: [TranslatePipe],
  template: `
    @if (content(); as shown) {
      @if (shown.picture) {
        <img [alt]="alt()" [src]="shown.picture" (error)="content.set({ unreadable: true })" />
      } @else if (shown.markup) {
        <div class="image-box-container" [innerHTML]="shown.markup"></div>
      } @else if (shown.unreadable) {
        <p class="image-box-container">{{ alt() }} tidak dapat ditampilkan</p>
      } @else if (shown.failed) {
        <p class="image-box-container text-center">
          {{ alt() }} tidak dapat dimuat.<br />
          <button type="button" class="link" (click)="retry.emit()">Coba Lagi</button>
        </p>
      } @else {
        <p class="image-box-container" role="status">{{ 'common.loading' | translate }}...</p>
      }
    }
    <ng-content />
  `,
  host: { class: 'image-box', '[class.disabled]': 'disabled()' },
})
export class DocumentBoxComponent {
  readonly content = model.required<Content | null>();
  readonly alt = input('Foto');
  readonly disabled = input(false);
  readonly retry = output();
}
