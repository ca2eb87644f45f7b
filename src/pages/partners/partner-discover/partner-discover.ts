/*
 * Pages through the partners of a single type and opens the one that is picked. The type arrives
 * by name in the partner input, is turned into its code in fetchPage and goes into the request for
 * each page. Loading starts only if that input is set, and the star scale in it is handed on to
 * the detail page.
 */
import { Component, OnInit, computed, inject, input } from '@angular/core';
import type { Observable } from 'rxjs';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PagedContentComponent } from '../../../components/qirana/paged-content/paged-content';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import type { PagedResult } from '../../../models/base/pagination';
import type { Partner } from '../../../models/partners/partner';
import { PartnerType } from '../../../models/partners/partner-type';
import { PagedList } from '../../../providers/lists/paged-list';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { PartnerService } from '../../../providers/partners/partner-service';
import { PartnerCardComponent } from '../partner-card/partner-card';

/**
 * Partners per page.
 */
const LIMIT = 20;

/** All partners of one type. */
@Component({
  selector: 'page-partner-discover',
  imports: [
    LoadFailureComponent,
    PageHeaderComponent,
    PagedContentComponent,
    PartnerCardComponent,
    QiranaErrorCardComponent,
    TranslatePipe,
  ],
  templateUrl: './partner-discover.html',
  styleUrl: './partner-discover.css',
})
export default class PartnerDiscoverPage implements OnInit {
  private readonly navCtrl = inject(NavController);
  private readonly partnerService = inject(PartnerService);
  private readonly run = runUntilDestroyed(this);

  /** The type's name, and the star scale of the list that led here. */
  readonly partner = input<{ type: string; maxRating: number }>();

  protected readonly boxes = [1, 2, 3, 4, 5, 6, 7, 8];
  protected readonly type = computed(() => this.partner()?.type ?? '');
  /**
   * The function is called only when the list loads, by which time this field is assigned;
   * fetchPage depends on that, as it asks the list whether it has been loaded.
   */
  protected readonly partners: PagedList<Partner> = new PagedList((page) => this.fetchPage(page));

  ngOnInit(): void {
    // Without the input there is no type to ask for, so nothing is requested.
    if (this.partner()) this.bindPartners();
  }

  protected bindPartners(): void {
    this.run(this.partners.load());
  }

  protected openDetail(partner: Partner): void {
    // Passes on the scale this page was given, so the stars keep the same maximum along the way.
    void this.navCtrl.push(Page.PartnerDetail, { partner, maxRating: this.partner()?.maxRating });
  }

  /** Only a list that is asked for again names its first page. */
  private fetchPage(page = this.partners.loaded() ? 1 : undefined): Observable<PagedResult<Partner>> {
    // Looks the code up by the enum member's name, so the input must spell it exactly; an unknown
    // name gives undefined. The page defaults too when the list passes undefined: the first load
    // sends none, a load after that sends 1, and a 2 from the list stays 2.
    const type = PartnerType[this.type() as keyof typeof PartnerType];
    return this.partnerService.fetchPartners({ type, page, limit: LIMIT });
  }
}
