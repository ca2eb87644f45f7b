import { Injectable, inject } from '@angular/core';
import { type Observable, catchError, map, tap } from 'rxjs';
import { Campaign } from '../models/campaign';
import { CampaignActivity } from '../models/campaign-activity';
import { CampaignDetailSummary } from '../models/campaign-detail-summary';
import { CampaignHighlight } from '../models/campaign-highlight';
import { CampaignReview } from '../models/campaign-review';
import type { CampaignStatus } from '../models/campaign-status';
import { CampaignSummary } from '../models/campaign-summary';
import type { CampaignableType, WAQF_AND_DONATION } from '../models/campaignable-type';
import { Gallery } from '../models/gallery';
import { maxRating } from '../models/max-rating';
import { type PagedResult, pageOf } from '../models/pagination';
import { Portfolio } from '../models/portfolio';
import { Api } from './api';
import { MyHttp, type Params } from './my-http';
import { MyLoading } from './my-loading';
import { MyNotification } from './my-notification';
import { MyStorage } from './my-storage';

export type CampaignKind = `${CampaignableType}` | typeof WAQF_AND_DONATION;

export type CampaignCriteria = Params & { type?: readonly CampaignKind[] | null };

export interface RatedCampaignList {
  data: Campaign[];
  maxRating: number;
}

/** The service knows donations as waqf campaigns with a mark. */
const KINDS: Record<CampaignKind, Params> = {
  financing: { type: ['financing'] },
  waqf: { type: ['waqf'], donation: '0' },
  donation: { type: ['waqf'], donation: '1' },
  waqfdonation: { type: ['waqf'] },
};

type PagedCampaignList = PagedResult<Campaign> & RatedCampaignList;
type ById = Pick<Campaign, 'id'>;

/** The catalogue of campaigns. */
@Injectable({ providedIn: 'root' })
export class CampaignService {
  private readonly api = inject(Api);
  private readonly myHttp = inject(MyHttp);
  private readonly myLoading = inject(MyLoading);
  private readonly myStorage = inject(MyStorage);
  private readonly notificator = inject(MyNotification);

  listLastFunded(params: CampaignCriteria): Observable<RatedCampaignList> {
    return this.myLoading.wrap(
      this.api.get<object[]>('/campaigns/last-funded', toQuery(params)).pipe(
        map((campaigns) => rated({ data: campaigns.map((campaign) => new Campaign(campaign)) })),
        catchError(this.notificator.errorHandlerToast({ message: 'Could not load campaigns' })),
      ),
    );
  }

  listCampaigns(params: CampaignCriteria): Observable<PagedCampaignList> {
    return this.listPage('/available-campaigns', toQuery(params));
  }

  listTodayCampaigns(params: Params = {}): Observable<PagedCampaignList> {
    return this.listPage('/campaigns/today-funded', Api.extractParams(params));
  }

  showCampaign({ id }: ById): Observable<Campaign> {
    return this.myLoading.wrap(
      this.api.get<object>(`/campaigns/${id}`).pipe(
        map((campaign) => new Campaign(campaign)),
        catchError(this.notificator.errorHandlerToast({ message: 'Could not load campaign ' })),
      ),
    );
  }

  listGalleries({ id }: ById, limit: number): Observable<PagedResult<Gallery>> {
    return this.myLoading.wrap(
      this.api
        .get<PagedResult<object>>(`/campaigns/${id}/galleries`, { limit })
        .pipe(
          map(pageOf(Gallery)),
          catchError(this.notificator.errorHandlerToast({ message: 'Could not load galleries' })),
        ),
    );
  }

  /** The fundings of a campaign, each with its lender. */
  campaignInvestor({ id }: ById, params: Params): Observable<PagedResult<Portfolio>> {
    return this.myLoading.wrap(
      this.api
        .get<PagedResult<object>>(`/campaigns/${id}/investors`, Api.extractParams(params))
        .pipe(
          map(pageOf(Portfolio)),
          catchError(this.notificator.errorHandlerToast({ message: 'Could not load investors' })),
        ),
    );
  }

  listActivities({ id }: ById, params: Params): Observable<PagedResult<CampaignActivity>> {
    return this.myLoading.wrap(
      this.api
        .get<PagedResult<object>>(`/campaigns/${id}/activities`, Api.extractParams(params))
        .pipe(
          map(pageOf(CampaignActivity)),
          catchError(this.notificator.errorHandlerToast({ message: 'Could not load activities' })),
        ),
    );
  }

  listActivityGalleries({ campaign, _id }: CampaignActivity, limit: number): Observable<PagedResult<Gallery>> {
    return this.myLoading.wrap(
      this.api
        .get<PagedResult<object>>(`/campaigns/${campaign.id}/activities/${_id}/galleries`, { limit })
        .pipe(
          map(pageOf(Gallery)),
          catchError(this.notificator.errorHandlerToast({ message: 'Could not load activity galleries' })),
        ),
    );
  }

