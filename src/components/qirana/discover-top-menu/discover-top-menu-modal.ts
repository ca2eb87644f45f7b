/*
 * Offers kinds of financing as buttons in a dialog, with the active one marked. Choosing one
 * closes the dialog with that kind as its result, while leaving closes it with none. Both ways run
 * through the same method.
 */
import { Component, inject, input } from '@angular/core';
import type { FinancingKind } from '../../../models/campaigns/financing-kind';
import { NavController } from '../../../providers/navigation/nav-controller';
import { DialogDirective } from '../../directives/dialog-directive';
import { TranslatePipe } from '../../pipes/translate-pipe';

/** Chooses a kind of financing, and gives it back. */
@Component({
  selector: 'qirana-discover-top-menu-modal',
  imports: [DialogDirective, TranslatePipe],
  template: `
    <div appDialog class="ground" (leave)="dismiss()">
      <div class="panel">
        <h2>{{ 'discover.type-of-financing' | translate }}</h2>
        @for (option of options(); track option.id) {
          @let chosen = option.id === active()?.id;
          <button type="button" [class.active]="chosen" [attr.aria-pressed]="chosen" (click)="dismiss(option)">
            <img [src]="chosen ? option.icon.white : option.icon.gray" [alt]="option.title" width="40" height="40" />
            <span>
              <b>{{ 'discover.' + option.title | translate }}</b>
              {{ 'discover.' + option.title + '-description' | translate }}
            </span>
          </button>
        }
      </div>
    </div>
  `,
  styleUrl: './discover-top-menu-modal.css',
})
export default class QiranaDiscoverTopMenuModalPage {
  private readonly navCtrl = inject(NavController);

  /**
   * A title is also part of two translation keys: "x" needs "discover.x" and
   * "discover.x-description".
   */
  readonly options = input<FinancingKind[]>([]);
  /**
   * Matched by id and not by identity, so a copy of an option still marks its button.
   */
  readonly active = input<FinancingKind>();

  /**
   * Undefined means that the user left without choosing. The kind that is already active is given
   * back like any other.
   */
  protected dismiss(option?: FinancingKind): void {
    void this.navCtrl.dismiss(option);
  }
}
