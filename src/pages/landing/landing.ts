import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';

@Component({
  selector: 'page-landing',
  imports: [IonContent],
  template: '<ion-content />',
})
export default class LandingPage {}
