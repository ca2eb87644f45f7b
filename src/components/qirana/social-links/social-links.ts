import { Component, computed, input } from '@angular/core';
import { settings } from '../../../environment/settings';
import { BrowserLinkDirective } from '../../directives/browser-link-directive';

/** Where else the platform can be reached: its chat and its photos. Further ways stand inside the element. */
@Component({
  selector: 'qirana-social-links',
  imports: [BrowserLinkDirective],
  template: `
    <button type="button" target="_system" [url]="chat()">
      <img src="assets/images/icon/whatsapp.svg" alt="wa" width="32" height="32" />
    </button>
    <button type="button" target="_system" [url]="photos">
      <img src="assets/images/icon/instagram.png" alt="ig" width="32" height="32" />
    </button>
    <ng-content />
  `,
  styles: `
    :host {
      display: flex;
      justify-content: center;
      gap: var(--space-4);
    }
    :host ::ng-deep button {
      display: grid;
      place-items: center;
      width: 48px;
      height: 48px;
      padding: 0;
      border-radius: 50%;
      color: var(--ion-color-primary-text);
      font-size: 2rem;
    }
  `,
})
export class SocialLinksComponent {
  /** Who answers in the chat. */
  readonly chatNumber = input(settings.chatNumber);
  /** What the chat begins with, as an address takes it. */
  readonly greeting = input('');

  protected readonly chat = computed(() => {
    const address = `https://api.whatsapp.com/send?phone=${this.chatNumber()}`;
    return this.greeting() ? `${address}&text=${this.greeting()}` : address;
  });
  protected readonly photos = settings.photoAccountUrl;
}
