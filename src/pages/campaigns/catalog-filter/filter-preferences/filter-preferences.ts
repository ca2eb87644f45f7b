/*
 * Turns a list of labels into rows with a tick each and returns them when saved. The rows live in
 * one signal, and the switch for all of them is worked out again after every change to a tick,
 * whether it came from a row or from the switch. Saving closes the page with the rows, cancelling
 * closes it with nothing, and a reset only unticks and leaves the page open.
 */
import { Component, OnInit, inject, input, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { PageHeaderComponent } from '../../../../components/qirana/page-header/page-header';
import type { PreferenceItem } from '../../../../models/base/preference-item';
import { NavController } from '../../../../providers/navigation/nav-controller';

/** Any labels to tick. It gives back all of them, ticked or not. */
@Component({
  selector: 'page-filter-preferences',
  imports: [IonButton, IonContent, IonFooter, IonToolbar, PageHeaderComponent],
  template: `
    <qirana-page-header leave="none" [title]="title() || 'Preferences'">
      <ion-button (click)="reset()">Reset</ion-button>
      <ion-button (click)="dismiss(false)">Cancel</ion-button>
    </qirana-page-header>
    <ion-content>
      <div class="choices">
        <label>
          <b>Select All</b>
          <input
            #all
            type="checkbox"
            role="switch"
            [checked]="isSelectAll()"
            (change)="mapItems(all.checked); all.checked = isSelectAll()"
          />
        </label>
      </div>
      <div class="choices items">
        @for (item of preferences(); track $index) {
          <label>
            {{ item.title }}
            <input #box type="checkbox" [checked]="item.choosen" (change)="choose($index, box.checked)" />
          </label>
        }
      </div>
    </ion-content>
    <ion-footer class="ion-no-border">
      <ion-toolbar><ion-button color="secondary" expand="block" (click)="dismiss(true)">Save</ion-button></ion-toolbar>
    </ion-footer>
  `,
  styles: `
    .items {
      border-top: var(--space-2) solid var(--page);
    }
    .choices [role='switch'] {
      width: 46px;
      height: 28px;
      border: 0;
      border-radius: var(--radius-full);
      background: radial-gradient(circle, #fff 11px, transparent 12px) -9px / 100% var(--ion-color-gray);
      transition: background-position var(--quick);
    }
    .choices [role='switch']:checked {
      background: radial-gradient(circle, #fff 11px, transparent 12px) 9px / 100% var(--ion-color-primary);
    }
  `,
})
export default class FilterPreferencesPage implements OnInit {
  private readonly navCtrl = inject(NavController);

  readonly title = input<string>();
  /** The labels. */
  readonly items = input<string[]>();

  protected readonly preferences = signal<PreferenceItem[]>([]);
  protected readonly isSelectAll = signal(false);

  ngOnInit(): void {
    // Read once on opening: each label starts unticked, and labels that change later are not taken
    // over. Without any the list is empty.
    this.preferences.set((this.items() ?? []).map((title) => ({ title, choosen: false })));
  }

  protected choose(index: number, choosen: boolean): void {
    // Copies both the array and the changed row. A signal compares by identity, so a change inside
    // the old array would not reach the view. The index comes from the rendered rows; one out of
    // range would make with() throw.
    this.preferences.update((items) => items.with(index, { ...items[index]!, choosen }));
    this.checkSelectedAll();
  }

  /**
   * The template writes isSelectAll() back to the switch after this call. With no rows the signal
   * stays true when the user turns the switch off, and an unchanged signal updates no binding, so
   * without that write the box would differ from the state.
   */
  protected mapItems(choosen: boolean): void {
    this.preferences.update((items) => items.map((item) => ({ ...item, choosen })));
    this.checkSelectedAll();
  }

  protected reset(): void {
    this.mapItems(false);
  }

  protected dismiss(save: boolean): void {
    void this.navCtrl.dismiss(save ? { items: this.preferences() } : undefined);
  }

  /** Also with no rows at all. */
  private checkSelectedAll(): void {
    // Ticks on two of three rows give false and on all three give true.
    this.isSelectAll.set(this.preferences().every(({ choosen }) => choosen));
  }
}
