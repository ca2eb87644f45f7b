import { Component, inject, input, linkedSignal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { campaignSortOptions } from '../../../models/campaigns/campaign-sort-option';
import { NavController } from '../../../providers/navigation/nav-controller';

/** One order for the list of campaigns; closing without a choice clears it. */
@Component({
  selector: 'page-catalog-sort',
  imports: [IonButton, IonContent, PageHeaderComponent, TranslatePipe],
  template: `
    <qirana-page-header [title]="'common.sort.name' | translate" leave="none">
      <ion-button (click)="dismiss()">{{ 'catalog-filter.reset' | translate }}</ion-button>
      <ion-button (click)="dismiss(true)">Simpan</ion-button>
    </qirana-page-header>
    <ion-content>
      <div class="choices">
        @for (sort of sorts; track sort.id) {
          <label>
            {{ sort.text }}
            <input type="radio" name="sort" [checked]="sort.id === choice()" (change)="choice.set(sort.id)" />
          </label>
        }
      </div>
    </ion-content>
  `,
  styles: `
    .choices label {
      border: 0;
    }
  `,
})
export default class CatalogSortPage {
  private readonly navCtrl = inject(NavController);

  /** The order in force, "" for none. */
  readonly criteria = input<string>();

  protected readonly sorts = campaignSortOptions.getValues();
  protected readonly choice = linkedSignal<string | number | null>(() => this.criteria() ?? '');

  protected dismiss(save = false): void {
    void this.navCtrl.dismiss(save ? { criteria: String(this.choice()) } : undefined);
  }
}
