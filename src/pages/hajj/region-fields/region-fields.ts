import { Component, computed, input } from '@angular/core';
import type { RegionCascade } from '../region-cascade/region-cascade';
import { type Contact, RegionFieldComponent } from './region-field';
import { hintFor } from './region-hint';

/** From the province to the postal code. What stands inside comes before the postal code, on its line. */
@Component({
  selector: 'hajj-region-fields',
  imports: [RegionFieldComponent],
  template: `
    @for (level of levels; track level) {
      <hajj-region-field [level]="level" [cascade]="cascade()" [contact]="contact()" />
    }
    <div class="form-row">
      <ng-content />
      <hajj-region-field
        level="postal_code"
        [cascade]="cascade()"
        [class.ng-invalid]="!cascade().region('postal_code')"
      />
    </div>
    @if (hint(); as text) {
      <p class="form-hint text-danger">{{ text }}</p>
    }
  `,
  styles: `
    .form-row {
      flex-wrap: nowrap;
    }
    .form-row > hajj-region-field {
      flex-grow: 2;
    }
  `,
})
export class RegionFieldsComponent {
  readonly cascade = input.required<RegionCascade>();
  /** Of the product that is asked for. */
  readonly contact = input<Contact | null>();

  /** Of the postal code, whose field is too narrow for it. */
  protected readonly hint = computed(() => hintFor('postal_code', this.cascade()));
  protected readonly levels = ['province', 'city', 'sub_district', 'village'] as const;
}
