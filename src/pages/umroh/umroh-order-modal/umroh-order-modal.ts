/*
 * Leads an order through the steps that the signal step counts. The offer determines the room, and
 * the room's price times the head count gives the total. Paying asks for a confirmation first and
 * passes along a check that fetches the package again and fails if the price has moved. The placed
 * order is kept for the way to its detail page, and from then on the back action does nothing.
 */
import { Component, computed, inject, input, linkedSignal, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { type Observable, mergeMap, of, tap, throwError } from 'rxjs';
import { NoticeComponent } from '../../../components/qirana/notice/notice';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaPanelComponent } from '../../../components/qirana/panel/panel';
import { StepsComponent } from '../../../components/qirana/steps/steps';
import type { PackageOrder, Traveler } from '../../../models/umroh/package-order';
import type { RoomPrice, UmrohPackage } from '../../../models/umroh/umroh-package';
import type { UmrohPaymentMethod } from '../../../models/umroh/umroh-payment-method';
import { Question } from '../../../providers/feedback/question';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import type { PageParams } from '../../../providers/navigation/page-params';
import type { RequestFailure } from '../../../providers/network/my-http';
import { UserService } from '../../../providers/people/user-service';
import { MyStorage } from '../../../providers/storage/my-storage';
import { UmrohService } from '../../../providers/umroh/umroh-service';
import { PaymentStepComponent } from './payment-step/payment-step';
import { type Places, emptyFirst, place } from './places';
import { RoomStepComponent } from './room-step/room-step';
import { TravelersStepComponent } from './travelers-step/travelers-step';

/** Orders a journey in three steps: room, travellers, payment. */
@Component({
  selector: 'app-umroh-order-modal-page',
  imports: [
    IonButton,
    NoticeComponent,
    PageHeaderComponent,
    PaymentStepComponent,
    QiranaPanelComponent,
    RoomStepComponent,
    StepsComponent,
    TravelersStepComponent,
  ],
  templateUrl: './umroh-order-modal.html',
})
export default class UmrohOrderModalPage {
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly question = inject(Question);
  private readonly run = runUntilDestroyed(this);
  private readonly umrohService = inject(UmrohService);
  private readonly userService = inject(UserService);

  readonly package = input<UmrohPackage>();

  protected readonly titles = ['Pilih Kamar', 'Isi Data Jamaah', 'Pilih Metode Pembayaran'];
  /**
   * Counts from 1. Step 3 is entered only once the payment methods have come.
   */
  protected readonly step = signal(1);
  /** As the service told it last. */
  protected readonly offer = linkedSignal(this.package);
  protected readonly room = linkedSignal<UmrohPackage | undefined, RoomPrice | undefined>({
    source: this.offer,
    // Runs again when the offer changes, and finds the chosen room by its id, so the choice stays
    // while its price is renewed. If room 7 was chosen at 300 and the new offer has it at 320, the
    // room now costs 320. If 7 is gone, the first price takes over, or undefined when there are
    // none.
    computation: (offer, former) => offer?.prices?.find(({ id }) => id === former?.value?.id) ?? offer?.prices?.[0],
  });
  /** How many go. */
  protected readonly traveler = signal(1);
  /**
   * The index is the card's place, and a place that was emptied may hold null. That is why
   * travelers filters before the order is sent.
   */
  protected readonly person = signal<Places>([]);
  protected readonly travelers = computed(() => this.person().filter((traveler) => traveler !== null));
  /** The customer goes too. */
  protected readonly dataUser = signal(false);
  /**
   * The price times the heads: 300 for 2 persons makes 600. While there is no room this is NaN,
   * not 0.
   */
  protected readonly total = computed(() => Number(this.room()?.price_amount) * this.traveler());
  protected readonly paymentMethods = signal<readonly UmrohPaymentMethod[]>([]);
  protected readonly payment = signal<UmrohPaymentMethod | undefined>(undefined);
  protected readonly wallet = toSignal(this.myStorage.walletChanged$);
  /** Brings the balance. */
  private readonly account = new LoadedRecord(() => this.userService.findMe(true), {
    // The balance is read from the wallet in the storage, not from the answer of findMe.
    held: () => this.wallet()?.balance.amount,
  });
  private readonly storedPlan = toSignal(this.myStorage.financialPlannerChanged$);
  protected readonly plan = new LoadedRecord(() => this.umrohService.loadFinancialPlanner(), { held: this.storedPlan });
  /** Null when there is none. */
  protected readonly financialPlanner = computed(() => this.storedPlan() ?? this.plan.value());
  /**
   * Handed to the detail page by showOrderDetail, so it is set before succeeded.
   */
  private readonly orderResponse = signal<PackageOrder | undefined>(undefined);
  protected readonly succeeded = signal(false);

  ionViewWillEnter(): void {
    // Back goes through dismiss while this page is in front, so it can step back instead of
    // closing the page at once.
    this.navCtrl.backAction = () => this.dismiss();
  }

  ionViewWillLeave(): void {
    // Without this the controller would keep calling the dismiss of a page that is no longer in
    // front.
    this.navCtrl.backAction = undefined;
  }

