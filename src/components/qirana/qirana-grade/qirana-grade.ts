/*
 * Splits a grade into its first letter and the rest, and colours the badge by the letter. All of
 * it derives from the grade input: B2 gives B, 2 and the second colour of the table.
 */
import { ChangeDetectionStrategy, Component, computed, input } from '@angular/core';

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
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    <span
      class="badge"
      [class.dark]="color() === COLORS['E']"
      [class.badge-pill]="pill()"
      [style.background]="color()"
      [style]="nativeStyle()"
    >
      <span class="grade-label">{{ type() }}</span>
      <b class="grade-value">{{ value() }}</b>
    </span>
  `,
  styleUrl: './qirana-grade.css',
})
export class QiranaGradeComponent {
  readonly grade = input<string | null>();
  readonly pill = input(false);
  /**
   * Bound to the same element as the background colour, whose more specific binding wins over a
   * background given here.
   */
  readonly nativeStyle = input<Record<string, string>>();

  protected readonly COLORS = COLORS;
  protected readonly type = computed(() => this.grade()?.charAt(0));
  protected readonly value = computed(() => this.grade()?.slice(1));
  /**
   * A letter outside the table is coloured like E, dark class included, so F1 looks as E1 does. A
   * missing or empty grade gives null, which sets no background.
   */
  protected readonly color = computed(() => (this.grade() ? (COLORS[this.type()!] ?? COLORS['E']) : null));
}
