import { Component, input, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import add from 'icons/add.svg';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';

export interface InstructionSection {
  label: string;
  logo?: string;
  /** With the words on the machine in bold. */
  steps: string[];
  note: string;
}

/** The whole of a modal that tells how to pay into the fund account. A section that stands alone stays open. */
@Component({
  selector: 'channel-instruction',
  imports: [IonContent, PageHeaderComponent, QiranaIconComponent],
  template: `
    <qirana-page-header leave="close" [title]="title()" />
    <ion-content class="ion-padding">
      @for (section of sections(); track section.label) {
        <section [class.active]="current() === $index">
          <h2>
            <button type="button" [attr.aria-expanded]="current() === $index" (click)="change($index)">
              @if (sections().length > 1) {
                <qirana-icon name="add" />
              }
              @if (section.logo; as logo) {
                <img alt="" width="48" height="30" [src]="logo" />
              }
              {{ section.label }}
            </button>
          </h2>
          @if (current() === $index) {
            <div class="content">
              <h3>Instruksi</h3>
              <ol class="steps">
                @for (step of section.steps; track step) {
                  <li [innerHTML]="step"></li>
                }
              </ol>
              <div class="notes">
                <b>Catatan:</b>
                <ul>
                  <li>{{ section.note }}</li>
                </ul>
              </div>
            </div>
          }
        </section>
      }
    </ion-content>
  `,
  styleUrls: ['../steps.css', './channel-instruction.css'],
})
export class ChannelInstructionComponent {
  readonly title = input.required<string>();
  readonly sections = input.required<InstructionSection[]>();

  /** The open section. */
  protected readonly current = signal<number | null>(0);

  constructor() {
    addIcons({ add });
  }

  protected change(index: number): void {
    const closes = this.current() === index && this.sections().length > 1;
    this.current.set(closes ? null : index);
  }
}
