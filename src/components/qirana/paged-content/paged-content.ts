import {
  ChangeDetectionStrategy,
  Component,
  ElementRef,
  OnDestroy,
  afterRenderEffect,
  effect,
  inject,
  input,
  output,
  viewChild,
  viewChildren,
} from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import type { RefresherCustomEvent } from '@ionic/core/components';
import { MyLoading } from '../../../providers/feedback/my-loading';
import type { PagedList } from '../../../providers/lists/paged-list';
import { SubscriberProvider } from '../../../providers/lists/subscriber-provider';
import { ZervLoaderComponent } from '../zerv-loader-component/zerv-loader-component';

/**
 * A page's content with a paged list in it: pulling down loads the list anew. It stays some screens ahead of the user,
 * so that a flick neither meets the end nor waits while further rows are drawn.
 */
@Component({
  selector: 'qirana-paged-content',
  imports: [IonContent, IonRefresher, IonRefresherContent, ZervLoaderComponent],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    <ion-content>
      <ion-refresher slot="fixed" (ionRefresh)="refresh($event)"><ion-refresher-content /></ion-refresher>
      <ng-content />
      @if (list().items().length && list().hasMore()) {
        <div class="more" #more>
          <zerv-loader-component type="ball-clip-rotate" [class.resting]="!list().busy()" />
          <div class="ahead" #more></div>
        </div>
      }
    </ion-content>
  `,
  styleUrl: './paged-content.css',
})
export class PagedContentComponent implements OnDestroy {
  private readonly myLoading = inject(MyLoading);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly content = viewChild.required(IonContent);
  private readonly marks = viewChildren<ElementRef<HTMLElement>>('more');

  readonly list = input.required<PagedList<unknown>>();
  /** For what else the page shows. */
  readonly refreshed = output();

  constructor() {
    // Watched anew after each page, which may not reach far enough. After a failure the end itself asks again.
    effect((onCleanup) => {
      this.list().items();
      const observer = new IntersectionObserver((entries) => {
        if (entries.some(({ isIntersecting }) => isIntersecting)) this.more();
      });
      for (const { nativeElement } of this.marks()) observer.observe(nativeElement);
      onCleanup(() => observer.disconnect());
    });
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
    this.subscriber.subscribe(this, this.list().load(target));
  }

  private async toTop(): Promise<void> {
    // None where the page has gone meanwhile.
    const scroller: HTMLElement | undefined = await this.content().getScrollElement();
    scroller?.scrollTo(0, 0);
  }

  private more(): void {
    this.myLoading.spare(() => this.subscriber.subscribe(this, this.list().more()));
  }
}
