/*
 * Ties a postal code to a village, which a record may lack.
 */
import { PlainModel } from '../base/base-model';
import type { Village } from './village';

export class PostalCode extends PlainModel {
  id!: number;
  code!: string;
  village?: Village;
}
