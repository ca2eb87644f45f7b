import type { StoredUser } from '../base/stored-state';
import { Address } from './address';
import { DropshipModel } from './dropship-model';

/** Who owns shops. */
export const MERCHANT_ROLE = 'merchant';

export class DropshipRole extends DropshipModel {
  name!: string;
}

/** The signed-in person as the dropship service knows him or her. */
export class DropshipUser extends DropshipModel {
  id!: number;
  name?: string;
  email?: string | null;
  roles?: DropshipRole[] | null;
  main_address?: Address | null;
  /** The same person at the main service. */
  qirana_user?: StoredUser | null;

  constructor(data?: object | null) {
    super(data);
    this.roles = this.roles?.map((role) => new DropshipRole(role));
    if (this.main_address) this.main_address = new Address(this.main_address);
  }

  hasRole(name: string): boolean {
    return this.hasAnyRoles([name]);
  }

  hasAnyRoles(names: string[]): boolean {
    return !!this.roles?.some((role) => names.includes(role.name));
  }
}
