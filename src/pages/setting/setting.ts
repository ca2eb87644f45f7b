/*
 * Lets the user switch the language and open the terms and the privacy policy. The language list
 * and the current choice come from the translator when the page is built; a change updates the
 * page's own signal and the translator together, while the documents open as modals through the
 * registry.
 */
import { Component, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import archive from 'icons/archive.svg';
import lockClosed from 'icons/lock-closed.svg';
import { TranslatePipe } from '../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../components/qirana/page-header/page-header';
import { QiranaIconComponent, addIcons } from '../../components/qirana/icon/icon';
import type { Language } from '../../models/base/stored-state';
import { isAndroid } from '../../platform/platform';
import { TranslateProvider } from '../../providers/feedback/translate-provider';
import { ModalRegistry } from '../../providers/navigation/modal-registry';
import { Page } from '../../providers/navigation/page';

@Component({
  selector: 'page-setting',
  imports: [IonContent, PageHeaderComponent, QiranaIconComponent, TranslatePipe],
  template: `
    <qirana-page-header [title]="'common.Settings' | translate" />
    <ion-content>
      <fieldset class="choices">
        <legend>{{ 'common.language' | translate }}</legend>
        @for (language of languages; track language.key) {
          <label>
            {{ language.name }}
            <input
              type="radio"
              name="language"
              [checked]="language.key === currentLang()"
              (change)="changeLang(language.key)"
            />
          </label>
        }
      </fieldset>
      <div class="choices documents">
        <button type="button" [class.arrow]="isAndroid" (click)="openTermAndCondition()">
          <qirana-icon name="archive" /><b>{{ 'common.term-condition' | translate }}</b>
        </button>
        <button type="button" [class.arrow]="isAndroid" (click)="openPrivacy()">
          <qirana-icon name="lock-closed" /><b>{{ 'common.privacy-policy' | translate }}</b>
        </button>
      </div>
    </ion-content>
  `,
  styles: `
    .documents {
      border-top: var(--space-2) solid var(--page);
    }
    b {
      flex: 1;
    }
    qirana-icon {
      color: var(--ion-color-primary-text);
      font-size: 1.25rem;
    }
  `,
})
export default class SettingPage {
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly translator = inject(TranslateProvider);

  /**
   * Templates reach only members of the class, so the imported constant is repeated here.
   */
  protected readonly isAndroid = isAndroid;
  protected readonly languages = this.translator.getLanguages();
  /**
   * A copy taken at opening, which marks the checked radio button. It follows changeLang, not
   * changes made to the translator elsewhere.
   */
  protected readonly currentLang = signal(this.translator.currentLang);

  /**
   * Registers the drawings before the template, which asks for them by name, is rendered.
   */
  constructor() {
    addIcons({ archive, lockClosed });
  }

  /**
   * The signal is set first, so the radio buttons match the choice at once; the translator's
   * switch isn't awaited.
   */
  protected changeLang(key: Language): void {
    this.currentLang.set(key);
    void this.translator.use(key);
  }

  /**
   * Opened by page key, and nothing is done with what the modal gives back.
   */
  protected openTermAndCondition(): void {
    void this.modalCtrl.open(Page.TermsConditions);
  }

  protected openPrivacy(): void {
    void this.modalCtrl.open(Page.Privacy);
  }
}
