/*
 * Draws a list of slides inside a `SlidesComponent` and lets the holder steer it. The position is
 * kept in that inner component alone: `first` and `finished` are derived from its `index()`, and
 * `next()` and `prev()` hand the move on to it.
 */
import { Component, computed, input, viewChild } from '@angular/core';
import { SlidesComponent } from '../slides/slides';

export interface IntroSlide {
  /**
   * Also the key by which the slides are tracked, so no two slides of one list should share it.
   */
  picture: string;
  title: string;
  /** One entry a line. */
  text: string[];
}

/** Full-screen slides of a picture, a title and a text. What stands inside the element ends the last slide. */
@Component({
  selector: 'qirana-intro-slides',
  imports: [SlidesComponent],
  template: `
    <qirana-slides [label]="label()">
      @for (slide of slides(); track slide.picture) {
        <section>
          <img
            [src]="'assets/images/getting-started/' + slide.picture"
            alt="Qirana"
            [loading]="$first ? 'eager' : 'lazy'"
          />
          <h1>{{ slide.title }}</h1>
          <p>
            @for (line of slide.text; track $index) {
              {{ line }}<br />
            }
          </p>
          @if ($last) {
            <ng-content />
          }
        </section>
      }
    </qirana-slides>
  `,
  styleUrl: './intro-slides.css',
})
export class IntroSlidesComponent {
  /**
   * Reading it throws until the view exists, and so do `first`, `finished` and the two moves.
   */
  private readonly track = viewChild.required(SlidesComponent);

  readonly label = input.required<string>();
  readonly slides = input.required<IntroSlide[]>();

  readonly first = computed(() => this.track().index() === 0);
  /**
   * With three slides it turns true at index 2. An empty list is compared with -1, so index 0
   * isn't the end there.
   */
  readonly finished = computed(() => this.track().index() === this.slides().length - 1);

  next(): void {
    this.track().next();
  }

  prev(): void {
    this.track().prev();
  }
}
