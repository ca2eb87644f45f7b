import { ChangeDetectionStrategy, Component, OnDestroy, OnInit, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { finalize, forkJoin, map, switchMap, tap } from 'rxjs';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { QiranaErrorCardComponent } from '../../../components/qirana/qirana-error-card/qirana-error-card';
import { QiranaTopHeaderComponent } from '../../../components/qirana/qirana-top-header/qirana-top-header';
import { SectionComponent } from '../../../components/qirana/section/section';
import type { PagedResult } from '../../../models/base/pagination';
import type { Partner } from '../../../models/partners/partner';
import type { Refresher } from '../../../providers/lists/paged-list';
import { SubscriberProvider } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { PartnerService } from '../../../providers/partners/partner-service';
import { PartnerCardComponent } from '../partner-card/partner-card';

const LIMIT = 10;

interface TypeOfPartners {
  /** COOPERATIVE, for instance. */
  type: string;
  partners: PagedResult<Partner> & { maxRating: number };
}

/** The platform's partners by what they are. */
@Component({
  selector: 'page-partner',
  imports: [
    IonContent,
    IonRefresher,
    IonRefresherContent,
    LoadFailureComponent,
    PartnerCardComponent,
    QiranaErrorCardComponent,
    QiranaTopHeaderComponent,
    SectionComponent,
    TranslatePipe,
  ],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './partner.html',
  styleUrl: './partner.css',
})
export default class PartnerPage implements OnInit, OnDestroy {
  private readonly navCtrl = inject(NavController);
  private readonly partnerService = inject(PartnerService);
  private readonly subscriber = inject(SubscriberProvider);

  protected readonly loading = signal(false);
  protected readonly failed = signal(false);
  protected readonly types = signal<TypeOfPartners[]>([]);

  ngOnInit(): void {
    this.bindPartners();
  }

  ngOnDestroy(): void {
    this.subscriber.flush(this);
  }

  /** All lists come, or none. */
  protected bindPartners(refresher?: Refresher): void {
    this.loading.set(true);
    this.failed.set(false);
    this.types.set([]);
    const fetchList = ([type, code]: [string, number]) =>
      this.partnerService
        .fetchPartners({ type: code, limit: LIMIT })
        .pipe(map((partners): TypeOfPartners => ({ type, partners })));
    const load = this.partnerService.fetchPartnerTypes().pipe(
      switchMap((types) => forkJoin(Object.entries(types).map(fetchList))),
      tap({ next: (types) => this.types.set(types), error: () => this.failed.set(true) }),
      finalize(() => {
        this.loading.set(false);
        refresher?.complete();
      }),
    );
    this.subscriber.subscribe(this, load);
  }

  protected openDiscover({ type, partners }: TypeOfPartners): void {
    void this.navCtrl.push(Page.PartnerDiscover, { partner: { ...partners, type } });
  }

  protected openDetail(partner: Partner, maxRating: number): void {
    void this.navCtrl.push(Page.PartnerDetail, { partner, maxRating });
  }
}
