/*
 * Turns a campaign and the lists around it into what the template shows. The funders, the pictures
 * and the check are handed in, not loaded here; computed signals combine them, so the view follows
 * when an input or the state inside a list changes. Clicks and retries leave as outputs, which
 * keeps navigation and reloading with the parent.
 */
import { Component, computed, inject, input, output } from '@angular/core';
import stopwatch from 'icons/stopwatch.svg';
import swapHorizontal from 'icons/swap-horizontal.svg';
import type { Observable } from 'rxjs';
import { MoneyPipe } from '../../../../components/pipes/money-pipe';
import { ExcerptComponent } from '../../../../components/qirana/excerpt/excerpt';
import { GalleryStripComponent } from '../../../../components/qirana/gallery-strip/gallery-strip';
import { KvStarRatingComponent } from '../../../../components/qirana/kv-star-rating/kv-star-rating';
import { LoadFailureComponent } from '../../../../components/qirana/load-failure/load-failure';
import { PersonComponent } from '../../../../components/qirana/person/person';
import { QiranaDaysLeftComponent } from '../../../../components/qirana/days-left/days-left';
import { QiranaIconComponent, addIcons } from '../../../../components/qirana/icon/icon';
import { QiranaImageComponent } from '../../../../components/qirana/image/image';
import { QiranaProgressBarComponent } from '../../../../components/qirana/progress-bar/progress-bar';
import { Enumerator } from '../../../../models/base/enumerator';
import type { Campaign } from '../../../../models/campaigns/campaign';
import { CampaignStatus, campaignStatusColors } from '../../../../models/campaigns/campaign-status';
import type { Gallery } from '../../../../models/campaigns/gallery';
import { profitRange } from '../../../../models/campaigns/profit-range';
import type { Portfolio } from '../../../../models/funding/portfolio';
import { TranslateProvider } from '../../../../providers/feedback/translate-provider';
import type { LoadedRecord } from '../../../../providers/lists/loaded-record';
import type { PagedList } from '../../../../providers/lists/paged-list';

/** What decides at first sight: price, profit, partner, time left, funders, purpose and how far it has come. */
@Component({
  selector: 'campaign-facts',
  imports: [
    ExcerptComponent,
    GalleryStripComponent,
    KvStarRatingComponent,
    LoadFailureComponent,
    MoneyPipe,
    PersonComponent,
    QiranaDaysLeftComponent,
    QiranaIconComponent,
    QiranaImageComponent,
    QiranaProgressBarComponent,
  ],
  templateUrl: './campaign-facts.html',
  styleUrl: './campaign-facts.css',
})
export class CampaignFactsComponent {
  private readonly translator = inject(TranslateProvider);

  readonly campaign = input.required<Campaign>();
  readonly maxRating = input<number>();
  readonly investor = input.required<PagedList<Portfolio>>();
  readonly gallery = input.required<PagedList<Gallery>>();
  /** Whether the user has funded the campaign. */
  readonly check = input.required<LoadedRecord<{ can_review: boolean }>>();
  /** Until then only what stands above the funders and pictures shows. */
  readonly isSettled = input.required<boolean>();
  readonly partnerClicked = output();
  readonly investorsClicked = output();
  readonly descriptionClicked = output();
  readonly pictureClicked = output<Gallery>();
  readonly galleryClicked = output();
  readonly retried = output<{ load(): Observable<unknown> }>();

  /** Lenders see who else has funded a financing once they have done so themselves. */
  protected readonly funders = computed(() => {
    // Both are read up front, so the result is worked out again when either input is replaced.
    const [check, investor] = [this.check(), this.investor()];
    // Donations and waqf are open to everybody. For a financing a check that has no value yet
    // counts as a no, so the funders stay hidden until it has answered.
    const isOpen = !this.campaign().profitable || check.value()?.can_review;
    // A failed check always counts, as it may be what keeps the funders hidden; a failed list
    // counts only if it would be shown. If both failed, the check comes first. The result is the
    // part itself rather than a flag, so it can be sent out through retried and loaded again.
    const failed = [check, investor].find((part) => part.failed() && (isOpen || part === check));
    // Only the first load is waited for: once the list counts as loaded, a further one leaves the
    // funders in place.
    const isAwaited = isOpen && investor.loading() && !investor.loaded();
    // For a financing with can_review false, neither isAwaited nor isShown is set, even if the
    // list has items.
    return { failed, isAwaited, isShown: isOpen && investor.items().length > 0 };
  });
  /**
   * Null for donations and waqf, which promise no profit.
   */
  protected readonly profitRange = computed(() => (this.campaign().profitable ? profitRange(this.campaign()) : null));
  /**
   * -1 stands for no days to count: a closed campaign gets it even with 3 days left, and so does
   * one without a number. 0 has to survive as the last day, which is why the fallback uses ?? and
   * not ||.
   */
  protected readonly daysLeft = computed(() => {
    const { closed, daysLeft } = this.campaign();
    return closed ? -1 : (daysLeft.daysLeft ?? -1);
  });
  /**
   * The key is built from the status, so 'going' looks up campaign.going. If that gives no text,
   * only a campaign being canceled has a fallback here; others get an empty string.
   */
  protected readonly status = computed(() => {
    const { status } = this.campaign();
    const text = this.translator.instant(`campaign.${status}`);
    return text || (status === CampaignStatus.CANCELING ? 'Membatalkan' : '');
  });
  protected readonly campaignStatusEnumerator = new Enumerator(CampaignStatus, campaignStatusColors);

  constructor() {
    addIcons({ stopwatch, swapHorizontal });
  }
}
