/*
 * Loads all borrowers, lets the user search and tick them, and closes with the ticked ones. The
 * first page tells how many there are; the rest are fetched side by side and added to one growing
 * list as they arrive. Searching only filters that list, while the ticks are kept apart by id, so
 * a row hidden by the search keeps its tick. The result is put together from the whole list when
 * the modal is dismissed.
 */
import { Component, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import {
  EMPTY,
  catchError,
  concat,
  defer,
  map,
  merge,
  mergeMap,
  of,
  range,
  scan,
  shareReplay,
  tap,
  throwError,
} from 'rxjs';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PickerComponent } from '../../../components/qirana/picker/picker';
import { SearchList } from '../../../providers/lists/search-list';
import { Ticks } from '../../../providers/lists/ticks';
import { NavController } from '../../../providers/navigation/nav-controller';
import { type Borrower, BorrowerService } from '../../../providers/partners/borrower-service';

/** Lets the user tick any number of borrowers, and hands them back when they are applied. */
@Component({
  selector: 'page-borrower-search-modal',
  imports: [IonButton, IonFooter, IonToolbar, PickerComponent, TranslatePipe],
  template: `
    <qirana-picker [title]="'borrower-search-modal.title' | translate" [list]="found" leave="none">
      <ion-button (click)="ticked.clear()">{{ 'catalog-filter.reset' | translate }}</ion-button>
      <ion-button (click)="dismiss()">{{ 'catalog-filter.close' | translate }}</ion-button>
      <div class="choices" role="listitem">
        @for (borrower of found.items(); track borrower.id) {
          <label>
            {{ borrower.name }}
            <input type="checkbox" [checked]="ticked.has(borrower.id)" (change)="ticked.toggle(borrower.id)" />
          </label>
        }
      </div>
    </qirana-picker>
    <ion-footer>
      <ion-toolbar>
        <ion-button expand="block" (click)="dismiss(true)">{{ 'catalog-filter.apply' | translate }}</ion-button>
      </ion-toolbar>
    </ion-footer>
  `,
})
export default class BorrowerSearchModalPage {
  private readonly borrowerService = inject(BorrowerService);
  private readonly navCtrl = inject(NavController);

  /** Those chosen before. */
  readonly partners = input<Pick<Borrower, 'id'>[]>();

  /**
   * Holds ids only, and so outlives each change of the rows shown.
   */
  protected readonly ticked = new Ticks();
  /**
   * All borrowers that have arrived so far, unfiltered; dismiss() chooses from these.
   */
  private borrowers: Borrower[] = [];
  /** Every borrower, page after page. They are fetched once, whatever is searched meanwhile. */
  private readonly loaded = defer(() => this.borrowerService.allBorrowers()).pipe(
    mergeMap(({ data, pagination: { pages = 1 } }) => {
      // Remembers a failed page until the others are through. It is read inside defer(), that is
      // after the merge has completed; read any earlier it would still be empty.
      let failure: unknown;
      // The first page is already there, so with 3 pages this counts from 2 and asks for 2 and 3.
      // With 1 page, or 0, the count is 0 and nothing more is asked. The pages may answer in any
      // order, and the list keeps the order of arrival.
      const further = range(2, Math.max(0, pages - 1)).pipe(
        mergeMap((page) =>
          this.borrowerService.allBorrowers(page).pipe(catchError((lost) => ((failure = lost), EMPTY))),
        ),
        map((result) => result.data),
      );
      // without a page that fails the others can still be chosen from
      return concat(
        merge(of(data), further),
        defer(() => (failure ? throwError(() => failure) : EMPTY)),
      );
    }),
    tap((arrived) => this.mapBorrowers(arrived)),
    scan((all, arrived) => [...all, ...arrived]),
    tap((all) => (this.borrowers = all)),
    shareReplay(1),
  );
  /**
   * Each search filters the same shared list, so typing sends no requests for borrowers. Case does
   * not matter, and an empty keyword matches every name.
   */
  protected readonly found = new SearchList((keyword = '') =>
    this.loaded.pipe(map((all) => all.filter(({ name }) => name.toLowerCase().includes(keyword.toLowerCase())))),
  );

  protected dismiss(apply = false): void {
    // Filtered from the full list and not from the rows found, so ticks outside the current search
    // count too. Closing without applying hands back undefined, whereas applying with nothing
    // ticked hands back an empty array; the opener can tell the two apart.
    const chosen = this.borrowers.filter(({ id }) => this.ticked.has(id));
    void this.navCtrl.dismiss(apply ? chosen : undefined);
  }

  /** Rows come in ticked when they were chosen before; what the user changed since stays. */
  private mapBorrowers(arrived: Borrower[]): void {
    // Gets only the page that has just arrived, never the list so far. Were earlier pages passed
    // in again, a borrower the user has unticked would be ticked once more. Without partners
    // chosen before, nothing is added.
    const chosen = this.partners()?.map(({ id }) => id);
    this.ticked.add(arrived.map(({ id }) => id).filter((id) => chosen?.includes(id)));
  }
}
