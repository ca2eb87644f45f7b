import { Injectable } from '@angular/core';
import { ENV } from '../../environment/env';
import { Api } from './api';

/** The client of the dropship service. Paths begin without "/". */
@Injectable({ providedIn: 'root' })
export class DropshipApi extends Api {
  override getUrl(path = ''): string {
    return `${ENV.DROPSHIP_API_URL}/${ENV.DROPSHIP_API_VERSION}/${path}`;
  }
}
