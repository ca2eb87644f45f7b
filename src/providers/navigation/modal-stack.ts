/*
 * Fills a modal with a navigation stack of its own and opens the given page as its first.
 * Providing the handle here lets that stack's controller close the modal around it.
 */
import { AfterViewInit, Component, input, viewChild } from '@angular/core';
import { ModalHandle } from './modal-handle';
import type { PageName } from './page';
import type { View } from './page-loader';
import { Stack } from './stack';

@Component({
  selector: 'app-modal-stack',
  imports: [Stack],
  providers: [ModalHandle],
  template: '<ion-nav stack />',
  host: { class: 'ion-page' },
})
export class ModalStack implements AfterViewInit {
  readonly page = input.required<PageName>();
  readonly view = input.required<View>();
  private readonly stack = viewChild.required(Stack);

  ngAfterViewInit(): void {
    // The required query has its result by now; reading it too early throws.
    void this.stack().navCtrl.open(this.page(), this.view());
  }
}
