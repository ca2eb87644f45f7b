import { Component, input } from '@angular/core';

export interface Fact {
  label: string;
  value?: string | null;
  /** Stands below its label, with its lines kept. */
  long?: boolean;
  /** Is a name that was typed or stored in any case. */
  name?: boolean;
}

/** What a submission holds about somebody, row by row. */
@Component({
  selector: 'hajj-facts',
  template: `
    <dl class="facts">
      @for (fact of facts(); track fact.label) {
        <div [class.long]="fact.long">
          <dt>{{ fact.label }}</dt>
          <dd [class.name]="fact.name">{{ fact.value }}</dd>
        </div>
      }
    </dl>
  `,
  styles: `
    dt,
    dd {
      white-space: pre-line;
    }
    .facts > .long {
      display: block;
    }
    .long dd {
      text-align: start;
    }
    .name {
      text-transform: capitalize;
    }
  `,
})
export class HajjFactsComponent {
  readonly facts = input.required<Fact[]>();
}
