import { Pipe, PipeTransform } from '@angular/core';

/** The text of markup, for excerpts. */
@Pipe({ name: 'stripHtml' })
export class StripHtmlPipe implements PipeTransform {
  transform(html?: string | null): string {
    return (html ?? '').replace(/&nbsp;|&amp;|<.*?>/gi, '');
  }
}
