/*
 * Opens a tutorial once and keeps that fact in the key-value store. Reading starts on
 * construction; wait for `ready()` before trusting the flag, which is false until then.
 */
import { Injectable, inject } from '@angular/core';
import { ReplaySubject } from 'rxjs';
import { KeyValueStore } from '../../platform/key-value-store';
import { ModalRegistry } from './modal-registry';
import { Page } from './page';

type Tutorial = keyof typeof Page.Tutorial;

const KEY = 'tutorialGettingStarted';

/** Remembers which tutorials were opened, beside the enciphered state. */
@Injectable({ providedIn: 'root' })
export class TutorialProvider {
  private readonly store = inject(KeyValueStore);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly changed = new ReplaySubject<boolean>(1);
  private flag = false;

  readonly tutorialGettingStartedChanged$ = this.changed.asObservable();
  /**
   * Stays below `store`, which `restore` uses at once.
   */
  private readonly restored = this.restore();

  ready(): Promise<void> {
    return this.restored;
  }

  get tutorialGettingStarted(): boolean {
    return this.flag;
  }

  set tutorialGettingStarted(seen: boolean) {
    this.flag = seen;
    this.store.set(KEY, String(seen)).catch(() => undefined); // then it lasts until the app closes
    this.changed.next(seen);
  }

  async open(tutorial: Tutorial): Promise<void> {
    // The property is named after the tutorial: 'GettingStarted' leads to
    // `tutorialGettingStarted`. Another tutorial needs such an accessor too.
    if (this[`tutorial${tutorial}`]) return;
    this[`tutorial${tutorial}`] = true;
    await this.modalCtrl.open(Page.Tutorial[tutorial]);
  }

  private async restore(): Promise<void> {
    // Through the setter, so subscribers hear of it even when nothing was stored or reading
    // failed: both give false.
    this.tutorialGettingStarted = (await this.store.get(KEY).catch(() => null)) === 'true';
  }
}
