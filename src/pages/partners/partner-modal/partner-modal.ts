/*
 * Shows a paged list of partners with tick marks and closes with the ticked ones or with nothing.
 * Each page that arrives passes through mapPartners, which ticks the rows named in the partners
 * input. The marks are kept apart from the rows, as ids in one Ticks object, so clearing them
 * leaves the list as it is.
 */
import { Component, OnInit, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { tap } from 'rxjs';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { KvStarRatingComponent } from '../../../components/qirana/kv-star-rating/kv-star-rating';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PagedContentComponent } from '../../../components/qirana/paged-content/paged-content';
import { PersonComponent } from '../../../components/qirana/person/person';
import type { Partner } from '../../../models/partners/partner';
import { PagedList } from '../../../providers/lists/paged-list';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { Ticks } from '../../../providers/lists/ticks';
import { NavController } from '../../../providers/navigation/nav-controller';
import { PartnerService } from '../../../providers/partners/partner-service';

/** Lets the user tick any number of partners, and hands them back when they are applied. */
@Component({
  selector: 'page-partner-modal',
  imports: [
    IonButton,
    IonFooter,
    IonToolbar,
    KvStarRatingComponent,
    LoadFailureComponent,
    PageHeaderComponent,
    PagedContentComponent,
    PersonComponent,
    TranslatePipe,
  ],
  templateUrl: './partner-modal.html',
  styleUrl: './partner-modal.css',
})
export default class PartnerModalPage implements OnInit {
  private readonly navCtrl = inject(NavController);
  private readonly partnerService = inject(PartnerService);
  private readonly run = runUntilDestroyed(this);

  /** The ids of those chosen before. */
  readonly partners = input<(string | number)[]>();

  protected readonly ticked = new Ticks();
  /**
   * The tap sits inside the request, so the marks of a page are set before its rows reach the
   * list.
   */
  protected readonly partner = new PagedList<Partner>((page) =>
    this.partnerService.fetchPartners({ page }).pipe(tap(({ data }) => this.mapPartners(data, page))),
  );

  ngOnInit(): void {
    this.bindPartners();
  }

  protected bindPartners(): void {
    this.run(this.partner.load());
  }

  protected reset(): void {
    this.ticked.clear();
  }

  protected dismiss(apply = false): void {
    // Picks from the loaded rows, so the caller gets whole partners in the order of the list and
    // not bare ids.
    const chosen = this.partner.items().filter(({ id }) => this.ticked.has(id));
    // Undefined means closed without applying, while an empty array means applied with nothing
    // ticked; callers can tell the two apart.
    void this.navCtrl.dismiss(apply ? chosen : undefined);
  }

  /** Rows come in ticked when they were chosen before; what the user changed since stays. A first page begins anew. */
  private mapPartners(arrived: Partner[], page?: number): void {
    // The list asks for its first page without a number, which is how a fresh start is recognised.
    // Later pages carry one and only add to the marks.
    if (!page) this.ticked.clear();
    // With 3 and 7 chosen before, a page holding 3 and 4 ticks 3 alone. The comparison is strict,
    // so the text '3' does not match the number 3. Without any earlier choice nothing is ticked.
    this.ticked.add(arrived.map(({ id }) => id).filter((id) => this.partners()?.includes(id)));
  }
}
