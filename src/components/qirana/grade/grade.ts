/*
 * Writes a grade on a background whose colour follows from its first letter.
 */
import { Component, computed, input } from '@angular/core';

const COLORS: Record<string, string | undefined> = {
  A: '#3dc43a',
  B: '#9dc43a',
  C: '#d3cb3a',
  D: '#c49c34',
  E: '#c45220',
};

/** How risky a campaign is: a letter and the rest of its code. */
@Component({
  selector: 'qirana-grade',
  template: '{{ grade() }}',
  styleUrl: './grade.css',
  host: {
    '[class.dark]': "color() === COLORS['E']",
    '[class.pill]': 'pill()',
    '[style]': 'nativeStyle()',
    '[style.background]': 'color()',
  },
})
export class QiranaGradeComponent {
  readonly grade = input<string | null>();
  readonly pill = input(false);
  readonly nativeStyle = input<Record<string, string>>();

  protected readonly COLORS = COLORS;
  /**
   * "B2" takes the colour of B. An unknown letter falls back to that of E and so gets the `dark`
   * class too. Without a grade there is no background.
   */
  protected readonly color = computed(() => (this.grade() ? (COLORS[this.grade()!.charAt(0)] ?? COLORS['E']) : null));
}
