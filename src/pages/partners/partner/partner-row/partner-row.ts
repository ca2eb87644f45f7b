/*
 * Shows up to ten partners of one type as a row of cards, with a way to the full list. Each row
 * makes its own request when it is created, and load can be called again from outside to refresh
 * it. Until an answer is there the template shows four placeholders, after a failure a retry, and
 * for an empty answer it leaves out the whole section.
 */
import { Component, OnInit, inject, input } from '@angular/core';
import { TranslatePipe } from '../../../../components/pipes/translate-pipe';
import { LoadFailureComponent } from '../../../../components/qirana/load-failure/load-failure';
import { SectionComponent } from '../../../../components/qirana/section/section';
import type { Partner } from '../../../../models/partners/partner';
import { LoadedRecord } from '../../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../../providers/lists/subscriber-provider';
import { NavController } from '../../../../providers/navigation/nav-controller';
import { Page } from '../../../../providers/navigation/page';
import { PartnerService } from '../../../../providers/partners/partner-service';
import { PartnerCardComponent } from '../../partner-card/partner-card';

/**
 * The template compares the total with a 10 of its own to decide whether to show it, so the two
 * must change together. A total of 10 adds no number to the link, as the row already holds them
 * all; 11 adds (11).
 */
const LIMIT = 10;

/** The first partners of one type; nothing where there are none. */
@Component({
  selector: 'partner-row',
  imports: [LoadFailureComponent, PartnerCardComponent, SectionComponent, TranslatePipe],
  template: `
    @let list = partners.value();
    @let total = list?.pagination?.total ?? 0;
    @if (!list || list.data.length) {
      <qirana-section
        [heading]="'partner.' + type().toLowerCase() | translate"
        [showAll]="list && ('home.show-all' | translate) + (total > 10 ? ' (' + total + ')' : '')"
        (all)="openDiscover()"
      >
        @if (partners.failed()) {
          <qirana-load-failure brief what="Mitra" (retry)="load()" />
        } @else {
          <div class="card-row">
            @for (partner of list?.data; track partner.id) {
              <button type="button" (click)="openDetail(partner)">
                <partner-card [partner]="partner" [maxRating]="list!.maxRating" />
              </button>
            } @empty {
              @for (card of [1, 2, 3, 4]; track card) {
                <div class="placeholder"></div>
              }
            }
          </div>
        }
      </qirana-section>
    }
  `,
  styleUrl: './partner-row.css',
})
export class PartnerRowComponent implements OnInit {
  private readonly navCtrl = inject(NavController);
  private readonly partnerService = inject(PartnerService);
  private readonly run = runUntilDestroyed(this);

  /** COOPERATIVE, for instance. */
  readonly type = input.required<string>();
  /**
   * The request goes by this code, while the heading and the full list go by the name above; both
   * must stand for the same type.
   */
  readonly code = input.required<number>();

  protected readonly partners = new LoadedRecord(() =>
    this.partnerService.fetchPartners({ type: this.code(), limit: LIMIT }),
  );

  ngOnInit(): void {
    this.load();
  }

  /**
   * Public because the page that holds the rows calls it on each of them when it reloads.
   */
  load(): void {
    this.run(this.partners.load());
  }

  protected openDiscover(): void {
    // The loaded result is spread for its maxRating, which the full list reads. The type is
    // written last so that no field of the result can replace it.
    void this.navCtrl.push(Page.PartnerDiscover, { partner: { ...this.partners.value()!, type: this.type() } });
  }

  protected openDetail(partner: Partner): void {
    // The assertion holds because a card can be clicked only when a loaded list has supplied its
    // partner.
    void this.navCtrl.push(Page.PartnerDetail, { partner, maxRating: this.partners.value()!.maxRating });
  }
}
