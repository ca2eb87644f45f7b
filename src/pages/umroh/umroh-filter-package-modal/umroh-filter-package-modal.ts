/*
 * Collects a departure month, a trip length and a price range, and closes with them as one
 * `PackageFilter`. Each field starts from its input but changes only a local signal, so the opener
 * learns of a choice through `close`. Both footer buttons end there, one with the local values,
 * the other with `ANY_PACKAGE`.
 */
import { Component, inject, input, linkedSignal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { ANY_PACKAGE, PRICE_LIMITS, type PackageFilter, TRIP_DAYS } from '../../../models/umroh/package-filter';
import { NavController } from '../../../providers/navigation/nav-controller';
import { DepartureMonthComponent } from '../departure-month/departure-month';
import { PriceRangeComponent } from '../price-range/price-range';

@Component({
  selector: 'app-umroh-filter-package-modal-page',
  imports: [
    DepartureMonthComponent,
    IonButton,
    IonContent,
    IonFooter,
    IonToolbar,
    PageHeaderComponent,
    PriceRangeComponent,
  ],
  template: `
    <qirana-page-header title="Saring" leave="close" />
    <ion-content>
      <div class="choices"><departure-month [(month)]="month" /></div>
      <fieldset class="choices">
        <legend>Durasi Perjalanan</legend>
        <label>
          Semua Durasi
          <input type="radio" name="days" [checked]="duration() === ''" (change)="duration.set('')" />
        </label>
        @for (day of choices; track day) {
          <label>
            {{ day }} Hari
            <input type="radio" name="days" [checked]="duration() === day" (change)="duration.set(day)" />
          </label>
        }
      </fieldset>
      <fieldset class="choices">
        <legend>Kisaran Harga</legend>
        <price-range [(price)]="price" />
      </fieldset>
    </ion-content>
    <ion-footer>
      <ion-toolbar>
        <div class="pair">
          <ion-button color="light" (click)="onReset()">Reset</ion-button>
          <ion-button color="secondary" (click)="onFilter()">Simpan</ion-button>
        </div>
      </ion-toolbar>
    </ion-footer>
  `,
  styles: `
    price-range {
      margin-bottom: var(--space-6);
    }
  `,
})
export default class UmrohFilterPackageModalPage {
  private readonly navCtrl = inject(NavController);

  /**
   * The four inputs bear the names of the filter's fields, so what `close` hands back can be
   * passed in again at the next opening.
   */
  readonly days = input<number | ''>();
  readonly departure_date = input<string>();
  readonly min_price = input<number>();
  readonly max_price = input<number>();

  protected readonly choices = TRIP_DAYS;
  /**
   * Linked rather than computed, because the template writes to it; a new value of the input
   * replaces what was chosen.
   */
  protected readonly month = linkedSignal(() => this.departure_date() ?? '');
  protected readonly duration = linkedSignal(() => this.days() ?? '');
  /**
   * A limit that isn't given starts at its end of `PRICE_LIMITS`, while `??` keeps a given 0 as it
   * is.
   */
  protected readonly price = linkedSignal(() => ({
    lower: this.min_price() ?? PRICE_LIMITS.lower,
    upper: this.max_price() ?? PRICE_LIMITS.upper,
  }));

  /**
   * Closes right away instead of only clearing the fields.
   */
  protected onReset(): void {
    this.close(ANY_PACKAGE);
  }

  /**
   * With `days` 9 and nothing else given, an untouched form returns '' as the month, 9 days and
   * both ends of `PRICE_LIMITS`: the prices go out even when none was chosen.
   */
  protected onFilter(): void {
    const { lower: min_price, upper: max_price } = this.price();
    this.close({ departure_date: this.month(), days: this.duration(), min_price, max_price });
  }

  private close(filter: PackageFilter): void {
    void this.navCtrl.dismiss(filter);
  }
}
