import { Component, computed, input } from '@angular/core';
import checkmarkCircle from 'icons/checkmark-circle.svg';
import { BrowserLinkDirective } from '../../../components/directives/browser-link-directive';
import { FormItemComponent } from '../../../components/form/form-item/form-item';
import { PickerBoxComponent } from '../../../components/form/picker-box/picker-box';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import type { Level, RegionCascade } from '../region-cascade/region-cascade';
import { LABELS, hintFor } from './region-hint';

export interface Contact {
  phone?: string | null;
  email?: string | null;
}

/** One level of an address: what was picked, whether financing is offered there, and whom to ask if it isn't. */
@Component({
  selector: 'hajj-region-field',
  imports: [BrowserLinkDirective, FormItemComponent, PickerBoxComponent, QiranaIconComponent],
  templateUrl: './region-field.html',
  styleUrl: './region-field.css',
})
export class RegionFieldComponent {
  readonly cascade = input.required<RegionCascade>();
  readonly level = input.required<Level>();
  readonly contact = input<Contact | null>();

  protected readonly label = computed(() => LABELS[this.level()]);
  protected readonly region = computed(() => this.cascade().region(this.level()));
  protected readonly hint = computed(() =>
    this.level() === 'postal_code' ? null : hintFor(this.level(), this.cascade()),
  );
  protected readonly refusal = computed(() => {
    const { phone, email } = this.contact() ?? {};
    const more = phone ? ' menghubungi whatsapp di nomor' : email ? ' email ke' : null;
    const text = `${this.label()} yang dipilih belum tersedia untuk mengajukan porsi haji saat ini`;
    return more ? `${text}, untuk info lebih lanjut dapat${more}` : text;
  });
  protected readonly chat = computed(
    () => `https://api.whatsapp.com/send?phone=${encodeURIComponent(this.contact()?.phone ?? '')}`,
  );
  protected readonly mail = computed(
    () => `mailto:${encodeURIComponent(this.contact()?.email ?? '').replace('%40', '@')}`,
  );

  constructor() {
    addIcons({ checkmarkCircle });
  }
}
