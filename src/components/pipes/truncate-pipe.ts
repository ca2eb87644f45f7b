/*
 * Cuts a text that is too long and adds three dots, which come on top of the length given.
 */
import { Pipe, PipeTransform } from '@angular/core';

@Pipe({ name: 'truncate' })
export class TruncatePipe implements PipeTransform {
  transform<T extends string | null | undefined>(text: T, length: number): T | string {
    return text && text.length > length ? `${text.slice(0, length)}...` : text;
  }
}
