import { PlainModel } from '../base/base-model';
import { ImagePath } from '../base/image-path';

/** One picture of a campaign, of its news or of a partner. */
export class Gallery extends PlainModel {
  _id?: string;
  description?: string;
  big_image!: string;
  med_image!: string;
  sm_image!: string;

  constructor(data?: object | null) {
    super(data);
    this.big_image = new ImagePath(this.big_image).path;
    this.med_image = new ImagePath(this.med_image).path;
    this.sm_image = new ImagePath(this.sm_image).path;
  }
}
