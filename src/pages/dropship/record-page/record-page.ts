/*
 * Lays out a page of records around rows that the parent projects: a bar with an add button and a
 * filter, and below it one of four states. Rows come first, so a list that still holds some keeps
 * showing them even after a failure. Without rows, or while `unusable` is set, the page shows the
 * failure, then the skeleton while loading, and last the text for an empty list. The filter, the
 * content and the retry all work on the same `list`.
 */
import { Component, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import add from 'icons/add.svg';
import { ListFilterComponent } from '../../../components/qirana/list-filter/list-filter';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PagedContentComponent } from '../../../components/qirana/paged-content/paged-content';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import type { FilteredList } from '../../../providers/lists/filtered-list';
import { RecordRowComponent } from '../record-row/record-row';

/** The whole of a page that is a searched list of the reseller's records, whose rows stand inside the element. */
@Component({
  selector: 'dropship-record-page',
  imports: [
    IonButton,
    IonCard,
    ListFilterComponent,
    LoadFailureComponent,
    PageHeaderComponent,
    PagedContentComponent,
    QiranaErrorCardComponent,
    QiranaIconComponent,
    RecordRowComponent,
  ],
  template: `
    <qirana-page-header [title]="title()">
      <ion-button [attr.aria-label]="add()" (click)="added.emit()">
        <qirana-icon slot="icon-only" name="add" />
      </ion-button>
      <qirana-list-filter below [placeholder]="search()" [list]="list()" />
    </qirana-page-header>
    <qirana-paged-content [list]="list()">
      @if (list().items().length && !unusable()) {
        <ion-card><ng-content /></ion-card>
      } @else if (list().failed()) {
        <qirana-load-failure [what]="title()" (retry)="list().choose()" />
      } @else if (list().loading()) {
        <ion-card>
          @for (row of skeleton; track $index) {
            <dropship-record-row />
          }
        </ion-card>
      } @else {
        <qirana-error-card img="assets/images/no-record.png">
          <p>{{ empty() }}</p>
        </qirana-error-card>
      }
    </qirana-paged-content>
  `,
  host: { style: 'display: contents' },
})
export class RecordPageComponent {
  /**
   * Also names what couldn't be loaded in the failure notice, so it has to read well in both
   * places.
   */
  readonly title = input.required<string>();
  /** What the button in the bar does. */
  readonly add = input.required<string>();
  readonly search = input.required<string>();
  /**
   * Must be the list whose rows the parent projects, or the state shown here wouldn't match them.
   * The records are typed as unknown because this component only counts them.
   */
  readonly list = input.required<FilteredList<unknown, unknown>>();
  /** Told where there is no record. */
  readonly empty = input.required<string>();
  /** The records are of no use yet, and are treated as if there were none. */
  readonly unusable = input(false);
  readonly added = output();

  /**
   * Eight empty slots; each reads as undefined, which is why the template tracks them by index.
   */
  protected readonly skeleton = Array(8);

  constructor() {
    // `add` is the imported icon here, not the input of the same name, which would be `this.add`.
    // The constructor runs before the first rendering, so the name is registered by the time the
    // template uses it.
    addIcons({ add });
  }
}
