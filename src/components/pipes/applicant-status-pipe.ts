/*
 * Turns an applicant type into the translated name of its status, by way of a translation key
 * built from the enum.
 */
import { Pipe, PipeTransform, inject } from '@angular/core';
import { ApplicantType } from '../../models/campaigns/applicant-type';
import { TranslateProvider } from '../../providers/feedback/translate-provider';

/** Impure, so that a change of language shows at once. */
@Pipe({ name: 'applicantStatus', pure: false })
export class ApplicantStatusPipe implements PipeTransform {
  private readonly translator = inject(TranslateProvider);

  transform(type: ApplicantType): string {
    // Indexing the enum by its value gives the member's name, and the whole key is then put in
    // lower case.
    return this.translator.instant(`catalog-detail.customer-status.${ApplicantType[type]}`.toLowerCase());
  }
}
