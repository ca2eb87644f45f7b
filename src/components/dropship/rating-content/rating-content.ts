import { Component, computed, input } from '@angular/core';

const STAR = 'M12 2.6l2.8 6 6.5.8-4.8 4.5 1.3 6.5L12 17.2l-5.8 3.2 1.3-6.5-4.8-4.5 6.5-.8z';
const LIT = '#f2b84b';
const OUTLINE = (color: string) => `<path d="${STAR}" fill="none" stroke="${color}" stroke-width="1.6"/>`;

/** What each kind of star is drawn with, given the colour of those that aren't lit. */
const GLYPHS = {
  full: () => `<path d="${STAR}" fill="${LIT}"/>`,
  half: () => `<path d="M12 2.6v14.6l-5.8 3.2 1.3-6.5-4.8-4.5 6.5-.8z" fill="${LIT}"/>${OUTLINE(LIT)}`,
  plain: (unlit: string) => `<path d="${STAR}" fill="${unlit}"/>`,
  outline: OUTLINE,
};

type Star = keyof typeof GLYPHS;

/** A fraction, however small or large, lights half a star. */
export function starsOf(rating?: number): Star[] {
  const full = Math.floor(rating ?? 0) || 0;
  const isWhole = full === (rating || 0);
  return Array.from({ length: 5 }, (_, index) => {
    if (index < full) return 'full';
    if (isWhole) return 'plain';
    return index === full ? 'half' : 'outline';
  });
}

/** The rating of a product as five stars; nothing for one that is `null`. What stands inside follows them. */
@Component({
  selector: 'rating-content',
  template: `
    @if (rating() !== null) {
      <i
        role="img"
        [attr.aria-label]="rating() ? rating() + ' dari 5 bintang' : 'Belum ada ulasan'"
        [style.background-image]="picture()"
      ></i>
      <ng-content />
    }
  `,
  styles: `
    :host {
      display: inline-flex;
      align-items: center;
      gap: var(--space-1);
    }
    i {
      width: calc(5 * var(--star, 14px));
      height: var(--star, 14px);
      background: 0 0 / 100% no-repeat;
    }
  `,
})
export class RatingContentComponent {
  readonly rating = input<number | null>();
  /** The colour of the stars that aren't lit. */
  readonly unlit = input('#d5dee4');

  /** All in one: a long list has hundreds of stars. */
  protected readonly picture = computed(() => {
    const stars = starsOf(this.rating() ?? undefined).map(
      (star, index) => `<g transform="translate(${index * 24})">${GLYPHS[star](this.unlit())}</g>`,
    );
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 24">${stars.join('')}</svg>`;
    return `url("data:image/svg+xml,${encodeURIComponent(svg)}")`;
  });
}
