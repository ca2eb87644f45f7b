/*
 * Pairs the title of the privacy policy with its text; `LegalTextComponent` loads it, shows it and
 * offers the retry.
 */
import { Component, inject } from '@angular/core';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { AboutService } from '../../../providers/people/about-service';
import { LegalTextComponent } from '../legal-text/legal-text';

@Component({
  selector: 'page-privacy',
  imports: [LegalTextComponent, TranslatePipe],
  template: `<app-legal-text [title]="'common.privacy-policy' | translate" [document]="document" />`,
})
export default class PrivacyPage {
  /**
   * Fetched once per page; a retry uses this same observable.
   */
  protected readonly document = inject(AboutService).getPrivacy();
}
