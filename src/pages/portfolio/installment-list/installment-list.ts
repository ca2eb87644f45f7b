import { Component, input, output } from '@angular/core';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import type { PagedList } from '../../../providers/lists/paged-list';
import { PlaceholderBarsComponent } from '../placeholder-bars/placeholder-bars';

/** Holds rows of installments, or what stands in their place while they load and where there are none. */
@Component({
  selector: 'installment-list',
  imports: [LoadFailureComponent, PlaceholderBarsComponent, QiranaErrorCardComponent, TranslatePipe],
  template: `
    @if (list().items().length) {
      <ng-content />
    } @else if (list().failed()) {
      <qirana-load-failure what="Angsuran" (retry)="retry.emit()" />
    } @else if (list().loading()) {
      <placeholder-bars [rows]="bars" />
    } @else {
      <qirana-error-card img="assets/images/no-record.png">{{ 'error.discover' | translate }}</qirana-error-card>
    }
  `,
  styles: `
    placeholder-bars {
      gap: var(--space-6);
      padding: var(--space-4) 0;
    }
  `,
})
export class InstallmentListComponent {
  readonly list = input.required<PagedList<unknown>>();
  readonly retry = output();

  protected readonly bars = Array<string>(13).fill('40px / 1fr 15%');
}
