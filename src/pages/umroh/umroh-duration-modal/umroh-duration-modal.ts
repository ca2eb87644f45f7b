/*
 * Lets the customer pick one trip length out of `TRIP_DAYS`, or none in particular, and closes
 * with the pick. No choice is stored here: the tick follows the input, and the tapped value goes
 * straight to `dismiss`.
 */
import { Component, inject, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { TRIP_DAYS } from '../../../models/umroh/package-filter';
import { NavController } from '../../../providers/navigation/nav-controller';

/** How long the journey may take: a tap on any row, also on the ticked one, chooses it. */
@Component({
  selector: 'app-umroh-duration-modal-page',
  imports: [IonContent, PageHeaderComponent],
  template: `
    <qirana-page-header title="Durasi Perjalanan" leave="close" />
    <ion-content>
      <div class="choices">
        <label>
          Semua Durasi
          <input type="checkbox" [checked]="duration() === ''" (change)="getDuration('')" />
        </label>
        @for (day of days; track day) {
          <label>
            {{ day }} Hari
            <input type="checkbox" [checked]="duration() === day" (change)="getDuration(day)" />
          </label>
        }
      </div>
    </ion-content>
  `,
})
export default class UmrohDurationModalPage {
  private readonly navCtrl = inject(NavController);

  /**
   * Compared with `===`, so '' ticks the first row, a number such as 9 ticks its own row if
   * `TRIP_DAYS` has it, and undefined ticks none.
   */
  readonly duration = input<number | ''>();

  protected readonly days = TRIP_DAYS;

  protected getDuration(duration: number | ''): void {
    void this.navCtrl.dismiss(duration);
  }
}
