import { CUSTOM_ELEMENTS_SCHEMA, Component, afterNextRender, effect, inject, output, signal } from '@angular/core';
import type { RefresherCustomEvent } from '@ionic/core/components';
import { MyLoading } from '../../../providers/feedback/my-loading';
import { PageParts } from '../../../providers/lists/page-parts';
import { whenIdle } from '../../../providers/navigation/when-idle';
import { OutdatedNoticeComponent } from '../outdated-notice/outdated-notice';

async function defineRefresher(): Promise<void> {
  const files = await Promise.all([
    import('@ionic/core/components/ion-refresher.js'),
    import('@ionic/core/components/ion-refresher-content.js'),
  ]);
  for (const { defineCustomElement } of files) defineCustomElement();
}

/**
 * Stands in a page's `ion-content`, which can then be pulled down to load the page anew. The spinner stays until all is
 * there. What can't be loaded anew stays as it was, and the notice tells that.
 */
@Component({
  selector: 'qirana-refresher',
  imports: [OutdatedNoticeComponent],
  template: `
    <ion-refresher slot="fixed" (ionRefresh)="pull($event)"><ion-refresher-content /></ion-refresher>
    <qirana-outdated-notice (retry)="pulled.emit()" />
  `,
  schemas: [CUSTOM_ELEMENTS_SCHEMA], // the file of Ionic's refresher comes when nothing else is to do
  host: { slot: 'fixed', style: 'display: contents' },
})
export class RefresherComponent {
  private readonly myLoading = inject(MyLoading);
  private readonly parts = inject(PageParts);
  private readonly pulling = signal<HTMLIonRefresherElement | null>(null);

  readonly pulled = output();

  constructor() {
    // a file that is lost with the line is fetched for the next page
    afterNextRender(() => whenIdle(() => void defineRefresher().catch(() => undefined)));
    effect(() => {
      if (!this.pulling() || this.parts.loading.any()) return;
      void this.pulling()!.complete();
      this.pulling.set(null);
    });
  }

  protected pull({ target }: RefresherCustomEvent): void {
    this.myLoading.spare(() => this.pulled.emit()); // the spinner tells that the page loads
    this.pulling.set(target);
  }
}
