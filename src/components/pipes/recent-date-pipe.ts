import { Pipe, PipeTransform } from '@angular/core';
import { DateHelper } from '../../models/base/date-helper';

const WEEK = 7 * 24 * 60 * 60 * 1000;

/** How long ago something was, for a week; its date as received after that. */
@Pipe({ name: 'recentDate' })
export class RecentDatePipe implements PipeTransform {
  transform(relative: string | null | undefined, date: string | null | undefined): string | null | undefined {
    const time = DateHelper.iosDate(date)?.getTime();
    return time && Date.now() - time >= WEEK ? date : relative;
  }
}
