/*
 * Fills one form either with a customer found by name or with a new customer's details, saves it
 * and closes with the saved record. The shop must be known first: `ngOnInit` waits for it before
 * it puts an earlier choice into the form. Each choice goes through `handleCustomerClicked`, which
 * resets the form and then remembers the customer in `selectedCustomer`. That signal also tells
 * later whether the position in the form was stored or picked by hand.
 */
import { Component, OnInit, computed, inject, input, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import person from 'icons/person-circle.svg';
import { filter, take, tap } from 'rxjs';
import { QiranaDropshipCustomerFormComponent } from '../../../components/dropship/customer-form/customer-form';
import {
  type CustomerForm,
  DropshipCustomerFormRules,
} from '../../../components/dropship/customer-form/customer-form-rules';
import { placeValues, regionsOf } from '../../../components/dropship/stored-place';
import { type FormPayload, createForm } from '../../../components/form/form-base';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { addIcons } from '../../../components/qirana/icon/icon';
import { TaskComponent } from '../../../components/qirana/task/task';
import { DropshipCustomer } from '../../../models/dropship/dropship-customer';
import { CustomerService } from '../../../providers/dropship/customer-service';
import { MerchantRepository } from '../../../providers/dropship/merchant-repository';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';

/** To whom the shop sells: one of its customers, found by name, or a new one. */
@Component({
  selector: 'page-dropship-cart-checkout-customer-modal',
  imports: [
    IonButton,
    IonContent,
    IonFooter,
    IonToolbar,
    PageHeaderComponent,
    QiranaDropshipCustomerFormComponent,
    TaskComponent,
  ],
  templateUrl: './dropship-cart-checkout-customer-modal.html',
  styles: `
    .found {
      overflow-y: auto;
      max-height: 35vh;
      padding: 0 var(--space-4);
      background: var(--ion-background-color);
      box-shadow: var(--shadow-lg);
    }
  `,
})
export default class QiranaDropshipCartCheckoutCustomerModal implements OnInit {
  private readonly customerService = inject(CustomerService);
  private readonly merchantRepository = inject(MerchantRepository);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);

  readonly isDonation = input<boolean>();
  /** The one who was chosen before. */
  readonly customer = input<DropshipCustomer>();

  protected readonly customerForm = createForm(new DropshipCustomerFormRules());
  protected readonly selectedCustomer = signal<DropshipCustomer | undefined>(undefined);
  protected readonly regions = computed(() => regionsOf(this.selectedCustomer()));
  protected readonly found = signal<readonly DropshipCustomer[]>([]);
  protected readonly isNaming = signal(false);
  protected readonly hasName = signal(false);

  constructor() {
    addIcons({ person });
  }

  ngOnInit(): void {
    // Skips null until the shop is there and then takes it once: a later change of the shop must
    // not reset a form that is being filled in.
    const shop = this.merchantRepository.getUserMerchant$.pipe(
      filter((merchant) => merchant !== null),
      take(1),
      tap(({ id }) => {
        // Comes before the customer is filled in, since that resets the whole form and puts the
        // customer's own `merchant_id` in this control.
        this.customerForm.formGroup.controls.merchant.reset(id);
        const customer = this.customer();
        if (customer) this.handleCustomerClicked(customer);
      }),
    );
    this.run(shop);
  }

  /**
   * Leaving by the back action thus closes the page in the same way as the rest of it, with a
   * result whose customer is undefined.
   */
  ionViewWillEnter(): void {
    this.navCtrl.backAction = () => this.dismiss();
  }

  /**
   * The controller outlives this page, so the handler must go, or back would still call a page
   * that was left.
   */
  ionViewWillLeave(): void {
    this.navCtrl.backAction = undefined;
  }

  protected handleCustomerClicked(customer: DropshipCustomer): void {
    // Defaults replace undefined but not null, which passes into the form as it is.
    const { id, merchant_id = null, name = '', phone = '', email = '', address = '', postal_code = '' } = customer;
    const place = placeValues(customer);
    // The customer's own position counts only if both parts are there, and 0 counts as missing.
    // Otherwise a position that the user picked on the map is kept.
    const position = place.latitude && place.longitude ? place : this.pickedPosition();
    this.customerForm.formGroup.reset({
      ...place,
      latitude: position.latitude,
      longitude: position.longitude,
      id,
      merchant: merchant_id,
      name,
      phone,
      email,
      address,
      postal_code,
    });
    // Set last, because `pickedPosition` above still needs the customer before this one.
    this.selectedCustomer.set(customer);
  }

  /** A place on the map that the user has picked; not that of the customer before. */
  private pickedPosition() {
    // If the form holds -6.2 and 106.8 and the customer before was stored with the same, the
    // position is theirs and is dropped. If the pin was moved to -6.3, it differs and stays for
    // the new customer.
    const { latitude, longitude } = this.customerForm.formGroup.getRawValue();
    const before = this.selectedCustomer() && placeValues(this.selectedCustomer()!);
    const isStored = latitude === before?.latitude && longitude === before?.longitude;
    return isStored ? { latitude: null, longitude: null } : { latitude, longitude };
  }

  /**
   * Dropping the focus also puts away a phone's keyboard, which would cover the form. The first
   * fill on entry needs none of this.
   */
  protected choose(customer: DropshipCustomer): void {
    this.handleCustomerClicked(customer);
    (document.activeElement as HTMLElement | null)?.blur();
  }

  protected handleSubmitCustomer({ data, status }: FormPayload<CustomerForm>): void {
    // Angular also knows PENDING and DISABLED, and neither of them is saved.
    if (status !== 'VALID') return;
    const { id, name, address, email, merchant, phone, postal_code, sub_district, latitude, longitude } = data;
    const body = { name, address, email, merchant, phone, postal_code, sub_district, latitude, longitude };
    // An id means that an existing customer was chosen, who is then updated with whatever was
    // edited. The id goes beside the body, not in it. The page closes once the service answers, so
    // a failed save leaves the form open.
    const saved = id ? this.customerService.updateCustomer(id, body) : this.customerService.createCustomer(body);
    this.run(saved.pipe(tap((customer) => this.dismiss(customer))));
  }

  private dismiss(customer?: DropshipCustomer): void {
    void this.navCtrl.dismiss({ result: { customer } });
  }
}
