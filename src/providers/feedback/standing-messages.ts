import { Injectable, signal } from '@angular/core';

export interface StandingMessage {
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

  /** What it returns takes the message away. */
  show(message: StandingMessage): () => void {
    this.messages.update((messages) => [...messages, message]);
    return () => this.remove(message);
  }

  close(message: StandingMessage): void {
    this.remove(message);
    message.onClose?.();
  }

  clear(): void {
    this.messages.set([]);
  }

  private remove(message: StandingMessage): void {
    this.messages.update((messages) => messages.filter((shown) => shown !== message));
  }
}