  listCampaignHighlights(): Observable<CampaignHighlight[]> {
    return this.myLoading.wrap(
      this.api.get<object[]>('/campaign-highlights').pipe(
        map((highlights) => highlights.map((highlight) => new CampaignHighlight(highlight))),
        catchError(this.notificator.errorHandlerToast({ message: 'Could not load campaign highlights' })),
      ),
    );
  }

  /** What a number of units costs and earns. */
  campaignSummaries({ id }: ById, unit: number, extra: Params = {}): Observable<CampaignDetailSummary> {
    return this.myLoading.wrap(
      this.api.get<object>(`/campaigns/${id}/summary`, { unit, ...extra }).pipe(
        map((summary) => new CampaignDetailSummary(summary)),
        catchError(this.notificator.errorHandlerToast({ message: 'Could not get campaign detail summary' })),
      ),
    );
  }

  /** HTML. */
  fetchContract({ id }: ById, params: Params): Observable<string> {
    const headers = { Accept: 'text/html', Authorization: `Bearer ${this.myStorage.token}` };
    const url = this.api.getUrl(`/campaigns/${id}/contract`);
    return this.myLoading.wrap(
      this.myHttp
        .get<string>(url, Api.extractParams(params), { headers })
        .pipe(catchError(this.notificator.errorHandlerToast({ message: 'Could not get contract' }))),
    );
  }

  purchaseFinancing(investor: { id: number }, financing: { id: number }, unit: number): Observable<Portfolio> {
    return this.purchase(`/investors/${investor.id}/financings/${financing.id}/portfolios`, { unit });
  }

  purchaseWaqf(
    investor: { id: number },
    waqf: { id: number },
    unit: number,
    pledge: string | null,
    anonymous: boolean,
  ): Observable<Portfolio> {
    return this.purchase(`/investors/${investor.id}/waqfs/${waqf.id}/portfolios`, { unit, pledge, anonymous });
  }

  listReviews({ id }: ById, params: Params): Observable<PagedResult<CampaignReview>> {
    return this.myLoading.wrap(
      this.api
        .get<PagedResult<object>>(`/campaigns/${id}/reviews`, Api.extractParams(params))
        .pipe(
          map(pageOf(CampaignReview)),
          catchError(this.notificator.errorHandlerToast({ message: 'Could not load reviews' })),
        ),
    );
  }

  canReview({ id }: ById): Observable<{ can_review: boolean }> {
    return this.myLoading.wrap(
      this.api
        .get<{ can_review: boolean }>(`/campaigns/${id}/can-review`)
        .pipe(catchError(this.notificator.errorHandlerToast({ message: 'Could not check review' }))),
    );
  }

  createReview({ id }: ById, body: { comment: string }): Observable<CampaignReview> {
    return this.myLoading.wrap(
      this.api.post<object>(`/campaigns/${id}/reviews`, body).pipe(
        map((review) => new CampaignReview(review)),
        catchError(this.notificator.errorHandlerToast({ field: 'message' })),
      ),
    );
  }

  /** The totals of the campaigns of one kind, or of all. The last ones asked for are kept for the whole app. */
  prospectAvailableSummary(
    type?: CampaignKind | null,
    statuses?: readonly `${CampaignStatus}`[],
  ): Observable<CampaignSummary> {
    return this.myLoading.wrap(
      this.api.get<object>('/campaigns/summary', type ? toQuery({ type: [type], status: statuses }) : {}).pipe(
        map((summary) => new CampaignSummary(summary)),
        tap((summary) => (this.myStorage.campaignSummary = summary)),
        catchError(this.notificator.errorHandlerToast({ field: 'message' })),
      ),
    );
  }

  private listPage(path: string, params: Params): Observable<PagedCampaignList> {
    return this.myLoading.wrap(
      this.api
        .get<PagedResult<object>>(path, params)
        .pipe(
          map(pageOf(Campaign)),
          map(rated),
          catchError(this.notificator.errorHandlerToast({ message: 'Could not load campaigns' })),
        ),
    );
  }

  private purchase(path: string, body: object): Observable<Portfolio> {
    return this.myLoading.wrap(
      this.api.post<object>(path, body, { once: true }).pipe(
        map((portfolio) => new Portfolio(portfolio)),
        catchError(this.notificator.errorHandlerToast({ field: 'message' })),
      ),
    );
  }
}

function rated<List extends { data: Campaign[] }>(list: List): List & RatedCampaignList {
  return { ...list, maxRating: maxRating(list.data.map(({ partner }) => partner)) };
}

function toQuery({ type, ...criteria }: CampaignCriteria): Params {
  const kind = type?.[0];
  return Api.extractParams({ ...criteria, ...(kind && KINDS[kind]) });
}
