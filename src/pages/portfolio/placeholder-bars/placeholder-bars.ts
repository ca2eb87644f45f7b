import { Component, computed, input } from '@angular/core';

/** Grey bars that foretell what is loading. Each row is a height and the widths of its bars: "12px / 1fr 40px". */
@Component({
  selector: 'placeholder-bars',
  template: `
    @for (row of grids(); track $index) {
      <div [style.grid]="row.grid">
        @for (bar of row.bars; track $index) {
          <i class="placeholder"></i>
        }
      </div>
    }
  `,
  styles: `
    :host,
    div {
      display: grid;
      gap: var(--space-3);
    }
    div {
      justify-content: var(--place, space-between);
    }
    i {
      border-radius: var(--radius-sm);
      background: var(--bar, var(--ion-color-blur));
    }
  `,
})
export class PlaceholderBarsComponent {
  readonly rows = input.required<readonly string[]>();

  protected readonly grids = computed(() =>
    this.rows().map((grid) => ({ grid, bars: grid.split('/ ')[1]!.split(' ') })),
  );
}
