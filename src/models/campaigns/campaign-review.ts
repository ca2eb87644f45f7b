import { PlainModel } from '../base/base-model';

/** What somebody wrote about a campaign. */
export class CampaignReview extends PlainModel {
  id?: number;
  user?: { name?: string; picture_file?: string | null };
  comment!: string;
  created_at?: string;
}
