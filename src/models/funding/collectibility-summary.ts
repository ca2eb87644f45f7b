import { CollectibilityStatus } from './collectibility-status';

export interface CollectibilityCount {
  collectibility: CollectibilityStatus;
  total: number;
}

const { ON_TIME, LATE, DEFAULTED, EARLY } = CollectibilityStatus;

/** How a lender's installments were paid. */
export class CollectibilitySummary {
  constructor(readonly counts: readonly CollectibilityCount[] = []) {}

  getTotal(status: CollectibilityStatus): number {
    return this.counts.find(({ collectibility }) => collectibility === status)?.total ?? 0;
  }

  /** The share that was paid in time; what isn't due yet doesn't count. */
  getRealizationPercentage(): number {
    const behind = this.getTotal(LATE) + this.getTotal(DEFAULTED);
    const all = behind + this.getTotal(ON_TIME) + this.getTotal(EARLY);
    return all && 100 - (behind / all) * 100;
  }
}
