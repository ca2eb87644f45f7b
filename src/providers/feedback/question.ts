import { Injectable, inject } from '@angular/core';
import { TapGuard } from './tap-guard';

export interface QuestionOptions {
  title: string;
  message: string;
  no: string;
  yes: string;
  /** Runs within the tap, so that the tap guard knows what was tapped. */
  onYes: () => void;
  /** A tap beside the question doesn't close it. */
  mustAnswer?: boolean;
}

/** Asks before something that can't be taken back. */
@Injectable({ providedIn: 'root' })
export class Question {
  private readonly tapGuard = inject(TapGuard);

  ask({ title, message, no, yes, onYes, mustAnswer = false }: QuestionOptions): Promise<void> {
    return this.tapGuard.coverAll(async () => {
      const { AlertController } = await import('@ionic/angular/alert-controller');
      const alert = await new AlertController().create({
        header: title,
        message,
        backdropDismiss: !mustAnswer,
        buttons: [
          { text: no, role: 'cancel' },
          { text: yes, handler: onYes },
        ],
      });
      await alert.present();
    });
  }
}
