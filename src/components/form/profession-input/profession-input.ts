/*
 * Lists the professions in the shared select template and tells its owner the whole record of the
 * chosen one, not just the id. The list and the value may arrive in either order, so `tell` runs
 * after both.
 */
import { Component, effect, inject, output, untracked } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import type { Profession } from '../../../models/reference/list-entry';
import { CommonService } from '../../../providers/reference/common-service';
import { SelectInput, type SelectOption } from '../select-input/select-input';

@Component({
  selector: 'app-profession-input',
  imports: [IonSelect, IonSelectOption],
  templateUrl: '../select-input/select-input.html',
})
export class ProfessionInputComponent extends SelectInput {
  /** The profession that is shown, whoever chose it, as soon as the list knows it. */
  readonly changed = output<Profession>();

  protected readonly placeholder = this.translator.instant('common.profile.profession');
  protected readonly data = this.listed(inject(CommonService).listProfessions);

  constructor() {
    super();
    effect(() => {
      // Read just to be tracked: the effect runs again when the list arrives.
      this.data();
      // Otherwise `value`, which `tell` reads, would set off the effect too, and a written id
      // could be told twice.
      untracked(() => this.tell());
    });
  }

  override writeValue(id: SelectOption['id']): void {
    // Goes first, as `tell` looks for the value that is now held.
    super.writeValue(id);
    this.tell();
  }

  private tell(): void {
    const profession = this.data().find(({ id }) => this.isSame(id, this.value()));
    // Silent while the list is empty or doesn't have the id.
    if (profession) this.changed.emit(profession);
  }
}
