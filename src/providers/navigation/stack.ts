/*
 * Registers Ionic's `ion-nav` and gives each marked element a controller and a delegate of its
 * own.
 */
import { Directive, ElementRef, inject } from '@angular/core';
import { defineCustomElement } from '@ionic/core/components/ion-nav.js';
import { NavController } from './nav-controller';
import { ViewDelegate } from './view-delegate';

defineCustomElement();

/** Makes an `ion-nav` a stack whose pages inject its `NavController`. */
@Directive({ selector: 'ion-nav[stack]', providers: [NavController, ViewDelegate] })
export class Stack {
  readonly navCtrl = inject(NavController);

  constructor() {
    // The delegate is this element's own, so the pages it creates find this stack's
    // `NavController`.
    inject<ElementRef<HTMLIonNavElement>>(ElementRef).nativeElement.delegate = inject(ViewDelegate);
  }
}
