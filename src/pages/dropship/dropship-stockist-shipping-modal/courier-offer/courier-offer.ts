/*
 * Offers the services of one courier for a given parcel as buttons and hands the tapped cost to
 * the parent through `chosen`. The prices sit in one `LoadedRecord`, and a click emits the
 * `ShippingCost` it already holds, without a further request. When there are no rows, the template
 * falls back to a brief failure notice with a retry, or else to a placeholder while loading. Both
 * the retry and the surrounding modal go through `handleReload`.
 */
import { Component, inject, input, output } from '@angular/core';
import { QiranaDropshipCourierLineComponent } from '../../../../components/dropship/courier-line/courier-line';
import { MoneyPipe } from '../../../../components/pipes/money-pipe';
import { LoadFailureComponent } from '../../../../components/qirana/load-failure/load-failure';
import { SectionComponent } from '../../../../components/qirana/section/section';
import type { Courier, ShippingCost } from '../../../../models/dropship/courier';
import { type Parcel, StockistService } from '../../../../providers/dropship/stockist-service';
import { LoadedRecord } from '../../../../providers/lists/loaded-record';
import { ReloadingPage } from '../../reloading-page';

/** The services of one courier, and what each of them costs. */
@Component({
  selector: 'courier-offer',
  imports: [LoadFailureComponent, MoneyPipe, QiranaDropshipCourierLineComponent, SectionComponent],
  template: `
    <qirana-section card heading="">
      <qirana-dropship-courier-line [courier]="courier()" />
      @for (cost of costs.value(); track cost.service.id) {
        <button type="button" class="arrow" (click)="chosen.emit(cost)">
          <span>
            {{ cost.service.name }} - ({{ cost.weight }} grams)
            <small>
              Biaya: <b class="amount text-danger">{{ cost.cost | money }}</b> ({{ cost.etd }})
            </small>
          </span>
        </button>
      } @empty {
        @if (costs.failed()) {
          <qirana-load-failure brief what="Biaya kurir ini" (retry)="handleReload()" />
        } @else if (costs.loading()) {
          <div class="placeholder"></div>
        }
      }
    </qirana-section>
  `,
  styleUrl: './courier-offer.css',
})
export class CourierOfferComponent extends ReloadingPage {
  private readonly service = inject(StockistService);

  readonly courier = input.required<Courier>();
  readonly parcel = input.required<Parcel>();
  readonly stockist = input.required<number>();
  readonly chosen = output<ShippingCost>();

  /**
   * The inputs are read inside the callback, so a request takes courier, stockist and parcel as
   * they stand at that moment; read while the field is initialised, a required input would throw.
   * The parcel is spread last, so a `stockist` key in it would win over the id.
   */
  protected readonly costs = new LoadedRecord(() =>
    this.service.getShippingCosts(this.courier().id, { stockist: this.stockist(), ...this.parcel() }),
  );

  /**
   * Public, because the shipping modal calls it on its offers when it reloads.
   */
  handleReload(): void {
    this.run(this.costs.load());
  }
}
