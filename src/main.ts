import { bootstrapApplication } from '@angular/platform-browser';
import { MyApp } from './app/app';

bootstrapApplication(MyApp).catch((error: unknown) => console.error(error));
