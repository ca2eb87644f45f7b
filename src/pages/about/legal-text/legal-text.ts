import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { EMPTY, type Observable, catchError, switchMap } from 'rxjs';
import { SafeHtmlPipe } from '../../../components/pipes/safe-html-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';

/** A document of the service, in a modal. */
@Component({
  selector: 'app-legal-text',
  imports: [IonContent, PageHeaderComponent, SafeHtmlPipe],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    <qirana-page-header leave="close" [title]="title()" />
    <ion-content class="ion-padding"><article [innerHTML]="content() | safeHtml"></article></ion-content>
  `,
  host: { style: 'display: contents' },
})
export class LegalTextComponent {
  readonly title = input.required<string>();
  readonly document = input.required<Observable<string>>();

  protected readonly content = toSignal(
    toObservable(this.document).pipe(switchMap((document) => document.pipe(catchError(() => EMPTY)))),
  );
}
