/*
 * Shows packages as a row of cards under a heading and leaves every move to the holder. A tap on a
 * card goes out through `chosen`, one on the heading's link through `all`. An empty list draws
 * nothing, not even the heading.
 */
import { Component, input, output } from '@angular/core';
import type { UmrohPackage } from '../../../models/umroh/umroh-package';
import { MoneyPipe } from '../../pipes/money-pipe';
import { TruncatePipe } from '../../pipes/truncate-pipe';
import { QiranaImageComponent } from '../image/image';
import { SectionComponent } from '../section/section';

export interface PackageHighlight {
  /**
   * An entry without a package gets no card, and the others keep their order.
   */
  package?: UmrohPackage | null;
}

/** The umroh packages that most people book. */
@Component({
  selector: 'qirana-package-highlights',
  imports: [MoneyPipe, QiranaImageComponent, SectionComponent, TruncatePipe],
  template: `
    @if (highlights().length) {
      <qirana-section heading="Paket Populer" showAll="Lihat Semua" (all)="all.emit()">
        <div class="card-row">
          @for (highlight of highlights(); track $index) {
            @if (highlight.package; as package) {
              <button type="button" (click)="chosen.emit(package)">
                <qirana-image [path]="package.sm_cover" [title]="package.title" />
                <span>{{ package.title | truncate: 48 }}</span>
                <b class="amount text-primary">{{ package.price_amount | money }}</b>
              </button>
            }
          }
        </div>
      </qirana-section>
    }
  `,
  styleUrl: './package-highlights.css',
})
export class PackageHighlightsComponent {
  /**
   * Tracked by index, so after a change of the list the cards are reused by position.
   */
  readonly highlights = input.required<readonly PackageHighlight[]>();
  /**
   * Carries the package itself, not the highlight around it, and is never empty.
   */
  readonly chosen = output<UmrohPackage>();
  readonly all = output();
}
