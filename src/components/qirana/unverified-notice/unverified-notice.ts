import { Component, input } from '@angular/core';
import { TranslatePipe } from '../../pipes/translate-pipe';
import { NoticeComponent } from '../notice/notice';

/** For those whose profile is still being reviewed: they can only wait. The button that closes it stands inside. */
@Component({
  selector: 'qirana-unverified-notice',
  imports: [NoticeComponent, TranslatePipe],
  template: `
    <qirana-notice
      img="assets/images/lookup.png"
      [logo]="logo()"
      [heading]="('account.title' | translate) + ' ' + ('verification.unverified' | translate)"
    >
      <p>Akun kamu sedang diverifikasi oleh tim kami. Mohon menunggu sampai proses verifikasi selesai.</p>
      <ng-content ngProjectAs="ion-button" />
    </qirana-notice>
  `,
})
export class UnverifiedNoticeComponent {
  readonly logo = input(false);
}
