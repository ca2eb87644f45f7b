/*
 * Picks a province in the search modal and fetches the name of one that the form wrote. Through
 * `RegionInput` that id is reported back once the name is there.
 */
import { Component, inject } from '@angular/core';
import { Page } from '../../../providers/navigation/page';
import { MasterService } from '../../../providers/reference/master-service';
import { RegionInput } from '../picked-input/region-input';
import { PickerBoxComponent } from '../picker-box/picker-box';

@Component({
  selector: 'app-province-input',
  imports: [PickerBoxComponent],
  templateUrl: '../picked-input/picked-input.html',
})
export class ProvinceInputComponent extends RegionInput {
  private readonly masterService = inject(MasterService);

  /**
   * An arrow keeps `this`, and the service is reached only when a name is needed.
   */
  protected readonly find = (id: number | string) => this.masterService.fetchProvince(id);
  protected readonly openPicker = () => this.modalCtrl.open(Page.ProvinceSearchModal);
}
