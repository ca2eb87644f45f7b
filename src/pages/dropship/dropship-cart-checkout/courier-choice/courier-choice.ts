import { Component, input, model, output } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { QiranaDropshipCourierLineComponent } from '../../../../components/dropship/courier-line/courier-line';
import { TextInputComponent } from '../../../../components/form/text-input/text-input';
import { MoneyPipe } from '../../../../components/pipes/money-pipe';
import { SectionComponent } from '../../../../components/qirana/section/section';
import type { StockistChoice } from '../../../../models/dropship/stockist-choice';

/** Which courier brings the goods of each stockist, and what he should know. */
@Component({
  selector: 'courier-choice',
  imports: [
    FormsModule,
    IonButton,
    MoneyPipe,
    QiranaDropshipCourierLineComponent,
    SectionComponent,
    TextInputComponent,
  ],
  template: `
    <qirana-section card heading="Stockist & Kurir">
      @for (choice of choices(); track choice.stockist) {
        <div class="stockist">
          {{ $index + 1 }}. {{ choice.stockist_data.user?.name }}
          @if (choice.shipping_cost; as cost) {
            <qirana-dropship-courier-line [courier]="cost.service.courier">
              {{ cost.service.name }} - <b class="amount text-danger">{{ cost.cost | money }}</b> ({{ cost.etd }})
            </qirana-dropship-courier-line>
          } @else {
            <p class="text-small color-warning">Layanan kurir tidak tersedia lagi untuk paket ini. Pilih yang lain.</p>
          }
        </div>
      }
      @if (choices()) {
        <app-text-input
          type="textarea"
          placeholder="Tambahkan catatan pengiriman (opsional)"
          [ngModel]="notes()"
          (ngModelChange)="notes.set($event ?? '')"
        />
      } @else {
        <p class="text-small color-warning">
          Tentukan layanan kurir pada setiap stockist untuk masing - masing produk yang telah kamu beli terlebih dahulu
          sebelum melanjutkan proses transaksi.
        </p>
      }
      <ion-button expand="block" fill="outline" [disabled]="!!missing()" (click)="chosen.emit()">
        {{ choices() ? 'Ubah' : 'Pilih' }} Layanan Kurir
      </ion-button>
      @if (missing(); as what) {
        <small class="text-muted">*) Isi {{ what }} kamu terlebih dahulu</small>
      }
    </qirana-section>
  `,
  styles: `
    .stockist {
      display: grid;
      gap: var(--space-2);
      padding: var(--space-3) 0;
      border-bottom: 1px solid var(--ion-border-color);
    }
    app-text-input {
      display: block;
      margin: var(--space-3) 0;
    }
    p {
      margin: var(--space-3) 0;
    }
    .stockist p {
      margin: 0;
    }
    ion-button {
      margin-block: var(--space-2) var(--space-3);
    }
    small {
      display: block;
      margin-bottom: var(--space-3);
      text-align: center;
    }
  `,
})
export class CourierChoiceComponent {
  readonly choices = input<readonly StockistChoice[] | null>();
  readonly notes = model.required<string>();
  /** What must be known before couriers can be asked. */
  readonly missing = input<string | null>();
  readonly chosen = output();
}
