import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { ENV } from '../../../environment/env';

/** A document as the service draws it, a stand-in where it has none, or a placeholder until that is known. */
@Component({
  selector: 'document-picture',
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    @if (markup(); as html) {
      <div class="document-img" [innerHTML]="html"></div>
    } @else if (markup() === '') {
      <img [src]="none" alt="" height="170" />
    } @else {
      <div class="placeholder"></div>
    }
  `,
  styles: `
    :host {
      display: block;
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
  readonly markup = input.required<string | undefined>();

  protected readonly none = ENV.DEFAULT_IMAGE;
}