  /** Whoever stood on the card that goes away goes too. */
  protected changeCount(count: number): void {
    this.traveler.set(count);
    // Lowering the count to 2 cuts [A, B, C] to [A, B]. Raising it adds nothing: the new places
    // are simply not in the list yet.
    this.person.update((places) => places.slice(0, count));
  }

  protected async getUser(goes: boolean): Promise<void> {
    // Switched at once and taken back below if the form closes without a traveller.
    this.dataUser.set(goes);
    // The customer is entered at place 0, so switching off clears that end of the list and asks
    // nothing.
    if (!goes) return this.person.update(emptyFirst);
    const traveler = await this.askFor(this.myStorage.user);
    // Updates from the places as they are now, since they may have changed while the form was
    // open.
    if (traveler) this.person.update((places) => place(places, 0, traveler));
    else this.dataUser.set(false);
  }

  protected async travelerForm(index: number): Promise<void> {
    // Whoever holds the place already is handed to the form; closing it without an answer leaves
    // the place as it was.
    const traveler = await this.askFor(this.person()[index]);
    if (traveler) this.person.update((places) => place(places, index, traveler));
  }

  protected handleTravelerClicked(): void {
    // The step moves on inside the tap, so a failed request leaves the customer with the
    // travellers. The first method is chosen beforehand; an empty list leaves payment undefined.
    const methods = this.umrohService.getPaymentMethod().pipe(
      tap((found) => {
        this.paymentMethods.set(found);
        this.payment.set(found[0]);
        this.step.set(3);
      }),
    );
    this.run(methods);
    // Runs beside the methods, so a slow balance doesn't hold up the third step.
    this.loadPurses();
  }

  protected loadPurses(): void {
    // Two separate runs: if the balance fails, the plan can still come, and the other way round.
    this.run(this.account.load());
    this.run(this.plan.load());
  }

  protected handlePayment(): void {
    void this.question.ask({
      title: 'Konfirmasi',
      message: 'Apakah kamu yakin untuk melakukan pembayaran?',
      no: 'Tidak',
      yes: 'Ya',
      // The order is sent from here alone, after a yes.
      onYes: () => this.orderPayment(),
    });
  }

  /** The pages that lie beneath the order then lead back to where journeys are found. */
  protected showOrderDetail(): void {
    const { UmrohPackage, UmrohOrderList, UmrohOrderDetail } = Page.Umroh;
    const order = { page: UmrohOrderDetail, params: { umrohOrder: this.orderResponse() } };
    // The search page isn't listed a second time if it is already the first page. Then the list
    // handed over is [UmrohOrderList, order], otherwise [UmrohPackage, UmrohOrderList, order].
    const isBeneath = this.navCtrl.pages()[0] === UmrohPackage;
    void this.navCtrl.conclude([...(isBeneath ? [] : [UmrohPackage]), UmrohOrderList, order]);
  }

  private orderPayment(): void {
    // Needs a chosen method, a room and a package. The exclamation marks satisfy the compiler but
    // check nothing at run time.
    const { id, name } = this.payment()!;
    const order = {
      package_price: this.room()!.id,
      total_person: this.traveler(),
      payment_method: id,
      travelers: this.travelers(),
      type: 'cash',
    } as const;
    // The amount that the order takes from the wallet: the whole total if it is paid from there, 0
    // with another method.
    const takes = name === 'qirana_wallet' ? this.total() : 0;
    this.run(
      this.umrohService.UmrohOrder(order, takes, this.check(), this.package()!.title).pipe(
        tap((placed) => {
          this.orderResponse.set(placed);
          this.succeeded.set(true);
        }),
      ),
    );
  }

  /** The price may have changed while the page lay open. */
  private check(): Observable<unknown> {
    // Read before the request goes out, so the comparison is with the price the customer agreed
    // to, even though the offer may be replaced below.
    const room = this.room()!;
    return this.umrohService.findPackage(this.package()!).pipe(
      mergeMap((found) => {
        const now = found.prices?.find(({ id }) => id === room.id);
        // Compared as numbers, so "300" and 300 are the same price. If the room is gone, its side
        // becomes NaN, which equals nothing, and so it counts as changed.
        if (Number(now?.price_amount) === Number(room.price_amount)) return of(now);
        // Set before the error is raised: room and total then show the new price when the message
        // asks the customer to look again.
        this.offer.set(found);
        // The room signal has moved to the first price by itself, which nobody chose, so the
        // customer goes back to choosing.
        if (!now) this.step.set(1);
        return throwError((): RequestFailure => ({ message: 'Harga paket berubah. Periksa lagi sebelum membayar.' }));
      }),
    );
  }

  private dismiss(): void {
    if (this.succeeded()) return;
    // From step 3 back leads to 2, then to 1, and from there out of the page. Travellers and room
    // are kept on the way.
    if (this.step() === 1) void this.navCtrl.pop();
    else this.step.update((step) => step - 1);
  }

  private askFor(traveler: PageParams['umroh-traveler-modal']['traveler']): Promise<Traveler | undefined> {
    return this.modalCtrl.open(Page.Umroh.UmrohTravelerModal, { traveler });
  }
}
