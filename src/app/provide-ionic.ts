import { EnvironmentProviders, makeEnvironmentProviders, provideAppInitializer } from '@angular/core';
import { initialize } from '@ionic/core/components';
import { isStill } from '../platform/platform';
import { pageTransition } from '../providers/navigation/page-transition';

/** `provideIonicAngular` without what the first screen does without: router, forms, modal and popover. */
export function provideIonic(): EnvironmentProviders {
  const config = {
    mode: 'ios',
    navAnimation: pageTransition,
    hardwareBackButton: false, // `BackButton` answers it
    animated: !isStill,
  } as const;
  return makeEnvironmentProviders([
    provideAppInitializer(() => {
      document.documentElement.classList.add('ion-ce');
      initialize(config);
      document.addEventListener('touchstart', () => undefined, { passive: true }); // or Safari shows no button pressed
    }),
  ]);
}
