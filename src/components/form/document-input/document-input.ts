import { Directive, OnDestroy, effect, input, signal } from '@angular/core';
import { loadable } from '../../../platform/platform';
import { FormInput } from '../form-input';
import type { Content } from './document-box';

/**
 * Base of the boxes for a photo or a signature. The form only ever gets what is made here, never the stored document
 * that the box shows.
 */
@Directive()
export abstract class DocumentInput extends FormInput<Blob | null> implements OnDestroy {
  /** A stored document: its address, or the picture itself. What is made here stands in its place. */
  readonly displaying = input<string | Blob | null>();

  protected readonly content = signal<Content | null>(null);
  private shown: unknown;
  private isNew = false;
  private objectUrl = '';

  constructor() {
    super();
    effect(() => {
      this.displaying();
      if (!this.isNew) this.showStored();
    });
  }

  ngOnDestroy(): void {
    URL.revokeObjectURL(this.objectUrl);
  }

  /** An empty value leaves the box as it is. */
  writeValue(value: string | Blob | null): void {
    if (!value) return;
    this.isNew = true;
    this.show(value);
  }

  /** What was made here, or taken away, wasn't accepted. */
  restore(): void {
    this.clear();
    this.showStored();
  }

  protected showStored(): void {
    const displaying = this.displaying();
    if (displaying) this.show(typeof displaying === 'string' ? loadable(displaying) : displaying);
  }

  protected take(picture: Blob): void {
    this.writeValue(picture);
    this.report(picture);
  }

  protected clear(): void {
    this.isNew = false;
    this.shown = null;
    this.content.set(null);
    this.report(null);
  }

  private show(value: string | Blob): void {
    this.shown = value;
    if (value instanceof Blob) this.showBlob(value);
    else if (value.startsWith('http')) void this.fetch(value);
    else this.content.set({ picture: value });
  }

  private showBlob(blob: Blob): void {
    URL.revokeObjectURL(this.objectUrl);
    this.objectUrl = blob.size ? URL.createObjectURL(blob) : '';
    this.content.set(blob.size ? { picture: this.objectUrl } : null);
  }

  /** The address of a stored document carries its own key. Nothing of it stays on the phone. */
  private async fetch(address: string): Promise<void> {
    this.content.set({ loading: true });
    const answer = await fetch(address, { cache: 'no-store' })
      .then((response) => (response.ok ? response.blob() : null))
      .catch(() => null);
    const isPicture = answer?.type.startsWith('image/');
    const markup = answer && !isPicture && (await answer.slice(0, 1).text()) === '<' ? await answer.text() : '';
    if (this.shown !== address) return;
    if (!answer) this.content.set({ failed: true });
    else if (markup) this.content.set({ markup });
    else this.showBlob(answer);
  }
}
