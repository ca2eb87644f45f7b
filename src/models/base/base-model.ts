import { DateHelper } from './date-helper';

/**
 * A record of a service: every received field under its own name, times as texts.
 * A name that the class itself defines, such as a getter, isn't overwritten.
 */
export class PlainModel {
  constructor(data?: object | null) {
    for (const [name, value] of Object.entries(data ?? {})) {
      if (!(name in this)) Reflect.set(this, name, value);
    }
  }
}

/** A record whose two time stamps are real dates. Most records keep the texts and are a `PlainModel`. */
export class BaseModel extends PlainModel {
  created_at?: Date | '' | null;
  updated_at?: Date | '' | null;

  constructor(data?: object | null) {
    super(data);
    if (this.created_at) this.created_at = DateHelper.iosDate(this.created_at);
    if (this.updated_at) this.updated_at = DateHelper.iosDate(this.updated_at);
  }
}

/** What a function that adds members to a record class takes; TypeScript asks for `any` here. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type ModelClass<T = object> = new (...args: any[]) => T;
