import { Injectable, inject } from '@angular/core';
import { type Observable, catchError, map } from 'rxjs';
import { MyNotification } from '../feedback/my-notification';
import { Api } from '../network/api';

export interface Banner {
  image: string;
  title: string;
  url: string;
  /** Open it inside the app rather than in the phone's browser. */
  in_app: boolean;
}

@Injectable({ providedIn: 'root' })
export class BannerService {
  private readonly api = inject(Api);
  private readonly notificator = inject(MyNotification);

  getBanners(): Observable<Banner[]> {
    return this.api.get<Banner[] | null>('/banners', {}, { optional: true }).pipe(
      map((banners) => banners ?? []),
      catchError(this.notificator.errorHandlerToast({ field: 'message' })),
    );
  }
}
