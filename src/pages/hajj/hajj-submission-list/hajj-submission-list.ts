/*
 * Lists the customer's financing submissions with a status filter, a keyword and paging, and opens
 * one of them or the start of a new one. The list asks for its pages through a callback that first
 * finds the customer and then that customer's submissions. Following the list is tied to entering
 * and leaving the page rather than to its creation, and happens only with a token.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import add from 'icons/add.svg';
import { mergeMap, of } from 'rxjs';
import { IosDatePipe } from '../../../components/pipes/ios-date-pipe';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { CustomerListComponent } from '../../../components/qirana/customer-list/customer-list';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { RecordCardComponent } from '../../../components/qirana/record-card/record-card';
import { emptyPage } from '../../../models/base/pagination';
import type { ApplicantFinancing } from '../../../models/hajj/applicant-financing';
import { type HajjSubmissionStatus, hajjSubmissionStatuses } from '../../../models/hajj/hajj-submission-status';
import { HajjFinancingService } from '../../../providers/hajj/hajj-financing-service';
import { FilteredList } from '../../../providers/lists/filtered-list';
import { SubscriberProvider, runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { MyStorage } from '../../../providers/storage/my-storage';
import { UmrohService } from '../../../providers/umroh/umroh-service';
import { SubmissionBadgeComponent } from '../submission-badge/submission-badge';
import { SubmissionFactsComponent } from '../submission-facts/submission-facts';

/** The customer's submissions for hajj financing. */
@Component({
  selector: 'app-hajj-submission-list-page',
  imports: [
    CustomerListComponent,
    IonButton,
    IosDatePipe,
    MoneyPipe,
    QiranaIconComponent,
    RecordCardComponent,
    SubmissionBadgeComponent,
    SubmissionFactsComponent,
  ],
  templateUrl: './hajj-submission-list.html',
  styles: `
    small {
      display: block;
      color: var(--ion-color-light-dark);
    }
  `,
})
export default class HajjSubmissionListPage {
  private readonly financingService = inject(HajjFinancingService);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly umrohService = inject(UmrohService);

  protected readonly page = Page.Umroh.HajjSubmissionList;
  protected readonly statusSubmission = hajjSubmissionStatuses;
  /**
   * Has no value until the storage emits a user, so the template has to cope with undefined.
   */
  protected readonly user = toSignal(this.myStorage.userChanged$);
  /**
   * Turns the list's filter, keyword and page into one request. When no customer is known, an
   * empty page is answered without asking the financing service.
   */
  protected readonly submissions = new FilteredList<ApplicantFinancing, HajjSubmissionStatus>(
    ({ filter, keyword, page }) => {
      // Filter and page are left out when they are empty rather than sent as such. A filter with
      // page 2 gives 'status[]', keyword, limit 10 and page 2; no filter and no page leaves
      // keyword and limit.
      const query = { ...(filter && { 'status[]': filter }), keyword, limit: 10, ...(page && { page }) };
      return this.umrohService
        .knownCustomer()
        .pipe(
          mergeMap((found) =>
            found ? this.financingService.listApplicantFinancingByUser(found.user_id, query, true) : of(emptyPage),
          ),
        );
    },
  );

  constructor() {
    addIcons({ add });
  }

  /**
   * Ionic keeps this page alive beneath a pushed one, so this runs on each return too, and a
   * submission changed on the detail page can be fetched again. The flush comes first, so that it
   * does not hit the subscription made below.
   */
  ionViewWillEnter(): void {
    this.subscriber.flush(this);
    this.submissions.choose();
    // Without a token nobody is signed in, and nothing is requested.
    if (this.myStorage.token) this.run(this.submissions.follow());
  }

  ionViewWillLeave(): void {
    // Pushing another page does not destroy this one, so waiting for its destruction would not be
    // enough here.
    this.subscriber.flush(this);
  }

  protected showCreateSubmission(): void {
    void this.navCtrl.push(Page.Umroh.HajjBeforeCreateSubmission);
  }

  /**
   * The detail page needs only the id from this record and loads the submission itself.
   */
  protected openDetailSubmission(submission: ApplicantFinancing): void {
    void this.navCtrl.push(Page.Umroh.HajjSubmissionDetail, { submission });
  }
}
