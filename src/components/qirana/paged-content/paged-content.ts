import { Component, OnDestroy, afterRenderEffect, inject, input, output, viewChild } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import type { RefresherCustomEvent } from '@ionic/core/components';
import type { PagedList } from '../../../providers/lists/paged-list';
import { SubscriberProvider } from '../../../providers/lists/subscriber-provider';
import { FurtherPagesComponent } from '../further-pages/further-pages';

/** A page's content with a paged list in it: pulling down loads the list anew. */
@Component({
  selector: 'qirana-paged-content',
  imports: [FurtherPagesComponent, IonContent, IonRefresher, IonRefresherContent],
  template: `
    <ion-content>
      @if (refreshable()) {
        <ion-refresher slot="fixed" (ionRefresh)="refresh($event)"><ion-refresher-content /></ion-refresher>
      }
      <ng-content />
      <qirana-further-pages [list]="list()" />
    </ion-content>
  `,
  styleUrl: './paged-content.css',
})
export class PagedContentComponent implements OnDestroy {
  private readonly subscriber = inject(SubscriberProvider);
  private readonly content = viewChild.required(IonContent);

  readonly list = input.required<PagedList<unknown>>();
  /** Guests have nothing to load anew. */
  readonly refreshable = input(true);
  /** Milliseconds for which the refresher shows, where the list has placeholders of its own. */
  readonly refreshTime = input<number>();
  /** For what else the page shows. */
  readonly refreshed = output();

  constructor() {
    // A list that begins anew is read from its top.
    afterRenderEffect(() => {
      if (this.list().loading()) void this.toTop();
    });
  }

  ngOnDestroy(): void {
    this.subscriber.flush(this);
  }

  protected refresh({ target }: RefresherCustomEvent): void {
    this.refreshed.emit();
    const time = this.refreshTime();
    if (time) setTimeout(() => void target.complete(), time);
    this.subscriber.subscribe(this, this.list().load(time ? undefined : target));
  }

  private async toTop(): Promise<void> {
    // None where the page has gone meanwhile.
    const scroller: HTMLElement | undefined = await this.content().getScrollElement();
    scroller?.scrollTo(0, 0);
  }
}
