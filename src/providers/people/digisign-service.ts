import { Injectable, inject } from '@angular/core';
import { type Observable, catchError, map } from 'rxjs';
import { CampaignContract } from '../../models/campaigns/campaign-contract';
import type { DigisignSignatureStatus } from '../../models/people/digisign-status';
import { Investor } from '../../models/people/investor';
import { MyLoading } from '../feedback/my-loading';
import { MyNotification } from '../feedback/my-notification';
import { Api } from '../network/api';
import { path } from '../network/path';
import { MyStorage } from '../storage/my-storage';

/** An order with items whose contracts wait for a signature. */
export interface PendingContract {
  code: string;
  orders: PendingOrderItem[];
}

export interface PendingOrderItem {
  id: number;
  code?: string;
  campaign: { title: string };
  signature_required: boolean;
  digisign_signature_status: DigisignSignatureStatus;
}

/** Electronic signatures. The main service talks to their provider. */
@Injectable({ providedIn: 'root' })
export class DigisignService {
  private readonly api = inject(Api);
  private readonly myLoading = inject(MyLoading);
  private readonly myStorage = inject(MyStorage);
  private readonly notificator = inject(MyNotification);

  register(investorId: number): Observable<Investor> {
    return this.advance(path`/investors/${investorId}/register-digisign`);
  }

  verifyUser(userId: number): Observable<Investor> {
    return this.advance(path`/users/${userId}/verify-digisign`);
  }

  /** Sends the letter of authority to the provider, where the lender signs it. */
  sendDocument(investorId: number, silent = false): Observable<Investor> {
    return this.advance(path`/investors/${investorId}/send-letter-of-authority`, silent);
  }

  sendContract(investorId: number, silent = false): Observable<Investor> {
    return this.advance(path`/investors/${investorId}/send-contract`, silent);
  }

  verifySignature(investorId: number): Observable<Investor> {
    return this.advance(path`/investors/${investorId}/verify-letter-of-authority`);
  }

  checkDigisignUser(userId: number): Observable<{ is_activated?: boolean }> {
    return this.request(this.api.get(path`/digisign-users/${userId}/status`));
  }

  /** `status` tells whether the document is signed. */
  checkDigisignDocumentStatus(documentId: number): Observable<{ status?: boolean }> {
    return this.request(this.api.get(path`/digisign-documents/${documentId}/status`));
  }

  createCampaignContract(orderItemId: number): Observable<CampaignContract> {
    const item = this.api.post<object>(path`/order-items/${orderItemId}/create-campaign-contract`);
    return this.request(item.pipe(map((received) => new CampaignContract(received))));
  }

  verifyCampaignContract(orderItemId: number): Observable<unknown> {
    return this.request(this.api.patch(path`/order-items/${orderItemId}/verify-campaign-contract`));
  }

  getPendingCampaignContract(investorId: number): Observable<PendingContract[]> {
    return this.request(this.api.get(path`/investors/${investorId}/campaign-contracts/pending`), true);
  }

  /** Makes the service ask the provider which of the order items were signed. */
  checkCampaignContracts(orderItemIds: number[]): Observable<unknown> {
    const body = { order_items: orderItemIds };
    return this.request(this.api.post('/digital-signatures/check-campaign-contracts', body), true);
  }

  /** Of the page on which the lender activates the account for signatures, for a frame. Nothing for a guest. */
  activationAddress(): string | null {
    return this.frameAddress('activate-account-digisign');
  }

  /** Of the page on which the lender signs a document or the contract of an order item, where there is one. */
  signingAddress(id?: number | null): string | null {
    return id ? this.frameAddress(path`sign-document/${id}`) : null;
  }

  /** A frame can't send the token otherwise. */
  private frameAddress(page: string): string | null {
    const { token, user } = this.myStorage;
    return token && user ? this.api.getUrl(path`/users/${user.id}/` + page + path`?_token=${token}`) : null;
  }

  private advance(path: string, silent = false): Observable<Investor> {
    return this.request(this.api.post<object>(path).pipe(map((investor) => new Investor(investor))), silent);
  }

  private request<T>(answer: Observable<T>, silent = false): Observable<T> {
    const told = answer.pipe(catchError(this.notificator.errorHandlerToast({ field: 'message' })));
    return silent ? told : this.myLoading.wrap(told);
  }
}
