/*
 * Lists the contracts that wait for a signature, one task each, from two streams of the
 * notificator service: the items and whether they are loading. Choosing a task opens the signing
 * modal for that order. Once it reports a signature the contracts are fetched again, and an empty
 * answer is passed on to the parent as `finished`.
 */
import { Component, DestroyRef, inject, input, output } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import fingerPrint from 'icons/finger-print.svg';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { Page } from '../../../providers/navigation/page';
import type { PendingOrderItem } from '../../../providers/people/digisign-service';
import { TopNotificatorService } from '../../../providers/people/top-notificator-service';
import { addIcons } from '../icon/icon';
import { TaskComponent } from '../task/task';

/** The contracts of funded items that wait for the lender's signature. What stands inside shows when there are none. */
@Component({
  selector: 'qirana-contracts-to-sign',
  imports: [TaskComponent],
  template: `
    @if (loading()) {
      <p role="status">Memuat...</p>
    } @else {
      @for (item of items(); track item.id) {
        <qirana-task
          icon="finger-print"
          [heading]="'Tanda Tangan #' + item.code"
          [arrow]="arrow()"
          (chosen)="openOrderDetail(item)"
        >
          {{ item.campaign.title }}
        </qirana-task>
      } @empty {
        <ng-content />
      }
    }
  `,
  styles: `
    :host {
      display: block;
    }
    p {
      padding: var(--space-6) 0;
      color: var(--ion-color-light-dark);
      text-align: center;
    }
  `,
})
export class ContractsToSignComponent {
  /**
   * Kept for the late callback below, which has to know whether the component still exists.
   */
  private readonly destroyRef = inject(DestroyRef);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly topNotificatorService = inject(TopNotificatorService);

  readonly arrow = input(true);
  /** The last of them was signed here. */
  readonly finished = output();

  /**
   * Undefined until the stream first emits, which the template treats like an empty list. The
   * subscription ends with the component.
   */
  protected readonly items = toSignal(this.topNotificatorService.orderItems$);
  protected readonly loading = toSignal(this.topNotificatorService.orderLoading$);

  constructor() {
    // The key becomes "finger-print", the name that the template gives to each task.
    addIcons({ fingerPrint });
  }

  protected async openOrderDetail({ id }: PendingOrderItem): Promise<void> {
    // Waits until the modal is closed. A falsy result means that nothing was signed, so nothing is
    // fetched.
    const signed = await this.modalCtrl.open(Page.DigisignOrderSign, { order: id, closeable: true });
    if (!signed) return;
    this.topNotificatorService.getCampaignContracts(true).subscribe((contracts) => {
      // The request isn't tied to the component and may answer after it is gone, and emitting from
      // a destroyed component throws. With two contracts waiting, the first signature leaves one
      // and emits nothing; the second leaves none and emits.
      if (!contracts.length && !this.destroyRef.destroyed) this.finished.emit();
    });
  }
}
