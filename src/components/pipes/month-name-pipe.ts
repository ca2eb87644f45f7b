/*
 * Turns a month in two digits into its Indonesian name; one without its zero, such as '8', an
 * unknown one or none gives undefined.
 */
import { Pipe, PipeTransform } from '@angular/core';

const MONTHS: Record<string, string | undefined> = {
  '01': 'Januari',
  '02': 'Februari',
  '03': 'Maret',
  '04': 'April',
  '05': 'Mei',
  '06': 'Juni',
  '07': 'Juli',
  '08': 'Agustus',
  '09': 'September',
  '10': 'Oktober',
  '11': 'November',
  '12': 'Desember',
};

@Pipe({ name: 'monthName' })
export class MonthNamePipe implements PipeTransform {
  transform(month?: string | null): string | undefined {
    return MONTHS[month ?? ''];
  }
}
