/*
 * Draws a cart button with a count and a profile button, both only once there is a user. What they
 * show comes from signals over the repositories, while two streams started in ngOnInit ask the
 * services for the cart and the shop as the sign-in or the active owner changes. Failed requests
 * are swallowed, so the buttons go on showing what the repositories hold.
 */
import { Component, OnInit, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import cart from 'icons/cart.svg';
import { EMPTY, type Observable, catchError, combineLatest, switchMap } from 'rxjs';
import { ActiveOwner } from '../../../providers/dropship/active-owner';
import { AuthRepository } from '../../../providers/dropship/auth-repository';
import { DropshipOrderService } from '../../../providers/dropship/dropship-order-service';
import { OrderRepository } from '../../../providers/dropship/order-repository';
import { DropshipRootStore } from '../../../providers/dropship/dropship-root-store';
import { MerchantRepository } from '../../../providers/dropship/merchant-repository';
import { UserMerchantService } from '../../../providers/dropship/user-merchant-service';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { QiranaIconComponent, addIcons } from '../../qirana/icon/icon';
import { QiranaImageComponent } from '../../qirana/image/image';

/** For the end of a page's bar: the cart and the account of the user, or of the shop that is active. */
@Component({
  selector: 'qirana-dropship-user-header-button-container',
  imports: [IonButton, QiranaIconComponent, QiranaImageComponent],
  template: `
    @if (user()) {
      @let count = cart()?.items?.length;
      <ion-button [attr.aria-label]="cartName()" (click)="handleCartClicked()">
        <qirana-icon slot="icon-only" name="cart" />
        @if (count) {
          <span class="count">{{ count }}</span>
        }
      </ion-button>
      <ion-button aria-label="Akun reseller" (click)="handleProfileClicked()">
        @if (picture(); as path) {
          <qirana-image slot="icon-only" [path]="path" />
        }
      </ion-button>
    }
  `,
  styles: `
    :host {
      display: contents;
    }
    qirana-image {
      overflow: hidden;
      width: 30px;
      height: 30px;
      border-radius: 50%;
      background: #fff;
    }
    qirana-image ::ng-deep img {
      width: 100%;
      height: 100%;
      object-fit: cover;
    }
  `,
})
export class QiranaDropshipUserHeaderButtonContainerComponent implements OnInit {
  private readonly activeOwner = inject(ActiveOwner);
  private readonly merchantService = inject(UserMerchantService);
  private readonly navCtrl = inject(NavController);
  private readonly orderService = inject(DropshipOrderService);
  private readonly run = runUntilDestroyed(this);
  private readonly store = inject(DropshipRootStore);

  protected readonly user = toSignal(inject(AuthRepository).getUser$);
  protected readonly cart = toSignal(inject(OrderRepository).getMerchantCart$);
  /** A button that puts a product into the cart is called "Keranjang". */
  protected readonly cartName = computed(() => {
    // Undefined means that the repository has told nothing yet, so no number is named; a cart that
    // is null or has no items reads "Keranjang, 0 produk".
    const cart = this.cart();
    return cart === undefined ? 'Keranjang belanja' : `Keranjang, ${cart?.items?.length ?? 0} produk`;
  });
  private readonly isUser = toSignal(this.activeOwner.isUser$);
  private readonly merchant = toSignal(inject(MerchantRepository).getUserMerchant$);
  /** None in the role of a shop, for who has no shop. */
  protected readonly picture = computed(() => {
    // The user's picture is wrapped in an object, so a user without one still gets the standard
    // icon; a missing merchant stays empty and gives no picture at all. Until isUser$ has emitted,
    // the merchant is taken.
    const owner = this.isUser() ? { logo: this.user()?.qirana_user?.picture_file } : this.merchant();
    return owner && (owner.logo || 'assets/images/icon/online-shop.svg');
  });

  /**
   * switchMap drops the request for the former owner, so its late answer can't come after that for
   * the new one. The error is caught on the single request: caught outside, the first failure
   * would end the stream and later owners would get no cart.
   */
  private readonly cart$ = this.activeOwner.owner$.pipe(
    switchMap((owner) => (owner ? this.orderService.getCart(owner, true).pipe(catchError(() => EMPTY)) : EMPTY)),
  );

  constructor() {
    addIcons({ cart });
  }

  ngOnInit(): void {
    // The answers aren't read here, as the view listens to the repositories.
    this.run(this.cart$);
    this.run(this.loadShops());
  }

  /** Another shop may have been chosen since they were loaded. */
  private loadShops(): Observable<unknown> {
    // Waits until both have emitted once, then starts over when either emits again.
    return combineLatest([this.store.signedIn$, this.activeOwner.isUser$]).pipe(
      switchMap(([signedIn, isUser]) => {
        // Without a sign-in, or in the role of a user, no shop is needed; switching to EMPTY also
        // abandons a request still under way.
        if (!signedIn || isUser) return EMPTY;
        return this.merchantService.loadActive().pipe(catchError(() => EMPTY));
      }),
    );
  }

  protected handleCartClicked(): void {
    void this.navCtrl.push(Page.Dropship.Order.CartCheckout);
  }

  protected handleProfileClicked(): void {
    void this.navCtrl.push(Page.Dropship.Profile.Profile);
  }
}
