import { Component, output } from '@angular/core';
import close from 'icons/close.svg';
import { DialogDirective } from '../../directives/dialog-directive';
import { QiranaIconComponent, addIcons } from '../icon/icon';

/** A box in the middle of the screen, closed by the button on it or a tap beside it. */
@Component({
  selector: 'qirana-popup',
  imports: [DialogDirective, QiranaIconComponent],
  template: `
    <div appDialog class="modal-wrapper" (leave)="leave.emit()">
      <div class="modal-container">
        <button type="button" aria-label="Tutup" (click)="leave.emit()">
          <qirana-icon name="close" />
        </button>
        <ng-content />
      </div>
    </div>
  `,
  styleUrl: './popup.css',
})
export class PopupComponent {
  readonly leave = output();

  constructor() {
    addIcons({ close });
  }
}
