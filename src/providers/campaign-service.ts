import { Injectable, inject } from '@angular/core';
import { Observable, catchError, map, tap } from 'rxjs';
import { CampaignSummary } from '../models/campaign-summary';
import { Api } from './api';
import { MyLoading } from './my-loading';
import { MyNotification } from './my-notification';
import { MyStorage } from './my-storage';

@Injectable({ providedIn: 'root' })
export class CampaignService {
  private readonly api = inject(Api);
  private readonly myLoading = inject(MyLoading);
  private readonly myStorage = inject(MyStorage);
  private readonly notificator = inject(MyNotification);

  prospectAvailableSummary(): Observable<CampaignSummary> {
    return this.myLoading.wrap(
      this.api.get<object>('/campaigns/summary').pipe(
        map((summary) => new CampaignSummary(summary)),
        tap((summary) => (this.myStorage.campaignSummary = summary)),
        catchError(this.notificator.errorHandlerToast({ field: 'message' })),
      ),
    );
  }
}
