/*
 * Decides which account entries a person gets from the state of the `investor` input.
 * `canComplete` tells whether to offer filling in the whole profile, and `groups` which lists of
 * entries to show. The component injects nothing: a chosen page goes out by name through `opened`
 * and signing out through `logout`, so the parent has to act on them.
 */
import { Component, computed, input, output } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import briefcase from 'icons/briefcase.svg';
import cash from 'icons/cash.svg';
import closeCircle from 'icons/close-circle.svg';
import documentText from 'icons/document-text.svg';
import idCard from 'icons/id-card.svg';
import key from 'icons/key.svg';
import list from 'icons/list.svg';
import location from 'icons/location.svg';
import power from 'icons/power.svg';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { QiranaCirclePercentageComponent } from '../../../components/qirana/circle-percentage/circle-percentage';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import type { Investor } from '../../../models/people/investor';
import { hasEveryField, isProfileLocked, isVerified } from '../../../models/people/lender-checks';
import { isAndroid } from '../../../platform/platform';
import { Page, type PageName } from '../../../providers/navigation/page';

/**
 * `title` is a translation key, `note` the text itself. An `icon` has to be registered in the
 * constructor, where `id-card` goes by `idCard`.
 */
const PROFILE = [
  { page: Page.EditProfile, icon: 'id-card', title: 'edit-profile.title', note: 'Data biodata dan kontak' },
  {
    page: Page.Address,
    icon: 'location',
    title: 'address.title',
    note: 'Alamat sesuai domisili dan sesuai identitas',
  },
  { page: Page.EditAccount, icon: 'cash', title: 'update-account.title', note: 'Rekening bank untuk penarikan dana' },
  { page: Page.Profession, icon: 'briefcase', title: 'profession.title', note: 'Data pekerjaan dan penghasilan' },
  {
    page: Page.UpdateDocument,
    icon: 'document-text',
    title: 'update-document.title',
    note: 'Identitas, NPWP, ttd dan foto selfie',
  },
];
const ORDERS = [{ page: Page.Order, icon: 'list', title: 'order.list', note: 'Daftar transaksi pemesanan' }];
const PASSWORD = [
  { page: Page.ChangePass, icon: 'key', title: 'change-pass.title', note: 'Ubah password atau kata sandi' },
];

/** What a person can see and change of their account. A profile is filled in first, and then changed part by part. */
@Component({
  selector: 'account-menu',
  imports: [IonCard, QiranaCirclePercentageComponent, QiranaIconComponent, TranslatePipe],
  templateUrl: './account-menu.html',
  styleUrl: './account-menu.css',
})
export class AccountMenuComponent {
  readonly investor = input<Investor | null>();
  readonly opened = output<PageName>();
  readonly logout = output();

  protected readonly page = Page;
  protected readonly isAndroid = isAndroid;
  /**
   * Offered only while fields are lacking and the profile isn't locked. A `reviewed` lender who
   * lacks `bod` gets the offer when `unregistered`, but not when `registered`.
   */
  protected readonly canComplete = computed(() => !hasEveryField(this.investor()) && !isProfileLocked(this.investor()));
  /**
   * Being verified is enough: a `verified` lender who lacks `bod` still gets the profile entries.
   * With neither a full profile nor verification, only orders and password remain. Without an
   * investor all three groups show.
   */
  protected readonly groups = computed(() => {
    const hasProfile = hasEveryField(this.investor()) || isVerified(this.investor());
    return hasProfile ? [PROFILE, ORDERS, PASSWORD] : [ORDERS, PASSWORD];
  });

  constructor() {
    addIcons({ briefcase, cash, closeCircle, documentText, idCard, key, list, location, power });
  }
}
