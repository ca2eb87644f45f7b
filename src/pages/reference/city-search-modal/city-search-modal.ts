/*
 * Offers cities grouped by province with ticks that can be changed before they are applied. A
 * search fills the list and sets the ticks back to those given by the opener; dismiss then turns
 * the ticked ids into city objects.
 */
import { Component, computed, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonItemDivider } from '@ionic/angular/ion-item-divider';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { tap } from 'rxjs';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PickerComponent } from '../../../components/qirana/picker/picker';
import { mapProvinces } from '../../../models/reference/province-group';
import { SearchList } from '../../../providers/lists/search-list';
import { Ticks } from '../../../providers/lists/ticks';
import { NavController } from '../../../providers/navigation/nav-controller';
import { MasterService } from '../../../providers/reference/master-service';

/** Lets the user tick any number of cities, and hands them back when they are applied. */
@Component({
  selector: 'page-city-search-modal',
  imports: [IonButton, IonFooter, IonItemDivider, IonToolbar, PickerComponent, TranslatePipe],
  templateUrl: './city-search-modal.html',
})
export default class CitySearchModalPage {
  private readonly masterService = inject(MasterService);
  private readonly navCtrl = inject(NavController);

  /** The ids of those chosen before. */
  readonly cities = input<(string | number)[]>();

  protected readonly ticked = new Ticks();
  /** Each search begins with the ticks that the modal was opened with. */
  protected readonly found = new SearchList((keyword) =>
    this.masterService.listCities(keyword, true).pipe(
      tap(() => {
        // Cleared first because add only puts ids in: ticks from the search before would otherwise
        // remain. This happens before the result reaches the list.
        this.ticked.clear();
        this.ticked.add(this.cities() ?? []);
      }),
    ),
  );
  protected readonly provinces = computed(() => mapProvinces(this.found.items()));

  /**
   * Removes every tick, also those the modal was opened with, and leaves the modal open.
   */
  protected reset(): void {
    this.ticked.clear();
  }

  /**
   * Without apply the opener gets undefined, which differs from the empty array for applying with
   * nothing ticked. Only cities in the current result can be handed back: with ids 3 and 8 ticked
   * and only 3 found, the result holds city 3.
   */
  protected dismiss(apply = false): void {
    const chosen = this.provinces().flatMap(({ cities }) => cities.filter(({ id }) => this.ticked.has(id)));
    void this.navCtrl.dismiss(apply ? chosen : undefined);
  }
}
