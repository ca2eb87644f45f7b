/*
 * Draws a row of buttons of which one is active, and emits the value of the one that is tapped.
 * The state is one signal of option records: a tap rebuilds it with nothing active, marks the
 * chosen index and then emits. After rendering, an effect scrolls the active button to the middle
 * of the row. The first option is active from the start without being emitted, so a parent has to
 * begin with that choice itself.
 */
import { Component, ElementRef, afterRenderEffect, inject, output, signal } from '@angular/core';
import { CampaignableType } from '../../../models/campaigns/campaignable-type';
import { isAndroid, isStill } from '../../../platform/platform';
import { TranslatePipe } from '../../pipes/translate-pipe';

interface DiscoverMenuOption {
  /** The last part of its label's key. */
  title: string;
  value: string;
  active: boolean;
  /**
   * A hidden option stays in the array, so that a button's index in the template is also its index
   * in `OPTIONS`.
   */
  hide: boolean;
}

const { FINANCING, WAQF, DONATION } = CampaignableType;

/**
 * The order is that of the buttons, and the first entry is the one active at the start.
 */
const OPTIONS = [
  { title: 'all', value: '' },
  { title: 'financing', value: FINANCING },
  { title: 'waqf', value: WAQF },
  { title: 'donation', value: DONATION },
  { title: 'last-funded', value: 'last-funded' },
];

/** Chooses which campaigns are listed. Waqf and donations are offered on Android only. */
@Component({
  selector: 'qirana-discover-top-menu',
  imports: [TranslatePipe],
  template: `
    @for (option of options(); track option.title) {
      @if (!option.hide) {
        <button
          type="button"
          class="qirana-top-tags-item"
          [class.active]="option.active"
          [attr.aria-pressed]="option.active"
          (click)="handleChange($index)"
        >
          {{ 'campaignable.' + option.title | translate }}
        </button>
      }
    }
  `,
  styleUrl: './discover-top-menu.css',
  host: { class: 'qirana-top-tags', role: 'group', 'aria-label': 'Jenis program' },
})
export class QiranaDiscoverTopMenuComponent {
  readonly menuChanged = output<string>();
  protected readonly options = signal<DiscoverMenuOption[]>([]);

  constructor() {
    this.resetOptions();
    this.setActiveOption(0);
    const { nativeElement: row } = inject<ElementRef<HTMLElement>>(ElementRef);
    // Not by `scrollIntoView`, which would also move the page while that slides in.
    afterRenderEffect(() => {
      // Read only to make the effect depend on the signal. The query below isn't tracked, so
      // without this a new choice wouldn't scroll the row.
      this.options();
      const chosen = row.querySelector<HTMLElement>('.active');
      if (!chosen) return;
      // Half of the room beside the button goes on its left: in a row 300 wide, a button 100 wide
      // that begins at 400 gives 400 - 100 = 300. Near the start the value is negative, which the
      // browser takes as 0.
      const left = chosen.offsetLeft - row.offsetLeft - (row.clientWidth - chosen.offsetWidth) / 2;
      row.scrollTo({ left, behavior: isStill ? 'instant' : 'smooth' });
    });
  }

  resetOptions(): void {
    const hidden: string[] = isAndroid ? [] : [WAQF, DONATION];
    // Copies each record, so the shared constant is never marked active.
    this.options.set(OPTIONS.map((option) => ({ ...option, active: false, hide: hidden.includes(option.value) })));
  }

  setActiveOption(index: number): void {
    // Leaves an earlier choice active, so `resetOptions` has to come first.
    this.options.update((options) => options.map((option, i) => (i === index ? { ...option, active: true } : option)));
  }

  handleChange(index: number): void {
    this.resetOptions();
    this.setActiveOption(index);
    this.menuChanged.emit(OPTIONS[index]!.value);
  }
}
