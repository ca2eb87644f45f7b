import { Injectable } from '@angular/core';
import { ENV } from '../../environment/env';
import { Api } from './api';
import type { RequestFailure } from './my-http';

/** The client of the umroh service (umroh and hajj). Paths begin with "/". */
@Injectable({ providedIn: 'root' })
export class UmrohApi extends Api {
  override getUrl(path = ''): string {
    return `${ENV.API_URL_UMROH}/${ENV.API_VERSION_UMROH}${path}`;
  }

  /** This service wraps every answer; one without `meta` isn't from it. */
  protected override unwrap(body: unknown): unknown {
    if (!(body as { meta?: object }).meta) throw new Error('Answer without meta');
    return super.unwrap(body);
  }

  protected override failurePage(failure: RequestFailure) {
    return failure.code === 503 ? undefined : super.failurePage(failure);
  }
}
