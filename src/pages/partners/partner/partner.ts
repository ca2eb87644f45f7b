/*
 * Fetches the partner types and keeps one row for each of them up to date. The answer, an object
 * of codes by name, is turned into pairs, so { COOPERATIVE: 1 } would become [['COOPERATIVE', 1]].
 * The rows load their own partners; this page merely tells the existing ones to do so again.
 */
import { Component, OnInit, inject, viewChildren } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { map } from 'rxjs';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { QiranaTopHeaderComponent } from '../../../components/qirana/top-header/top-header';
import { RefresherComponent } from '../../../components/qirana/refresher/refresher';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { PartnerService } from '../../../providers/partners/partner-service';
import { PartnerRowComponent } from './partner-row/partner-row';

/** The platform's partners by what they are. */
@Component({
  selector: 'page-partner',
  imports: [
    IonContent,
    LoadFailureComponent,
    PartnerRowComponent,
    QiranaErrorCardComponent,
    QiranaTopHeaderComponent,
    RefresherComponent,
    TranslatePipe,
  ],
  templateUrl: './partner.html',
  styleUrl: './partner.css',
})
export default class PartnerPage implements OnInit {
  private readonly partnerService = inject(PartnerService);
  private readonly run = runUntilDestroyed(this);
  /**
   * Empty until the types have arrived and the rows are rendered.
   */
  private readonly rows = viewChildren(PartnerRowComponent);

  /** Each with its name and its code. */
  protected readonly types = new LoadedRecord(() =>
    this.partnerService.fetchPartnerTypes().pipe(map(Object.entries<number>)),
  );

  ngOnInit(): void {
    this.bindPartners();
  }

  protected bindPartners(): void {
    this.run(this.types.load());
    // On the first call there are no rows yet, and each one loads itself once created. On a later
    // call the rows already on show would keep their old partners without this loop.
    for (const row of this.rows()) row.load();
  }
}
