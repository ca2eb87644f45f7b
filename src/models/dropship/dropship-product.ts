import { PlainModel } from '../base/base-model';

export class DropshipProduct extends PlainModel {
  id!: number;
}
