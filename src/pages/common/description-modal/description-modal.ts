/*
 * Shows a title, a date and an HTML body that the opener passes in; it loads nothing and gives
 * nothing back. The title loses its tags in a pipe, while the body is bound as innerHTML and so
 * goes through Angular's sanitizer, which drops scripts and inline styles.
 */
import { Component, computed, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { LocalizedDatePipe } from '../../../components/pipes/localized-date-pipe';
import { StripHtmlPipe } from '../../../components/pipes/strip-html-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { DateHelper } from '../../../models/base/date-helper';

/** A long description, read in full. */
@Component({
  selector: 'page-description-modal',
  imports: [IonContent, LocalizedDatePipe, PageHeaderComponent, StripHtmlPipe, TranslatePipe],
  template: `
    <qirana-page-header leave="close" [title]="'description-modal.title' | translate" />
    <ion-content class="ion-padding">
      <h1>{{ title() | stripHtml }}</h1>
      <p class="text-small text-muted">{{ day() | localizedDate: 'mediumDate' : 'id' }}</p>
      <article [innerHTML]="content()"></article>
    </ion-content>
  `,
  styles: `
    h1 {
      overflow-wrap: anywhere;
    }
  `,
})
export default class DescriptionModalPage {
  /** HTML. */
  readonly content = input<string | null>();
  readonly title = input<string | null>();
  readonly date = input<string | Date | null>();

  /**
   * Takes a string, a Date or nothing, and runs again only when the date input changes, because a
   * computed value is remembered between renderings.
   */
  protected readonly day = computed(() => DateHelper.iosDate(this.date()));
}
