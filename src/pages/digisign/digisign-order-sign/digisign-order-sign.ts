/*
 * Takes one funded item from its contract's id to a verified signature. The frame asks for
 * `reload` once it is rendered, which starts listening, looks up or creates the contract and shows
 * its address. Messages from the frame pass through `hear`, which verifies, closes or keeps
 * waiting. The page closes with the service's answer after a successful check and with nothing
 * otherwise, so the opener can tell the two apart.
 */
import { Component, inject, input, viewChild } from '@angular/core';
import { type Observable, map, mergeMap, of, tap } from 'rxjs';
import { DigisignSignatureStatus } from '../../../models/people/digisign-status';
import { MyNotification } from '../../../providers/feedback/my-notification';
import { OrderService } from '../../../providers/funding/order-service';
import { SubscriberProvider, runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { DigisignService } from '../../../providers/people/digisign-service';
import { TopNotificatorService } from '../../../providers/people/top-notificator-service';
import { UserService } from '../../../providers/people/user-service';
import { SigningFrameComponent } from '../signing-frame/signing-frame';
import { LEFT, SIGNED, signingResult } from '../signing-result';

/** Signs the contract of one item of a funding order. What it gives back tells that the item is signed. */
@Component({
  selector: 'page-digisign-order-sign',
  imports: [SigningFrameComponent],
  template: '<app-signing-frame [closeable]="!!closeable()" (reload)="reload()" (closed)="dismiss()" />',
})
export default class DigisignOrderSignPage {
  private readonly digisignService = inject(DigisignService);
  private readonly navCtrl = inject(NavController);
  private readonly notificator = inject(MyNotification);
  private readonly orderService = inject(OrderService);
  private readonly run = runUntilDestroyed(this);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly topNotificator = inject(TopNotificatorService);
  private readonly userService = inject(UserService);
  private readonly frame = viewChild.required(SigningFrameComponent);

  /** The item's id. */
  readonly order = input<number>();
  /** Whether the lender may leave the contract unsigned. */
  readonly closeable = input<boolean>();

  /**
   * Listening starts before the address is shown, so that no early message is missed. Without an
   * order id, or when the lookup fails, the signing address is asked for with null.
   */
  protected reload(): void {
    this.frame().listen((data) => this.hear(signingResult(data)));
    const order = this.order();
    const contract = order ? this.contractOf(order) : of(null);
    const show = (id: number | null) => this.frame().show(this.digisignService.signingAddress(id));
    const shown = contract.pipe(tap({ next: show, error: () => show(null) }));
    this.run(shown);
  }

  /**
   * Stops the listener and flushes the page's subscriptions before leaving, so that a late message
   * can't start another check while the page closes.
   */
  protected dismiss(result?: unknown): void {
    this.frame().stopListening();
    this.subscriber.flush(this);
    void this.navCtrl.dismiss(result);
  }

  /** The id of what is to be signed. A contract is made when it is first asked for. */
  private contractOf(order: number): Observable<number | null> {
    return this.orderService.getOrderItem(order).pipe(
      mergeMap((item) => {
        // Renamed because `SIGNED` in this module is already the code that the frame sends.
        const { DOCUMENT_CREATED, SIGNED: DONE } = DigisignSignatureStatus;
        if (!item.signature_required) return of(null);
        // Either status means that a contract exists, so creating is skipped and the item's own id
        // is used. Any other status makes a new contract first, and the id then comes from that
        // answer.
        const made = [DOCUMENT_CREATED, DONE].includes(item.digisign_signature_status!);
        return (made ? of(item) : this.digisignService.createCampaignContract(item.id)).pipe(map(({ id }) => id));
      }),
    );
  }

  /** Whether the frame has said its last. */
  private hear(result?: string): boolean {
    // True ends the listening, false keeps it. With '00' the check starts; with '01' the page
    // closes if it may, or else shows a toast and goes on waiting. Any other result, and a message
    // without one, is passed over.
    if (result === SIGNED) this.verify();
    else if (result !== LEFT) return false;
    else if (this.closeable()) this.dismiss();
    else {
      this.notificator.showToast({ message: 'Harap menandatangani akad pendanaan ini', cssClass: 'toast-error' });
      return false;
    }
    return true;
  }

  private verify(): void {
    const verified = this.digisignService.verifyCampaignContract(this.order()!).pipe(
      tap({
        next: (answer) => {
          if (!answer) return;
          // The item is taken out of the notificator before the page closes, so that it isn't
          // announced again as unsigned.
          this.topNotificator.leaveOut(this.order()!);
          this.dismiss(answer);
          // Subscribed directly and not through `run`, which would tie the request to a page that
          // is just closing.
          this.userService.userMe(true).subscribe();
        },
        error: () => this.dismiss(),
      }),
    );
    this.run(verified);
  }
}
