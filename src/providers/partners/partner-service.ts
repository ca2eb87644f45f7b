import { Injectable, inject } from '@angular/core';
import { type Observable, catchError, map } from 'rxjs';
import { type PagedResult, toPaginated } from '../../models/base/pagination';
import { Gallery } from '../../models/campaigns/gallery';
import { maxRating } from '../../models/partners/max-rating';
import { Partner } from '../../models/partners/partner';
import { PartnerCampaignSummary } from '../../models/partners/partner-campaign-summary';
import { PartnerType } from '../../models/partners/partner-type';
import { MyLoading } from '../feedback/my-loading';
import { MyNotification } from '../feedback/my-notification';
import { Api } from '../network/api';
import type { Params } from '../network/my-http';
import { path } from '../network/path';

export interface PartnerGroup {
  type: keyof typeof PartnerType;
  maxRating: number;
  partners: Partner[];
}

export interface PartnerFinancialReport {
  description: string;
  /** An address. */
  document: string;
}

type ById = Pick<Partner, 'id'>;

/** The institutions that raise campaigns. */
@Injectable({ providedIn: 'root' })
export class PartnerService {
  private readonly api = inject(Api);
  private readonly myLoading = inject(MyLoading);
  private readonly notificator = inject(MyNotification);

  /** The codes of the types by their names. */
  fetchPartnerTypes(): Observable<Record<string, PartnerType>> {
    return this.myLoading.wrap(this.api.get('/partner-types'));
  }

  /** One page of partners, grouped by type. */
  listPartners(type: PartnerType, params: Params = {}): Observable<PagedResult<PartnerGroup>> {
    const page = this.listPage({ type, ...params });
    return this.request(
      page.pipe(map((partners) => ({ ...partners, data: groups(partners.data) }))),
      'Could not fetch partners',
    );
  }

  fetchPartners(params: Params): Observable<PagedResult<Partner> & { maxRating: number }> {
    const page = this.listPage(params);
    return this.request(
      page.pipe(map((partners) => ({ ...partners, maxRating: maxRating(partners.data) }))),
      'Could not fetch partners',
    );
  }

  showPartner({ id }: ById): Observable<Partner> {
    const partner = this.api.get<object>(path`/partners/${id}`);
    return this.request(partner.pipe(map((received) => new Partner(received))), 'Could not show partner');
  }

  listPartnerGalleries({ id }: ById, limit: number): Observable<PagedResult<Gallery>> {
    const galleries = this.api.get<PagedResult<object>>(path`/partners/${id}/galleries`, { limit });
    return this.request(galleries.pipe(map(toPaginated(Gallery))), 'Could not fetch partner galleries');
  }

  listPartnerFinancialReports({ id }: ById): Observable<PagedResult<PartnerFinancialReport>> {
    const reports = this.api.get<PagedResult<PartnerFinancialReport>>(path`/partners/${id}/financial-reports`);
    return this.request(reports, 'Could not fetch partner financial reports');
  }

  partnerCampaignSummary({ id }: ById): Observable<PartnerCampaignSummary> {
    const summary = this.api
      .get<object>(path`/partners/${id}/campaign-summary`)
      .pipe(map((received) => new PartnerCampaignSummary(received)));
    return this.request(summary, 'Could not load partner campaign summary');
  }

  private listPage(params: Params): Observable<PagedResult<Partner>> {
    return this.api.get<PagedResult<object>>('/partners', Api.extractParams(params)).pipe(map(toPaginated(Partner)));
  }

  private request<T>(answer: Observable<T>, message: string): Observable<T> {
    return this.myLoading.wrap(answer.pipe(catchError(this.notificator.errorHandlerToast({ message }))));
  }
}

function groups(partners: Partner[]): PartnerGroup[] {
  return (['COOPERATIVE', 'COMMUNITY', 'WAQF_INSTITUTION'] as const).map((type) => {
    const members = partners.filter((partner) => partner.type === PartnerType[type]);
    return { type, maxRating: maxRating(members), partners: members };
  });
}
