import { Injectable, inject } from '@angular/core';
import {
  EMPTY,
  type Observable,
  type Subscription,
  defaultIfEmpty,
  filter,
  finalize,
  forkJoin,
  map,
  of,
  take,
} from 'rxjs';
import type { StoredUser } from '../../models/base/stored-state';
import { DigisignStatus } from '../../models/people/digisign-status';
import type { Investor } from '../../models/people/investor';
import { UserStatus } from '../../models/people/user-status';
import { ModalRegistry } from '../navigation/modal-registry';
import { Page } from '../navigation/page';
import { MyStorage } from '../storage/my-storage';
import { DigisignService } from './digisign-service';
import { TopNotificatorService } from './top-notificator-service';

type AccountPage =
  | typeof Page.Verification
  | typeof Page.UserBlockedModal
  | typeof Page.DigisignLanding
  | typeof Page.DigisignContractSignLanding
  | typeof Page.DigisignSignLanding
  | typeof Page.DigisignOrderSignNotification
  | typeof Page.Dropship.User.Modal.Unverified;

/** Leads users to the one page that the state of their account asks for. */
@Injectable({ providedIn: 'root' })
export class UserModalHandlerProvider {
  private readonly digisignService = inject(DigisignService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly topNotificatorService = inject(TopNotificatorService);
  private readonly openPages = new Set<AccountPage>();
  private lastOpened = Promise.resolve();
  private waiting?: Subscription;
  private isAsking = false;
  private isDue = false;
  private payload?: unknown;
  private isAsked = false;

  /**
   * Waits for a user and opens the page that is due, if any. The pages of electronic signatures hand `payload` on:
   * it tells where to return. A check that still asks is ended first, and opens its page with the latest payload.
   * Who `isAsked` for it by a tap and has nothing to do is told that the account isn't verified yet.
   */
  initialize(payload?: unknown, isAsked = false): void {
    this.isDue = this.isAsking;
    this.isAsked = isAsked || (this.isAsking && this.isAsked);
    this.payload = this.isAsking ? (payload ?? this.payload) : payload;
    if (this.isAsking) return;
    this.waiting?.unsubscribe();
    this.waiting = this.myStorage.userChanged$
      .pipe(
        filter((user) => user !== null),
        take(1),
      )
      .subscribe((user) => this.check(user));
  }

  /**
   * Page upon page in the order in which they are asked for; one that is open isn't opened again. They go with the
   * person whom they are about.
   */
  open(page: AccountPage, payload?: unknown): void {
    if (this.openPages.has(page)) return;
    this.openPages.add(page);
    const close = () => void this.openPages.delete(page);
    // the close button of the activation page signs out; the phone's back button isn't a way past it
    const options = { backdropDismiss: page !== Page.Verification };
    this.lastOpened = this.lastOpened
      .then(() => this.modalCtrl.create(page, { payload }, options))
      .then((modal) => {
        const leaving = this.myStorage.userGone$.subscribe(() => void modal.dismiss());
        void modal.onDidDismiss().then(() => {
          leaving.unsubscribe();
          close();
        });
        return modal.present();
      })
      .catch(close);
  }

  private check(user: StoredUser): void {
    this.isAsking = true;
    this.duePage(user)
      .pipe(
        defaultIfEmpty(null),
        filter(() => user.id === this.myStorage.user?.id),
        finalize(() => {
          this.isAsking = false;
          if (this.isDue) this.initialize(this.payload, this.isAsked);
        }),
      )
      .subscribe({
        next: (page) => {
          if (page) this.open(page, this.payload);
          else if (this.isAsked) this.open(Page.Dropship.User.Modal.Unverified);
        },
        error: () => undefined,
      });
  }

  private duePage({ status, investor }: StoredUser): Observable<AccountPage> {
    if (status === UserStatus.BLOCKED) return of(Page.UserBlockedModal);
    if (status !== UserStatus.ACTIVE || !investor) return EMPTY;
    switch (investor.digisign_status) {
      case DigisignStatus.REGISTERED:
        return of(Page.DigisignLanding);
      case DigisignStatus.ACTIVATED:
      case DigisignStatus.DOCUMENT_SENT:
        return this.unsignedDocument(investor);
      default:
        return this.topNotificatorService.getCampaignContracts().pipe(
          filter((contracts) => contracts.length > 0),
          map(() => Page.DigisignOrderSignNotification),
        );
    }
  }

  /** With both documents unsigned no page opens by itself: the lender finds them behind the bell. */
  private unsignedDocument({ contract_document_id, loa_document_id }: Investor): Observable<AccountPage> {
    return forkJoin([this.isUnsigned(contract_document_id), this.isUnsigned(loa_document_id)]).pipe(
      filter(([contract, letter]) => contract !== letter || (contract && this.isAsked)),
      map(([contract]) => (contract ? Page.DigisignContractSignLanding : Page.DigisignSignLanding)),
    );
  }

  private isUnsigned(documentId?: number | null): Observable<boolean> {
    if (!documentId) return of(false);
    return this.digisignService.checkDigisignDocumentStatus(documentId).pipe(map(({ status }) => !status));
  }
}
