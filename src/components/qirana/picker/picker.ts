import { Component, OnInit, booleanAttribute, input } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { IonContent } from '@ionic/angular/ion-content';
import { IonList } from '@ionic/angular/ion-list';
import { IonProgressBar } from '@ionic/angular/ion-progress-bar';
import search from 'icons/search.svg';
import { type Observable, distinctUntilChanged, map, startWith, tap, zip } from 'rxjs';
import type { SearchList } from '../../../providers/lists/search-list';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { SearchInputComponent } from '../../form/search-input/search-input';
import { TranslatePipe } from '../../pipes/translate-pipe';
import { LoadFailureComponent } from '../load-failure/load-failure';
import { PageHeaderComponent } from '../page-header/page-header';
import { QiranaErrorCardComponent } from '../error-card/error-card';
import { QiranaIconComponent, addIcons } from '../icon/icon';

/** The whole of a modal in which one looks something up in a list. Its rows stand inside the element. */
@Component({
  selector: 'qirana-picker',
  imports: [
    IonContent,
    IonList,
    IonProgressBar,
    LoadFailureComponent,
    PageHeaderComponent,
    QiranaErrorCardComponent,
    QiranaIconComponent,
    ReactiveFormsModule,
    SearchInputComponent,
    TranslatePipe,
  ],
  templateUrl: './picker.html',
  styleUrl: './picker.css',
})
export class PickerComponent implements OnInit {
  private readonly run = runUntilDestroyed(this);

  readonly title = input<string>();
  readonly placeholder = input('Cari');
  /** A picker with buttons of its own in the header has no other way out. */
  readonly leave = input<'close' | 'none'>('close');
  /** Codes are typed on the number keys. */
  readonly numeric = input(false);
  /** How long the typing must rest before it is searched for, in milliseconds. */
  readonly debounce = input(200);
  /** Stands in place of the rows until something is typed. */
  readonly hint = input<string>();
  /** The hint also stands for a search that found nothing. */
  readonly quiet = input(false, { transform: booleanAttribute });
  /** Looked for first, such as the name of what was picked before. */
  readonly preset = input<Observable<string>>();
  readonly list = input.required<SearchList<unknown>>();

  protected readonly keyword = new FormControl('');

  constructor() {
    addIcons({ search });
  }

  ngOnInit(): void {
    const { valueChanges } = this.keyword;
    const preset = this.preset();
    if (preset) {
      // the field reports once when it starts, and would empty itself again before that
      const fill = zip(preset, valueChanges).pipe(tap(([text]) => this.keyword.value || this.keyword.setValue(text)));
      this.run(fill);
    }
    const keywords = valueChanges.pipe(
      startWith(...(preset ? [] : [null])),
      map(() => this.keyword.value || undefined),
      distinctUntilChanged(),
      tap((keyword) => this.search(keyword)),
    );
    this.run(keywords);
  }

  protected search(keyword?: string): void {
    this.run(this.list().search(keyword));
  }
}
