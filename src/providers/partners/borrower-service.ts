import { Injectable, inject } from '@angular/core';
import type { Observable } from 'rxjs';
import type { PagedResult } from '../../models/base/pagination';
import { MyLoading } from '../feedback/my-loading';
import { Api } from '../network/api';
import { MyHttp } from '../network/my-http';
import { path } from '../network/path';

export interface Borrower {
  id: number;
  name: string;
}

@Injectable({ providedIn: 'root' })
export class BorrowerService {
  private readonly api = inject(Api);
  private readonly myHttp = inject(MyHttp);
  private readonly myLoading = inject(MyLoading);

  allBorrowers(page?: number): Observable<PagedResult<Borrower>> {
    return this.myLoading.wrap(this.api.get('/borrowers', page ? { page } : {}));
  }

  loanTotalBorrower(id: number): Observable<unknown> {
    return this.myHttp.get(this.api.getUrl(path`/borrowers/${id}/loans/total`));
  }
}
