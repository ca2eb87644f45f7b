/*
 * Gives the terms their title and their source, and leaves loading, display and retry to
 * `LegalTextComponent`.
 */
import { Component, inject } from '@angular/core';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { AboutService } from '../../../providers/people/about-service';
import { LegalTextComponent } from '../legal-text/legal-text';

@Component({
  selector: 'page-terms-conditions',
  imports: [LegalTextComponent, TranslatePipe],
  template: `<app-legal-text [title]="'common.term-condition' | translate" [document]="document" />`,
})
export default class TermsConditionsPage {
  /**
   * One observable serves the page for its whole life, retries included.
   */
  protected readonly document = inject(AboutService).getTermsAndContitions();
}
