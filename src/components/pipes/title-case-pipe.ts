/*
 * Words end at white space alone, so "SANTOSO-putra" becomes "Santoso-putra"; a missing text
 * becomes an empty one.
 */
import { Pipe, PipeTransform } from '@angular/core';

/** Each word with a capital. */
@Pipe({ name: 'titleCase' })
export class TitleCasePipe implements PipeTransform {
  transform(text?: string | null): string {
    return (text ?? '').replace(/\S+/g, (word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase());
  }
}
