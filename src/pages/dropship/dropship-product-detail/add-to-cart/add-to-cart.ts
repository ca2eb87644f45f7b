import { Component, effect, inject, input, output, signal, untracked } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import add from 'icons/add.svg';
import { catchError, switchMap, tap } from 'rxjs';
import { QiranaDropshipCreateOrderFormComponent } from '../../../../components/dropship/create-order-form/create-order-form';
import {
  CreateOrderFormRules,
  qtyRules,
} from '../../../../components/dropship/create-order-form/create-order-form-rules';
import { type FormPayload, createForm } from '../../../../components/form/form-base';
import { TranslatePipe } from '../../../../components/pipes/translate-pipe';
import { NoticeComponent } from '../../../../components/qirana/notice/notice';
import { QiranaIconComponent, addIcons } from '../../../../components/qirana/icon/icon';
import { QiranaPanelComponent } from '../../../../components/qirana/panel/panel';
import type { DropshipProduct } from '../../../../models/dropship/dropship-product';
import { ActiveOwner } from '../../../../providers/dropship/active-owner';
import { DropshipOrderService, type OrderItemBody } from '../../../../providers/dropship/dropship-order-service';
import { ShopGate } from '../../../../providers/dropship/shop-gate';
import { MyLoading } from '../../../../providers/feedback/my-loading';
import { MyNotification } from '../../../../providers/feedback/my-notification';
import { runUntilDestroyed } from '../../../../providers/lists/subscriber-provider';
import { NavController } from '../../../../providers/navigation/nav-controller';
import { Page } from '../../../../providers/navigation/page';

/** Puts one piece into the cart of the user or of the active shop, and says so. */
@Component({
  selector: 'add-to-cart',
  imports: [
    IonButton,
    IonFooter,
    IonToolbar,
    NoticeComponent,
    QiranaDropshipCreateOrderFormComponent,
    QiranaIconComponent,
    QiranaPanelComponent,
    TranslatePipe,
  ],
  templateUrl: './add-to-cart.html',
  styles: `
    :host {
      display: contents;
    }
  `,
})
export class AddToCartComponent {
  private readonly activeOwner = inject(ActiveOwner);
  private readonly myLoading = inject(MyLoading);
  private readonly navCtrl = inject(NavController);
  private readonly notificator = inject(MyNotification);
  private readonly orderService = inject(DropshipOrderService);
  private readonly run = runUntilDestroyed(this);
  private readonly shopGate = inject(ShopGate);

  readonly product = input.required<DropshipProduct>();
  readonly loading = input(false);
  /** The user has read that it was added. */
  readonly closed = output();

  protected readonly createOrderForm = createForm(new CreateOrderFormRules());
  protected readonly readyForCreateOrder = signal(false);
  protected readonly raised = signal(false);

  constructor() {
    addIcons({ add });
    effect(() => {
      const product = this.product();
      if (!this.loading()) untracked(() => this.prepare(product));
    });
  }

  /** After each load of the product, since its stock may have changed, and also after one that failed. */
  private prepare(product: DropshipProduct): void {
    const { formGroup } = this.createOrderForm;
    formGroup.controls.qty.setValidators(qtyRules(product));
    formGroup.reset({ product: product.id, qty: 1 });
  }

  protected handleCreateOrder({ data, status }: FormPayload<OrderItemBody>): void {
    const product = this.product();
    const { isUser } = this.activeOwner;
    if (status !== 'VALID' || !this.shopGate.handleValidateUser(this.navCtrl, product, isUser)) return;
    const item = { ...data, selling_price: isUser ? null : (product.selling_price_amount ?? null) };
    const order = this.activeOwner.find().pipe(
      catchError(this.notificator.errorHandlerToast({ field: 'message' })),
      switchMap((owner) => this.orderService.createOrAddOrder(owner, [item])),
      tap(() => {
        this.createOrderForm.formGroup.reset(); // one tap, one piece: the next takes a fresh look at the stock
        this.raised.set(true);
      }),
    );
    this.run(this.myLoading.wrap(order));
  }

  protected handleClose(): void {
    this.raised.set(false);
    this.closed.emit();
  }

  protected handleOpenCart(): void {
    void this.navCtrl.push(Page.Dropship.Order.CartCheckout);
  }
}
