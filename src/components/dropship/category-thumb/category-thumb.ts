/*
 * Draws a button that emits its category on a click, or placeholders as long as `category` is
 * undefined, so that nothing can be chosen before there is something to emit. A category without
 * `icon` shows the flame in its place.
 */
import { Component, input, output } from '@angular/core';
import flame from 'icons/flame.svg';
import type { DropshipCategory } from '../../../models/dropship/dropship-category';
import { TruncatePipe } from '../../pipes/truncate-pipe';
import { QiranaIconComponent, addIcons } from '../../qirana/icon/icon';
import { QiranaImageComponent } from '../../qirana/image/image';

/** A category to choose: its picture over its name. */
@Component({
  selector: 'qirana-dropship-category-thumb',
  imports: [QiranaIconComponent, QiranaImageComponent, TruncatePipe],
  template: `
    @if (category(); as category) {
      <button type="button" (click)="clicked.emit(category)">
        <span class="picture">
          @if (category.icon) {
            <qirana-image class="fill" [path]="category.icon" />
          } @else {
            <qirana-icon name="flame" />
          }
        </span>
        {{ category.text | truncate: 15 }}
      </button>
    } @else {
      <div class="picture placeholder"></div>
      <div class="name placeholder"></div>
    }
  `,
  styleUrl: './category-thumb.css',
})
export class QiranaDropshipCategoryThumbComponent {
  /** Missing while it loads. */
  readonly category = input<DropshipCategory>();
  /**
   * Under the name `click` a parent would also hear the button's own event, which bubbles through
   * the host.
   */
  readonly clicked = output<DropshipCategory>();

  constructor() {
    // The template knows the flame only by its name, so it is registered in the constructor, which
    // runs before the first rendering.
    addIcons({ flame });
  }
}
