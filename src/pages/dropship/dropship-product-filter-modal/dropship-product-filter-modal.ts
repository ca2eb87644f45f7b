import { Component, inject, input, linkedSignal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonRange } from '@ionic/angular/ion-range';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import type { RangeCustomEvent } from '@ionic/core/components';
import star from 'icons/star.svg';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { NavController } from '../../../providers/navigation/nav-controller';

/** Rupiah for each step of the range. */
const STEP = 100_000;
const WHOLE = { lower: 0, upper: 100 };

/** Narrows the list of products by price and rating. */
@Component({
  selector: 'page-dropship-product-filter-modal-page',
  imports: [
    IonButton,
    IonContent,
    IonFooter,
    IonRange,
    IonToolbar,
    MoneyPipe,
    PageHeaderComponent,
    QiranaIconComponent,
  ],
  templateUrl: './dropship-product-filter-modal.html',
  styleUrl: './dropship-product-filter-modal.css',
})
export default class DropshipProductFilterModalPage {
  private readonly navCtrl = inject(NavController);

  readonly minPrice = input<number>();
  readonly maxPrice = input<number>();
  readonly rating = input<number | null>();

  protected readonly STEP = STEP;
  protected readonly range = linkedSignal(() => ({
    lower: (this.minPrice() ?? 0) / STEP,
    upper: (this.maxPrice() ?? WHOLE.upper * STEP) / STEP,
  }));
  protected readonly selectedRating = linkedSignal(() => this.rating() ?? null);
  protected readonly ratings = [1, 2, 3, 4, 5];

  constructor() {
    addIcons({ star });
  }

  protected handleRange({ detail }: RangeCustomEvent): void {
    if (typeof detail.value === 'object') this.range.set(detail.value);
  }

  protected handleReset(): void {
    this.range.set(WHOLE);
    this.selectedRating.set(null);
  }

  protected handleFilter(): void {
    const { lower, upper } = this.range();
    void this.navCtrl.dismiss({
      rating: this.selectedRating(),
      maxPrice: upper * STEP,
      minPrice: lower * STEP,
    });
  }
}
