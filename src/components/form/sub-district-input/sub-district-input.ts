/*
 * Lets the user pick a sub-district within a city. `find` looks up a single one by its id, and
 * `openPicker` opens the search modal with the city taken from the input.
 */
import { Component, inject, input } from '@angular/core';
import { Page } from '../../../providers/navigation/page';
import { MasterService } from '../../../providers/reference/master-service';
import type { Id } from '../picked-input/picked-input';
import { RegionInput } from '../picked-input/region-input';
import { PickerBoxComponent } from '../picker-box/picker-box';

@Component({
  selector: 'app-sub-district-input',
  imports: [PickerBoxComponent],
  templateUrl: '../picked-input/picked-input.html',
})
export class SubDistrictInputComponent extends RegionInput {
  private readonly masterService = inject(MasterService);

  readonly city = input<Id>();
  /**
   * Reads the `city` input while the fields are being initialised, so it has to stand below it.
   */
  private readonly city$ = this.last(this.city);

  protected readonly find = (id: number | string) => this.masterService.fetchSubDistrict(id);
  protected readonly openPicker = () => this.modalCtrl.open(Page.SubDistrictSearchModal, { city: this.city$ });
}
