/*
 * Draws a button for each option, in the order given, and runs that option's own action on a
 * click.
 */
import { Component, input } from '@angular/core';
import funnel from 'icons/funnel.svg';
import options from 'icons/options.svg';
import { QiranaIconComponent, addIcons } from '../icon/icon';

export interface BottomPanelOption {
  text: string;
  action: () => void;
  /** A colour of the theme. */
  color: string;
  icon: 'funnel' | 'options';
}

/** A row of buttons at the foot of a list. */
@Component({
  selector: 'qirana-bottom-panel',
  imports: [QiranaIconComponent],
  template: `
    @for (option of options(); track $index) {
      <button type="button" [class]="'color-' + option.color" (click)="option.action()">
        <qirana-icon [name]="option.icon" />{{ option.text }}
      </button>
    }
  `,
  styleUrl: './bottom-panel.css',
})
export class QiranaBottomPanelComponent {
  /**
   * Null or undefined draws no buttons.
   */
  readonly options = input<BottomPanelOption[] | null>();

  constructor() {
    // The keys must match the names that BottomPanelOption allows, since the template passes
    // option.icon on as the icon's name.
    addIcons({ funnel, options });
  }
}
