import { Component, afterRenderEffect, input, output, viewChild } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import type { PagedList } from '../../../providers/lists/paged-list';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { FurtherPagesComponent } from '../further-pages/further-pages';
import { RefresherComponent } from '../refresher/refresher';

/** A page's content with a paged list in it: pulling down loads the list anew. */
@Component({
  selector: 'qirana-paged-content',
  imports: [FurtherPagesComponent, IonContent, RefresherComponent],
  template: `
    <ion-content>
      @if (refreshable()) {
        <qirana-refresher (pulled)="refresh()" />
      }
      <ng-content />
      @if (rowHeight() && list().loading() && !list().items().length) {
        @for (row of [1, 2, 3, 4, 5]; track row) {
          <div class="placeholder" [style.height.px]="rowHeight()"></div>
        }
      }
      <qirana-further-pages [list]="list()" />
    </ion-content>
  `,
  styleUrl: './paged-content.css',
})
export class PagedContentComponent {
  private readonly run = runUntilDestroyed(this);
  private readonly content = viewChild.required(IonContent);

  readonly list = input.required<PagedList<unknown>>();
  /** Guests have nothing to load anew. */
  readonly refreshable = input(true);
  /** Of the grey ones that stand where the first rows come, for a page without its own. */
  readonly rowHeight = input<number>();
  /** For what else the page shows. */
  readonly refreshed = output();

  constructor() {
    // Another list is read from its top.
    afterRenderEffect(() => {
      if (this.list().loading() && !this.list().items().length) void this.toTop();
    });
  }

  protected refresh(): void {
    this.refreshed.emit();
    this.run(this.list().load());
  }

  private async toTop(): Promise<void> {
    // None where the page has gone meanwhile.
    const scroller: HTMLElement | undefined = await this.content().getScrollElement();
    scroller?.scrollTo(0, 0);
  }
}
