/*
 * Lets the user write or change a text in a modal and hands it back to the opener when the modal
 * is dismissed. The text that was passed in seeds a writable copy, and the statement component
 * changes that copy and the agreement flag through two-way bindings. The flag alone decides
 * whether the send button can be pressed. Nothing goes to a server from here.
 */
import { Component, inject, input, linkedSignal, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { StatementComponent } from '../../../components/qirana/statement/statement';
import { NavController } from '../../../providers/navigation/nav-controller';

/** Writes a text for the page that opened it. */
@Component({
  selector: 'page-description-input-modal',
  imports: [IonButton, IonContent, IonFooter, IonToolbar, PageHeaderComponent, StatementComponent, TranslatePipe],
  template: `
    @let title = (key() | translate) ?? '';
    <qirana-page-header leave="close" [title]="title" />
    <ion-content class="ion-padding">
      <qirana-statement [placeholder]="title" [(text)]="text" [(agreed)]="submitEnabled" />
    </ion-content>
    <ion-footer>
      <ion-toolbar>
        <ion-button expand="block" color="secondary" [disabled]="!submitEnabled()" (click)="submit()">
          {{ 'contact.send' | translate }}
        </ion-button>
      </ion-toolbar>
    </ion-footer>
  `,
})
export default class DescriptionInputModalPage {
  private readonly navCtrl = inject(NavController);

  /** Of the dictionary, for the title and the empty field. */
  readonly key = input<string>();
  readonly input = input<string | null>();

  /**
   * Linked instead of computed because the statement writes to it. A new value of the input
   * replaces what was typed; null or no input gives an empty text.
   */
  protected readonly text = linkedSignal(() => this.input() ?? '');
  protected readonly submitEnabled = signal(false);

  protected submit(): void {
    // The opener finds the text under the name input of the result.
    void this.navCtrl.dismiss({ input: this.text() });
  }
}
