import { Component, ElementRef, effect, inject, input, viewChildren } from '@angular/core';
import { MyLoading } from '../../../providers/feedback/my-loading';
import type { PagedList } from '../../../providers/lists/paged-list';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ZervLoaderComponent } from '../zerv-loader-component/zerv-loader-component';

/**
 * Stands below the rows of a paged list and loads what follows. It stays some screens ahead of the user, so that a
 * flick neither meets the end nor waits while further rows are drawn.
 */
@Component({
  selector: 'qirana-further-pages',
  imports: [ZervLoaderComponent],
  template: `
    @if (list().items().length && list().hasMore()) {
      <div class="more" #end>
        @if (list().interrupted()) {
          <button type="button" (click)="more()">Data selanjutnya tidak dapat dimuat. <b>Coba Lagi</b></button>
        } @else {
          <zerv-loader-component type="ball-clip-rotate" [class.resting]="!list().busy()" />
        }
        <div class="ahead" #end></div>
      </div>
    }
  `,
  styleUrl: './further-pages.css',
})
export class FurtherPagesComponent {
  private readonly myLoading = inject(MyLoading);
  private readonly run = runUntilDestroyed(this);
  private readonly marks = viewChildren<ElementRef<HTMLElement>>('end');

  readonly list = input.required<PagedList<unknown>>();

  constructor() {
    // Watched anew after each page, which may not reach far enough, and after a refresh, during which nothing follows.
    // After a failure it asks again when the end comes back into sight.
    effect((onCleanup) => {
      this.list().items();
      this.list().loading();
      const observer = new IntersectionObserver((entries) => {
        if (entries.some(({ isIntersecting }) => isIntersecting)) this.more();
      });
      for (const { nativeElement } of this.marks()) observer.observe(nativeElement);
      onCleanup(() => observer.disconnect());
    });
  }

  protected more(): void {
    this.myLoading.spare(() => this.run(this.list().more()));
  }
}
