/*
 * Turns the terms of a campaign into rows of label and value, which the template lists. Duration
 * comes first, then principal, then profit; each of the two is either a single lump-sum row or up
 * to three rows for grace, cycle and period. The helpers return an empty string for whatever the
 * campaign leaves open, and `rows` drops those before it translates the labels.
 */
import { Component, computed, inject, input } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { Term } from '../../../models/base/term';
import type { Campaignable } from '../../../models/campaigns/campaignable';
import { TranslateProvider } from '../../../providers/feedback/translate-provider';
import { TermPipe } from '../../pipes/term-pipe';

/**
 * The label is a translation key until `rows` replaces it with its text; the value is ready to
 * show from the start.
 */
type Row = [label: string, value: string];

/** How long a campaign runs, and when principal and profit come back. Rows inside the element stand before these. */
@Component({
  selector: 'qirana-repayment-terms',
  imports: [IonBadge],
  providers: [TermPipe],
  template: `
    <dl class="facts">
      <ng-content />
      @for (row of rows(); track $index) {
        <div>
          <dt>{{ row[0] }}</dt>
          <dd>
            @if (badges()) {
              <ion-badge>{{ row[1] }}</ion-badge>
            } @else {
              {{ row[1] }}
            }
          </dd>
        </div>
      }
    </dl>
  `,
  styles: `
    div:has(ion-badge) {
      align-items: center;
    }
  `,
})
export class RepaymentTermsComponent {
  private readonly duration = inject(TermPipe);
  private readonly translator = inject(TranslateProvider);

  readonly campaignable = input<Campaignable | null>();
  readonly badges = input(false);

  /** What a campaign doesn't tell has no row. */
  protected readonly rows = computed(() => {
    const terms = this.campaignable();
    if (!terms) return [];
    const rows: Row[] = [['duration', this.span(terms.term)], ...this.principal(terms), ...this.profit(terms)];
    // An empty value means there is nothing to tell, so helpers must return '' rather than a blank
    // or a zero as text.
    return rows.filter(([, value]) => value).map(([label, value]): Row => [this.text(label), value]);
  });

  /**
   * The cycle row falls back to '-', which isn't empty and therefore survives the filter in
   * `rows`; grace and period rows vanish when unknown.
   */
  private principal(terms: Campaignable): Row[] {
    const { grace_period: grace, installment_term: cycle, principal_term: span } = terms;
    if (isSinglePayment(terms, grace)) return [['return-of-principal', this.text('lump-sum')]];
    return [
      ['return-of-principal', this.grace(terms, grace)],
      ['principal-term-of', this.cycle(cycle, span) || '-'],
      ['principal-term', this.span(span)],
    ];
  }

  private profit(terms: Campaignable): Row[] {
    const { profit_grace_period: grace, profit_installment_term: cycle, profit_term: span } = terms;
    if (isSinglePayment(terms, grace)) return [['return-of-profit', this.text('lump-sum')]];
    // With a principal term of 10 and a profit grace of 10, profit starts when the principal is
    // paid, and words replace the number. A grace of 0 or none is ruled out first, or it would
    // match a principal term that is equally empty.
    const afterPrincipal = grace && grace === terms.principal_term.term;
    return [
      ['profit-grace-period', afterPrincipal ? this.text('principal-settled') : this.grace(terms, grace)],
      ['profit-term-of', this.cycle(cycle, span)],
      ['profit-term', this.span(span)],
    ];
  }

  /** Graces count in the unit of the whole term. */
  private grace({ term }: Campaignable, grace?: number): string {
    // A grace comes as a bare number: 2 in a campaign that runs for months reads as two months.
    return this.span(new Term(grace, term.unit));
  }

  private span(span: Term): string {
    // A term of 0 counts as not given, just like null.
    return span.term ? this.duration.transform(span) : '';
  }

  private cycle(cycle: Term, span: Term): string {
    // Without a cycle length there is nothing to divide by.
    if (!cycle.term) return '';
    // Payments that fit into the period, rounded to two decimals: 10 months in cycles of 4 give
    // (2.5x), 12 in cycles of 1 give (12x). An unknown period leaves the count out.
    const times = span.term ? ` (${Math.round((span.term / cycle.term) * 100) / 100}x)` : '';
    return `Per ${this.span(cycle)}${times}`;
  }

  private text(key: string): string {
    return this.translator.instant(`catalog-detail.${key}`);
  }
}

/**
 * One payment is left when the grace ends one unit before the term does: 11 + 1 = 12 is a lump
 * sum, 2 + 1 isn't. A missing grace never counts as one.
 */
const isSinglePayment = ({ term }: Campaignable, grace?: number) => grace != null && grace + 1 === term.term;
