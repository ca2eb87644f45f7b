/*
 * Draws a guidance page from three inputs: a title, a folder and a list of examples. An example
 * becomes a section with a mark, its text and a picture, whose address is put together from the
 * folder and the example's place in the list.
 */
import { Component, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import checkmarkCircle from 'icons/checkmark-circle.svg';
import closeCircle from 'icons/close-circle.svg';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { QiranaImageComponent } from '../../../components/qirana/image/image';

/**
 * Holds no picture address, since the place in the list decides it: the third example in
 * assets/camera/identity shows assets/camera/identity/3.png. Moving an entry gives it another
 * picture.
 */
export interface Example {
  text: string;
  /** A photo to take like this one; the others are faulty. */
  good?: boolean;
}

/** The whole of a page that shows by examples how to take a photo. Their pictures are numbered from 1. */
@Component({
  selector: 'app-photo-guidance',
  imports: [IonContent, PageHeaderComponent, QiranaIconComponent, QiranaImageComponent],
  template: `
    <qirana-page-header leave="close" [title]="title()" />
    <ion-content class="ion-padding">
      @for (example of examples(); track $index) {
        <section>
          <h2>
            <qirana-icon
              [name]="example.good ? 'checkmark-circle' : 'close-circle'"
              [class]="example.good ? 'color-secondary' : 'color-danger'"
            />
            {{ example.text }}
          </h2>
          <qirana-image [path]="folder() + '/' + ($index + 1) + '.png'" />
        </section>
      }
    </ion-content>
  `,
  styles: `
    :host {
      display: contents;
    }
    section {
      margin-bottom: var(--space-8);
    }
    h2 {
      display: flex;
      align-items: flex-start;
      gap: var(--space-2);
      margin-bottom: var(--space-3);
      font-size: var(--text-md);
    }
    qirana-image {
      display: grid;
      justify-items: center;
    }
    qirana-icon {
      flex: none;
      font-size: 1.375rem;
    }
  `,
})
export class PhotoGuidanceComponent {
  readonly title = input.required<string>();
  /**
   * Without a slash at the end, as the template adds one.
   */
  readonly folder = input.required<string>();
  readonly examples = input.required<readonly Example[]>();

  /**
   * The template asks for these two icons by their names with hyphens, so they are registered
   * before it is first drawn.
   */
  constructor() {
    addIcons({ checkmarkCircle, closeCircle });
  }
}
