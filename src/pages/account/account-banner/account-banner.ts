/*
 * Shows the signed-in person's picture, or a logo made from the name when there is none, beside
 * the name, the username and a verification badge. The user comes in as an input and a new picture
 * goes out through `pictureTaken`. Nothing is uploaded here; that is up to the parent.
 */
import { Component, computed, input, output } from '@angular/core';
import camera from 'icons/camera.svg';
import { CameraDirective } from '../../../components/directives/camera-directive';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { QiranaCardLogoComponent } from '../../../components/qirana/card-logo/card-logo';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { QiranaImageComponent } from '../../../components/qirana/image/image';
import type { StoredUser } from '../../../models/base/stored-state';
import { CameraInputType } from '../../../models/people/camera-input-type';
import { InvestorStatus } from '../../../models/people/investor-status';

/**
 * `key` is looked up in the translations. `color` becomes part of a class name, `color-danger`
 * here, so a colour needs a class to match.
 */
const UNVERIFIED = { key: 'verification.unverified', color: 'danger' };

/** A lender under review isn't verified yet. */
const BADGES = {
  [InvestorStatus.UNVERIFIED]: UNVERIFIED,
  [InvestorStatus.REVIEWED]: UNVERIFIED,
  [InvestorStatus.VERIFIED]: { key: 'verification.verified', color: 'secondary' },
};

/** Who is signed in. A tap on the picture changes it. */
@Component({
  selector: 'account-banner',
  imports: [CameraDirective, QiranaCardLogoComponent, QiranaIconComponent, QiranaImageComponent, TranslatePipe],
  template: `
    <button
      type="button"
      aria-label="Ganti foto profil"
      [camera]="cameraInputType.PROFILE"
      (pictureTaken)="pictureTaken.emit($event)"
    >
      @if (user().picture_file; as picture) {
        <qirana-image class="face" [path]="picture" [showingUser]="true" />
      } @else {
        <qirana-card-logo [fullString]="user().name" />
      }
      <i><qirana-icon name="camera" /></i>
    </button>
    <div>
      <h1>{{ user().name }}</h1>
      <p>
        &#64;{{ user().username }}
        @if (badge(); as badge) {
          <b class="color-{{ badge.color }}">{{ badge.key | translate }}</b>
        }
      </p>
    </div>
  `,
  styleUrl: './account-banner.css',
})
export class AccountBannerComponent {
  readonly user = input.required<StoredUser>();
  readonly pictureTaken = output<Blob>();

  /**
   * Puts the enum within reach of the template, which passes `PROFILE` to the camera directive.
   */
  protected readonly cameraInputType = CameraInputType;
  /**
   * Falsy without an investor or a status, and the template then leaves the badge out.
   */
  protected readonly badge = computed(() => {
    const status = this.user().investor?.status;
    return status && BADGES[status];
  });

  constructor() {
    addIcons({ camera });
  }
}
