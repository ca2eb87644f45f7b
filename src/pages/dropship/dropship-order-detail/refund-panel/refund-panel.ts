/*
 * Collects a bank account and an address for a refund and sends them to several places at once.
 * Each time the panel is shown, the form is filled from the stored user. A valid submission
 * updates the bank account, the domicile of a lender and the refund of the order in parallel, and
 * a single loading signal locks the button and the handler meanwhile. Only when all writes have
 * succeeded is the user told and saved emitted; closing is left to the parent.
 */
import { Component, effect, inject, input, output, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { finalize, forkJoin, takeUntil, tap } from 'rxjs';
import { QiranaDropshipRefundOrderFormComponent } from '../../../../components/dropship/refund-order-form/refund-order-form';
import { RefundOrderFormRules } from '../../../../components/dropship/refund-order-form/refund-order-form-rules';
import { type FormPayload, createForm } from '../../../../components/form/form-base';
import { QiranaPanelComponent } from '../../../../components/qirana/panel/panel';
import { ZervLoaderComponent } from '../../../../components/qirana/zerv-loader-component/zerv-loader-component';
import type { DropshipOrder } from '../../../../models/dropship/dropship-order';
import { DropshipOrderService, type RefundBody } from '../../../../providers/dropship/dropship-order-service';
import { MyNotification } from '../../../../providers/feedback/my-notification';
import { runUntilDestroyed } from '../../../../providers/lists/subscriber-provider';
import { InvestorService } from '../../../../providers/people/investor-service';
import { UserService } from '../../../../providers/people/user-service';
import { Writes } from '../../../../providers/network/writes';
import { MyStorage } from '../../../../providers/storage/my-storage';

/** Asks where the money of an order is to go. The answer also completes the buyer's profile. */
@Component({
  selector: 'refund-panel',
  imports: [IonButton, QiranaDropshipRefundOrderFormComponent, QiranaPanelComponent, ZervLoaderComponent],
  template: `
    <qirana-panel [show]="show()" [contentable]="true" (onClose)="closed.emit()">
      <h2>Refund #{{ order().code }}</h2>
      <p class="text-small color-warning">
        Data ini akan dikirimkan juga sebagai kelengkapan informasi bank dan alamat domisili pada akun kamu.
      </p>
      <qirana-dropship-refund-order-form #form [form]="refundForm" (submitted)="handleRefund($event)" />
      <ion-button expand="block" color="secondary" [disabled]="isRefundLoading()" (click)="form.submit()">
        @if (isRefundLoading()) {
          <zerv-loader-component />
        } @else {
          Refund
        }
      </ion-button>
    </qirana-panel>
  `,
})
export class RefundPanelComponent {
  private readonly investorService = inject(InvestorService);
  private readonly notificator = inject(MyNotification);
  private readonly run = runUntilDestroyed(this);
  private readonly service = inject(DropshipOrderService);
  private readonly storage = inject(MyStorage);
  private readonly writes = inject(Writes);
  private readonly userService = inject(UserService);

  readonly order = input.required<DropshipOrder>();
  readonly show = input(false);
  readonly closed = output();
  readonly saved = output();

  protected readonly refundForm = createForm(new RefundOrderFormRules());
  /**
   * Disables the button and is checked in handleRefund too, so a submission that comes by another
   * way, such as from within the form, is held off as well.
   */
  protected readonly isRefundLoading = signal(false);

  /**
   * The effect follows show, so the form is filled on opening and not at creation, when the stored
   * user might still be a different one.
   */
  constructor() {
    effect(() => {
      if (this.show()) this.fill();
    });
  }

  /** What isn't known leaves what was typed before. */
  private fill(): void {
    const { bank_account: account, investor } = this.storage.user ?? {};
    const { bank, account_name, account_number, address } = this.refundForm.formGroup.controls;
    // reset also takes away the touched and dirty marks, so old error messages don't greet the
    // user. With an account known, its missing parts become empty strings; without one all three
    // fields are left alone.
    if (account) {
      bank.reset(account.bank_id ?? '');
      account_name.reset(account.account_name ?? '');
      account_number.reset(account.account_number ?? '');
    }
    // The address is known only for a lender. One without a domicile_address gets an empty field
    // and has to fill it in.
    if (investor) address.reset(investor.domicile_address ?? '');
  }

  protected handleRefund({ data, status }: FormPayload<RefundBody>): void {
    if (status !== 'VALID' || this.isRefundLoading()) return;
    this.isRefundLoading.set(true);
    // A lender causes three writes, any other buyer two, since the spread of an empty array adds
    // nothing.
    const writes = [
      this.userService.updateBankAccount(data),
      // not everybody who buys is a lender
      ...(this.storage.user?.investor ? [this.investorService.update({ domicile_address: data.address })] : []),
      this.service.refundOrder(this.order().id, data),
    ];
    // forkJoin emits once, after every write has completed, and fails as soon as one does; writes
    // that went through before that aren't undone. If unsure$ emits first, the stream ends without
    // a value, so neither toast nor saved follows. finalize unlocks the button in each of these
    // cases, and also when the panel is destroyed.
    const refund = forkJoin<unknown[]>(writes).pipe(
      takeUntil(this.writes.unsure$),
      finalize(() => this.isRefundLoading.set(false)),
      tap(() => {
        this.notificator.showToast({ message: 'Berhasil menyimpan data bank dan alamat', cssClass: 'toast-success' });
        this.saved.emit();
      }),
    );
    this.run(refund);
  }
}
