/*
 * Lets the user pick a city within a province. It adds to `RegionInput` a way to fetch one city by
 * its id and a way to open the list of cities, which is handed the province.
 */
import { Component, inject, input } from '@angular/core';
import { Page } from '../../../providers/navigation/page';
import { MasterService } from '../../../providers/reference/master-service';
import type { Id } from '../picked-input/picked-input';
import { RegionInput } from '../picked-input/region-input';
import { PickerBoxComponent } from '../picker-box/picker-box';

@Component({
  selector: 'app-city-input',
  imports: [PickerBoxComponent],
  templateUrl: '../picked-input/picked-input.html',
})
export class CityInputComponent extends RegionInput {
  private readonly masterService = inject(MasterService);

  readonly province = input<Id>();
  /**
   * Has to stay below `province`: field initialisers run from top to bottom, and this one reads
   * that input.
   */
  private readonly province$ = this.last(this.province);

  protected readonly find = (id: number | string) => this.masterService.fetchCity(id);
  protected readonly openPicker = () => this.modalCtrl.open(Page.CityListModal, { province: this.province$ });
}
