import { Injectable, inject } from '@angular/core';
import { type Observable, catchError } from 'rxjs';
import type { CompanyProfile } from '../../models/reference/company-profile';
import { MyLoading } from '../feedback/my-loading';
import { MyNotification } from '../feedback/my-notification';
import { Api } from '../network/api';

@Injectable({ providedIn: 'root' })
export class CompanyProfileService {
  private readonly api = inject(Api);
  private readonly myLoading = inject(MyLoading);
  private readonly notificator = inject(MyNotification);

  getCompanyProfiles(): Observable<CompanyProfile[]> {
    const profiles = this.api.get<CompanyProfile[]>('/company-profiles');
    const message = 'Could not load company profiles';
    return this.myLoading.wrap(profiles.pipe(catchError(this.notificator.errorHandlerToast({ message }))));
  }
}
