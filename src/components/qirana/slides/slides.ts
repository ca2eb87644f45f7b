import {
  ChangeDetectionStrategy,
  Component,
  DestroyRef,
  ElementRef,
  afterNextRender,
  computed,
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
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './slides.html',
  styleUrl: './slides.css',
})
export class SlidesComponent {
  private readonly track = viewChild.required<ElementRef<HTMLElement>>('track');

  private goal?: number;

  readonly label = input.required<string>();
  readonly pager = input(true);
  /** Milliseconds until the next slide comes by itself; 0 leaves it to the user. */
  readonly autoplay = input(0);
  /** Tells which slide comes, as soon as the move to it begins. */
  readonly slideChangeStart = output<number>();

  readonly index = signal(0);
  readonly count = signal(0);
  readonly isEnd = computed(() => this.index() >= this.count() - 1);
  protected readonly dots = computed(() => Array.from({ length: this.count() }, (_, index) => index));

  constructor() {
    const destroyRef = inject(DestroyRef);
    afterNextRender(() => {
      const track = this.track().nativeElement;
      const observer = new MutationObserver(() => this.count.set(track.children.length));
      observer.observe(track, { childList: true });
      this.count.set(track.children.length);
      const timer = this.autoplay() && !isStill ? setInterval(() => this.advance(), this.autoplay()) : undefined;
      destroyRef.onDestroy(() => {
        observer.disconnect();
        clearInterval(timer);
      });
    });
  }

  next(): void {
    this.go(this.index() + 1);
  }

  prev(): void {
    this.go(this.index() - 1);
  }

  go(index: number): void {
    const slide = this.track().nativeElement.children[index] as HTMLElement | undefined;
    if (!slide) return;
    this.goal = index;
    this.show(index);
    const { nativeElement: track } = this.track();
    const left = slide.offsetLeft - (track.clientWidth - slide.offsetWidth) / 2;
    track.scrollTo({ left, behavior: isStill ? 'instant' : 'smooth' });
  }

  protected follow(): void {
    if (this.goal !== undefined) return; // slides that pass on the way there don't count
    const { scrollLeft, clientWidth, children } = this.track().nativeElement;
    const middle = scrollLeft + clientWidth / 2;
    const index = [...children].findIndex((slide) => {
      const { offsetLeft, offsetWidth } = slide as HTMLElement;
      return middle < offsetLeft + offsetWidth;
    });
    if (index >= 0) this.show(index);
  }

  protected arrive(): void {
    this.goal = undefined;
    this.follow();
  }

  /** Waits while the finger holds a slide, and while another page covers this one. */
  private advance(): void {
    const { nativeElement: track } = this.track();
    if (!track.matches(':active') && track.checkVisibility()) this.go(this.isEnd() ? 0 : this.index() + 1);
  }

  private show(index: number): void {
    if (index === this.index()) return;
    this.index.set(index);
    this.slideChangeStart.emit(index);
  }
}
