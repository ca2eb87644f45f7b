import { Component, inject } from '@angular/core';
import { StandingMessages } from '../../providers/feedback/standing-messages';

/** Above the pages, which make room for it: it covers nothing that one wants to tap. */
@Component({
  selector: 'app-standing-messages',
  template: `
    @for (message of messages.shown(); track message) {
      <div class="message" [class.good]="message.isGood">
        <p>{{ message.text }}</p>
        @if (message.action; as action) {
          <button type="button" (click)="action.handler()">{{ action.text }}</button>
        }
        <button type="button" (click)="messages.close(message)">Tutup</button>
      </div>
    }
  `,
  styleUrl: './standing-messages.css',
  host: { 'aria-live': 'polite' },
})
export class StandingMessagesComponent {
  protected readonly messages = inject(StandingMessages);
}
