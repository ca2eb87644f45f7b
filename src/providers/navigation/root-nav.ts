import { Injectable } from '@angular/core';
import type { NavController } from './nav-controller';

/** Hands the app's root stack to those that aren't on it. */
@Injectable({ providedIn: 'root' })
export class RootNav {
  navCtrl!: NavController;
}
