import { Injectable, inject } from '@angular/core';
import { stackInSight } from '../navigation/nav-controller';
import { TapGuard } from './tap-guard';

export interface QuestionOptions {
  title: string;
  message: string;
  no: string;
  yes: string;
  /** Runs within the tap, so that the tap guard knows what was tapped. */
  onYes: () => void;
  /** A third way, such as to look first. */
  other?: { text: string; handler: () => void };
  /** However it ends, also when another page comes before it does. */
  onClose?: () => void;
  /** A tap beside the question doesn't close it. */
  mustAnswer?: boolean;
}

/** What the user sees: another page, or the same one after going back, isn't equal to it. */
const sight = () => stackInSight()?.pages();

/** Asks before something that can't be taken back. The question belongs to the page in sight. */
@Injectable({ providedIn: 'root' })
export class Question {
  private readonly tapGuard = inject(TapGuard);

  ask({ title, message, no, yes, onYes, other, onClose, mustAnswer = false }: QuestionOptions): Promise<void> {
    const [page, opener] = [sight(), this.tapGuard.control];
    return this.tapGuard.coverAll(async () => {
      const { AlertController } = await import('@ionic/angular/alert-controller');
      const alert = await new AlertController().create({
        header: title,
        message,
        backdropDismiss: !mustAnswer,
        buttons: [
          ...(other ? [other] : []),
          { text: no, role: 'cancel' },
          { text: yes, handler: () => this.tapGuard.during(opener, onYes) },
        ],
      });
      // the phone's way back works while the question loads
      if (sight() === page) {
        void alert.onWillDismiss().then(onClose);
        await alert.present();
      } else {
        alert.remove();
        onClose?.();
      }
    });
  }
}
