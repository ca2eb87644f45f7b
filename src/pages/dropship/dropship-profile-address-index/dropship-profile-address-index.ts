/*
 * Lists the addresses of one user and lets them be added, edited, deleted or made the main one.
 * Reading runs through a single filtered list that asks the service page by page, while writing
 * goes through the form and confirmation helpers inherited from RecordList. The requests need the
 * user's id, which comes either from a fresh fetch of the user or from the address service's own
 * stream.
 */
import { Component, OnInit, inject } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonButton } from '@ionic/angular/ion-button';
import locationIcon from 'icons/location.svg';
import { type Observable, switchMap } from 'rxjs';
import { addIcons } from '../../../components/qirana/icon/icon';
import { QiranaPanelComponent } from '../../../components/qirana/panel/panel';
import type { Address } from '../../../models/dropship/address';
import { DropshipAuthService } from '../../../providers/dropship/dropship-auth-service';
import { UserAddressService } from '../../../providers/dropship/user-address-service';
import { FilteredList } from '../../../providers/lists/filtered-list';
import { Page } from '../../../providers/navigation/page';
import { RecordList } from '../record-list/record-list';
import { RecordPageComponent } from '../record-page/record-page';
import { RecordRowComponent } from '../record-row/record-row';

const { Create, Edit } = Page.Dropship.Profile.Address;

/** Where a user has goods sent to. One of the addresses is the main one. */
@Component({
  selector: 'page-dropship-profile-address-index',
  imports: [IonBadge, IonButton, QiranaPanelComponent, RecordPageComponent, RecordRowComponent],
  templateUrl: './dropship-profile-address-index.html',
  styleUrl: '../record-list/record-list.css',
})
export default class QiranaDropshipProfileAddressIndexPage extends RecordList<Address> implements OnInit {
  private readonly addressService = inject(UserAddressService);
  private readonly authService = inject(DropshipAuthService);

  /**
   * On a first load page is falsy, so the address request waits for userMe and takes the id from
   * its answer. With page 2 the id comes from withUser and the user is not fetched again. An empty
   * keyword is sent as null.
   */
  protected readonly addresses = new FilteredList<Address>(({ keyword, page }) => {
    const fetch = (id: number) => this.addressService.getUserAddresses(id, { keyword: keyword || null, page });
    // a first load also brings the main address of the user up to date
    return page ? this.withUser(fetch) : this.authService.userMe().pipe(switchMap(({ id }) => fetch(id)));
  });

  constructor() {
    super();
    addIcons({ location: locationIcon });
  }

  ngOnInit(): void {
    this.run(this.addresses.follow());
  }

  protected handleReload(): void {
    this.addresses.forget();
    this.run(this.addresses.load());
  }

  /**
   * filter(Boolean) leaves out a missing location or postal code, so no empty part is joined:
   * "Tebet" without a code gives just "Tebet" as the second half.
   */
  protected fullAddress({ address, location, postal_code: postalCode, sub_district: subDistrict }: Address): string {
    return `${address}, ${subDistrict ? [location, postalCode].filter(Boolean).join(', ') : ''}`;
  }

  protected async handleCreateClicked(): Promise<void> {
    await this.openForm(Create);
  }

  /**
   * The detail is cleared only when the form resolves with something truthy, and otherwise stays
   * as it was.
   */
  protected async handleEditClicked(address: Address): Promise<void> {
    if (await this.openForm(Edit, { address })) this.detail.set(null);
  }

  protected handleSwitchAccount({ id, name }: Address): void {
    this.change(
      `Apakah kamu yakin ingin menjadikan ${name} alamat utama?`,
      () => this.withUser((user) => this.addressService.switchUserAddress(user, id)),
      'Berhasil menjadikan alamat utama',
    );
  }

  protected handleDelete(address: Address): void {
    this.change(
      'Apakah kamu yakin ingin menghapus alamat ini?',
      () => this.withUser((user) => this.addressService.deleteUserAddress(user, address)),
      'Berhasil menghapus alamat',
    );
  }

  /**
   * If userId$ emits another id while a request is under way, switchMap drops that request and
   * starts one for the new id.
   */
  private withUser<T>(request: (id: number) => Observable<T>): Observable<T> {
    return this.addressService.userId$.pipe(switchMap(request));
  }
}
