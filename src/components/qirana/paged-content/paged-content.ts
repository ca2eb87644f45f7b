import { ChangeDetectionStrategy, Component, OnDestroy, inject, input, output } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInfiniteScroll } from '@ionic/angular/ion-infinite-scroll';
import { IonInfiniteScrollContent } from '@ionic/angular/ion-infinite-scroll-content';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import type { InfiniteScrollCustomEvent, RefresherCustomEvent } from '@ionic/core/components';
import type { PagedList } from '../../../providers/paged-list';
import { SubscriberProvider } from '../../../providers/subscriber-provider';

/** A page's content with a paged list in it: pulling down loads the list anew, scrolling to its end loads more. */
@Component({
  selector: 'qirana-paged-content',
  imports: [IonContent, IonInfiniteScroll, IonInfiniteScrollContent, IonRefresher, IonRefresherContent],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    <ion-content>
      <ion-refresher slot="fixed" (ionRefresh)="refresh($event)"><ion-refresher-content /></ion-refresher>
      <ng-content />
      @if (list().items().length && list().hasMore()) {
        <ion-infinite-scroll threshold="600px" (ionInfinite)="more($event)">
          <ion-infinite-scroll-content />
        </ion-infinite-scroll>
      }
    </ion-content>
  `,
  styles: `
    :host {
      display: contents;
    }
    ion-content {
      --background: var(--ground, var(--page));
      isolation: isolate;
      background: var(--ground, var(--page)); /* shows above the content while that is pulled down */
    }
  `,
})
export class PagedContentComponent implements OnDestroy {
  private readonly subscriber = inject(SubscriberProvider);

  readonly list = input.required<PagedList<unknown>>();
  /** For what else the page shows. */
  readonly refreshed = output();

  ngOnDestroy(): void {
    this.subscriber.flush(this);
  }

  protected refresh({ target }: RefresherCustomEvent): void {
    this.refreshed.emit();
    this.subscriber.subscribe(this, this.list().load(target));
  }

  protected more({ target }: InfiniteScrollCustomEvent): void {
    this.subscriber.subscribe(this, this.list().more(target));
  }
}
