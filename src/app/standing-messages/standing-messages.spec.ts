/*
 * Clicks the first button on the page twice and expects the first of two messages to be gone and
 * the second still shown.
 */
import { TestBed } from '@angular/core/testing';
import { StandingMessages } from '../../providers/feedback/standing-messages';
import { StandingMessagesComponent } from './standing-messages';

it('closes one message with a double tap, and not the next that moves into its place', async () => {
  const messages = TestBed.inject(StandingMessages);
  for (const text of ['Satu', 'Dua']) messages.show({ about: text, text });
  const view = TestBed.createComponent(StandingMessagesComponent);
  document.body.append(view.nativeElement as HTMLElement);
  for (let tap = 0; tap < 2; tap++) {
    // The view has to catch up first, so that the second click meets the button of `Dua`.
    await view.whenStable();
    (view.nativeElement as HTMLElement).querySelector('button')!.click();
  }
  expect(messages.shown()).toMatchObject([{ text: 'Dua' }]);
});
