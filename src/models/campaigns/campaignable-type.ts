export enum CampaignableType {
  FINANCING = 'financing',
  WAQF = 'waqf',
  /** Only in filters: a donation is a waqf campaign with `is_donation`. */
  DONATION = 'donation',
}

/** Filters for waqf and donations together. */
export const WAQF_AND_DONATION = `${CampaignableType.WAQF}${CampaignableType.DONATION}` as const;

const LABELS: Record<string, { label: string; color: string } | undefined> = {
  [CampaignableType.FINANCING]: { label: 'Pembiayaan', color: 'secondary' },
  [CampaignableType.WAQF]: { label: 'Wakaf', color: 'primary' },
};

/** How users see the kind of a campaign. */
export class CampaignableLabel {
  readonly label?: string;
  readonly color?: string;

  constructor(readonly type?: string | null) {
    Object.assign(this, LABELS[type ?? '']);
  }
}
