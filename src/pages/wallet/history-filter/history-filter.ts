import { Component, computed, inject, input, linkedSignal, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import calendar from 'icons/calendar.svg';
import { DateSheetComponent } from '../../../components/form/date-sheet/date-sheet';
import { LocalizedDatePipe } from '../../../components/pipes/localized-date-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { DateHelper } from '../../../models/base/date-helper';
import { NavController } from '../../../providers/navigation/nav-controller';
import type { DatePeriod } from '../../../providers/navigation/page-params';

/** Two days to choose, both or neither. */
@Component({
  selector: 'page-history-filter',
  imports: [
    DateSheetComponent,
    IonButton,
    IonContent,
    IonFooter,
    IonToolbar,
    LocalizedDatePipe,
    PageHeaderComponent,
    QiranaIconComponent,
    TranslatePipe,
  ],
  template: `
    <qirana-page-header leave="none" [title]="'history-filter.title' | translate">
      <ion-button (click)="reset()">{{ 'history-filter.reset' | translate }}</ion-button>
      <ion-button (click)="close()">{{ 'history-filter.close' | translate }}</ion-button>
    </qirana-page-header>
    <ion-content class="ion-padding">
      @for (end of ends; track end.key) {
        <div class="form-group-item">
          <label [for]="end.key">{{ end.label | translate }}</label>
          <button type="button" class="input-box" [id]="end.key" (click)="openDatePicker(end.key)">
            <qirana-icon name="calendar" />{{ period()[end.key] | localizedDate: 'longDate' : 'id' }}
          </button>
        </div>
      }
    </ion-content>
    <ion-footer class="ion-no-border">
      <ion-toolbar>
        <ion-button color="secondary" expand="block" [disabled]="!isValid()" (click)="apply()">
          {{ 'history-filter.apply' | translate }}
        </ion-button>
      </ion-toolbar>
    </ion-footer>
    <app-date-sheet [(open)]="choosing" [day]="start()" (picked)="change($event)" />
  `,
})
export default class HistoryFilterPage {
  private readonly navCtrl = inject(NavController);

  readonly filter = input<DatePeriod>();

  protected readonly ends = [
    { key: 'startDate', label: 'history-filter.start-date' },
    { key: 'endDate', label: 'history-filter.end-date' },
  ] as const;
  protected readonly period = linkedSignal((): DatePeriod => this.filter() ?? { startDate: null, endDate: null });
  protected readonly isValid = computed(() => {
    const { startDate, endDate } = this.period();
    return startDate && endDate ? startDate <= endDate : !startDate && !endDate;
  });
  protected readonly chosen = signal<keyof DatePeriod>('startDate');
  protected readonly choosing = signal(false);
  protected readonly start = computed(() => DateHelper.toISODateString(this.period()[this.chosen()] ?? new Date()));

  constructor() {
    addIcons({ calendar });
  }

  protected openDatePicker(end: keyof DatePeriod): void {
    this.chosen.set(end);
    this.choosing.set(true);
  }

  protected change(day: string): void {
    this.period.update((period) => ({ ...period, [this.chosen()]: DateHelper.iosDate(day) }));
  }

  protected apply(): void {
    void this.navCtrl.dismiss(this.period().startDate ? this.period() : undefined);
  }

  protected reset(): void {
    this.period.set({ startDate: null, endDate: null });
  }

  protected close(): void {
    void this.navCtrl.dismiss(this.filter());
  }
}
