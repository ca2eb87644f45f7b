import { Component, input, output } from '@angular/core';
import { QiranaImageComponent } from '../../../components/qirana/image/image';
import { SectionComponent } from '../../../components/qirana/section/section';
import type { Banner } from '../../../providers/campaigns/banner-service';

@Component({
  selector: 'home-banners',
  imports: [QiranaImageComponent, SectionComponent],
  template: `
    @if (banners().length) {
      <qirana-section heading="Informasi buat kamu" note="Nih aku udah siapin informasi - informasi hanya buat kamu.">
        <div class="row">
          @for (banner of banners(); track $index) {
            <button type="button" (click)="opened.emit(banner)">
              <qirana-image class="fill" [path]="banner.image" [title]="banner.title" />
            </button>
          }
        </div>
      </qirana-section>
    }
  `,
  styleUrl: './home-banners.css',
})
export class HomeBannersComponent {
  readonly banners = input.required<Banner[]>();
  readonly opened = output<Banner>();
}
