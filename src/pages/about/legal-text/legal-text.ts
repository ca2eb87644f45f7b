import { ChangeDetectionStrategy, Component, input, signal } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { EMPTY, type Observable, Subject, catchError, startWith, switchMap } from 'rxjs';
import { SafeHtmlPipe } from '../../../components/pipes/safe-html-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';

/** A document of the service, in a modal. */
@Component({
  selector: 'app-legal-text',
  imports: [IonContent, LoadFailureComponent, PageHeaderComponent, SafeHtmlPipe],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    <qirana-page-header leave="close" [title]="title()" />
    <ion-content class="ion-padding">
      @if (failed()) {
        <qirana-load-failure what="Dokumen" (retry)="retried.next()" />
      } @else {
        <article [innerHTML]="content() | safeHtml"></article>
      }
    </ion-content>
  `,
  host: { style: 'display: contents' },
})
export class LegalTextComponent {
  readonly title = input.required<string>();
  readonly document = input.required<Observable<string>>();

  protected readonly failed = signal(false);
  protected readonly retried = new Subject<void>();
  protected readonly content = toSignal(
    toObservable(this.document).pipe(
      switchMap((document) =>
        this.retried.pipe(
          startWith(undefined),
          switchMap(() => this.load(document)),
        ),
      ),
    ),
  );

  private load(document: Observable<string>): Observable<string> {
    this.failed.set(false);
    return document.pipe(
      catchError(() => {
        this.failed.set(true);
        return EMPTY;
      }),
    );
  }
}
