import { Pipe, PipeTransform } from '@angular/core';

/** How long ago something was; where that can't be told, its date as received. */
@Pipe({ name: 'recentDate' })
export class RecentDatePipe implements PipeTransform {
  transform(relative: string | null | undefined, date: string | null | undefined): string | null | undefined {
    return relative || date;
  }
}
