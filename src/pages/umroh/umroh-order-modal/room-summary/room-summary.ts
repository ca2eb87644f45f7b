/*
 * Sets out the chosen room as a short list of facts: the texts found for its capacity, its price,
 * the head count and the total. All figures come in through required inputs and are shown as
 * given, so the parent has to keep them in step with each other.
 */
import { Component, input } from '@angular/core';
import { MoneyPipe } from '../../../../components/pipes/money-pipe';
import { SectionComponent } from '../../../../components/qirana/section/section';
import { hotelCategories, hotelRooms } from '../../../../models/umroh/room-type';
import type { RoomPrice } from '../../../../models/umroh/umroh-package';

/** The room that was chosen, and what it costs for everybody. */
@Component({
  selector: 'room-summary',
  imports: [MoneyPipe, SectionComponent],
  template: `
    <qirana-section card heading="Tipe Kamar">
      @if (hotelCategories.find(room().room_capacity); as category) {
        <dl class="facts">
          <div>
            <dt>
              <b>{{ category.text }}</b>
              {{ hotelRooms.find(room().room_capacity)?.text }}
            </dt>
            <dd class="amount">{{ room().price_amount | money }}</dd>
          </div>
          <div>
            <dt>Jumlah Jamaah</dt>
            <dd>{{ persons() }} Orang</dd>
          </div>
          <div>
            <dt>Total Pembayaran</dt>
            <dd class="amount text-danger">{{ total() | money }}</dd>
          </div>
        </dl>
      }
    </qirana-section>
  `,
  styles: `
    b {
      display: block;
      color: var(--ion-color-dark);
      font-size: var(--text-md);
    }
  `,
})
export class RoomSummaryComponent {
  /**
   * The list stands under the lookup of room_capacity in hotelCategories. A capacity that isn't
   * found there leaves just the heading, without price or total.
   */
  readonly room = input.required<RoomPrice>();
  readonly persons = input.required<number>();
  /**
   * Not worked out here from price and persons.
   */
  readonly total = input.required<number>();

  /**
   * A template reaches members of its class, not imports, hence these two fields.
   */
  protected readonly hotelCategories = hotelCategories;
  protected readonly hotelRooms = hotelRooms;
}
