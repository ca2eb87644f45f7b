import {
  Component,
  ElementRef,
  afterNextRender,
  computed,
  input,
  linkedSignal,
  output,
  viewChild,
} from '@angular/core';
import { ENV } from '../../../environment/env';

/**
 * A loader stands in until the first picture is there; later the picture before stays in sight until the next has come.
 * One that can't be had gives way to the default picture.
 */
@Component({
  selector: 'qirana-image',
  template: `
    <img
      #picture
      class="loading"
      [src]="failed() ? fallBack() : path() || fallBack()"
      [alt]="title() ?? ''"
      [style]="style() || nativeStyle()"
      loading="lazy"
      decoding="async"
      (error)="failed.set(true)"
    />
  `,
  styleUrl: './image.css',
  host: { '(click)': 'clicked.emit()' },
})
export class QiranaImageComponent {
  readonly path = input<string | null>();
  readonly title = input<string | null>();
  /** The picture shows a person. */
  readonly showingUser = input(false);
  readonly style = input<string>();
  readonly nativeStyle = input<string | Record<string, string>>();
  readonly clicked = output();

  protected readonly fallBack = computed(() => (this.showingUser() ? ENV.USER_PROFILE_IMAGE : ENV.DEFAULT_IMAGE));
  protected readonly failed = linkedSignal({ source: this.path, computation: () => false });
  private readonly picture = viewChild.required<ElementRef<HTMLImageElement>>('picture');

  constructor() {
    // Not in the template: a list would be checked for changes at each picture that arrives while it scrolls.
    afterNextRender(() => {
      const picture = this.picture().nativeElement;
      picture.addEventListener('load', () => picture.classList.remove('loading'), { once: true });
    });
  }
}
