import { Component, booleanAttribute, input } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IosDatePipe } from '../../../components/pipes/ios-date-pipe';
import { LocalizedDatePipe } from '../../../components/pipes/localized-date-pipe';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { QiranaImageComponent } from '../../../components/qirana/image/image';
import type { UmrohPackage } from '../../../models/umroh/umroh-package';

/** The journey that an order is about, and who leads it. */
@Component({
  selector: 'package-summary',
  imports: [IonBadge, IosDatePipe, LocalizedDatePipe, MoneyPipe, QiranaImageComponent],
  template: `
    @let journey = package();
    <span class="journey">
      <qirana-image class="fill" [path]="journey?.med_cover" [title]="journey?.title" />
      <span>
        <b>{{ journey?.title }}</b>
        @if (priced() && journey?.package_category; as category) {
          <ion-badge color="primary">{{ category.name }}</ion-badge>
        }
        <small>Durasi Perjalanan : {{ journey?.days }} Hari</small>
        <small>Keberangkatan : {{ journey?.start_at | iosDate | localizedDate: 'dd MMMM yyyy' : 'id' }}</small>
        @if (priced()) {
          <b class="amount text-danger">{{ journey?.price_amount | money: '1.0-0' : 'Rp' }}</b>
        }
      </span>
    </span>
    @if (journey?.agent; as agent) {
      <span class="agent"><qirana-image class="face" [path]="agent.logo" /> {{ agent.organization_name }}</span>
    }
  `,
  styleUrl: './package-summary.css',
})
export class PackageSummaryComponent {
  readonly package = input.required<UmrohPackage | null | undefined>();
  /** With its category and its price. */
  readonly priced = input(false, { transform: booleanAttribute });
}
