import { Component, booleanAttribute, input } from '@angular/core';
import { IosDatePipe } from '../../../components/pipes/ios-date-pipe';
import { LocalizedDatePipe } from '../../../components/pipes/localized-date-pipe';
import type { Traveler } from '../../../models/umroh/package-order';

/** One who goes on the journey. */
@Component({
  selector: 'traveler-facts',
  imports: [IosDatePipe, LocalizedDatePipe],
  template: `
    @let person = traveler();
    <b>
      {{ person.title }}. {{ person.name }}
      @if (contact()) {
        <span class="amount">( +{{ person.mobile }} )</span>
      }
    </b>
    @if (contact()) {
      <small class="email">{{ person.email }}</small>
    }
    <small>Tanggal Lahir : {{ person.bod | iosDate | localizedDate: 'dd MMMM yyyy' : 'id' }}</small>
    @if (person.have_passport === true && !short()) {
      <small>No. Paspor : {{ person.passport_number }}</small>
    }
  `,
  styles: `
    :host,
    b,
    small {
      display: block;
    }
    :host {
      line-height: 1.5;
      overflow-wrap: anywhere;
    }
    b,
    .email {
      text-transform: capitalize;
    }
    small {
      color: var(--ion-color-light-dark);
    }
  `,
})
export class TravelerFactsComponent {
  readonly traveler = input.required<Traveler>();
  /** With telephone number and e-mail address. */
  readonly contact = input(false, { transform: booleanAttribute });
  /** Without the passport. */
  readonly short = input(false, { transform: booleanAttribute });
}
