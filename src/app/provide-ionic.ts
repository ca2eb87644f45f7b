import { EnvironmentProviders, makeEnvironmentProviders, provideAppInitializer } from '@angular/core';
import { initialize, iosTransitionAnimation } from '@ionic/core/components';
import { isStill } from '../platform/platform';

/** `provideIonicAngular` without what the first screen does without: router, forms, modal and popover. */
export function provideIonic(): EnvironmentProviders {
  const config = {
    mode: 'ios',
    navAnimation: iosTransitionAnimation, // or the first tap waits for the animation's file
    hardwareBackButton: true,
    animated: !isStill,
  } as const;
  return makeEnvironmentProviders([
    provideAppInitializer(() => {
      document.documentElement.classList.add('ion-ce');
      initialize(config);
    }),
  ]);
}
