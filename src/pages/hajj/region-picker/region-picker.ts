import { Component, inject, input } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { PickerComponent } from '../../../components/qirana/picker/picker';
import type { SearchList } from '../../../providers/lists/search-list';
import { NavController } from '../../../providers/navigation/nav-controller';

interface Region {
  id?: number | string;
  name?: string;
  code?: string;
  area?: string;
}

/** The whole of a modal in which one region, or a code that belongs to one, is looked up. */
@Component({
  selector: 'hajj-region-picker',
  imports: [IonItem, PickerComponent],
  template: `
    <qirana-picker [title]="title()" [placeholder]="placeholder()" [numeric]="numeric()" [list]="list()">
      @for (region of list().items(); track $index) {
        <ion-item button [detail]="false" (click)="navCtrl.dismiss(region)">{{ textOf(region) }}</ion-item>
      }
    </qirana-picker>
  `,
  styles: `
    :host {
      display: contents;
    }
    ion-item {
      text-transform: capitalize;
    }
  `,
})
export class RegionPickerComponent {
  protected readonly navCtrl = inject(NavController);

  readonly title = input.required<string>();
  readonly placeholder = input.required<string>();
  readonly numeric = input(false);
  readonly list = input.required<SearchList<Region>>();

  protected textOf({ name, code, area }: Region): string {
    return name ?? [code, area].filter(Boolean).join(', ');
  }
}
