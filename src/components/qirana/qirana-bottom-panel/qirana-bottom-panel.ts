/*
 * Draws a button for each option it is given and runs that option's own action on a tap, so what a
 * button does is decided by the parent.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { addIcons } from 'ionicons';
import { funnel, options } from 'ionicons/icons';

export interface BottomPanelOption {
  text: string;
  /**
   * Called without arguments, and nothing is done with a result.
   */
  action: () => void;
  /** A colour of the theme. */
  color: string;
  /**
   * Limited to the two icons that the constructor registers; another one has to be added in both
   * places.
   */
  icon: 'funnel' | 'options';
}

/** A row of buttons at the foot of a list. */
@Component({
  selector: 'qirana-bottom-panel',
  imports: [IonIcon],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    @for (option of options(); track $index) {
      <button type="button" [class]="'color-' + option.color" (click)="option.action()">
        <ion-icon [name]="option.icon" aria-hidden="true" />{{ option.text }}
      </button>
    }
  `,
  styleUrl: './qirana-bottom-panel.css',
})
export class QiranaBottomPanelComponent {
  /**
   * Null, or no binding at all, draws no buttons.
   */
  readonly options = input<BottomPanelOption[] | null>();

  constructor() {
    addIcons({ funnel, options });
  }
}
