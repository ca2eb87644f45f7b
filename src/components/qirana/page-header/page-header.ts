import { NgTemplateOutlet } from '@angular/common';
import { Component, ElementRef, afterNextRender, computed, inject, input, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import chevronBack from 'icons/chevron-back.svg';
import close from 'icons/close.svg';
import { CAN_LEAVE, NavController } from '../../../providers/navigation/nav-controller';
import { QiranaIconComponent, addIcons } from '../icon/icon';

/** The bar at the top of most pages. What stands inside the element comes to its end; what carries `below`, under it. */
@Component({
  selector: 'qirana-page-header',
  imports: [IonButton, IonButtons, IonHeader, IonTitle, IonToolbar, NgTemplateOutlet, QiranaIconComponent],
  template: `
    <ion-header
      [class.ion-no-border]="isClear() || isBare()"
      [class.bare]="isBare()"
      [class.clear]="isClear()"
      [class.filled]="filled() === 1"
      [style.--filled]="filled()"
    >
      <ion-toolbar>
        @if (exit() === 'start') {
          <ion-buttons slot="start"><ng-container [ngTemplateOutlet]="button" /></ion-buttons>
        }
        <ion-title
          [attr.role]="(spoken() ?? title()) ? 'heading' : null"
          [attr.aria-label]="spoken() || null"
          aria-level="1"
        >
          @if (logo()) {
            <img [src]="'assets/images/logo/' + logoFile() + '.png'" alt="Qirana" height="30" />
          } @else {
            {{ title() }}
          }
        </ion-title>
        <ion-buttons slot="end">
          <ng-content />
          @if (exit() === 'end') {
            <ng-container [ngTemplateOutlet]="button" />
          }
        </ion-buttons>
      </ion-toolbar>
      <ng-content select="[below]" />
    </ion-header>
    <ng-template #button>
      <ion-button [attr.aria-label]="leave() === 'back' ? 'Kembali' : 'Tutup'" (click)="go()">
        <qirana-icon slot="icon-only" [name]="leave() === 'back' ? 'chevron-back' : 'close'" />
      </ion-button>
    </ng-template>
  `,
  styles: `
    :host {
      display: contents;
    }
    img {
      display: block;
      margin: 0 auto;
    }
  `,
})
export class PageHeaderComponent {
  private readonly canLeave = inject(CAN_LEAVE, { optional: true });
  private readonly navCtrl = inject(NavController);

  readonly title = input<string | undefined>('');
  /** What readers hear as the title, where that comes with its record; "" once a heading on the page tells it. */
  readonly spoken = input<string>();
  /** In place of a title. */
  readonly logo = input<boolean | 'qirana-paylater'>(false);
  /** The bar lies clear on the page's head until the page has scrolled more than so many pixels. */
  readonly fillsAfter = input<number>();
  /** As `fillsAfter`, little by little over so many pixels. */
  readonly fillsOver = input<number>();
  /** The title and the line below it show once the page has scrolled so many pixels. */
  readonly linedAfter = input<number>();
  /** How the page is left: back to the one behind it, by closing its modal, or not at all. */
  readonly leave = input<'back' | 'close' | 'close-at-start' | 'none'>('back');

  protected readonly isClear = computed(() => (this.fillsAfter() ?? this.fillsOver()) !== undefined);
  protected readonly isBare = computed(() => this.linedAfter() !== undefined && !this.filled());
  protected readonly logoFile = computed(() => (this.logo() === true ? 'qirana-long' : this.logo()));
  protected readonly filled = signal(0);
  protected readonly exit = computed(() => {
    if (this.leave() === 'none' || !this.canLeave) return null;
    return this.leave() === 'close' ? 'end' : 'start';
  });

  constructor() {
    addIcons({ chevronBack, close });
    const { nativeElement } = inject<ElementRef<HTMLElement>>(ElementRef);
    afterNextRender(() => void this.followScrolling(nativeElement.parentElement!));
  }

  protected go(): void {
    const goesBack = this.leave() === 'back' || this.navCtrl.backAction;
    void (goesBack ? this.navCtrl.back(this.leave() !== 'back') : this.navCtrl.dismiss());
  }

  private async followScrolling(page: HTMLElement): Promise<void> {
    const [limit = (this.linedAfter() ?? 1) - 1, range] = [this.fillsAfter(), this.fillsOver()];
    if (!this.isClear() && !this.isBare()) return;
    const scroller = await page.querySelector('ion-content')?.getScrollElement();
    const follow = ({ scrollTop }: HTMLElement) =>
      this.filled.set(range ? Math.min(Math.max(scrollTop / range, 0), 1) : Number(scrollTop > limit));
    scroller?.addEventListener('scroll', () => follow(scroller), { passive: true });
  }
}
