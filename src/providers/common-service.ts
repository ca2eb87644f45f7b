import { Injectable, inject } from '@angular/core';
import { Observable, catchError } from 'rxjs';
import { Api } from './api';
import { MyNotification } from './my-notification';

@Injectable({ providedIn: 'root' })
export class CommonService {
  private readonly api = inject(Api);
  private readonly notificator = inject(MyNotification);

  /** Gives false when this version of the app is no longer supported. */
  checkMinimumApiVersion(version: string): Observable<unknown> {
    return this.api
      .get('/minimum_version', { version })
      .pipe(catchError(this.notificator.errorHandlerToast({ field: 'message' })));
  }
}
