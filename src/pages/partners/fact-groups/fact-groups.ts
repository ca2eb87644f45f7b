/*
 * Draws groups of labelled facts as sections with one row per fact. The caller prepares the data
 * and the component only chooses how to show it: for each fact the first value present in the
 * order link, money, date, badge decides the form, and plain text is what remains. It drops no
 * rows itself, so a fact without any value shows its label beside an empty cell.
 */
import { Component, input } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { BrowserLinkDirective } from '../../../components/directives/browser-link-directive';
import type { Digits } from '../../../components/pipes/format-number';
import { LocalizedDatePipe } from '../../../components/pipes/localized-date-pipe';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { SectionComponent } from '../../../components/qirana/section/section';
import type { Money } from '../../../models/base/money';

/** One row, with one kind of value. */
export interface Fact {
  /**
   * Also identifies the row within its group, so no two facts of a group should share a label.
   */
  label: string;
  /**
   * Used when the fact has no other value. A 0 is shown as 0 here.
   */
  text?: string | number | null;
  /**
   * Wins over a date, a badge or a text, but gives way to a link.
   */
  money?: Money;
  /** Of the amount. */
  digits?: Digits;
  /**
   * Shown as a medium date in Indonesian format.
   */
  date?: Date | string | null;
  /** A tap opens it. */
  link?: string | null;
  /**
   * Shown only if link, money and date are all missing.
   */
  badge?: string;
}

/**
 * Groups are told apart by their position, so headings may repeat or be empty.
 */
export interface FactGroup {
  heading: string;
  note?: string;
  /**
   * With no facts the section keeps its heading but is not drawn as a card.
   */
  facts: Fact[];
}

/** What is known of a partner, row by row. */
@Component({
  selector: 'partner-fact-groups',
  imports: [BrowserLinkDirective, IonBadge, LocalizedDatePipe, MoneyPipe, SectionComponent],
  template: `
    @for (group of groups(); track $index) {
      <qirana-section [heading]="group.heading" [note]="group.note" [card]="group.facts.length > 0">
        <dl class="facts">
          @for (fact of group.facts; track fact.label) {
            <div>
              <dt>{{ fact.label }}</dt>
              <dd>
                @if (fact.link) {
                  <button type="button" class="link" target="_system" [url]="fact.link">{{ fact.link }}</button>
                } @else if (fact.money) {
                  {{ fact.money | money: fact.digits }}
                } @else if (fact.date) {
                  {{ fact.date | localizedDate: 'mediumDate' : 'id' }}
                } @else if (fact.badge) {
                  <ion-badge>{{ fact.badge }}</ion-badge>
                } @else {
                  {{ fact.text }}
                }
              </dd>
            </div>
          }
        </dl>
      </qirana-section>
    }
  `,
  styles: `
    :host {
      display: block;
      padding-top: var(--space-5);
    }
    /* The whole row can be tapped. */
    div {
      position: relative;
    }
    .link::after {
      position: absolute;
      inset: 0;
      content: '';
    }
  `,
})
export class FactGroupsComponent {
  /**
   * Required; an empty array draws nothing.
   */
  readonly groups = input.required<FactGroup[]>();
}
