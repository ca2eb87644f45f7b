import { Directive, inject } from '@angular/core';
import { NavController } from './nav-controller';

/** Makes an `ion-nav` a stack whose pages inject its `NavController`. */
@Directive({ selector: 'ion-nav[stack]', providers: [NavController] })
export class Stack {
  readonly navCtrl = inject(NavController);
}
