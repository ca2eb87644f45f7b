/*
 * Lists the published packages that match a query made of three parts: the filter, the category
 * and the sorting. A change to one of them is stored first, then the shown packages are forgotten
 * and loaded anew, so each load reads all three as they are at that moment. The inputs fill the
 * filter once at the start; later it changes through the filter modal alone.
 */
import { Component, OnInit, computed, inject, input, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { map } from 'rxjs';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import {
  type BottomPanelOption,
  QiranaBottomPanelComponent,
} from '../../../components/qirana/bottom-panel/bottom-panel';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { QiranaImageComponent } from '../../../components/qirana/image/image';
import { QiranaTabIndicatorComponent } from '../../../components/qirana/tab/tab-indicator';
import { RefresherComponent } from '../../../components/qirana/refresher/refresher';
import { PRICE_LIMITS, type PackageFilter } from '../../../models/umroh/package-filter';
import type { UmrohPackage } from '../../../models/umroh/umroh-package';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { UmrohService } from '../../../providers/umroh/umroh-service';

/**
 * An empty text means that this field doesn't sort.
 */
type Order = '' | 'asc' | 'desc';

/**
 * Spread straight into the query, so the names of the fields are those the request uses.
 */
interface Sorting {
  sort_price: Order;
  sort_by_created: Order;
}

/**
 * Each entry sets both fields, one of them to the empty text. Choosing one therefore also clears
 * the former sorting, and price and age are never sorted by together.
 */
const SORTINGS: (Sorting & { text: string })[] = [
  { text: 'Harga Terendah', sort_price: 'asc', sort_by_created: '' },
  { text: 'Harga Termahal', sort_price: 'desc', sort_by_created: '' },
  { text: 'Produk Terbaru', sort_price: '', sort_by_created: 'desc' },
  { text: 'Produk Terlama', sort_price: '', sort_by_created: 'asc' },
];

@Component({
  selector: 'app-umroh-package-list-page',
  imports: [
    IonContent,
    IonFooter,
    LoadFailureComponent,
    MoneyPipe,
    PageHeaderComponent,
    QiranaBottomPanelComponent,
    QiranaErrorCardComponent,
    QiranaImageComponent,
    QiranaTabIndicatorComponent,
    RefresherComponent,
  ],
  templateUrl: './umroh-package-list.html',
  styleUrl: './umroh-package-list.css',
})
export default class UmrohPackageListPage implements OnInit {
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);
  private readonly umrohService = inject(UmrohService);

  /**
   * The empty text says that no duration was chosen; undefined, that the page was opened without
   * this parameter.
   */
  readonly days = input<number | ''>();
  readonly departure_date = input<string>();
  readonly min_price = input<number>();
  readonly max_price = input<number>();

  protected readonly boxes = [1, 2, 3, 4];
  /**
   * Marks the chosen indicator; the query uses category instead.
   */
  protected readonly activated = signal(0);
  protected readonly categories = new LoadedRecord(() => this.umrohService.getCategories());
  /**
   * Puts the query together anew at each load. A filter of { days: 9 }, category 2 and the lowest
   * price first give days 9, category 2, sort_price 'asc' and sort_by_created ''. Where keys
   * coincide, the later spread wins. The signals it reads are declared below, which works because
   * the function runs after the fields are set.
   */
  protected readonly umrohPackage = new LoadedRecord(() => {
    const query = { ...this.filter(), category: this.category, ...this.localQueries() };
    return this.umrohService.getPublishedPackages(query).pipe(map(({ data }) => data));
  });
  private readonly filter = signal<PackageFilter>({});
  private readonly localQueries = signal<Sorting>({ sort_price: '', sort_by_created: '' });
  /**
   * A plain field, so changing it redraws nothing by itself: it takes effect with the next load.
   */
  private category?: number;

  protected readonly bottomMenu = computed((): BottomPanelOption[] => {
    const { days, departure_date, min_price, max_price } = this.filter();
    // The full range counts as no price filter; moving either end makes it one.
    const isWide = min_price === PRICE_LIMITS.lower && max_price === PRICE_LIMITS.upper;
    const { sort_price, sort_by_created } = this.localQueries();
    const colorOf = (isChosen: boolean) => (isChosen ? 'primary' : 'dark');
    return [
      {
        icon: 'options',
        text: 'Saring',
        action: () => void this.handleFilter(),
        color: colorOf(days !== '' || departure_date !== '' || !isWide),
      },
      {
        icon: 'funnel',
        text: 'Urutkan',
        action: () => void this.handleSort(),
        color: colorOf(!!sort_price || !!sort_by_created),
      },
    ];
  });

  ngOnInit(): void {
    // Inputs have their values here, not yet in the constructor. The filter has to be set before
    // the first load, which reads it.
    this.filter.set({
      days: this.days(),
      departure_date: this.departure_date(),
      min_price: this.min_price(),
      max_price: this.max_price(),
    });
    this.bindPackages();
  }

  protected handleIndicator(index: number, category?: number): void {
    this.activated.set(index);
    // Stored before bindOthers, whose load sends it.
    this.category = category;
    this.bindOthers();
  }

  protected bindPackages(): void {
    // Takes the categories along, so loading again also brings those that failed before.
    this.run(this.umrohPackage.load());
    this.bindCategories();
  }

  protected bindCategories(): void {
    this.run(this.categories.load());
  }

  protected showDetail(umrohPackage: UmrohPackage): void {
    void this.navCtrl.push(Page.Umroh.UmrohPackageDetail, { umrohPackage });
  }

  private bindOthers(): void {
    // Drops the packages of the former query first, so they can't pass for the answer to the new
    // one.
    this.umrohPackage.forget();
    this.bindPackages();
  }

  private async handleFilter(): Promise<void> {
    // The modal gets the present filter to start from. Closing it without an answer leaves filter
    // and list untouched.
    const data = await this.modalCtrl.open(Page.Umroh.UmrohFilterPackageModal, this.filter());
    if (!data) return;
    // Replaces the whole filter, so the answer has to carry the fields that should stay.
    this.filter.set(data);
    this.bindOthers();
  }

  private async handleSort(): Promise<void> {
    // Read once on opening, to mark the sorting in force.
    const held = this.localQueries();
    // Loaded when somebody first sorts, so the page itself opens without this code.
    const { AlertController } = await import('@ionic/angular/alert-controller');
    const alert = await new AlertController().create({
      header: 'Urutkan',
      buttons: [
        ...SORTINGS.map(({ text, ...sorting }) => ({
          text,
          cssClass: isSame(sorting, held) ? 'text-primary' : undefined,
          // By now sorting is the entry without its text, ready to be spread into the query.
          // Nothing is returned: Ionic would keep the alert open on false.
          handler: () => {
            this.localQueries.set(sorting);
            this.bindOthers();
          },
        })),
        { text: 'Batalkan', role: 'cancel', cssClass: 'text-cancel' },
      ],
    });
    await alert.present();
  }
}

/**
 * Compares field by field, since the rest pattern above makes new objects each time and ===
 * between them would be false. Both fields count: 'asc' by price isn't 'asc' by age.
 */
const isSame = (one: Sorting, other: Sorting) =>
  one.sort_price === other.sort_price && one.sort_by_created === other.sort_by_created;
