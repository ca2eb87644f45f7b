import { Component, computed, input } from '@angular/core';

const GRADIENTS = {
  green: ['#58e751', '#49ba44'],
  red: ['#f53d3d', '#9e1e16'],
  orange: ['#fef101', '#ffca28'],
  gray: ['gray', 'gray'],
  light: ['white', 'white'],
};

let circles = 0;

/** A share as a ring, whose colour tells how far it is. */
@Component({
  selector: 'qirana-circle-percentage',
  templateUrl: './circle-percentage.html',
  styles: `
    :host {
      display: inline-block;
      line-height: 0;
    }
  `,
})
export class QiranaCirclePercentageComponent {
  readonly percent = input<number | null>(40);
  /** Half the width of the whole. */
  readonly radius = input(20);
  readonly stroke = input(3);
  readonly fillBackground = input<string>();
  /** The colour of the figure, on a dark ground; the ring is white then. */
  readonly grayscale = input<string>();

  /** The colour of the ring, where it isn't to judge how far it is. */
  readonly ring = input<string>();

  protected readonly gradient = `circle-percentage-${circles++}`;
  protected readonly shown = computed(() => Math.round(this.percent() || 0));
  protected readonly textSize = computed(() => Math.max(this.radius() / 2 - 3, 10));
  protected readonly normalizedRadius = computed(() => this.radius() - 2 * this.stroke());
  protected readonly circumference = computed(() => 2 * Math.PI * this.normalizedRadius());
  protected readonly strokeDashoffset = computed(
    () => this.circumference() * (1 - Math.min(this.percent() || 0, 100) / 100),
  );
  protected readonly colors = computed(() => {
    const ring = this.ring();
    if (ring) return [ring, ring];
    if (this.grayscale()) return GRADIENTS.light;
    if (this.shown() <= 0) return GRADIENTS.gray;
    if (this.shown() < 50) return GRADIENTS.red;
    return this.shown() < 80 ? GRADIENTS.orange : GRADIENTS.green;
  });
}
