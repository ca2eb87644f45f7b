/*
 * Gives a grade its code, level and description when the data lacks them.
 */
import { PlainModel } from '../base/base-model';

/** How risky a campaign is. */
export class Grade extends PlainModel {
  code!: string;
  name?: string;
  level!: number;
  description!: string;

  constructor(data?: object | null) {
    super(data);
    this.code ||= 'A';
    // `||=` replaces 0 as well as a missing level.
    this.level ||= 1;
    this.description ||= '';
  }
}
