/*
 * Reads a page of galleries from whichever path the caller hands over and maps the rows to
 * `Gallery`. A failed load goes through the toast handler on its way to the caller.
 */
import { Injectable, inject } from '@angular/core';
import { type Observable, catchError, map } from 'rxjs';
import { type PagedResult, toPaginated } from '../../models/base/pagination';
import { Gallery } from '../../models/campaigns/gallery';
import { MyLoading } from '../feedback/my-loading';
import { MyNotification } from '../feedback/my-notification';
import { Api } from '../network/api';
import type { Params } from '../network/my-http';

/** The galleries of campaigns, of their news and of partners, each by its path. */
@Injectable({ providedIn: 'root' })
export class GalleryCommonService {
  private readonly api = inject(Api);
  private readonly myLoading = inject(MyLoading);
  private readonly notificator = inject(MyNotification);

  listGalleries(path: string, silent: boolean, params: Params): Observable<PagedResult<Gallery>> {
    const galleries = this.api
      .get<PagedResult<object>>(path, Api.extractParams(params))
      .pipe(
        map(toPaginated(Gallery)),
        catchError(this.notificator.errorHandlerToast({ message: 'Could not load galleries' })),
      );
    // Both branches carry the same request and the same error handling; `silent` only leaves out
    // the loading wrapper. The handler sits inside the wrapped stream, so a failure passes it
    // before it reaches the wrapper.
    return silent ? galleries : this.myLoading.wrap(galleries);
  }
}
