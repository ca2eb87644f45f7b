import { Component, ElementRef, afterRenderEffect, input, viewChild } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import type { EnumOption } from '../../../models/base/enum-option';
import { isStill } from '../../../platform/platform';
import type { FilteredList } from '../../../providers/lists/filtered-list';
import { SearchInputComponent } from '../../form/search-input/search-input';
import { QiranaTabIndicatorComponent } from '../tab/tab-indicator';

/** The search field and the tabs of a `FilteredList`, to stand `below` the page's bar. Either can be left out. */
@Component({
  selector: 'qirana-list-filter',
  imports: [QiranaTabIndicatorComponent, ReactiveFormsModule, SearchInputComponent],
  template: `
    @if (placeholder(); as text) {
      <search-input [placeholder]="text" [formControl]="list().keyword" />
    }
    @if (tabs(); as options) {
      <div class="tabs" #strip>
        <qirana-tab-indicator class="primary" [active]="list().filter() === undefined" (clicked)="choose()">
          Semua
        </qirana-tab-indicator>
        @for (tab of options; track tab.id) {
          <qirana-tab-indicator class="primary" [active]="list().filter() === tab.id" (clicked)="choose(tab.id)">
            {{ tab.text }}
          </qirana-tab-indicator>
        }
      </div>
    }
  `,
  styles: `
    :host {
      display: block;
      background: var(--ion-background-color);
    }
    search-input {
      padding: var(--space-2) var(--space-4) var(--space-3);
    }
    .tabs {
      display: flex;
      overflow-x: auto;
      padding: 0 var(--space-2);
      scrollbar-width: none;
    }
  `,
})
export class ListFilterComponent {
  private readonly strip = viewChild<ElementRef<HTMLElement>>('strip');

  readonly list = input.required<FilteredList<unknown, unknown>>();
  /** What can be searched for; without it there is no search field. */
  readonly placeholder = input<string>();
  /** "Semua" stands before them. */
  readonly tabs = input<readonly EnumOption[]>();

  constructor() {
    // The page can choose a tab by itself, also one beyond the edge of the screen.
    afterRenderEffect(() => {
      this.list().filter();
      const strip = this.strip()?.nativeElement;
      const tab = strip?.querySelector<HTMLElement>('.active');
      if (!strip || !tab) return;
      const left = tab.offsetLeft - (strip.clientWidth - tab.offsetWidth) / 2;
      strip.scrollTo({ left, behavior: isStill ? 'instant' : 'smooth' });
    });
  }

  /** Also the tab in sight is read from its top, once it is tapped. */
  protected choose(tab?: unknown): void {
    this.list().forget();
    this.list().choose(tab);
  }
}
