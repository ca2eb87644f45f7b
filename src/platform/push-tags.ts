import { Injectable } from '@angular/core';
import { loadOneSignal } from './one-signal';
import { isNative } from './platform';

/** What the push service knows about this phone, by which it chooses whom to notify. */
@Injectable({ providedIn: 'root', useFactory: () => (isNative ? new PhoneTags() : new NoTags()) })
export abstract class PushTags {
  /** Nothing where no push service runs. */
  abstract getAll(): Promise<Record<string, string> | undefined>;
  abstract delete(name: string): Promise<void>;
  abstract send(name: string, value: string): Promise<void>;
}

class PhoneTags extends PushTags {
  private readonly plugin = loadOneSignal();

  async getAll() {
    return (await this.plugin).User.getTags();
  }

  async delete(name: string) {
    (await this.plugin).User.removeTag(name);
  }

  async send(name: string, value: string) {
    (await this.plugin).User.addTag(name, value);
  }
}

class NoTags extends PushTags {
  getAll = () => Promise.resolve(undefined);
  delete = () => Promise.resolve();
  send = () => Promise.resolve();
}
