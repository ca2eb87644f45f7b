import type { PageName } from './page';

/**
 * What each page takes when it is opened; a page that isn't listed takes nothing.
 * Every parameter may be missing: a page can also be opened by its address, without any.
 */
export interface PageParams {
  tab: { selectedIndex?: number };
  'digisign-landing': { payload?: unknown };
  'digisign-contract-sign-landing': { payload?: unknown };
  'digisign-sign-landing': { payload?: unknown };
}

/** What a modal gives back when it is dismissed, if anything. */
export interface ModalResults {
  'social-login-disclaimer': { submitted: boolean; emailValue?: string; referral_code?: string };
  'auth.referral': { referral_code: string };
}

/** A page with its parameters, or just its name. */
export type Step = PageName | { [N in keyof PageParams]: { page: N; params: PageParams[N] } }[keyof PageParams];

export type ParamsOf<N extends PageName> = N extends keyof PageParams ? PageParams[N] : undefined;
export type ResultOf<N extends PageName> = N extends keyof ModalResults ? ModalResults[N] : undefined;
