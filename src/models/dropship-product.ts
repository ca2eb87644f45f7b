/*
 * Types a product of which just the id is declared.
 */
import { PlainModel } from './base-model';

export class DropshipProduct extends PlainModel {
  id!: number;
}
