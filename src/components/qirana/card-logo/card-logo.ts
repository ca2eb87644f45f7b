/*
 * Turns a full name into at most two characters and draws them in a grey circle, again whenever
 * the name changes.
 */
import { Component, computed, input } from '@angular/core';

/** The initials of a name, where there is no picture. */
@Component({
  selector: 'qirana-card-logo',
  template: '{{ initials() }}',
  styles: `
    :host {
      display: grid;
      place-items: center;
      width: 60px;
      height: 60px;
      border-radius: 50%;
      background: #efefef;
      color: var(--ion-color-light-dark);
      font-size: 1.25rem;
      font-weight: 600;
    }
  `,
})
export class QiranaCardLogoComponent {
  readonly fullString = input<string | null>();

  protected readonly initials = computed(() => {
    // A missing name is treated as empty text and gives no initials. Words after the second are
    // ignored.
    const [first = '', second] = (this.fullString() ?? '').split(' ');
    // "Budi" gives "Bu", "Budi Santoso" gives "BS".
    return second === undefined ? first.slice(0, 2) : first.charAt(0) + second.charAt(0);
  });
}
