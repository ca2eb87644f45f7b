import { Component, input } from '@angular/core';

/**
 * A grey block in place of a figure until `state` is there, and a dash when that couldn't be loaded. Give it the record,
 * since a 0 counts as not yet loaded.
 */
@Component({
  selector: 'qirana-content-loader',
  template: `
    @if (state()) {
      <ng-content />
    } @else if (failed()) {
      –
    } @else {
      <span class="qirana-content-loader-placeholder placeholder"></span>
    }
  `,
  styles: `
    .placeholder {
      display: inline-block;
      width: 5em;
      max-width: 100%;
      height: 1em;
      vertical-align: middle;
    }
  `,
})
export class QiranaContentLoaderComponent {
  readonly state = input<unknown>();
  readonly failed = input(false);
}
