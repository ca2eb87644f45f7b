import { EnvironmentProviders, makeEnvironmentProviders, provideAppInitializer } from '@angular/core';
import { initialize, iosTransitionAnimation } from '@ionic/core/components';

/** `provideIonicAngular` without what the first screen does without: router, forms, modal and popover. */
export function provideIonic(): EnvironmentProviders {
  const config = {
    mode: 'ios',
    navAnimation: iosTransitionAnimation, // or the first tap waits for the animation's file
    hardwareBackButton: true,
    animated: !matchMedia('(prefers-reduced-motion: reduce)').matches,
  } as const;
  return makeEnvironmentProviders([
    provideAppInitializer(() => {
      document.documentElement.classList.add('ion-ce');
      initialize(config);
    }),
  ]);
}
