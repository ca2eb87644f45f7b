import type { Criterion } from '../../../models/base/criterion';
import type { CampaignStatus } from '../../../models/campaigns/campaign-status';
import type { CampaignableType } from '../../../models/campaigns/campaignable-type';
import type { Partner } from '../../../models/partners/partner';
import type { CampaignCriteria } from '../../../providers/campaigns/campaign-service';

/** "profit" and "asc"; "last_funded" stands without a key. */
export interface Sorting {
  key?: string;
  value?: string;
}

/** Carried along so that the filter can show names. */
const NOT_SENT = ['city_name', 'partner_name'];

export function withStatuses(criteria: Criterion[], statuses: CampaignStatus[]): Criterion[] {
  return [...without(criteria, 'status'), ...statuses.map((value) => ({ key: 'status', value, multiple: true }))];
}

export function withType(criteria: Criterion[], type?: CampaignableType): Criterion[] {
  const others = without(criteria, 'type');
  return type ? [...others, { key: 'type', value: type, multiple: true }] : others;
}

/** The campaigns of this partner alone, whichever were chosen before. */
export function withPartner(criteria: Criterion[], { id, user }: Partner): Criterion[] {
  return [
    ...without(criteria, 'partner', 'partner_name'),
    { key: 'partner', value: id ?? '', multiple: true },
    { key: 'partner_name', value: user.name ?? '', multiple: true },
  ];
}

export function toQuery(criteria: Criterion[], { key, value }: Sorting): CampaignCriteria {
  const query: Record<string, unknown> = value ? { sort: key ? `${key}:${value}` : value } : {};
  for (const criterion of criteria) {
    if (!criterion.value || NOT_SENT.includes(criterion.key)) continue;
    const held = query[criterion.key] as unknown[] | undefined;
    query[criterion.key] = criterion.multiple ? [...(held ?? []), criterion.value] : criterion.value;
  }
  return query as CampaignCriteria;
}

function without(criteria: Criterion[], ...keys: string[]): Criterion[] {
  return criteria.filter(({ key }) => !keys.includes(key));
}
