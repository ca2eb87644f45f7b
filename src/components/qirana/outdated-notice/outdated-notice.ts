import { Component, inject, output } from '@angular/core';
import { PageParts } from '../../../providers/lists/page-parts';

/**
 * Lies at the foot of a page's `ion-content` while something there is older than it seems, since it couldn't be loaded
 * anew: once for the whole page, until that has worked.
 */
@Component({
  selector: 'qirana-outdated-notice',
  template: `
    <div role="status">
      @if (parts.outdated.any()) {
        <p>
          Data terbaru tidak dapat dimuat.
          <button type="button" (click)="retry.emit()">Coba Lagi</button>
        </p>
      }
    </div>
  `,
  host: { slot: 'fixed' },
  styleUrl: './outdated-notice.css',
})
export class OutdatedNoticeComponent {
  protected readonly parts = inject(PageParts);

  readonly retry = output();
}
