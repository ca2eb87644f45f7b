import { Pipe, PipeTransform } from '@angular/core';

/** They stand on lines of their own, and so apart from what is beside them. */
const BLOCKS = /(?=<\/?(?:p|div|br|li|ul|ol|h[1-6]|tr|td|th|table|section|article|blockquote)\b)/gi;

/** The text of markup as a browser reads it, in one line, for excerpts. */
@Pipe({ name: 'stripHtml' })
export class StripHtmlPipe implements PipeTransform {
  transform(html?: string | null): string {
    if (!html) return '';
    const { body } = new DOMParser().parseFromString(html.replace(BLOCKS, ' '), 'text/html'); // runs and loads nothing
    for (const hidden of body.querySelectorAll('script, style')) hidden.remove();
    return body.textContent.replace(/\s+/g, ' ').trim();
  }
}
