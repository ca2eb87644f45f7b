import { Injectable, inject } from '@angular/core';
import { type Observable, catchError, map } from 'rxjs';
import { toDocument } from '../../models/base/model-mapping';
import { MyLoading } from '../feedback/my-loading';
import { MyNotification } from '../feedback/my-notification';
import { Api } from '../network/api';
import { MyHttp } from '../network/my-http';

/** The legal documents, for everybody: no token is sent. */
@Injectable({ providedIn: 'root' })
export class AboutService {
  private readonly api = inject(Api);
  private readonly myHttp = inject(MyHttp);
  private readonly myLoading = inject(MyLoading);
  private readonly notificator = inject(MyNotification);

  getTermsAndContitions(): Observable<string> {
    return this.document('/term-conditions');
  }

  getPrivacy(): Observable<string> {
    return this.document('/privacy-policies');
  }

  private document(path: string): Observable<string> {
    return this.myLoading.wrap(
      this.myHttp
        .get(this.api.getUrl(path), {}, { headers: { Accept: 'text/html' } })
        .pipe(map(toDocument), catchError(this.notificator.errorHandlerToast({ field: 'message' }))),
    );
  }
}
