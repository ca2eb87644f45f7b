import { Injectable, inject } from '@angular/core';
import { filter, mergeMap, take } from 'rxjs';
import { Campaign } from '../../models/campaigns/campaign';
import { DropshipProduct } from '../../models/dropship/dropship-product';
import { UmrohPackage } from '../../models/umroh/umroh-package';
import { CartService } from '../funding/cart-service';
import type { NavController } from '../navigation/nav-controller';
import { Page, type PageName } from '../navigation/page';
import type { ShutPage, SignInPayload } from '../navigation/page-params';
import { MyStorage } from '../storage/my-storage';
import { UmrohService } from '../umroh/umroh-service';

/** The guest wall opens these again; the other pages that asked for a sign-in lie beneath it. */
const REOPENED: PageName[] = [Page.Umroh.HajjSubmissionList, Page.Umroh.UmrohSaving, Page.Umroh.UmrohOrderList];

/** For pages that others cover at once. */
const UNSEEN = { animated: false };

/**
 * Brings people back to what they were looking at when they were asked to sign in, in place of the page in sight.
 * What is still to load then no longer needs that page.
 */
@Injectable({ providedIn: 'root' })
export class SignInReturn {
  private readonly cartService = inject(CartService);
  private readonly myStorage = inject(MyStorage);
  private readonly umrohService = inject(UmrohService);

  /** From the guest wall, signed in or not. */
  async fromWall(navCtrl: NavController, payload?: SignInPayload): Promise<void> {
    if (await this.toAsked(navCtrl, payload)) return;
    const page = pageOf(payload);
    if (page && REOPENED.includes(page)) await navCtrl.swap(page);
    else await navCtrl.pop();
  }

  /** After a sign-in with a password. */
  async fromLogin(navCtrl: NavController, payload?: SignInPayload): Promise<void> {
    if (await this.toAsked(navCtrl, payload)) return;
    const page = pageOf(payload);
    switch (page) {
      case undefined:
        // who wasn't sure to have an account has no use for the form that makes one any more
        await (navCtrl.pages().at(-2) === Page.Register ? navCtrl.toTab() : navCtrl.pop());
        break;
      case Page.Umroh.UmrohSaving:
        await navCtrl.swap(Page.Umroh.HajjHome);
        this.openSavings(navCtrl);
        break;
      case Page.Umroh.HajjSubmissionList:
        await navCtrl.setRoot(Page.Tab, undefined, UNSEEN);
        await navCtrl.push(Page.Umroh.HajjHome, undefined, UNSEEN);
        await navCtrl.push(page);
        break;
      case Page.Dropship.Merchant.Register:
        await navCtrl.swap(Page.Dropship.Product.Index, undefined, UNSEEN);
        await navCtrl.push(page);
        break;
      case Page.Dropship.Main:
        // opened by its address it lies beneath already
        await (navCtrl.pages().at(-2) === page ? navCtrl.pop() : navCtrl.swap(page));
        break;
      default:
        await navCtrl.swap(page);
    }
  }

  /** What the person has left in it before; once they are known, which may take a second try. */
  loadCart(): void {
    this.myStorage.userChanged$
      .pipe(
        filter((user) => !!user),
        take(1),
        filter(({ investor }) => !!investor),
        mergeMap(() => this.cartService.refreshCart()),
      )
      .subscribe({ error: () => undefined });
  }

  /** To a record, or to the page that the wall has taken the place of. */
  private async toAsked(navCtrl: NavController, payload?: SignInPayload): Promise<boolean> {
    if (payload && 'shut' in payload) {
      await (this.mayOpen(payload) ? navCtrl.swap(payload.shut, payload.params) : navCtrl.pop());
    } else if (payload instanceof Campaign) {
      await navCtrl.swap(Page.CatalogDetail, { campaign: payload });
    } else if (payload instanceof DropshipProduct) {
      await navCtrl.swap(Page.Dropship.Product.Detail, { product: payload.id });
    } else if (payload instanceof UmrohPackage) {
      await navCtrl.swap(Page.Umroh.HajjHome, undefined, UNSEEN);
      await navCtrl.push(Page.Umroh.UmrohPackageDetail, { umrohPackage: payload });
    } else {
      return false;
    }
    return true;
  }

  /** While it isn't known who signed in, the wall takes the page's place again. What a guest has opened is about nobody. */
  private mayOpen({ params, userId }: ShutPage): boolean {
    const { token, user } = this.myStorage;
    return !!token && (!user || userId == null || user.id === userId || !Object.keys(params).length);
  }

  /** Once customer and plan are there, unless the person has gone elsewhere by then. */
  private openSavings(navCtrl: NavController): void {
    this.umrohService
      .authMe(true)
      .pipe(
        filter((customer) => customer !== null),
        mergeMap((customer) => this.umrohService.findFinancialPlannerByCustomer(customer.id)),
        filter(() => navCtrl.pages().at(-1) === Page.Umroh.HajjHome),
      )
      .subscribe({ next: () => void navCtrl.push(Page.Umroh.UmrohSaving), error: () => undefined });
  }
}

const pageOf = (payload?: SignInPayload) => (payload && 'page' in payload ? payload.page : undefined);
