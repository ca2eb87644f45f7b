import {
  Component,
  DestroyRef,
  ElementRef,
  afterNextRender,
  computed,
  effect,
  inject,
  input,
  output,
  signal,
  viewChild,
} from '@angular/core';
import { isStill } from '../../../platform/platform';

/** One slide in sight, moved by the finger, the arrow keys, or `next` and `prev`. Each element inside is a slide. */
@Component({
  selector: 'qirana-slides',
  templateUrl: './slides.html',
  styleUrl: './slides.css',
})
export class SlidesComponent {
  private readonly track = viewChild.required<ElementRef<HTMLElement>>('track');

  private goal?: number;
  private rest?: ReturnType<typeof setTimeout>;

  readonly label = input.required<string>();
  readonly pager = input(true);
  /** The slide that is in sight first. */
  readonly start = input(0);
  /** After the last slide comes the first. Takes three slides. */
  readonly loop = input(false);
  /** Milliseconds until the next slide comes by itself; 0 leaves it to the user. */
  readonly autoplay = input(0);
  /** As high as the slide in sight, not as the highest of all. */
  readonly autoHeight = input(false);
  /** Tells which slide comes, as soon as the move to it begins. */
  readonly slideChangeStart = output<number>();

  readonly index = signal(0);
  private readonly slides = signal<HTMLElement[]>([]);
  private readonly current = computed(() => this.slides()[this.index()]);
  private readonly touched = signal(false);
  readonly isEnd = computed(() => this.index() >= this.slides().length - 1);
  protected readonly dots = computed(() => this.slides().map((_, index) => index));

  constructor() {
    const destroyRef = inject(DestroyRef);
    afterNextRender(() => {
      const track = this.track().nativeElement;
      for (const type of ['touchstart', 'touchend', 'touchcancel', 'wheel']) {
        track.addEventListener(type, () => this.take(type === 'touchstart'), { passive: true });
      }
      const changes = new MutationObserver(() => this.refresh());
      changes.observe(track, { childList: true });
      this.slides.set([...track.children] as HTMLElement[]);
      this.index.set(Math.max(0, Math.min(this.start(), track.children.length - 1)));
      const size = new ResizeObserver(() => {
        if (!track.clientWidth) return; // not yet on the screen
        size.disconnect();
        this.settle();
      });
      size.observe(track);
      destroyRef.onDestroy(() => {
        changes.disconnect();
        size.disconnect();
        clearTimeout(this.rest);
      });
    });
    effect((onCleanup) => {
      this.index(); // each slide is shown for the whole time, whoever brought it
      if (!this.autoplay() || isStill || this.touched()) return;
      const timer = setInterval(() => this.advance(), this.autoplay());
      onCleanup(() => clearInterval(timer));
    });
    effect((onCleanup) => {
      const slide = this.current();
      if (!this.autoHeight() || !slide) return;
      const { style } = this.track().nativeElement;
      const observer = new ResizeObserver(() => (style.height = `${slide.offsetHeight}px`));
      observer.observe(slide);
      onCleanup(() => observer.disconnect());
    });
  }

  next(): void {
    this.go(this.loop() && this.isEnd() ? 0 : this.index() + 1);
  }

  prev(): void {
    this.go(this.loop() && !this.index() ? this.slides().length - 1 : this.index() - 1);
  }

  go(index: number): void {
    if (!this.slides()[index]) return;
    if (this.loop()) this.settle();
    this.goal = index;
    this.show(index);
    this.scroll(isStill ? 'instant' : 'smooth');
  }

  protected follow(): void {
    clearTimeout(this.rest);
    this.rest = setTimeout(() => this.arrive(), 100); // older iPhones don't tell the end of a scroll
    if (this.goal === undefined) this.show(this.nearest()); // else slides that pass on the way there don't count
  }

  /** A finger that takes hold of a moving slide decides where it goes. */
  private take(touched: boolean): void {
    this.goal = undefined;
    this.touched.set(touched);
    this.follow();
    if (touched && this.loop()) this.settle();
  }

  private arrive(): void {
    if (this.touched()) return;
    if (this.goal !== undefined && this.goal !== this.nearest()) {
      this.scroll('smooth'); // a slow phone paused on the way
      return;
    }
    this.goal = undefined;
    if (this.loop()) this.settle();
  }

  /** Waits while the keyboard is among the slides, and while another page covers this one. */
  private advance(): void {
    const { nativeElement: track } = this.track();
    if (track.checkVisibility() && !track.matches(':focus-visible, :has(:focus-visible)')) {
      this.go(this.isEnd() ? 0 : this.index() + 1);
    }
  }

  /** Slides came or went: the user stays at the same place of the row. */
  private refresh(): void {
    const before = this.current();
    const slides = [...this.track().nativeElement.children] as HTMLElement[];
    this.slides.set(slides);
    this.show(Math.max(0, Math.min(this.index(), slides.length - 1)));
    if (this.loop() || this.current() !== before) this.settle();
  }

  /** In a loop half of the slides wait on either side of the one in sight. */
  private settle(): void {
    const slides = this.slides();
    const { length } = slides;
    if (this.loop() && length > 2) {
      const shift = length + (length >> 1) - this.index();
      slides.forEach((slide, index) => (slide.style.order = `${(index + shift) % length}`));
    }
    this.scroll('instant');
  }

  private scroll(behavior: ScrollBehavior): void {
    const slide = this.current();
    const { nativeElement: track } = this.track();
    if (slide) track.scrollTo({ left: slide.offsetLeft - (track.clientWidth - slide.offsetWidth) / 2, behavior });
  }

  private nearest(): number {
    const { scrollLeft, clientWidth } = this.track().nativeElement;
    const distances = this.slides().map(({ offsetLeft, offsetWidth }) =>
      Math.abs(offsetLeft + offsetWidth / 2 - scrollLeft - clientWidth / 2),
    );
    return Math.max(0, distances.indexOf(Math.min(...distances)));
  }

  private show(index: number): void {
    if (index === this.index()) return;
    this.index.set(index);
    this.slideChangeStart.emit(index);
  }
}
