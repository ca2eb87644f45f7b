import { Injectable, inject } from '@angular/core';
import { BehaviorSubject, EMPTY, type Observable, catchError, combineLatest, filter, finalize, map, tap } from 'rxjs';
import type { StoredUser } from '../../models/base/stored-state';
import { DigisignSignatureStatus, DigisignStatus } from '../../models/people/digisign-status';
import { hasSigned, isReviewed, isVerified, needsNoProfileStep } from '../../models/people/lender-checks';
import { ModalRegistry } from '../navigation/modal-registry';
import { Page } from '../navigation/page';
import { MyStorage } from '../storage/my-storage';
import { DigisignService, type PendingContract, type PendingOrderItem } from './digisign-service';

/** What still waits for the lender: behind the bell and its list of notices. */
@Injectable({ providedIn: 'root' })
export class TopNotificatorService {
  private readonly digisignService = inject(DigisignService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);

  private readonly loading = new BehaviorSubject(false);
  private readonly contracts = new BehaviorSubject<PendingContract[]>([]);
  private readonly items = new BehaviorSubject<PendingOrderItem[]>([]);

  readonly orderLoading$ = this.loading.asObservable();
  readonly campaignContracts$ = this.contracts.asObservable();
  /** Those of the pending contracts that the lender must sign. */
  readonly orderItems$ = this.items.asObservable();

  /** Whether the bell shows that something waits. */
  readonly show$ = combineLatest([this.myStorage.userChanged$, this.contracts]).pipe(
    map(
      ([user, contracts]) =>
        !!user?.id &&
        (!this.isCompleted(user) ||
          this.isDigisignRegistered(user) ||
          this.isDigisignActivated(user) ||
          contracts.length > 0),
    ),
  );

  /** Whether the lender has done everything that funding asks for. */
  readonly done$ = this.myStorage.userChanged$.pipe(
    map((user) => !user?.id || (this.isCompleted(user) && this.isVerified(user) && this.isDigisignSigned(user))),
  );

  constructor() {
    this.myStorage.userGone$.subscribe(() => this.resetCampaignContracts());
  }

  open(show: boolean): void {
    if (show) void this.modalCtrl.open(Page.TopHeaderNotificatorModal);
  }

  /** A user who isn't a lender has no profile to complete. */
  isCompleted({ investor }: StoredUser): boolean {
    return !investor || needsNoProfileStep(investor);
  }

  isVerified({ investor }: StoredUser): boolean {
    return isVerified(investor);
  }

  isReviewed({ investor }: StoredUser): boolean {
    return isReviewed(investor);
  }

  isDigisignUnregistered({ investor }: StoredUser): boolean {
    return investor?.digisign_status === DigisignStatus.UNREGISTERED;
  }

  isDigisignRegistered({ investor }: StoredUser): boolean {
    return investor?.digisign_status === DigisignStatus.REGISTERED;
  }

  isDigisignActivated({ investor }: StoredUser): boolean {
    const status = investor?.digisign_status;
    return status === DigisignStatus.ACTIVATED || status === DigisignStatus.DOCUMENT_SENT;
  }

  isDigisignSigned({ investor }: StoredUser): boolean {
    return hasSigned(investor);
  }

  /** Gives nothing when the contracts can't be had. */
  getCampaignContracts(silent = false): Observable<PendingContract[]> {
    const investorId = this.myStorage.user?.investor?.id;
    if (!investorId) return EMPTY;
    if (!silent) this.loading.next(true);
    return this.digisignService.getPendingCampaignContract(investorId).pipe(
      filter(() => investorId === this.myStorage.user?.investor?.id),
      tap((contracts) => this.publish(contracts)),
      catchError(() => EMPTY),
      finalize(() => this.loading.next(false)),
    );
  }

  /** It was signed: nobody is to sign it again while the rest are asked for. */
  leaveOut(orderItemId: number): void {
    const left = this.contracts.value.map((contract) => ({
      ...contract,
      orders: contract.orders.filter(({ id }) => id !== orderItemId),
    }));
    this.publish(left.filter(({ orders }) => orders.length));
  }

  resetCampaignContracts(): void {
    this.publish([]);
  }

  private publish(contracts: PendingContract[]): void {
    const items = contracts.flatMap(({ code, orders }) => orders.map((item) => ({ ...item, code })));
    this.contracts.next(contracts);
    this.items.next(
      items.filter(
        (item) => item.signature_required && item.digisign_signature_status !== DigisignSignatureStatus.SIGNED,
      ),
    );
  }
}
