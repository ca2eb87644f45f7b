/*
 * Displays the disclaimer from its template; the class has no logic of its own and loads nothing.
 */
import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { settings } from '../../../environment/settings';

/** What a lender and a borrower risk, and what the platform answers for. */
@Component({
  selector: 'page-disclaimer',
  imports: [IonContent, PageHeaderComponent, TranslatePipe],
  templateUrl: './disclaimer.html',
  styles: `
    ol {
      margin: 0 0 var(--space-6);
      padding-inline-start: var(--space-6);
    }
    li {
      margin-bottom: var(--space-4);
      padding-inline-start: var(--space-1);
    }
    li::marker {
      color: var(--ion-color-primary-text);
      font-weight: 700;
    }
    li,
    p {
      line-height: 1.65;
    }
    p + p {
      margin-top: var(--space-5);
    }
  `,
})
export default class DisclaimerPage {
  /**
   * A template reaches the members of its component but not the imports of the module, so the
   * settings are put on the instance. The template's bindings depend on this name.
   */
  protected readonly settings = settings;
}
