import { PlainModel } from '../base/base-model';
import { ImagePath } from '../base/image-path';
import { Campaign } from './campaign';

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
