import { Component, ElementRef, inject } from '@angular/core';
import { StandingMessages } from '../../providers/feedback/standing-messages';
import { DOUBLE_TAP, TapGuard } from '../../providers/feedback/tap-guard';

/** Above the pages, which make room for it: it covers nothing that one wants to tap. */
@Component({
  selector: 'app-standing-messages',
  template: `
    @for (message of messages.shown(); track message) {
      <div class="message" [class.good]="message.isGood">
        <p>{{ message.text }}</p>
        @if (message.action; as action) {
          <button type="button" (click)="tap(action.handler)">{{ action.text }}</button>
        }
        <button type="button" (click)="tap(() => messages.close(message))">Tutup</button>
      </div>
    }
  `,
  styleUrl: './standing-messages.css',
  host: { 'aria-live': 'polite' },
})
export class StandingMessagesComponent {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly tapGuard = inject(TapGuard);
  protected readonly messages = inject(StandingMessages);

  /** The second half of a double tap would meet what moves into its place. */
  protected tap(act: () => void): void {
    setTimeout(this.tapGuard.shut([this.host, ...this.tapGuard.everything]), DOUBLE_TAP);
    act();
  }
}
