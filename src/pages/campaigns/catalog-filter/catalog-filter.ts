/*
 * Edits a set of key and value criteria and returns it to the page that opened the filter. The
 * input seeds a local signal; ticks and the two search modals change that signal, and the labels
 * are computed from it. Nothing reaches the opener before dismiss or resetItems closes the page
 * with a result. Cities and partners are stored as pairs, one criterion with the id and one with
 * the name, and both halves have to be replaced together.
 */
import { Component, OnInit, computed, inject, input, linkedSignal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import type { Criterion } from '../../../models/base/criterion';
import { Enumerator } from '../../../models/base/enumerator';
import { CampaignStatus, campaignStatusColors } from '../../../models/campaigns/campaign-status';
import { isAndroid } from '../../../platform/platform';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { MasterService } from '../../../providers/reference/master-service';
import { MyStorage } from '../../../providers/storage/my-storage';

/**
 * Statuses that the filter does not offer as a choice. A status added to the enum shows up by
 * itself unless it is listed here.
 */
const HIDDEN = [CampaignStatus.PENDING, CampaignStatus.DISBURSING, CampaignStatus.CANCELING, CampaignStatus.CANCELED];

/** Narrows the list of campaigns. Works on a copy of the criteria, which the list takes over when they are applied. */
@Component({
  selector: 'page-catalog-filter',
  imports: [IonButton, IonContent, IonFooter, IonToolbar, LoadFailureComponent, PageHeaderComponent, TranslatePipe],
  templateUrl: './catalog-filter.html',
  styleUrl: './catalog-filter.css',
})
export default class CatalogFilterPage implements OnInit {
  private readonly masterService = inject(MasterService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);

  readonly criteria = input<Criterion[]>();

  /**
   * Starts over from the input whenever that gets a new value, which discards edits made so far.
   * Updates build new arrays, so the caller's array stays as it was.
   */
  protected readonly edited = linkedSignal(() => this.criteria() ?? []);
  protected readonly sectors = new LoadedRecord(() => this.masterService.listSectors(), { aside: true });
  /**
   * The language is read once, when the page is created. The field stands after myStorage because
   * initialisers run in order.
   */
  protected readonly ranges = this.listRanges(this.myStorage.language === 'EN' ? 'M' : 'jt');
  protected readonly status = Object.values(CampaignStatus).filter((value) => !HIDDEN.includes(value));
  protected readonly colors = new Enumerator(CampaignStatus, campaignStatusColors);
  /**
   * Built from the names stored beside the ids, so the label needs no lookup of the city records.
   */
  protected readonly formatCitiesAsString = computed(() => this.join('city_name'));
  protected readonly formatPartnerCriteria = computed(() => this.join('partner_name'));
  protected readonly isAndroid = isAndroid;

  ngOnInit(): void {
    this.loadSectors();
  }

  protected loadSectors(): void {
    this.run(this.sectors.load());
  }

  protected isInCriteria(key: string, value: Criterion['value']): boolean {
    // Compares strictly, so a value kept as the text '3' does not match the number 3.
    return this.edited().some((criterion) => criterion.key === key && criterion.value === value);
  }

  /** A key that holds one value only keeps its place in the list. */
  protected modifyCriteria(key: string, value: Criterion['value'], multiple: boolean, ticked = true): void {
    const chosen = { key, value, multiple };
    this.edited.update((criteria) => {
      // Unticking removes only the exact pair of key and value; other values of the same key
      // remain.
      if (!ticked) return criteria.filter((criterion) => criterion.key !== key || criterion.value !== value);
      if (multiple || !criteria.some((criterion) => criterion.key === key)) return [...criteria, chosen];
      // Reached for a single-value key that is already present. With a range of '0;5000000' in
      // second place, choosing '5000000;10000000' puts the new range in second place too, and the
      // list does not grow.
      return criteria.map((criterion) => (criterion.key === key ? chosen : criterion));
    });
  }

  protected async chooseCity(): Promise<void> {
    const data = await this.modalCtrl.open(Page.CitySearchModal, { cities: this.values('city') });
    // Closing the modal without a result leaves the cities alone. An empty array still counts as a
    // result and clears them.
    if (data) this.replace('city', data);
  }

  protected async choosePartner(): Promise<void> {
    const data = await this.modalCtrl.open(Page.PartnerModal, { partners: this.values('partner') });
    if (data)
      this.replace(
        'partner',
        data.map(({ id, user }) => ({ id, name: user.name })),
      );
  }

  protected resetItems(): void {
    // Closes at once with an empty list, which tells the opener to drop all criteria. This differs
    // from undefined, the result of leaving without applying.
    void this.navCtrl.dismiss({ criteria: [] });
  }

  protected dismiss(apply = false): void {
    void this.navCtrl.dismiss(apply ? { criteria: this.edited() } : undefined);
  }

  /**
   * Only the label depends on the unit; the values stay full amounts, lower and upper end joined
   * by a semicolon. Neighbouring ranges share their boundary, so 5000000 ends the first and starts
   * the second.
   */
  private listRanges(unit: string) {
    return [
      { label: `< 5${unit}`, value: '0;5000000' },
      { label: `5${unit} - 10${unit}`, value: '5000000;10000000' },
      { label: `10${unit} - 25${unit}`, value: '10000000;25000000' },
      { label: `25${unit} - 50${unit}`, value: '25000000;50000000' },
      { label: `> 50${unit}`, value: '50000000;999999999999' }, // a service may need both ends
    ];
  }

  private values(key: string): Criterion['value'][] {
    return this.edited()
      .filter((criterion) => criterion.key === key)
      .map(({ value }) => value);
  }

  private join(key: string): string {
    return this.values(key).join(', ');
  }

  private replace(key: 'city' | 'partner', records: { id?: number; name?: string }[]): void {
    // Each record becomes two neighbouring criteria: id 3 with the name 'Bogor' gives city = 3 and
    // city_name = 'Bogor'. A missing id or name becomes an empty text, which keeps the pair
    // complete.
    const chosen = records.flatMap(({ id = '', name = '' }) => [
      { key, value: id, multiple: true },
      { key: `${key}_name`, value: name, multiple: true },
    ]);
    // Both halves of the old choice go before the new one is added at the end, so ids and names
    // can't drift apart. With no records this only removes.
    this.edited.update((criteria) => [
      ...criteria.filter((criterion) => criterion.key !== key && criterion.key !== `${key}_name`),
      ...chosen,
    ]);
  }
}
