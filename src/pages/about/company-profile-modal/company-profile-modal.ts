/*
 * Shows one company profile in a modal: picture, name, category and position, then the profile
 * text as HTML. The record comes in through the `profile` input, and the button leaves by way of
 * `NavController`.
 */
import { Component, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import close from 'icons/close.svg';
import { TitleCasePipe } from '../../../components/pipes/title-case-pipe';
import { PersonComponent } from '../../../components/qirana/person/person';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import type { CompanyProfile } from '../../../models/reference/company-profile';
import { NavController } from '../../../providers/navigation/nav-controller';

/**
 * The text is bound to `innerHTML` without a pipe, so Angular's sanitizer removes scripts and
 * inline styles from it.
 */
@Component({
  selector: 'page-company-profile-modal',
  imports: [IonButton, IonContent, PersonComponent, QiranaIconComponent, TitleCasePipe],
  template: `
    <ion-content class="ion-padding">
      <ion-button fill="clear" color="dark" aria-label="Tutup" (click)="dismiss()">
        <qirana-icon slot="icon-only" name="close" />
      </ion-button>
      @if (profile(); as profile) {
        <qirana-person [name]="profile.name | titleCase" [picture]="profile.image">
          {{ profile.profile_category?.name }} - {{ profile.position }}
        </qirana-person>
        <article [innerHTML]="profile.profile"></article>
      }
    </ion-content>
  `,
  styles: `
    ion-content {
      --padding-top: calc(var(--ion-safe-area-top, 0px) + var(--space-2));
    }
    ion-button {
      float: right;
      min-width: 44px;
      margin: 0 -12px 0 0;
    }
    qirana-person {
      --face: 72px;
      clear: both;
      margin-bottom: var(--space-4);
    }
  `,
})
export default class CompanyProfileModalPage {
  private readonly navCtrl = inject(NavController);

  readonly profile = input<CompanyProfile>();

  constructor() {
    addIcons({ close });
  }

  protected dismiss(): void {
    void this.navCtrl.dismiss();
  }
}
