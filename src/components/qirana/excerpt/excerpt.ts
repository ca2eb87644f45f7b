/*
 * Shows a description in one of two ways, depending on its length: a short one as html, a long one
 * as stripped text cut at the limit, with dots and a button. The button only emits; showing the
 * whole is left to the parent.
 */
import { SlicePipe } from '@angular/common';
import { Component, input, output } from '@angular/core';
import { StripHtmlPipe } from '../../pipes/strip-html-pipe';
import { TranslatePipe } from '../../pipes/translate-pipe';

/**
 * Measured on the html with its tags. Exactly 120 characters still count as short.
 */
const LIMIT = 120;

/** A short description as it is, of a long one the beginning and a link to the whole. */
@Component({
  selector: 'qirana-excerpt',
  imports: [SlicePipe, StripHtmlPipe, TranslatePipe],
  template: `
    @if (html().length > LIMIT) {
      {{ html() | stripHtml | slice: 0 : LIMIT }}...
      <button type="button" class="link" (click)="more.emit()">{{ 'common.more' | translate }}</button>
    } @else {
      <div [innerHTML]="html()"></div>
    }
  `,
  styles: `
    :host {
      display: block;
      color: var(--ion-color-light-dark);
      font-size: var(--text-sm);
      font-weight: 500;
      line-height: 1.7;
      overflow-wrap: anywhere;
    }
    div ::ng-deep :last-child {
      margin-bottom: 0;
    }
  `,
})
export class ExcerptComponent {
  readonly html = input.required<string>();
  readonly more = output();

  protected readonly LIMIT = LIMIT;
}
