import { Injectable, signal } from '@angular/core';

export interface StandingMessage {
  /** The latest about something takes the place of the one before. */
  about: string;
  text: string;
  /** It tells of a success. */
  isGood?: boolean;
  /** What can be done about it. */
  action?: { text: string; handler: () => void };
  /** The user has closed it. */
  onClose?: () => void;
}

/** What stays until it was read or isn't true any more. It stands above the pages, and takes its room from them. */
@Injectable({ providedIn: 'root' })
export class StandingMessages {
  private readonly messages = signal<readonly StandingMessage[]>([]);
  readonly shown = this.messages.asReadonly();

  show(message: StandingMessage): void {
    this.remove(message.about);
    this.messages.update((messages) => [...messages, message]);
  }

  close(message: StandingMessage): void {
    this.messages.update((messages) => messages.filter((shown) => shown !== message));
    message.onClose?.();
  }

  remove(about: string): void {
    this.messages.update((messages) => messages.filter((shown) => shown.about !== about));
  }

  clear(): void {
    this.messages.set([]);
  }
}
