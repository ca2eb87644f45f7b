import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import type { EnumOption } from '../../../models/base/enum-option';
import type { FilteredList } from '../../../providers/lists/filtered-list';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page, type PageName } from '../../../providers/navigation/page';
import { MyStorage } from '../../../providers/storage/my-storage';
import { ListFilterComponent } from '../list-filter/list-filter';
import { LoadFailureComponent } from '../load-failure/load-failure';
import { PageHeaderComponent } from '../page-header/page-header';
import { PagedContentComponent } from '../paged-content/paged-content';
import { QiranaErrorCardComponent } from '../error-card/error-card';

/**
 * The whole of a page on which people follow up what they have ordered or applied for; a guest is asked to sign in.
 * The rows stand inside the element, as does a button for the bar.
 */
@Component({
  selector: 'qirana-customer-list',
  imports: [
    IonButton,
    ListFilterComponent,
    LoadFailureComponent,
    PageHeaderComponent,
    PagedContentComponent,
    QiranaErrorCardComponent,
  ],
  templateUrl: './customer-list.html',
  styles: `
    :host {
      display: contents;
    }
  `,
})
export class CustomerListComponent {
  private readonly navCtrl = inject(NavController);
  private readonly user = toSignal(inject(MyStorage).userChanged$);

  readonly title = input.required<string>();
  /** Of the search field. */
  readonly placeholder = input.required<string>();
  readonly tabs = input.required<readonly EnumOption[]>();
  readonly list = input.required<FilteredList<unknown, unknown>>();
  readonly empty = input.required<string>();
  /** What a guest reads. */
  readonly invitation = input.required<string>();
  /** The page that a sign-in leads back to. */
  readonly page = input.required<PageName>();

  protected readonly signedIn = computed(() => !!this.user()?.name);

  protected notLogin(): void {
    void this.navCtrl.swap(Page.BeforeLogin, { payload: { page: this.page() }, full: true });
  }
}
