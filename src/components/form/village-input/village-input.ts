/*
 * Lets the user pick a village within a sub-district. It works like the input for sub-districts,
 * one level further down: `find` fetches one village by id, and `openPicker` hands the chosen
 * sub-district to the search modal.
 */
import { Component, inject, input } from '@angular/core';
import { Page } from '../../../providers/navigation/page';
import { MasterService } from '../../../providers/reference/master-service';
import type { Id } from '../picked-input/picked-input';
import { RegionInput } from '../picked-input/region-input';
import { PickerBoxComponent } from '../picker-box/picker-box';

@Component({
  selector: 'app-village-input',
  imports: [PickerBoxComponent],
  templateUrl: '../picked-input/picked-input.html',
})
export class VillageInputComponent extends RegionInput {
  private readonly masterService = inject(MasterService);

  readonly subDistrict = input<Id>();
  /**
   * Built from the input above, so the order of these two fields matters.
   */
  private readonly subDistrict$ = this.last(this.subDistrict);

  protected readonly find = (id: number | string) => this.masterService.fetchVillage(id);
  protected readonly openPicker = () =>
    this.modalCtrl.open(Page.VillageSearchModal, { subDistrict: this.subDistrict$ });
}
