/*
 * Lets a province, city and sub-district be picked one within another, each from a modal. A pick
 * writes the id into the form's control and keeps the region itself in `picked`, because the form
 * holds no names. The ids shown come from `value`, so the parent has to pass the form's new value
 * down before a name appears or the next level opens.
 */
import { Component, computed, inject, input, signal } from '@angular/core';
import type { AbstractControl, FormControl, FormGroup } from '@angular/forms';
import type { DropshipCity, DropshipProvince, DropshipSubDistrict } from '../../../models/dropship/dropship-region';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { Page } from '../../../providers/navigation/page';
import { FormItemComponent } from '../../form/form-item/form-item';
import { PickerBoxComponent } from '../../form/picker-box/picker-box';

type Id = number | string | null;
type Level = 'province' | 'city' | 'sub_district';

/** The regions whose names are known without asking for them. */
export interface KnownRegions {
  province?: DropshipProvince | null;
  city?: DropshipCity | null;
  sub_district?: DropshipSubDistrict | null;
}

/**
 * The order matters: `pick` clears whatever stands after the picked level.
 */
const FIELDS = [
  { level: 'province', label: 'Provinsi', above: null, hint: '' },
  { level: 'city', label: 'Kota', above: 'province', hint: 'Pilih provinsi terlebih dahulu sebelum memilih kota' },
  {
    level: 'sub_district',
    label: 'Kecamatan',
    above: 'city',
    hint: 'Pilih kota terlebih dahulu sebelum memilih kecamatan',
  },
] as const;

/** Regions of the dropship service within a form: each is picked within the one before, and clears those below. */
@Component({
  selector: 'qirana-dropship-region-fields',
  imports: [FormItemComponent, PickerBoxComponent],
  template: `
    @for (field of fields(); track field.level) {
      <app-form-item
        [class.ng-invalid]="control(field.level).invalid"
        [label]="field.label"
        [control]="control(field.level)"
      >
        <app-picker-box [text]="nameOf(field.level)" (click)="pick(field.level)" />
        @if (field.above && !value()[field.above]) {
          <small class="text-danger">{{ field.hint }}{{ hintEnd() }}</small>
        }
      </app-form-item>
    }
  `,
  styles: `
    :host {
      display: contents;
    }
    small {
      display: block;
      margin-top: var(--space-1);
    }
  `,
})
export class QiranaDropshipRegionFieldsComponent {
  private readonly modalCtrl = inject(ModalRegistry);

  readonly formGroup = input.required<FormGroup>();
  /** What the form holds. */
  readonly value = input.required<Partial<Record<Level, Id>>>();
  readonly regions = input<KnownRegions>({});
  readonly hintEnd = input('');

  /**
   * Entries stay when their level is cleared; `nameOf` compares ids, so an outdated one isn't
   * shown.
   */
  private readonly picked = signal<KnownRegions>({});
  /**
   * A form without a `sub_district` control, such as that of a shop, gets only the other two
   * fields.
   */
  protected readonly fields = computed(() => FIELDS.filter(({ level }) => level in this.formGroup().controls));

  protected control(level: Level): AbstractControl<Id> {
    return this.formGroup().controls[level] as FormControl<Id>;
  }

  /** Of the region that the form holds, whoever put it there. */
  protected nameOf(level: Level): string | undefined {
    // Ids are compared as strings, so 12 matches '12'. An empty id has no name, and a region
    // picked here goes before one that the parent knows.
    const id = this.value()[level];
    const known = [this.picked()[level], this.regions()[level]];
    return known.find((region) => id && String(region?.id) === String(id))?.name;
  }

  /**
   * Does nothing while the level above is empty, when the template shows the hint instead.
   */
  protected async pick(level: Level): Promise<void> {
    const place = FIELDS.findIndex((field) => field.level === level);
    const above = FIELDS[place]!.above;
    if (above && !this.value()[above]) return;
    // Closing the modal without a choice leaves the form as it was.
    const region = (await this.openPicker(level))?.result;
    if (!region) return;
    this.picked.update((picked) => ({ ...picked, [level]: region }));
    this.control(level).reset(region.id);
    // `place` counts in `FIELDS` but cuts `fields()`, which agrees as long as a form lacks levels
    // only from the end. With province and city alone, picking the province (0) clears from index
    // 1, the city.
    for (const field of this.fields().slice(place + 1)) this.control(field.level).reset('');
  }

  /**
   * Each modal gets the present choice and, below the province, the region to search within.
   */
  private openPicker(level: Level) {
    const { ProvinceSearch, CitySearch, SubDistrictSearch } = Page.Dropship.Addressing.Modal;
    const { province, city, sub_district: subDistrict } = this.value();
    if (level === 'province') return this.modalCtrl.open(ProvinceSearch, { province });
    if (level === 'city') return this.modalCtrl.open(CitySearch, { province, city });
    return this.modalCtrl.open(SubDistrictSearch, { city, subDistrict });
  }
}
