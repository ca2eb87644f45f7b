import { Component, input } from '@angular/core';
import { IosDatePipe } from '../../pipes/ios-date-pipe';
import { RecentDatePipe } from '../../pipes/recent-date-pipe';
import { RelativeTimePipe } from '../../pipes/relative-time-pipe';
import { QiranaImageComponent } from '../image/image';

/** The row of a campaign's update or of a comment: picture, heading, age, and the text that stands inside the element. */
@Component({
  selector: 'qirana-post',
  imports: [IosDatePipe, QiranaImageComponent, RecentDatePipe, RelativeTimePipe],
  template: `
    <qirana-image class="face" [path]="picture()" [title]="heading()" />
    <span>
      <b>{{ heading() }}</b>
      <small>{{ at() | iosDate | relativeTime | recentDate: at() }}</small>
      <span class="text"><ng-content /></span>
    </span>
  `,
  styleUrl: './post.css',
})
export class PostComponent {
  readonly heading = input<string | null>();
  readonly picture = input<string | null>();
  readonly at = input<string | null>();
}
