/*
 * Loads a text from the observable it is given and shows it as HTML, with a placeholder while
 * waiting and a retry after a failure. `text` holds the state that the template reads; `load`
 * fills it, at the start as well as on a retry.
 */
import { Component, OnInit, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import type { Observable } from 'rxjs';
import { SafeHtmlPipe } from '../../../components/pipes/safe-html-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';

/** A document of the service, in a modal. */
@Component({
  selector: 'app-legal-text',
  imports: [IonContent, LoadFailureComponent, PageHeaderComponent, SafeHtmlPipe],
  template: `
    <qirana-page-header leave="close" [title]="title()" />
    <ion-content class="ion-padding">
      @if (text.value(); as html) {
        <article [innerHTML]="html | safeHtml"></article>
      } @else if (text.failed()) {
        <qirana-load-failure what="Dokumen" (retry)="load()" />
      } @else {
        <div class="placeholder"></div>
      }
    </ion-content>
  `,
  styles: `
    .placeholder {
      height: 60vh;
      border-radius: var(--radius-lg);
    }
  `,
  host: { style: 'display: contents' },
})
export class LegalTextComponent implements OnInit {
  private readonly run = runUntilDestroyed(this);

  readonly title = input.required<string>();
  readonly document = input.required<Observable<string>>();

  /**
   * The function puts off reading `document()` until a load. A required input has no value during
   * construction, and reading it there would throw; that is also why the first load waits for
   * `ngOnInit`.
   */
  protected readonly text = new LoadedRecord(() => this.document());

  ngOnInit(): void {
    this.load();
  }

  protected load(): void {
    this.run(this.text.load());
  }
}
