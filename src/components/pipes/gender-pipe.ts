/*
 * Gives the Indonesian word for a gender, or undefined when none is known.
 */
import { Pipe, PipeTransform } from '@angular/core';
import { Gender } from '../../models/people/gender';

const NAMES = { [Gender.MALE]: 'Laki-laki', [Gender.FEMALE]: 'Perempuan' };

@Pipe({ name: 'gender' })
export class GenderPipe implements PipeTransform {
  transform(gender?: Gender | null): string | undefined {
    // Compared with null, not by truthiness, so a member numbered 0 would still get its name.
    return gender == null ? undefined : NAMES[gender];
  }
}
