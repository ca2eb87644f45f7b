import { Component, input } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonContent } from '@ionic/angular/ion-content';
import { IosDatePipe } from '../../../components/pipes/ios-date-pipe';
import { LocalizedDatePipe } from '../../../components/pipes/localized-date-pipe';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { Enumerator } from '../../../models/base/enumerator';
import type { Statement } from '../../../models/wallet/statement';
import { StatementStatus, StatementStatusBadgeColors } from '../../../models/wallet/statement-status';

@Component({
  selector: 'page-history-detail',
  imports: [IonBadge, IonContent, IosDatePipe, LocalizedDatePipe, MoneyPipe, PageHeaderComponent, TranslatePipe],
  template: `
    <qirana-page-header
      leave="close"
      [title]="(statement()?.created_at | iosDate | localizedDate: 'longDate' : 'id') ?? ''"
    />
    <ion-content class="ion-padding">
      @if (statement(); as statement) {
        <dl class="facts">
          <div>
            <dt>Waktu</dt>
            <dd class="amount">{{ statement.dateView | iosDate | localizedDate: 'mediumDate HH:mm:ss' : 'id' }}</dd>
          </div>
          <div>
            <dt>Status</dt>
            <dd>
              <ion-badge [color]="statementStatusEnumerator.getColor(statement.status) ?? undefined">{{
                statement.status?.toUpperCase()
              }}</ion-badge>
            </dd>
          </div>
          <div>
            <dt>{{ 'history-detail.amount' | translate }}</dt>
            <dd class="amount" [class]="(statement.amount.amount ?? 0) < 0 ? 'color-danger' : 'color-secondary'">
              {{ statement.amount | money }}
            </dd>
          </div>
          <div>
            <dt>{{ 'statement.balance-before' | translate }}</dt>
            <dd class="amount">{{ statement.beforeBalance | money }}</dd>
          </div>
          <div>
            <dt>{{ 'statement.balance-after' | translate }}</dt>
            <dd class="amount">{{ statement.balance | money }}</dd>
          </div>
        </dl>
        <h2>{{ 'history-detail.desc' | translate }}</h2>
        <small class="color-light-dark">Deskripsi rincian mutasi terkait.</small>
        <p>{{ statement.description }}</p>
      }
    </ion-content>
  `,
  styles: `
    h2 {
      margin: var(--space-6) 0 0;
    }
    p {
      margin-top: var(--space-3);
      overflow-wrap: anywhere;
    }
  `,
})
export default class HistoryDetailPage {
  readonly statement = input<Statement>();

  protected readonly statementStatusEnumerator = new Enumerator(StatementStatus, StatementStatusBadgeColors);
}
