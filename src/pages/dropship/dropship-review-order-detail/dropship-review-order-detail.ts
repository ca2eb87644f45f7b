/*
 * Shows the items of one order and lets the buyer rate them in a panel. The order is read from a
 * held signal and brought up to date by a record that first finds the active owner. A tap on an
 * item fills the form, remembers the item's id and raises the panel; sending the form saves the
 * review for that id and lowers the panel again. The order of these steps matters, because the
 * form serves all items in turn.
 */
import { Component, computed, inject, input, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import arrowForward from 'icons/arrow-forward.svg';
import { switchMap, tap } from 'rxjs';
import { QiranaDropshipOrderSummaryComponent } from '../../../components/dropship/order-summary/order-summary';
import { RatingContentComponent } from '../../../components/dropship/rating-content/rating-content';
import { ReviewFormComponent } from '../../../components/dropship/review-form/review-form';
import { DropshipReviewFormRules } from '../../../components/dropship/review-form/review-form-rules';
import { type FormPayload, createForm } from '../../../components/form/form-base';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { QiranaImageComponent } from '../../../components/qirana/image/image';
import { QiranaPanelComponent } from '../../../components/qirana/panel/panel';
import { RefresherComponent } from '../../../components/qirana/refresher/refresher';
import { SectionComponent } from '../../../components/qirana/section/section';
import type { DropshipOrderItem } from '../../../models/dropship/dropship-order-item';
import { ActiveOwner } from '../../../providers/dropship/active-owner';
import { DropshipOrderService } from '../../../providers/dropship/dropship-order-service';
import { type ReviewBody, ReviewService } from '../../../providers/dropship/review-service';
import { MyNotification } from '../../../providers/feedback/my-notification';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { orGone } from '../../../providers/network/api';
import { heldOrder } from '../held-order';
import { ReloadingPage } from '../reloading-page';

/** What was bought with an order, each of which the buyer reviews once. */
@Component({
  selector: 'page-dropship-review-order-detail',
  imports: [
    IonButton,
    IonContent,
    LoadFailureComponent,
    MoneyPipe,
    PageHeaderComponent,
    QiranaDropshipOrderSummaryComponent,
    QiranaErrorCardComponent,
    QiranaIconComponent,
    QiranaImageComponent,
    QiranaPanelComponent,
    RatingContentComponent,
    RefresherComponent,
    ReviewFormComponent,
    SectionComponent,
  ],
  templateUrl: './dropship-review-order-detail.html',
  styleUrl: './dropship-review-order-detail.css',
})
export default class QiranaDropshipReviewOrderDetailPage extends ReloadingPage {
  private readonly activeOwner = inject(ActiveOwner);
  private readonly navCtrl = inject(NavController);
  private readonly notificator = inject(MyNotification);
  private readonly orderService = inject(DropshipOrderService);
  private readonly reviewService = inject(ReviewService);

  /** The id of the order. */
  readonly item = input<number | string>();

  /**
   * Built from the input signal itself and not from its value, which is not there yet while the
   * class is constructed.
   */
  protected readonly order = heldOrder(this.item);
  /**
   * The owner has to be found first, as the order is requested on that owner's behalf. The id is
   * asserted as present because handleReload loads only when there is one.
   */
  protected readonly record = new LoadedRecord(
    () =>
      this.activeOwner.find().pipe(switchMap((owner) => this.orderService.getOrder(owner, this.item()!).pipe(orGone))),
    { held: this.order },
  );
  /** The panel is shown, with the chosen item. */
  protected readonly raised = signal(false);
  /**
   * Only the id is kept, and orderItem looks it up in the current order. After a reload the panel
   * thus shows the item as it now is, and an id that is no longer in the order gives undefined.
   */
  private readonly chosen = signal<number | null>(null);
  protected readonly orderItem = computed(() => this.order()?.items?.find(({ id }) => id === this.chosen()));
  protected readonly form = createForm(new DropshipReviewFormRules());
  protected readonly readyForSubmit = signal(false);

  constructor() {
    super();
    addIcons({ arrowForward });
  }

  protected handleReload(): void {
    if (this.item()) this.run(this.record.load());
  }

  /**
   * The reset comes before the panel is raised, so what was typed for another item never shows. An
   * item without a review starts with rating null and an empty comment; one rated 4 starts with 4
   * and its own comment.
   */
  protected handleOrderItemClicked({ id, review }: DropshipOrderItem): void {
    this.form.formGroup.reset({ rating: review?.rating ?? null, comment: review?.comment ?? '' });
    this.chosen.set(id);
    this.raised.set(true);
  }

  protected handleReview({ data, status }: FormPayload<ReviewBody>): void {
    const item = this.chosen();
    // Stops a form that is invalid or still being validated, and one sent before any item was
    // chosen. null is compared strictly, so an id of 0 would still pass.
    if (status !== 'VALID' || item === null) return;
    // Runs only when the service has answered. If saving fails, the panel stays up with the text
    // in it and no success is announced.
    const saved = () => {
      this.raised.set(false);
      this.notificator.showToast({ message: 'Berhasil menyimpan ulasan kamu', cssClass: 'toast-success' });
    };
    // The item's id was read before the request, so tapping another item while the owner is being
    // found does not redirect this review.
    const review = this.activeOwner
      .find()
      .pipe(switchMap((owner) => this.reviewService.createReview(owner, this.item()!, item, data)));
    // Nothing is sent until run subscribes to the stream built above.
    this.run(review.pipe(tap(saved)));
  }

  protected handleOpenProduct(product: number): void {
    void this.navCtrl.push(Page.Dropship.Product.Detail, { product });
  }
}
