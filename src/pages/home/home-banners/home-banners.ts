import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { QiranaImageComponent } from '../../../components/qirana/qirana-image/qirana-image';
import { SectionComponent } from '../../../components/qirana/section/section';
import type { Banner } from '../banner-service';

@Component({
  selector: 'home-banners',
  imports: [QiranaImageComponent, SectionComponent],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    @if (loading()) {
      <div class="row">
        @for (box of boxes; track box) {
          <div class="placeholder"></div>
        }
      </div>
    } @else if (banners().length) {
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
  readonly loading = input.required<boolean>();
  readonly banners = input.required<Banner[]>();
  readonly opened = output<Banner>();

  protected readonly boxes = [1, 2, 3, 4, 5, 6];
}
