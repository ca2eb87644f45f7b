import { PlainModel } from './base-model';
import { Campaign } from './campaign';
import { ImagePath } from './image-path';

/** A campaign that the home page puts first. */
export class CampaignHighlight extends PlainModel {
  campaign!: Campaign;
  image!: string;
  /** The picture says it all. */
  banner_only?: boolean;

  constructor(data?: object | null) {
    super(data);
    this.campaign = new Campaign(this.campaign);
    this.image = new ImagePath(this.image).path;
  }
}
