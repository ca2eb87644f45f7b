import { Component, computed, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { KvStarRatingComponent } from '../../../components/qirana/kv-star-rating/kv-star-rating';
import { QiranaGradeComponent } from '../../../components/qirana/grade/grade';
import { QiranaImageComponent } from '../../../components/qirana/image/image';
import { ENV } from '../../../environment/env';
import type { Campaign } from '../../../models/campaigns/campaign';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Api } from '../../../providers/network/api';
import { path } from '../../../providers/network/path';

/** A campaign as a card with the code that others scan. */
@Component({
  selector: 'page-catalog-share',
  imports: [
    IonButton,
    IonContent,
    IonFooter,
    IonToolbar,
    KvStarRatingComponent,
    QiranaGradeComponent,
    QiranaImageComponent,
    TranslatePipe,
  ],
  templateUrl: './catalog-share.html',
  styleUrl: './catalog-share.css',
})
export default class CatalogSharePage {
  private readonly api = inject(Api);
  private readonly navCtrl = inject(NavController);

  readonly campaign = input<Campaign>();

  protected readonly maxRating = ENV.PARTNER_MIN_RATING;
  protected readonly barcode = computed(() => {
    const campaign = this.campaign();
    return campaign && this.api.getUrl(path`/campaigns/${campaign.id}/barcode`);
  });

  protected dismiss(): void {
    void this.navCtrl.dismiss();
  }
}
