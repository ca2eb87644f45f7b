import { Injectable } from '@angular/core';
import { ENV } from '../../environment/env';
import { Api } from './api';

/** The client of the pay-later service, which has a token of its own. Paths begin without "/". */
@Injectable({ providedIn: 'root' })
export class PaylaterApi extends Api {
  override getUrl(path = ''): string {
    return `${ENV.PAYLATER_API_URL}/${ENV.PAYLATER_API_VERSION}/${path}`;
  }

  protected override get bearer(): string | null {
    return this.myStorage.paylaterToken ?? this.myStorage.token;
  }

  /** A renewal doesn't change the pay-later token: kept, the refused one would sign the lender out at every request. */
  protected override signOut(): void {
    this.myStorage.paylaterToken = null;
    super.signOut();
  }
}
