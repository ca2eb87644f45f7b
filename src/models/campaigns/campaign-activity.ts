import { PlainModel } from '../base/base-model';
import { ImagePath } from '../base/image-path';
import { Gender } from '../people/gender';
import { Campaign } from './campaign';

export class ActivityAuthor extends PlainModel {
  username?: string;
  gender!: Gender;
  last_login_at!: string;
  picture_file!: string;

  constructor(data?: object | null) {
    super(data);
    this.gender ||= Gender.MALE;
    this.last_login_at ||= new Date().toISOString();
    this.picture_file = new ImagePath(this.picture_file).path;
  }
}

/** News of a campaign. */
export class CampaignActivity extends PlainModel {
  _id!: string;
  title?: string;
  /** HTML. */
  content?: string;
  author!: ActivityAuthor;
  campaign!: Campaign;
  big_image!: string;
  med_image!: string;
  sm_image!: string;
  created_at?: string;

  constructor(data?: object | null) {
    super(data);
    this.author = new ActivityAuthor(this.author);
    this.campaign = new Campaign(this.campaign);
    this.big_image = new ImagePath(this.big_image).path;
    this.med_image = new ImagePath(this.med_image).path;
    this.sm_image = new ImagePath(this.sm_image).path;
  }
}
