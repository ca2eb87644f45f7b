import { Component, inject, input } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import type { Observable } from 'rxjs';
import { PickerComponent } from '../../../components/qirana/picker/picker';
import type { SearchList } from '../../../providers/lists/search-list';
import { NavController } from '../../../providers/navigation/nav-controller';

interface Region {
  id: number;
  name: string;
}

/** The whole of a modal in which a region of the dropship service is looked up. */
@Component({
  selector: 'dropship-region-search',
  imports: [IonItem, PickerComponent],
  template: `
    <qirana-picker quiet [title]="title()" [placeholder]="hint()" [hint]="hint()" [preset]="preset()" [list]="list()">
      @for (region of list().items(); track region.id) {
        <ion-item button [detail]="false" (click)="navCtrl.dismiss({ result: region })">{{ region.name }}</ion-item>
      }
    </qirana-picker>
  `,
  host: { style: 'display: contents' },
})
export class RegionSearchComponent {
  protected readonly navCtrl = inject(NavController);

  readonly title = input.required<string>();
  readonly hint = input.required<string>();
  readonly list = input.required<SearchList<Region>>();
  /** The name of the region that was picked before. */
  readonly preset = input<Observable<string>>();
}
