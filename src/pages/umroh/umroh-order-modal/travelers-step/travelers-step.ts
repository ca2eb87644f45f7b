/*
 * Lays out one card for each person who travels and tells whether all the places are taken. It
 * keeps no state of its own: the parent hands in room, count, total and places, and hears of taps
 * and switches through the outputs. What was changed shows once the parent has altered its inputs.
 */
import { Component, computed, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToggle } from '@ionic/angular/ion-toggle';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import person from 'icons/person.svg';
import { QiranaIconComponent, addIcons } from '../../../../components/qirana/icon/icon';
import { SectionComponent } from '../../../../components/qirana/section/section';
import type { RoomPrice } from '../../../../models/umroh/umroh-package';
import { TravelerFactsComponent } from '../../traveler-facts/traveler-facts';
import { type Places, isFull } from '../places';
import { RoomSummaryComponent } from '../room-summary/room-summary';

/** Who goes: a card for each. */
@Component({
  selector: 'travelers-step',
  imports: [
    IonButton,
    IonCard,
    IonContent,
    IonFooter,
    IonToggle,
    IonToolbar,
    QiranaIconComponent,
    RoomSummaryComponent,
    SectionComponent,
    TravelerFactsComponent,
  ],
  templateUrl: './travelers-step.html',
  styleUrls: ['../step.css', './travelers-step.css'],
})
export class TravelersStepComponent {
  readonly room = input.required<RoomPrice>();
  readonly persons = input.required<number>();
  readonly total = input.required<number>();
  /**
   * May be shorter than persons; the place of a traveller is the index.
   */
  readonly travelers = input.required<Places>();
  /** The customer goes too. */
  readonly self = input.required<boolean>();
  readonly selfChanged = output<boolean>();
  /** The place whose card was tapped. */
  readonly chosen = output<number>();
  readonly done = output();

  /**
   * Counted by persons and not by the list, so that places nobody has filled get a card too. With
   * persons at 3 and a list of one, places 1 and 2 read past its end and give undefined.
   */
  protected readonly cards = computed(() =>
    Array.from({ length: this.persons() }, (_, place) => this.travelers()[place]),
  );
  /**
   * Takes the count as well, since the list alone doesn't tell how many must go.
   */
  protected readonly complete = computed(() => isFull(this.travelers(), this.persons()));

  constructor() {
    addIcons({ person });
  }
}
