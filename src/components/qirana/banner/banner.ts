import { Component, booleanAttribute, input } from '@angular/core';
import { QiranaImageComponent } from '../image/image';

/**
 * The picture at the head of a detail page, with its title. What stands inside the element are the `badge`s above the
 * title; what carries `start` stands before both.
 */
@Component({
  selector: 'qirana-banner',
  imports: [QiranaImageComponent],
  template: `
    @if (loading()) {
      <div class="placeholder cover"></div>
      <div class="lead">
        <div>
          <div class="placeholder" style="width: 40px"></div>
          <div class="placeholder" style="width: 110px; height: 20px"></div>
        </div>
      </div>
    } @else {
      <qirana-image class="fill" [path]="picture()" [title]="pictureTitle() ?? heading()" />
      <div class="lead">
        <ng-content select="[start]" />
        <div>
          <div class="badges"><ng-content /></div>
          <h1>{{ heading() }}</h1>
        </div>
      </div>
    }
  `,
  styleUrl: './banner.css',
})
export class BannerComponent {
  readonly picture = input<string | null>();
  /** Where the picture isn't called as the page is. */
  readonly pictureTitle = input<string>();
  readonly heading = input<string>();
  readonly loading = input(false, { transform: booleanAttribute });
}
