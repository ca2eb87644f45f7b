/*
 * Offers three ways to a delivery address, and closes with the same kind of destination for each.
 * Saved addresses come from a searchable list, whose loader first makes sure that the user's
 * record is fresh enough. A place on the map and the phone's position both go through
 * `handleMapChanged`, which borrows the region from the main address. Adding an address marks the
 * user as outdated, so the next load fetches the record before the list.
 */
import { Component, OnInit, computed, inject, viewChild } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import locationIcon from 'icons/location.svg';
import map from 'icons/map.svg';
import navigate from 'icons/navigate.svg';
import { type Observable, switchMap, take, tap } from 'rxjs';
import { MapInputDirective } from '../../../components/directives/map-input-directive';
import { MapAddressComponent } from '../../../components/qirana/map-address/map-address';
import { addIcons } from '../../../components/qirana/icon/icon';
import type { Address } from '../../../models/dropship/address';
import type { Destination } from '../../../models/dropship/destination';
import type { DropshipUser } from '../../../models/dropship/dropship-user';
import { AuthRepository } from '../../../providers/dropship/auth-repository';
import { DropshipAuthService } from '../../../providers/dropship/dropship-auth-service';
import { UserAddressService } from '../../../providers/dropship/user-address-service';
import { FilteredList } from '../../../providers/lists/filtered-list';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { RecordPageComponent } from '../record-page/record-page';
import { RecordRowComponent } from '../record-row/record-row';

/**
 * What a map can tell of a place: no sub-district and no postal code.
 */
type Spot = Pick<Destination, 'address' | 'latitude' | 'longitude'>;

/** Where the user has this order sent to: a saved address, a place on the map, or where the phone is. */
@Component({
  selector: 'page-dropship-cart-checkout-user-address-modal',
  imports: [MapAddressComponent, MapInputDirective, RecordPageComponent, RecordRowComponent],
  templateUrl: './dropship-cart-checkout-user-address-modal.html',
})
export default class QiranaDropshipCartCheckoutUserAddressModalPage implements OnInit {
  private readonly authService = inject(DropshipAuthService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);
  private readonly service = inject(UserAddressService);
  private readonly authRepository = inject(AuthRepository);
  private readonly here = viewChild(MapAddressComponent);

  /**
   * Undefined until the repository has given its first value, hence the optional access wherever
   * it is read.
   */
  protected readonly user = toSignal(this.authRepository.getUser$);
  protected readonly addresses = new FilteredList<Address>(({ keyword, page }) => {
    // without a main address one may have been added, and the modal closed before that was known
    const isOutdated = this.isUserOutdated || !this.user()?.main_address;
    // A stored user is taken once, so that later changes of the record don't set off the same
    // request again. Either way the id is needed before the addresses can be asked for.
    const user$ = isOutdated ? this.renewUser() : this.authRepository.neededUser$.pipe(take(1));
    return user$.pipe(switchMap(({ id }) => this.service.getUserAddresses(id, { keyword: keyword || null, page })));
  });
  /** An address that is added here becomes the main one, which the user's record tells. */
  private isUserOutdated = false;

  /** Without a main address the others can't be chosen; one that is added here becomes it. */
  protected readonly empty = computed(() => {
    // A main address means that the search found nothing. Without one, two listed addresses give
    // "Belum ada alamat utama" and an empty list gives "Belum ada alamat", each followed by the
    // hint about the button.
    if (this.user()?.main_address) return 'Tidak ada alamat yang cocok';
    return `Belum ada alamat${this.addresses.items().length ? ' utama' : ''}. Tambahkan dengan tombol +`;
  });

  constructor() {
    addIcons({ location: locationIcon, map, navigate });
  }

  ngOnInit(): void {
    this.run(this.addresses.follow());
  }

  /**
   * Coordinates are turned into numbers here, as the destination needs them: '-6.2' becomes -6.2.
   */
  protected handleMapAddressClicked({ address, sub_district_id, postal_code, location, ...place }: Address): void {
    const [latitude, longitude] = [Number(place.latitude), Number(place.longitude)];
    this.dismiss({ address, sub_district_id, postal_code, latitude, longitude, location });
  }

  /** A map knows no regions of the service: those of the main address stand in. */
  protected handleMapChanged({ address, latitude, longitude }: Spot): void {
    // Without a main address there is no region to borrow, so the choice is ignored and the page
    // stays open.
    const main = this.user()?.main_address;
    if (!main) return;
    const { sub_district_id, postal_code, location } = main;
    this.dismiss({ address, sub_district_id, postal_code, latitude, longitude, location });
  }

  protected handleCurrentLocationClicked(): void {
    const here = this.here();
    // A tap before the address of the current position is known does nothing.
    if (here?.address()) this.handleMapChanged(here.payload());
  }

  protected async handleCreateClicked(): Promise<void> {
    const data = await this.modalCtrl.open(Page.Dropship.Profile.Address.Create, { main: true });
    // Closing the form without saving gives no success, and the list stays as it is.
    if (!data?.success) return;
    // Set before the load, whose loader reads it. The old items are forgotten first, so that the
    // list starts afresh.
    this.isUserOutdated = true;
    this.addresses.forget();
    this.run(this.addresses.load());
  }

  /**
   * The mark is cleared only when the user has arrived: after a failed request the next load tries
   * again.
   */
  private renewUser(): Observable<DropshipUser> {
    return this.authService.userMe().pipe(tap(() => (this.isUserOutdated = false)));
  }

  private dismiss(destination: Destination): void {
    void this.navCtrl.dismiss(destination);
  }
}
