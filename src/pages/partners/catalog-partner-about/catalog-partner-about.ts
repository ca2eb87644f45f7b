/*
 * Turns a listed partner into groups of labelled facts and shows them below its picture, name and
 * rating. A computed signal builds every possible row first and then drops those without a value,
 * so the template needs no conditions for single facts. The picture is settled apart from this,
 * once, when the page starts.
 */
import { Component, OnInit, computed, inject, input, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { BrowserLinkDirective } from '../../../components/directives/browser-link-directive';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { BandComponent } from '../../../components/qirana/band/band';
import { KvStarRatingComponent } from '../../../components/qirana/kv-star-rating/kv-star-rating';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { ENV } from '../../../environment/env';
import { Money } from '../../../models/base/money';
import type { ListedPartner } from '../../../models/partners/listed-partner';
import { TranslateProvider } from '../../../providers/feedback/translate-provider';
import { type Fact, type FactGroup, FactGroupsComponent } from '../fact-groups/fact-groups';

/** Sums have four digits at least. */
const DIGITS = '4.2-2';

/** A partner as the older catalogue knows it: what is missing has no row. */
@Component({
  selector: 'page-catalog-mitra-about',
  imports: [
    BandComponent,
    BrowserLinkDirective,
    FactGroupsComponent,
    IonContent,
    KvStarRatingComponent,
    PageHeaderComponent,
    TranslatePipe,
  ],
  template: `
    <qirana-page-header leave="close" [title]="'catalog-detail.about-partner' | translate" />
    <ion-content>
      @if (partner(); as partner) {
        <qirana-band>
          <img [src]="picture()" [alt]="partner.name" />
          <h1>{{ partner.name }}</h1>
          <kv-star-rating [max]="maxRating()" [rating]="partner.rating" />
          <button type="button" target="_system" [url]="partner.external_link">
            &#64;{{ partner.username }}<br />{{ partner.external_link }}
          </button>
        </qirana-band>
        <partner-fact-groups [groups]="groups()" />
      }
    </ion-content>
  `,
  styleUrl: './catalog-partner-about.css',
})
export default class CatalogPartnerAboutPage implements OnInit {
  private readonly translator = inject(TranslateProvider);

  readonly partner = input<ListedPartner>();
  readonly maxRating = input<number>();

  /**
   * Shown until ngOnInit() finds a picture, and kept if the partner has none.
   */
  protected readonly picture = signal('assets/images/icon/default-office.png');
  /**
   * Recomputed whenever the partner input changes. The result always has four groups, but a group
   * may end up without facts.
   */
  protected readonly groups = computed(() => {
    // City, kind and legality are objects and are taken apart below; the rest holds the plain
    // values. Without a partner all of them are undefined, which leaves no facts instead of an
    // error.
    const { city, kind, legality, ...partner } = this.partner() ?? {};
    const text = (key: string) => this.translator.instant(`catalog-partner-about.${key}`);
    // An amount of 0 counts as missing, just like null: it gives undefined, and the row is
    // dropped.
    const sum = (amount?: number | null) => (amount ? new Money(amount, 'IDR') : undefined);
    // Some values are shaped on the way. A city is followed by its province, as in "Bandung, Jawa
    // Barat", or stands alone if the province is missing. A start date such as 2015-03-01 becomes
    // 2015/03/01. Without legality data the heading of the last group is empty as well.
    const groups: FactGroup[] = [
      {
        heading: '',
        facts: [
          { label: text('total-listing'), text: partner.total_loans },
          { label: text('website'), link: partner.website },
          { label: text('city'), text: city && [city.name, city.province?.name].filter(Boolean).join(', ') },
        ],
      },
      {
        heading: text('contact'),
        facts: [
          { label: text('phone'), text: partner.phone },
          { label: 'Email', text: partner.email },
          { label: text('address'), text: partner.address },
        ],
      },
      {
        heading: text('profile'),
        facts: [
          { label: text('kind'), text: kind?.name },
          { label: text('total-assets'), money: sum(partner.assets), digits: DIGITS },
          { label: text('capital-ration'), money: sum(partner.capital_ration), digits: DIGITS },
          { label: 'NPF', text: partner.npf },
          { label: 'ROA', text: partner.roa },
          { label: 'PIC', text: partner.pic },
          { label: text('total-branches'), badge: partner.branches ? `${partner.branches}Branche(s)` : undefined },
          { label: text('operated-since'), date: partner.operated_since?.replaceAll('-', '/') },
        ],
      },
      {
        heading: legality ? text('legality') : '',
        facts: [
          { label: text('license'), text: legality?.license },
          { label: text('deed'), text: legality?.deed },
          { label: text('tax-number'), text: legality?.tax_number },
        ],
      },
    ];
    // Filters the rows and not the groups: a group with no facts left stays in the list, and the
    // group component then draws no card for it.
    return groups.map((group) => ({ ...group, facts: group.facts.filter(isPresent) }));
  });

  /**
   * Inputs are not set yet in the constructor, so the picture has to wait until here.
   */
  ngOnInit(): void {
    const partner = this.partner();
    if (!partner) return;
    // The path is written into the partner object that was passed in, so whoever else holds that
    // object sees it too. Without a picture it becomes null.
    partner.picture_path = partner.picture ? `${ENV.API_URL}/assets/images/profile_pictures/${partner.picture}` : null;
    if (partner.picture_path) this.picture.set(partner.picture_path);
  }
}

/**
 * The label and the digits do not count as values: a sum with digits but no money is dropped. So
 * is a text of 0 or an empty one. Being a constant below the class, it can be used there only
 * because the groups are computed after the module has been read.
 */
const isPresent = ({ text, money, link, date, badge }: Fact) => !!(text || money || link || date || badge);
