import { Injectable, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import id from '../../i18n/id';
import type { Language } from '../../models/base/stored-state';
import { MyStorage } from '../storage/my-storage';

interface Texts {
  [name: string]: string | Texts;
}

/** Looks texts up in the dictionary of the language in use. */
@Injectable({ providedIn: 'root' })
export class TranslateProvider {
  private readonly myStorage = inject(MyStorage);
  private readonly texts = signal<Texts>(id);

  /** For what is shown in the language in use but isn't in the dictionary, such as dates. */
  readonly language = toSignal(this.myStorage.languageChanged$);

  /** Fulfilled when the texts of the stored language are there; if they don't load, the app starts in Indonesian. */
  readonly ready = this.myStorage
    .ready()
    .then(() => this.use(this.currentLang))
    .catch(() => undefined);

  get currentLang(): Language {
    return this.myStorage.language === 'EN' ? 'EN' : 'ID'; // whatever may be stored
  }

  /** Fulfilled when the texts of the language are there; until then the former ones show. */
  async use(language: Language): Promise<void> {
    this.myStorage.language = language;
    const texts = language === 'EN' ? (await import('../../i18n/en')).default : id;
    if (this.myStorage.language === language) this.texts.set(texts);
  }

  /** The languages that users can choose. */
  getLanguages(): { name: string; key: Language }[] {
    return [{ name: 'Indonesia', key: 'ID' }];
  }

  /** The text of a dotted key with its `[placeholders]` filled; empty when there is none. */
  instant(key: string, params: Record<string, unknown> = {}): string {
    const text = find(this.texts(), key);
    if (!text && !find(id, key)) console.error(`No text is called "${key}"`);
    return text.replace(/\[(\w+)\]/g, (placeholder, name: string) =>
      Object.hasOwn(params, name) ? String(params[name]) : placeholder,
    );
  }

  /** As `instant`, in Indonesian where the other language has no text yet. */
  inAnyLanguage(key: string): string {
    return this.instant(key) || find(id, key);
  }
}

function find(texts: Texts, key: string): string {
  const found = key
    .split('.')
    .reduce<Texts | string | undefined>((node, name) => (typeof node === 'object' ? node[name] : undefined), texts);
  return typeof found === 'string' ? found : '';
}
