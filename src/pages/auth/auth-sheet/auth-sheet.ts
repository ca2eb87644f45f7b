import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';

/** The product's blue band with the logo and what has the attribute `band`, over a white sheet with the rest. */
@Component({
  selector: 'app-auth-sheet',
  imports: [IonContent],
  template: `
    <ion-content>
      <div class="band">
        <img src="assets/images/logo/qirana-landscape-white.png" alt="qirana logo" width="136" height="38" />
        <ng-content select="[band]" />
      </div>
      <div class="sheet"><ng-content /></div>
    </ion-content>
  `,
  styleUrl: './auth-sheet.css',
})
export class AuthSheetComponent {}
