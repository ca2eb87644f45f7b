import { Pipe, PipeTransform, SecurityContext, inject } from '@angular/core';
import { DomSanitizer, SafeHtml } from '@angular/platform-browser';

const HARMLESS =
  /^(color|background-color|font-|text-|line-height|white-space|list-style-type|padding-|border-|(max-)?(width|height))/;

/**
 * Markup of a service for `[innerHTML]`, without scripts and the like. That binding alone does as much, but it also
 * takes out inline styles, of which this keeps those that can't reach beyond their element.
 */
@Pipe({ name: 'safeHtml' })
export class SafeHtmlPipe implements PipeTransform {
  private readonly sanitizer = inject(DomSanitizer);

  transform(html?: string | null): SafeHtml {
    const { body: received } = parse(html);
    for (const element of received.querySelectorAll('[style]')) {
      element.setAttribute('abbr', element.getAttribute('style')!); // the sanitiser leaves this one alone
    }
    const { body: clean } = parse(this.sanitizer.sanitize(SecurityContext.HTML, received.innerHTML));
    for (const element of clean.querySelectorAll<HTMLElement>('[abbr]')) {
      element.style.cssText = element.getAttribute('abbr')!;
      element.removeAttribute('abbr');
      for (const name of [...element.style]) {
        const harmless = HARMLESS.test(name) && !element.style.getPropertyValue(name).includes('url(');
        if (!harmless) element.style.removeProperty(name);
      }
    }
    return this.sanitizer.bypassSecurityTrustHtml(clean.innerHTML);
  }
}

function parse(html?: string | null): Document {
  return new DOMParser().parseFromString(html ?? '', 'text/html');
}
