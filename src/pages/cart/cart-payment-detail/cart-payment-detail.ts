import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { CampaignLineComponent } from '../../../components/qirana/campaign-line/campaign-line';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { Money } from '../../../models/base/money';
import { expectedProfit } from '../../../models/campaigns/expected-profit';
import { CartService } from '../../../providers/funding/cart-service';

/** The cart as a bill. */
@Component({
  selector: 'page-cart-payment-detail',
  imports: [
    CampaignLineComponent,
    IonBadge,
    IonContent,
    IonFooter,
    IonToolbar,
    MoneyPipe,
    PageHeaderComponent,
    TranslatePipe,
  ],
  templateUrl: './cart-payment-detail.html',
  styleUrl: './cart-payment-detail.css',
})
export default class CartPaymentDetailPage {
  private readonly cartService = inject(CartService);
  private readonly cart = toSignal(this.cartService.cart$, { requireSync: true });
  private readonly summary = toSignal(this.cartService.cartSummary$, { requireSync: true });

  protected readonly campaigns = computed(() =>
    this.cart().map(({ id, campaign, qty }) => ({
      id,
      campaign,
      price: campaign.investment_unit_price.times(qty),
      profits: expectedProfit(campaign, qty),
    })),
  );
  protected readonly campaignsCounter = computed(() => this.summary().campaignsCounter);
  protected readonly total = computed(() => new Money(this.summary().total, this.summary().currency));
}
