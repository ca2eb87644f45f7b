import { Component, contentChildren, effect, inject, input, linkedSignal, output } from '@angular/core';
import { TranslateProvider } from '../../../providers/feedback/translate-provider';
import { QiranaTabContainerComponent } from './tab-container';
import { QiranaTabIndicatorComponent } from './tab-indicator';

/** A row of tabs. Panes may stand inside it, one for each tab; without any, its owner shows what was chosen. */
@Component({
  selector: 'qirana-tab',
  imports: [QiranaTabIndicatorComponent],
  template: `
    <div class="indicator-wrapper" [class.clear]="indicatorColor() === 'blank'">
      @for (label of containers(); track $index) {
        <qirana-tab-indicator
          [class]="indicatorColor() || 'primary'"
          [active]="$index === activated()"
          (clicked)="handleIndicator($index)"
        >
          {{ translator.inAnyLanguage(label.toLowerCase()) }}
        </qirana-tab-indicator>
      }
    </div>
    <ng-content />
  `,
  styles: `
    :host {
      display: block;
    }
    .indicator-wrapper {
      display: flex;
      overflow-x: auto;
      border-bottom: 1px solid var(--ion-border-color);
      background: var(--ion-background-color);
      scrollbar-width: none;
    }
    .clear {
      border-color: rgb(255 255 255 / 20%);
      background: none;
    }
  `,
})
export class QiranaTabComponent {
  protected readonly translator = inject(TranslateProvider);
  private readonly panes = contentChildren(QiranaTabContainerComponent);

  /** The keys of the labels. */
  readonly containers = input<string[]>([]);
  /** "blank" on a coloured ground. */
  readonly indicatorColor = input<string>();
  /** Chooses a tab from outside, once the row is there: it always starts with the first. */
  readonly _activated = input<number>();
  readonly clicked = output<number>();

  protected readonly activated = linkedSignal<number | undefined, number>({
    source: this._activated,
    computation: (index, before) => (before && index !== undefined ? index : 0),
  });

  constructor() {
    effect(() => this.panes().forEach((pane, index) => pane.active.set(index === this.activated())));
  }

  protected handleIndicator(index: number): void {
    this.activated.set(index);
    this.clicked.emit(index);
  }
}
