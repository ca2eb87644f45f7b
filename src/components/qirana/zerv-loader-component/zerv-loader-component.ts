import { Component, computed, input } from '@angular/core';

const PARTS: Record<string, number[] | undefined> = { 'ball-fall': [1, 2, 3], 'ball-clip-rotate': [1] };

/** Something is on its way: falling dots or a turning ring, in the colour of the text around it. */
@Component({
  selector: 'zerv-loader-component',
  template: `
    <span role="status" aria-label="Memuat" class="la-loader la-{{ size() }} la-{{ type() }}">
      @for (part of parts(); track part) {
        <i></i>
      }
    </span>
  `,
  styleUrl: './zerv-loader-component.css',
})
export class ZervLoaderComponent {
  /** Of the dots "sm", "md", "lg" or "xl", of the ring "sm", "2x" or "3x". */
  readonly size = input('md');
  readonly type = input<'ball-fall' | 'ball-clip-rotate'>('ball-fall');

  protected readonly parts = computed(() => PARTS[this.type()] ?? []);
}
