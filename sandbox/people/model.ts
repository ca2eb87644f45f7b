import { randomUUID } from 'node:crypto';
import type { Wallet } from '../wallet/ledger.ts';
import type { Profile } from './profile.ts';

export interface Upload {
  type: string;
  bytes: Uint8Array<ArrayBuffer>;
}

export type FileKind = 'identity' | 'tax' | 'signature' | 'self-photo';

export interface SignableDocument {
  id: number;
  signed: boolean;
}

export interface Investor {
  id: number;
  status: 'unverified' | 'reviewed' | 'verified';
  digisignStatus: 'unregistered' | 'registered' | 'activated' | 'document_sent' | 'signed';
  /** The account at the e-signature provider; the service learns of it when it asks. */
  providerActivated: boolean;
  contract: SignableDocument | null;
  letter: SignableDocument | null;
  profile: Profile;
  files: Partial<Record<FileKind, Upload>>;
  tags: string[];
  wallet: Wallet;
}

export interface BankAccount {
  id: number;
  bank_id: number | null;
  account_number: string;
  bank_branch: string;
  account_name: string;
  relationship_id: number | null;
}

export interface Person {
  id: number;
  username: string;
  password: string;
  name: string;
  email: string;
  mobile: string;
  /** 0 is a man, 1 a woman; who signs up isn't asked. */
  gender: number | null;
  status: 'active' | 'pending' | 'blocked';
  joined: Date;
  /** Uploaded, or drawn here. */
  picture: Upload | 'drawn' | null;
  bankAccount: BankAccount | null;
  investor: Investor | null;
}

/** What others see of a person. */
export type Face = Pick<Person, 'id' | 'name' | 'username' | 'gender' | 'picture'>;

export type Lender = Person & { investor: Investor };

export class People {
  readonly all: Person[] = [];
  /** Tokens stay valid side by side: parallel requests renew them independently. */
  readonly #tokens = new Map<string, Person>();
  readonly #rememberTokens = new Map<string, Person>();
  readonly #socialAccounts = new Map<string, Person>();

  byUsername(username: string): Person | undefined {
    return this.all.find((person) => person.username.toLowerCase() === username.toLowerCase());
  }

  byEmail(email: string): Person | undefined {
    return this.all.find((person) => person.email.toLowerCase() === email.toLowerCase());
  }

  byToken(token: string): Person | undefined {
    return this.#tokens.get(token);
  }

  byRememberToken(token: string, username: string): Person | undefined {
    const person = this.#rememberTokens.get(token);
    return person?.username === username ? person : undefined;
  }

  bySocialAccount(provider: string, token: string): Person | undefined {
    return this.#socialAccounts.get(`${provider} ${token}`) ?? this.byEmail(token);
  }

  linkSocialAccount(provider: string, token: string, person: Person) {
    this.#socialAccounts.set(`${provider} ${token}`, person);
  }

  signIn(person: Person) {
    const token = randomUUID();
    const remember = randomUUID();
    this.#tokens.set(token, person);
    this.#rememberTokens.set(remember, person);
    return { token, remember_token: remember, username: person.username };
  }

  /** Of one person, or of everybody. Remember tokens live on, as they do when time passes. */
  expireTokens(person?: Person) {
    for (const [token, owner] of this.#tokens) if (!person || owner === person) this.#tokens.delete(token);
  }
}
