import { registerLocaleData } from '@angular/common';
import id from '@angular/common/locales/id';
import { Injector, LOCALE_ID, inject, provideAppInitializer } from '@angular/core';
import { bootstrapApplication } from '@angular/platform-browser';
import { MyApp } from './app/app';
import { deepLinks } from './app/deep-links';
import { provideIonic } from './app/provide-ionic';
import { MyStorage } from './providers/my-storage';
import { DEEP_LINKS } from './providers/page-loader';
import { TranslateProvider } from './providers/translate-provider';
import { TutorialProvider } from './providers/tutorial-provider';

registerLocaleData(id);

bootstrapApplication(MyApp, {
  providers: [
    provideIonic(),
    { provide: LOCALE_ID, useValue: 'id' },
    { provide: DEEP_LINKS, useValue: deepLinks },
    provideAppInitializer(() => {
      const injector = inject(Injector);
      const texts = inject(MyStorage)
        .ready()
        .then(() => injector.get(TranslateProvider).ready);
      return Promise.all([texts, inject(TutorialProvider).ready()]);
    }),
  ],
}).catch((error: unknown) => console.error(error));
