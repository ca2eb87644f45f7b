/*
 * Feeds a card that tells in which role one is here. What it shows comes from signals over the
 * repositories and the storage; beside them runs person, a load that may fail and be repeated,
 * started at init and again through handleReload. Two handlers lead on from the card, one to the
 * profile page and one for guests to ShopGate.
 */
import { Component, OnInit, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import arrowForward from 'icons/arrow-forward.svg';
import { forkJoin, of, take } from 'rxjs';
import { ActiveOwner } from '../../../providers/dropship/active-owner';
import { AuthRepository } from '../../../providers/dropship/auth-repository';
import { MerchantRepository } from '../../../providers/dropship/merchant-repository';
import { ShopGate } from '../../../providers/dropship/shop-gate';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { MyStorage } from '../../../providers/storage/my-storage';
import { MoneyPipe } from '../../pipes/money-pipe';
import { LoadFailureComponent } from '../../qirana/load-failure/load-failure';
import { QiranaIconComponent, addIcons } from '../../qirana/icon/icon';

/** As whom one is here: as a buyer or as a shop. Guests are asked to sign in. */
@Component({
  selector: 'qirana-dropship-user-profile-card-container',
  imports: [LoadFailureComponent, MoneyPipe, QiranaIconComponent],
  templateUrl: './user-profile-card-container.html',
  styleUrl: './user-profile-card-container.css',
})
export class QiranaDropshipUserProfileCardContainerComponent implements OnInit {
  private readonly activeOwner = inject(ActiveOwner);
  private readonly authRepository = inject(AuthRepository);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);
  private readonly shopGate = inject(ShopGate);
  private readonly storage = inject(MyStorage);

  protected readonly user = toSignal(this.authRepository.getUser$);
  protected readonly merchant = toSignal(inject(MerchantRepository).getUserMerchant$);
  protected readonly isUserActive = toSignal(this.activeOwner.isUser$);
  protected readonly account = toSignal(this.storage.userChanged$);

  /** The card itself reads what is held of the person; this tells whether it can be had. */
  protected readonly person = new LoadedRecord(() =>
    forkJoin([this.authRepository.neededUser$.pipe(take(1)), this.activeOwner.read(of, null)]),
  );
  /**
   * Truthy only when there is a user and, in the role of a shop, the merchant too: a user with
   * isUserActive false and no merchant isn't known yet. The value may be the merchant itself, so
   * test it for truth and don't compare it with true.
   */
  protected readonly isKnown = computed(() => this.user() && (this.isUserActive() || this.merchant()));

  constructor() {
    addIcons({ arrowForward });
  }

  ngOnInit(): void {
    this.handleReload();
  }

  /**
   * Serves the first load as well as a retry. The forkJoin in person emits only when both of its
   * sources have completed, which is why neededUser$ is cut off after one value; left open, it
   * could keep the load from ever finishing.
   */
  handleReload(): void {
    this.run(this.person.load());
  }

  protected handleProfileClicked(): void {
    void this.navCtrl.push(Page.Dropship.Profile.Profile);
  }

  protected handleGuestClicked(): void {
    // Hands over this component's NavController instead of pushing a page here.
    this.shopGate.handleValidateUser(this.navCtrl);
  }
}
