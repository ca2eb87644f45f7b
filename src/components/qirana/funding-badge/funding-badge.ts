/*
 * Turns a portfolio into one coloured badge, for its status or for its type as `kind` asks. Two
 * enumerators give the colour and the name of a code, and the name becomes a translation key.
 * Donations get fixed wording in two cases instead. Colour and text are computed apart but from
 * the same inputs, so they change together.
 */
import { Component, computed, inject, input } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { Enumerator } from '../../../models/base/enumerator';
import type { Portfolio } from '../../../models/funding/portfolio';
import { PortfolioStatus, portfolioStatusColors } from '../../../models/funding/portfolio-status';
import { PortfolioableType, portfolioableTypeColors } from '../../../models/funding/portfolioable-type';
import { TranslateProvider } from '../../../providers/feedback/translate-provider';

/**
 * Made once for the module and shared by all badges, since neither enumerator depends on a
 * funding.
 */
const statuses = new Enumerator(PortfolioStatus, portfolioStatusColors);
const types = new Enumerator(PortfolioableType, portfolioableTypeColors);

/** How far a funding is, or what kind of campaign it is for. */
@Component({
  selector: 'qirana-funding-badge',
  imports: [IonBadge],
  template: '<ion-badge [color]="color()">{{ text() }}</ion-badge>',
  styles: `
    :host {
      display: flex;
    }
    ion-badge {
      text-transform: uppercase;
      white-space: normal;
    }
  `,
})
export class FundingBadgeComponent {
  private readonly translator = inject(TranslateProvider);

  readonly funding = input<Portfolio>();
  readonly kind = input.required<'status' | 'type'>();

  protected readonly color = computed(() => {
    const { status, portfolioable_type: type } = this.funding() ?? {};
    // Whether it is a donation plays no part here: that changes the wording, not the colour.
    return this.kind() === 'status' ? statuses.getColor(status) : types.getColor(type);
  });
  protected readonly text = computed(() => {
    // Without a funding every field is undefined, so the badge doesn't fail while its input is
    // missing.
    const { campaign, status, portfolioable_type: type } = this.funding() ?? {};
    if (this.kind() === 'type') {
      // A donation reads "Infak" whatever its type, even with 'portfolio_waqf'.
      return campaign?.is_donation ? 'Infak' : this.translate('campaignable', types.getName(type, 'portfolio_'));
    }
    // Both conditions are needed: a donation past pending, or a pending funding of another kind,
    // shows its translated status.
    const collecting = campaign?.is_donation && status === PortfolioStatus.PENDING;
    return collecting ? 'Proses Pengumpulan' : this.translate('portfolio.status', statuses.getName(status));
  });

  private translate(group: string, name: string | null): string {
    return this.translator.instant(`${group}.${name}`);
  }
}
