import { Component, ElementRef, afterRenderEffect, input, output, signal, viewChild } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import closeCircle from 'icons/close-circle.svg';
import { DialogDirective } from '../../directives/dialog-directive';
import { TranslatePipe } from '../../pipes/translate-pipe';
import { QiranaIconComponent, addIcons } from '../icon/icon';

/**
 * A sheet over its page, for what is read or answered without leaving it. Its place is beside the page's `ion-content`.
 * The page shows it, and hides it when it asks to be closed.
 */
@Component({
  selector: 'qirana-panel',
  imports: [DialogDirective, IonButton, QiranaIconComponent, TranslatePipe],
  templateUrl: './panel.html',
  styleUrl: './panel.css',
})
export class QiranaPanelComponent {
  private readonly content = viewChild<ElementRef<HTMLElement>>('content');

  readonly show = input(false);
  /** As high as the screen. */
  readonly full = input(false);
  /** The content has a layout of its own: a small icon at the top closes the panel, not a button below. */
  readonly contentable = input(false);
  readonly hideControl = input(false);
  // eslint-disable-next-line @angular-eslint/no-output-on-prefix -- `close` is an event of the browser
  readonly onClose = output();

  /** Taps that were meant for what the panel covers come while it moves in: only later ones close it. */
  protected readonly overlay = signal(false);

  constructor() {
    addIcons({ closeCircle });
    afterRenderEffect(() => {
      const moving = this.content()?.nativeElement.getAnimations?.().length;
      if (this.content() && !moving) this.overlay.set(true);
    });
  }

  closePanel(): void {
    if (!this.overlay()) return;
    this.overlay.set(false);
    this.onClose.emit();
  }
}
