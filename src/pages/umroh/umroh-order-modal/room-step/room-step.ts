/*
 * Lets the customer set the number of travellers and choose a room price for the package. Both
 * values are written back to the parent through models, so they don't depend on this step staying
 * on screen; `done` carries no value and only signals the parent.
 */
import { Component, input, model, output, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { IonCardContent } from '@ionic/angular/ion-card-content';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import informationCircleOutline from 'icons/information-circle-outline.svg';
import { MoneyPipe } from '../../../../components/pipes/money-pipe';
import { QiranaIconComponent, addIcons } from '../../../../components/qirana/icon/icon';
import { SectionComponent } from '../../../../components/qirana/section/section';
import { StepperComponent } from '../../../../components/qirana/stepper/stepper';
import { hotelCategories, hotelRooms } from '../../../../models/umroh/room-type';
import type { RoomPrice, UmrohPackage } from '../../../../models/umroh/umroh-package';
import { PackageSummaryComponent } from '../../package-summary/package-summary';

/** How many go, and how many of them share a room. */
@Component({
  selector: 'room-step',
  imports: [
    IonButton,
    IonCard,
    IonCardContent,
    IonContent,
    IonFooter,
    IonToolbar,
    MoneyPipe,
    PackageSummaryComponent,
    QiranaIconComponent,
    SectionComponent,
    StepperComponent,
  ],
  templateUrl: './room-step.html',
  styleUrls: ['../step.css', './room-step.css'],
})
export class RoomStepComponent {
  readonly package = input.required<UmrohPackage | undefined>();
  readonly persons = model.required<number>();
  /**
   * Undefined as long as no room is chosen. The payment step takes a `RoomPrice` without
   * undefined, so one has to be chosen before going there.
   */
  readonly room = model.required<RoomPrice | undefined>();
  readonly done = output();

  protected readonly hinting = signal(false);
  /**
   * Held as fields because the template can't reach the imports themselves.
   */
  protected readonly hotelCategories = hotelCategories;
  protected readonly hotelRooms = hotelRooms;

  constructor() {
    // Done in the constructor, so the icon is registered before the template is first rendered.
    addIcons({ informationCircleOutline });
  }
}
