import { inject, provideAppInitializer } from '@angular/core';
import { bootstrapApplication } from '@angular/platform-browser';
import { MyApp } from './app/app';
import { deepLinks } from './app/deep-links';
import { provideIonic } from './app/provide-ionic';
import { returnFromProvider } from './platform/provider-window';
import { TranslateProvider } from './providers/feedback/translate-provider';
import { nextTask } from './providers/navigation/next-task';
import { DEEP_LINKS } from './providers/navigation/page-loader';
import { TutorialProvider } from './providers/navigation/tutorial-provider';

bootstrapApplication(MyApp, {
  providers: [
    provideIonic(),
    { provide: DEEP_LINKS, useValue: deepLinks },
    provideAppInitializer(() =>
      Promise.all([
        inject(TranslateProvider).ready,
        inject(TutorialProvider).ready(),
        returnFromProvider(),
        nextTask(),
      ]),
    ),
  ],
}).catch((error: unknown) => console.error(error));
