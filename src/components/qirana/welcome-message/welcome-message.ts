/*
 * Fetches the published announcements as soon as it is created, activated or not, and shows them
 * as slides in a popup. The popup appears once the owner has activated it and at least one
 * announcement has arrived, in whichever order, and goes for good when the user leaves it.
 */
import { Component, computed, inject, input, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { catchError, map, of, tap } from 'rxjs';
import { type Announcement, CommonService } from '../../../providers/reference/common-service';
import { PopupComponent } from '../popup/popup';
import { QiranaImageComponent } from '../image/image';
import { SlidesComponent } from '../slides/slides';

/** The published announcements, once after each start of the app. */
@Component({
  selector: 'qirana-welcome-message',
  imports: [PopupComponent, QiranaImageComponent, SlidesComponent],
  template: `
    @if (shown()) {
      <qirana-popup [class.blurring]="blurring()" (leave)="closed.set(true)">
        <qirana-slides label="Pengumuman" [autoplay]="5000">
          @for (image of images(); track image._id) {
            <qirana-image
              [path]="image.image"
              [title]="image._id"
              style="width: 100%; border-radius: var(--radius-md)"
            />
          }
        </qirana-slides>
      </qirana-popup>
    }
  `,
  styles: `
    .blurring {
      --behind: blur(2px);
    }
  `,
})
export class QiranaWelcomeMessageComponent {
  private readonly commonService = inject(CommonService);

  readonly activated = input(false);

  /**
   * Starts as an empty list, so the popup waits for the answer. A failed request ends in an empty
   * list too: no popup and no error. The timer looks at activated 100 ms after the answer: if it
   * is on by then, the popup blurs what lies behind, and if it comes on later, the popup opens
   * without blur. The delay also lets blurring be declared below this field.
   */
  protected readonly images = toSignal(
    this.commonService.getAnnouncements({ status: ['published'] }).pipe(
      map(({ data }) => data),
      tap(() => setTimeout(() => this.blurring.set(this.activated()), 100)),
      catchError(() => of<Announcement[]>([])),
    ),
    { initialValue: [] },
  );
  /** The pages behind stay sharp where the slides come only after the first start's own. */
  protected readonly blurring = signal(false);
  /**
   * Nothing sets this back, so switching activated off and on again doesn't bring the popup back.
   */
  protected readonly closed = signal(false);
  protected readonly shown = computed(() => this.activated() && !this.closed() && this.images().length > 0);
}
