/*
 * Lists the movements of one plan's wallet in groups by day, page by page, for a period the
 * customer can change. The `period` signal is what the parts share: the bar at the foot shows it,
 * the list is told of it and `fetchPage` builds its query from it. A new period therefore has to
 * be set before the list loads. When nothing is listed, the template tells a failed load, which
 * offers a retry, from a period without movements.
 */
import { Component, OnInit, computed, inject, input, signal } from '@angular/core';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonItemDivider } from '@ionic/angular/ion-item-divider';
import { IosDatePipe } from '../../../components/pipes/ios-date-pipe';
import { LocalizedDatePipe } from '../../../components/pipes/localized-date-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PagedContentComponent } from '../../../components/qirana/paged-content/paged-content';
import { PeriodBarComponent } from '../../../components/qirana/period-bar/period-bar';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { type Period, toDay, wholeMonth } from '../../../models/base/period';
import type { FinancialPlanner } from '../../../models/umroh/financial-planner';
import { joinGroups } from '../../../providers/lists/groups';
import { PagedList } from '../../../providers/lists/paged-list';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { MyStorage } from '../../../providers/storage/my-storage';
import { type StatementDay, UmrohService } from '../../../providers/umroh/umroh-service';
import { PlanMovementComponent } from '../plan-movement/plan-movement';

const LIMIT = 10;

/** Everything that went into a savings plan or came out of it, day by day. */
@Component({
  selector: 'app-umroh-statement-detail-modal-page',
  imports: [
    IonFooter,
    IonItemDivider,
    IosDatePipe,
    LoadFailureComponent,
    LocalizedDatePipe,
    PageHeaderComponent,
    PagedContentComponent,
    PeriodBarComponent,
    PlanMovementComponent,
    QiranaErrorCardComponent,
  ],
  template: `
    <qirana-page-header title="Daftar Transaksi" leave="close" />
    <qirana-paged-content [list]="statements" [rowHeight]="64" (refreshed)="period.set(currentMonth())">
      @for (day of statements.items(); track $index) {
        <ion-item-divider>{{ day.header | iosDate | localizedDate: 'dd MMMM yyyy' }}</ion-item-divider>
        <div class="day">
          @for (statement of day.child; track $index) {
            <plan-movement [statement]="statement" />
          }
        </div>
      } @empty {
        @if (statements.failed()) {
          <qirana-load-failure what="Transaksi" (retry)="bindStatements()" />
        } @else if (!statements.loading()) {
          <qirana-error-card img="assets/images/no-record.png">
            <p class="text-muted">Belum Ada Transaksi</p>
          </qirana-error-card>
        }
      }
    </qirana-paged-content>
    <ion-footer class="ion-no-border">
      <period-bar [period]="period()" (changed)="prepareStatements($event)" />
    </ion-footer>
  `,
  styles: `
    ion-item-divider {
      position: sticky;
      z-index: 1;
      top: 0;
    }
    .day {
      padding: 0 var(--space-4);
      background: var(--ion-background-color);
    }
    .day > :last-child {
      border: 0;
    }
  `,
})
export default class UmrohStatementListModalPage implements OnInit {
  private readonly myStorage = inject(MyStorage);
  private readonly run = runUntilDestroyed(this);
  private readonly umrohService = inject(UmrohService);

  readonly finance = input<FinancialPlanner>();

  /**
   * A plan handed in by the opener goes before the stored one; the storage is read when the input
   * is null or undefined.
   */
  private readonly plan = computed(() => this.finance() ?? this.myStorage.financialPlanner);
  /**
   * A function and not a value, so that a refresh works out the month anew, even if the modal was
   * left open past the month's end. It has to stand above `period`, whose initialiser calls it.
   * `byDays` may be declared below the class because it isn't called until an instance is made.
   */
  protected readonly currentMonth = () => byDays(wholeMonth());
  protected readonly period = signal(this.currentMonth());
  /**
   * The loader is a callback, so a page is asked for with the period and plan of that moment.
   * `about` gets the signal itself, not the value it has now.
   */
  protected readonly statements = new PagedList<StatementDay>((page) => this.fetchPage(page), {
    about: this.period,
    startsWithPage1: true,
    endsAfterLast: true,
    join: joinGroups,
  });

  ngOnInit(): void {
    this.bindStatements();
  }

  protected prepareStatements(period: Period): void {
    // Has to come before the load: `fetchPage` reads the signal, and the other way round the
    // request could still carry the old period.
    this.period.set(byDays(period));
    this.bindStatements();
  }

  protected bindStatements(): void {
    // Without a plan there is no wallet to ask about, so the list is left as it is. The retry
    // button of the failure card comes through here too.
    if (this.plan()) this.run(this.statements.load());
  }

  private fetchPage(page?: number) {
    // The period is spread into its two dates, beside the page and the limit: page 2 of a month
    // gives `start_date`, `end_date`, `page: 2` and `limit: 10`.
    const query = { ...this.period(), page, limit: LIMIT };
    // The last argument is false for page 1 and true for what follows, so page 2 gives true; a
    // missing page number gives true as well. The 0 stands in when there is no plan or no
    // `wallet_id`.
    return this.umrohService.fetchAndMapWalletStatement(this.plan()?.wallet_id ?? 0, query, page !== 1);
  }
}

/** This service reads plain days. */
const byDays = ({ start_date, end_date }: Period): Period => ({
  start_date: toDay(start_date),
  end_date: toDay(end_date),
});
