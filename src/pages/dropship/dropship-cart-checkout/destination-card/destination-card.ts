import { Component, computed, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { MapFrameComponent } from '../../../../components/qirana/map-frame/map-frame';
import { SectionComponent } from '../../../../components/qirana/section/section';
import type { Destination } from '../../../../models/dropship/destination';
import { DropshipCustomer } from '../../../../models/dropship/dropship-customer';

/** Where the goods go: to an address of the user, or to a customer of the shop. */
@Component({
  selector: 'destination-card',
  imports: [IonButton, MapFrameComponent, SectionComponent],
  templateUrl: './destination-card.html',
  styleUrl: './destination-card.css',
})
export class DestinationCardComponent {
  /** The user buys for himself. */
  readonly isUser = input(false);
  readonly destination = input<Destination>();
  readonly chosen = output();

  protected readonly customer = computed(() => {
    const destination = this.destination();
    return destination instanceof DropshipCustomer ? destination : undefined;
  });
  protected readonly isOnMap = computed(() => {
    const { latitude, longitude, address } = this.destination() ?? {};
    return !!Number(latitude) && !!Number(longitude) && !!address;
  });
  /** Nothing while a part of a customer's address is missing. */
  protected readonly line = computed(() => {
    const { address, location, postal_code } = this.destination() ?? {};
    if (this.isUser()) return [address, location].filter(Boolean).join(', ');
    return address && location && postal_code ? [address, location, postal_code].join(', ') : '';
  });
}
