/*
 * Shows a disclaimer and is dismissed with true when the user goes on. It loads nothing: the text
 * lies in the template, and the company name comes from the settings.
 */
import { Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { settings } from '../../../environment/settings';
import { NavController } from '../../../providers/navigation/nav-controller';

/** The risks of funding. It gives back true when the lender agrees. */
@Component({
  selector: 'page-tc-disclaimer',
  imports: [IonButton, IonContent, IonFooter, IonToolbar, PageHeaderComponent, TranslatePipe],
  templateUrl: './tc-disclaimer.html',
  styleUrl: './tc-disclaimer.css',
})
export default class TcDisclaimerPage {
  private readonly navCtrl = inject(NavController);

  protected readonly company = settings.companyName;

  protected continue(): void {
    // This is the one place that gives true, so the opener should take any other result as no
    // agreement.
    void this.navCtrl.dismiss(true);
  }
}
