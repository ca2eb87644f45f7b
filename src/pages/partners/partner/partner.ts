import { Component, OnDestroy, OnInit, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { type Observable, catchError, forkJoin, map, of, switchMap } from 'rxjs';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { QiranaTopHeaderComponent } from '../../../components/qirana/top-header/top-header';
import { SectionComponent } from '../../../components/qirana/section/section';
import type { PagedResult } from '../../../models/base/pagination';
import type { Partner } from '../../../models/partners/partner';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import type { Refresher } from '../../../providers/lists/paged-list';
import { SubscriberProvider } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { PartnerService } from '../../../providers/partners/partner-service';
import { PartnerCardComponent } from '../partner-card/partner-card';

const LIMIT = 10;

type Partners = PagedResult<Partner> & { maxRating: number };

interface TypeOfPartners {
  /** COOPERATIVE, for instance. */
  type: string;
  /** Missing when they couldn't be loaded. */
  partners?: Partners;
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
  templateUrl: './partner.html',
  styleUrl: './partner.css',
})
export default class PartnerPage implements OnInit, OnDestroy {
  private readonly navCtrl = inject(NavController);
  private readonly partnerService = inject(PartnerService);
  private readonly subscriber = inject(SubscriberProvider);

  protected readonly types = new LoadedRecord(() =>
    this.partnerService
      .fetchPartnerTypes()
      .pipe(switchMap((types) => forkJoin(Object.entries(types).map((entry) => this.fetchList(entry))))),
  );

  ngOnInit(): void {
    this.bindPartners();
  }

  ngOnDestroy(): void {
    this.subscriber.flush(this);
  }

  protected bindPartners(refresher?: Refresher): void {
    this.subscriber.subscribe(this, this.types.load(refresher));
  }

  protected openDiscover(type: string, partners: Partners): void {
    void this.navCtrl.push(Page.PartnerDiscover, { partner: { ...partners, type } });
  }

  protected openDetail(partner: Partner, maxRating: number): void {
    void this.navCtrl.push(Page.PartnerDetail, { partner, maxRating });
  }

  private fetchList([type, code]: [string, number]): Observable<TypeOfPartners> {
    return this.partnerService.fetchPartners({ type: code, limit: LIMIT }).pipe(
      map((partners) => ({ type, partners })),
      catchError(() => of({ type })),
    );
  }
}
