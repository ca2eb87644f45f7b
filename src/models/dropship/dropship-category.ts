/*
 * Types a category in which all but the id may be missing.
 */
import { DropshipModel } from './dropship-model';

export class DropshipCategory extends DropshipModel {
  id!: number;
  text?: string;
  name?: string;
  icon?: string | null;
}
