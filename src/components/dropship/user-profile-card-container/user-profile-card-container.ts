import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import arrowForward from 'icons/arrow-forward.svg';
import { AuthRepository } from '../../../providers/dropship/auth-repository';
import { MerchantRepository } from '../../../providers/dropship/merchant-repository';
import { ShopGate } from '../../../providers/dropship/shop-gate';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { MyStorage } from '../../../providers/storage/my-storage';
import { MoneyPipe } from '../../pipes/money-pipe';
import { QiranaIconComponent, addIcons } from '../../qirana/qirana-icon/qirana-icon';

/** As whom one is here: as a buyer or as a shop. Guests are asked to sign in. */
@Component({
  selector: 'qirana-dropship-user-profile-card-container',
  imports: [MoneyPipe, QiranaIconComponent],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './user-profile-card-container.html',
  styleUrl: './user-profile-card-container.css',
})
export class QiranaDropshipUserProfileCardContainerComponent {
  private readonly navCtrl = inject(NavController);
  private readonly shopGate = inject(ShopGate);
  private readonly storage = inject(MyStorage);

  protected readonly user = toSignal(inject(AuthRepository).getUser$);
  protected readonly merchant = toSignal(inject(MerchantRepository).getUserMerchant$);
  private readonly role = toSignal(this.storage.dropshipActiveUserTypeChanged$);
  protected readonly isUserActive = computed(() => this.role() === 'user');
  protected readonly account = toSignal(this.storage.userChanged$);

  constructor() {
    addIcons({ arrowForward });
  }

  protected handleProfileClicked(): void {
    void this.navCtrl.push(Page.Dropship.Profile.Profile);
  }

  protected handleGuestClicked(): void {
    this.shopGate.handleValidateUser(this.navCtrl);
  }
}
