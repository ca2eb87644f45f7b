import { Injectable, inject } from '@angular/core';
import { TapGuard } from './tap-guard';

export interface Choice {
  text: string;
  /** It is in force already. */
  chosen: boolean;
  /** Runs within the tap, so that the tap guard knows what was tapped. */
  handler: () => void;
}

/** A sheet with a few choices. A tap beside it changes nothing. */
@Injectable({ providedIn: 'root' })
export class ChoiceSheet {
  private readonly tapGuard = inject(TapGuard);

  ask(title: string, choices: Choice[]): Promise<void> {
    return this.tapGuard.coverAll(async () => {
      const { ActionSheetController } = await import('@ionic/angular/action-sheet-controller');
      const sheet = await new ActionSheetController().create({
        header: title,
        buttons: choices.map(({ text, chosen, handler }) => ({
          text,
          handler,
          cssClass: chosen ? 'text-primary' : '',
          htmlAttributes: { 'aria-pressed': String(chosen) },
        })),
      });
      await sheet.present();
    });
  }
}
