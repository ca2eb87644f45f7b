import {
  ChangeDetectionStrategy,
  Component,
  OnDestroy,
  booleanAttribute,
  effect,
  input,
  output,
  signal,
} from '@angular/core';
import addCircle from 'icons/add-circle.svg';
import close from 'icons/close.svg';
import { CameraInputType } from '../../../models/people/camera-input-type';
import { loadable } from '../../../platform/platform';
import { CameraDirective } from '../../directives/camera-directive';
import { TranslatePipe } from '../../pipes/translate-pipe';
import { QiranaIconComponent, addIcons } from '../../qirana/qirana-icon/qirana-icon';
import { FieldDirective } from '../field-directive';
import { FormInput } from '../form-input';

/** What the box shows: a picture's address, the markup of a document that isn't one, or how far it is. */
interface Content {
  picture?: string;
  markup?: string;
  loading?: boolean;
  unreadable?: boolean;
}

/** A box for the photo of a document. Its value is only ever a picture taken here, never the stored one it shows. */
@Component({
  selector: 'app-camera-input',
  imports: [CameraDirective, FieldDirective, QiranaIconComponent, TranslatePipe],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './camera-input.html',
})
export class CameraInputComponent extends FormInput<Blob | null> implements OnDestroy {
  readonly type = input(CameraInputType.IDENTITY);
  /** Completes "Tekan untuk ...". */
  readonly label = input<string>();
  /** A stored document: its address, or the picture itself. */
  readonly displaying = input<string | Blob | null>();
  readonly deleteable = input(false, { transform: booleanAttribute });
  readonly nativeClass = input<string | string[] | Record<string, boolean>>('');
  readonly changed = output<Blob>();
  readonly deleted = output();

  protected readonly content = signal<Content | null>(null);
  private shown: unknown;
  private objectUrl = '';

  constructor() {
    super();
    addIcons({ addCircle, close });
    effect(() => {
      const displaying = this.displaying();
      this.writeValue(typeof displaying === 'string' ? loadable(displaying) : (displaying ?? null));
    });
  }

  ngOnDestroy(): void {
    URL.revokeObjectURL(this.objectUrl);
  }

  /** An empty value leaves the box as it is. */
  writeValue(value: string | Blob | null): void {
    if (!value) return;
    this.shown = value;
    if (value instanceof Blob) this.showBlob(value);
    else if (value.startsWith('http')) void this.fetch(value);
    else this.content.set({ picture: value });
  }

  protected onPictureTaken(picture: Blob): void {
    this.writeValue(picture);
    this.report(picture);
    this.changed.emit(picture);
  }

  protected clear(): void {
    this.shown = null;
    this.content.set(null);
    this.report(null);
  }

  private showBlob(blob: Blob): void {
    URL.revokeObjectURL(this.objectUrl);
    this.objectUrl = blob.size ? URL.createObjectURL(blob) : '';
    this.content.set(blob.size ? { picture: this.objectUrl } : null);
  }

  /** The address of a stored document carries its own key. */
  private async fetch(address: string): Promise<void> {
    this.content.set({ loading: true });
    const answer = await fetch(address)
      .then((response) => response.blob())
      .catch(() => new Blob());
    const isPicture = answer.type.startsWith('image/');
    const markup = !isPicture && (await answer.slice(0, 1).text()) === '<' ? await answer.text() : '';
    if (this.shown !== address) return;
    if (markup) this.content.set({ markup });
    else this.showBlob(answer);
  }
}
