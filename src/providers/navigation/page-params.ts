/*
 * Type-level contract between a page and whoever opens it. `PageParams` maps a page's name to what
 * it is handed, `ModalResults` maps it to what comes back, and `ParamsOf` and `ResultOf` look a
 * name up in them. `Step` is derived from the first map, so a new entry there widens it too.
 * Nothing here exists at run time: `PageLoader.load` compares the keys it is given with the
 * component's inputs and drops those without a match, so a key has to be spelled exactly like the
 * input's public name. Renaming one means renaming the other.
 */
import type { Observable, ObservableInput } from 'rxjs';
import type { AlertOptions } from '../../models/base/alert-options';
import type { PreferenceItem } from '../../models/base/preference-item';
import type { StoredUser } from '../../models/base/stored-state';
import type { Criterion } from '../../models/base/criterion';
import type { Campaign } from '../../models/campaigns/campaign';
import type { CampaignActivity } from '../../models/campaigns/campaign-activity';
import type { CampaignReview } from '../../models/campaigns/campaign-review';
import type { CampaignableType } from '../../models/campaigns/campaignable-type';
import type { FinancingKind } from '../../models/campaigns/financing-kind';
import type { Gallery } from '../../models/campaigns/gallery';
import type { Address } from '../../models/dropship/address';
import type { ShippingCost } from '../../models/dropship/courier';
import type { Destination } from '../../models/dropship/destination';
import type { DropshipCustomer } from '../../models/dropship/dropship-customer';
import type { DropshipOrderStatus } from '../../models/dropship/dropship-order-status';
import type { DropshipCity, DropshipProvince, DropshipSubDistrict } from '../../models/dropship/dropship-region';
import type { Merchant } from '../../models/dropship/merchant';
import type { StockistChoice } from '../../models/dropship/stockist-choice';
import type { Stockist, StockistOrder } from '../../models/dropship/stockist-order';
import type { DropshipProduct, DropshipProductGallery } from '../../models/dropship/dropship-product';
import type { ContractTerms } from '../../models/funding/cart';
import type { InvestorInstallment } from '../../models/funding/installment';
import type { DailyInstallmentSummary, MonthlyInstallmentSummary } from '../../models/funding/installment-summary';
import type { Portfolio } from '../../models/funding/portfolio';
import type { Choices, PortfolioFilter, PortfolioSort } from '../../models/funding/portfolio-criteria';
import type { PortfolioStatus } from '../../models/funding/portfolio-status';
import type { ApplicantFinancing } from '../../models/hajj/applicant-financing';
import type { FinancingApplication } from '../../models/hajj/financing-application';
import type { FinancingCity } from '../../models/hajj/financing-city';
import type { HajjFinancingProduct } from '../../models/hajj/hajj-financing-product';
import type { SubmissionType } from '../../models/hajj/submission-type';
import type { LoanToFund } from '../../models/funding/loan-to-fund';
import type { ListedPartner } from '../../models/partners/listed-partner';
import type { Partner } from '../../models/partners/partner';
import type { City } from '../../models/reference/city';
import type { CompanyProfile } from '../../models/reference/company-profile';
import type { ListEntry } from '../../models/reference/list-entry';
import type { PhoneAreaCode } from '../../models/reference/phone-area-code';
import type { PostalCode } from '../../models/reference/postal-code';
import type { Province } from '../../models/reference/province';
import type { SubDistrict } from '../../models/reference/sub-district';
import type { Village } from '../../models/reference/village';
import type { Deposit } from '../../models/umroh/deposit';
import type { FinancialPlanner } from '../../models/umroh/financial-planner';
import type { PackageFilter } from '../../models/umroh/package-filter';
import type { PackageOrder, Traveler } from '../../models/umroh/package-order';
import type { UmrohPackage } from '../../models/umroh/umroh-package';
import type { Statement } from '../../models/wallet/statement';
import type { Wallet } from '../../models/wallet/wallet';
import type { MapLocation } from '../../platform/maps';
import type { ProductFilter, ProductQuery } from '../dropship/product-service';
import type { PagedList } from '../lists/paged-list';
import type { Borrower } from '../partners/borrower-service';
import type { PartnerFinancialReport } from '../partners/partner-service';
import type { Coordinate } from '../reference/map-service';
import type { PageName } from './page';

/**
 * Both forms compile, but 5 and '5' differ under `===`, in `includes` and as keys of a `Map`. Code
 * that takes such a value has to bring both sides to one form before it compares them.
 */
type Id = string | number;

/**
 * The wallet history filter takes this shape and gives the same one back, so a result can be
 * handed in again when the modal is next opened. A change here therefore touches both directions.
 */
export interface DatePeriod {
  /**
   * The key is required though its value may be null: `{}` is not a period, `{ startDate: null,
   * endDate: null }` is.
   */
  startDate: Date | null;
  /**
   * Null independently of the start, so a period may have both ends, either one or none. The type
   * doesn't order the two dates.
   */
  endDate: Date | null;
}

/** A page about somebody, which the guest wall has taken the place of. */
export interface ShutPage {
  /**
   * Filled by `PageLoader.load` with the name that was asked for, not with that of the wall. The
   * key differs from the `page` of the plain form in `SignInPayload`, which lets a reader tell the
   * two apart.
   */
  shut: PageName;
  /**
   * As the opener gave them, before they are narrowed to the component's inputs; `{}` if there
   * were none. If 'order-detail' is shut, `load('order-detail', { order: 7 })` makes this `{
   * order: 7 }`, and the same call can be repeated after the sign-in. It is a plain `object`
   * because the name is known only at run time, so the compiler no longer ties the two together.
   */
  params: object;
  /** Whose page it was, if anybody's: nobody else is shown it with his parameters. */
  userId: unknown;
}

/** What a guest was looking at when a sign-in was asked for; that is where it leads back to. */
export type SignInPayload = Campaign | DropshipProduct | UmrohPackage | { page: PageName } | ShutPage;

/** A traveller entered before, or the customer. */
export type KnownTraveler = Partial<Traveler> & Pick<StoredUser, 'investor'>;

/** What of a hajj submission is edited by itself. */
export type SubmissionPart = 'applicant-data' | 'job-data' | 'participant-data';

/** Where couriers are asked to go. */
export interface DropshipDestination {
  /**
   * Optional apart from `longitude`, so the compiler accepts one without the other; a reader has
   * to check both before it treats them as a point.
   */
  latitude?: Coordinate;
  longitude?: Coordinate;
  /**
   * Null and a missing key are not the same to the page. `PageLoader.load` passes on every key
   * that is present and matches an input, even with null or undefined as its value, and that
   * replaces the input's default; a key left out leaves the default standing.
   */
  subDistrict?: Id | null;
  /**
   * Both stockist modals take these four fields through an intersection, so a field added to this
   * interface becomes a parameter of both.
   */
  address?: string | null;
}

/**
 * Indonesian for the applicant's identity card, the spouse's identity card and the family card.
 * The literals are the values themselves, so case and spaces count: 'KTP pemohon' does not
 * compile.
 */
export type HajjDocumentName = 'KTP Pemohon' | 'KTP Pasangan' | 'Kartu Keluarga';

/**
 * What each page takes when it is opened; a page that isn't listed takes nothing.
 * Every parameter may be missing: a page can also be opened by its address, without any.
 */
export interface PageParams {
  /**
   * Tabs are counted from 0 in `TabBar`, so a missing index has to be told from the first tab by a
   * check for undefined, not by truthiness.
   */
  tab: { selectedIndex?: number };
  /**
   * Null is handed to the page as a value of its own, whereas `{}` leaves the page's default type
   * in place.
   */
  discover: { type?: CampaignableType | null };
  'browser-modal': { url?: string; inApp?: boolean; backable?: boolean };
  'confirmation-alert': { options?: Partial<AlertOptions> };
  'qirana-discover-top-menu-modal': { options?: FinancingKind[]; active?: FinancingKind };
  'catalog-activity': { activity?: CampaignActivity };
  'catalog-activity-detail': { campaign?: Campaign };
  'catalog-detail': { campaign?: Campaign; maxRating?: number };
  'catalog-filter': { criteria?: Criterion[] };
  'catalog-financing-detail': { campaign?: Campaign };
  'catalog-funding-detail': { campaign?: Campaign };
  'catalog-investor': { campaign?: Campaign };
  'catalog-review-detail': { campaign?: Campaign };
  'catalog-review-investment': { campaign?: Campaign };
  'catalog-share': { campaign?: Campaign };
  'catalog-sort': { criteria?: string };
  'description-input-modal': { key?: string; input?: string | null };
  'description-modal': { content?: string | null; title?: string | null; date?: string | Date | null };
  'gallery-list-modal': { url?: string };
  'gallery-slide-modal': { item?: Gallery; gallery?: PagedList<Gallery>; url?: string };
  'city-search-modal': { cities?: Id[] };
  /**
   * The place goes in as separate fields and comes back as one `MapLocation`, so a result can't be
   * passed in again unless its parts are laid out under these names. A numeric coordinate of 0 is
   * a real one, on the equator or the prime meridian: test for null or undefined instead of
   * truthiness.
   */
  map: { latitude?: Coordinate; longitude?: Coordinate; address?: string | null; title?: string; buttonText?: string };
  'borrower-search-modal': { partners?: Pick<Borrower, 'id'>[] };
  'partner-modal': { partners?: Id[] };
  'invest-tc': { campaign?: Campaign; confirmed?: boolean; funding?: ContractTerms; loan?: LoanToFund };
  'order-summary': { loan?: LoanToFund };
  'catalog-filter-preferences': { title?: string; items?: string[] };
  'catalog-partner-about': { partner?: ListedPartner; maxRating?: number };
  'register-confirmation': { investor?: { id: number } };
  'order-detail': { order?: Id };
  'company-profile-modal': { profile?: CompanyProfile };
  'partner-detail': { partner?: Partner; maxRating?: number };
  'partner-detail-information': { partner?: Partner };
  'partner-detail-financial-report': { partner?: Partner; reports?: PartnerFinancialReport[] };
  'partner-discover': { partner?: { type: string; maxRating: number } };
  'day-installment': { monthlyInstallment?: MonthlyInstallmentSummary };
  'default-installment': { dailyInstallment?: DailyInstallmentSummary };
  'payment-history': { installment?: InvestorInstallment };
  'portfolio-detail': { portfolio?: Pick<Portfolio, 'id'> };
  'portfolio-filter': { portfolioFilter?: PortfolioFilter; statusFilter?: PortfolioStatus };
  'portfolio-sort': { portfolioSort?: PortfolioSort };
  'top-up-form': { payment?: { account_number?: string; wallet?: Wallet } };
  'wallet-history-detail': { statement?: Statement };
  'wallet-history-filter': { filter?: DatePeriod };
  'before-login': { payload?: SignInPayload; full?: boolean };
  /**
   * The payload has the same type as that of 'before-login' and 'umroh-not-login-modal', so a wall
   * can hand on what it was given, unchanged. `full`, which `PageLoader` sets for the wall, is not
   * among the parameters here.
   */
  login: { payload?: SignInPayload; tabable?: boolean; tabIndex?: number };
  /**
   * Here too 0 is a number like the others and differs from a missing index.
   */
  umroh: { index?: number };
  'umroh-confirmation-deposit-modal': { payload?: { data: Deposit } };
  'umroh-deposit-detail': { finance?: FinancialPlanner };
  'umroh-duration-modal': { duration?: number | '' };
  'umroh-edit-planner-modal': { newFinancial?: boolean; balance?: number | string };
  'umroh-filter-package-modal': PackageFilter;
  'umroh-not-login-modal': { payload?: SignInPayload; header?: string; title?: string };
  'umroh-order-detail': { umrohOrder?: Pick<PackageOrder, 'id'> };
  'umroh-order-modal': { package?: UmrohPackage };
  'umroh-traveler-modal': { traveler?: KnownTraveler | null };
  'umroh-package-detail': { umrohPackage?: UmrohPackage };
  'umroh-package-list': PackageFilter;
  'umroh-statement-list-modal': { finance?: FinancialPlanner };
  'city-list-modal': { province?: Observable<Id | null> };
  'sub-district-search-modal': { city?: Observable<Id | null> };
  'village-search-modal': { subDistrict?: Observable<Id | null> };
  'hajj-create-submission': { data?: SubmissionType };
  'hajj-financing-product-modal': { finance?: Pick<HajjFinancingProduct, 'id'> };
  'hajj-edit-submission': { param?: SubmissionPart; hajjFinancing?: ApplicantFinancing };
  'hajj-history-submission': { hajjFinancing?: ApplicantFinancing };
  'hajj-modal-upload-document': { hajjDocument?: HajjDocumentName; hajjFinancing?: ApplicantFinancing };
  'hajj-preview-submission': {
    /**
     * The four parameters are independent of each other for the compiler: none, one or several may
     * be there, so the page can't infer from one that another was given.
     */
    hajjFinancing?: ApplicantFinancing;
    /**
     * Of the same type as `hajjFinancing`, so the compiler won't notice if an opener mixes the two
     * up.
     */
    preview?: ApplicantFinancing;
    /**
     * Optional as a whole, but not in part: once it is given, both `data` and `status` are
     * required.
     */
    payload?: { data: FinancingApplication; status: string };
    /**
     * The whole product is needed here, while 'hajj-financing-product-modal' is content with its
     * id: `{ id: 3 }` would do there but not here.
     */
    product?: HajjFinancingProduct;
  };
  'hajj-preview.hajj-applicant-detail-modal': { hajjFinancing?: ApplicantFinancing };
  'hajj-preview.hajj-job-detail-modal': { hajjFinancing?: ApplicantFinancing };
  'hajj-upload-document': { hajjFinancing?: ApplicantFinancing };
  'hajj-submission-detail': { submission?: Pick<ApplicantFinancing, 'id'> };
  'hajj-addressing.city-search-modal': { province?: Id | null };
  'hajj-addressing.sub-district-search-modal': { city?: Id | null };
  'hajj-addressing.village-search-modal': { sub_district?: Id | null };
  'hajj-addressing.postal-code-search-modal': { village?: Id | null };
  'hajj-addressing.financing-city-search-modal': { hajjFinance?: Pick<HajjFinancingProduct, 'id'> };
  'dropship.product.index': { title?: string; queries?: ProductQuery };
  'dropship.product.detail': { product?: Id; title?: string };
  'dropship.product.modal.filter': ProductFilter;
  'dropship.product.modal.detail': { product?: DropshipProduct };
  'dropship.product.modal.gallery-slide': { galleries?: DropshipProductGallery[]; index?: number; image?: string };
  'dropship.review.index': { product?: ObservableInput<DropshipProduct | undefined> };
  'dropship.merchant.edit': { merchant?: Merchant };
  'dropship.customer.merchant.index': { merchant?: Id };
  'dropship.addressing.modal.province-search': { province?: Id | null };
  'dropship.addressing.modal.city-search': { province?: Id | null; city?: Id | null };
  'dropship.addressing.modal.sub-district-search': { city?: Id | null; subDistrict?: Id | null };
  'dropship.customer.merchant.create': { id?: Id };
  'dropship.customer.merchant.edit': { customer?: DropshipCustomer; merchant?: Merchant };
  'dropship.profile.address.create': { main?: boolean };
  'dropship.profile.address.edit': { address?: Address };
  'dropship.cart.checkout.modal.customer': { isDonation?: boolean; customer?: DropshipCustomer };
  'dropship.stockist.modal.order': DropshipDestination & {
    /** The cart. */
    order?: Id;
    /**
     * What this modal gave back earlier, a `StockistChoice[]`, fits in here again. It is readonly
     * so that the modal can't reorder or extend the opener's array in place: it has to copy the
     * list before changing it.
     */
    payload?: readonly StockistChoice[] | null;
  };
  'dropship.stockist.modal.shipping': DropshipDestination & { stockist?: Stockist; orderItems?: Id[] };
  'dropship.order.index': { status?: DropshipOrderStatus | '' };
  'dropship.order.detail': { item?: Id };
  'dropship.order.shipping': { order?: StockistOrder; item?: Id };
  'dropship.review.order.detail': { item?: Id };
  'digisign-landing': { payload?: unknown };
  'digisign-contract-sign-landing': { payload?: unknown };
  'digisign-sign-landing': { payload?: unknown };
  'digisign-register': { payload?: unknown };
  'digisign-contract-sign': { payload?: unknown };
  'digisign-sign': { payload?: unknown };
  'digisign-order-sign': { order?: number; closeable?: boolean };
  'dropship.user.modal.sign': { payload?: unknown };
  'register-completion': { payload?: unknown };
  'register-completion-modal': { payload?: unknown };
}

/** Of a form: what lies beneath it has changed. */
interface Saved {
  /**
   * Required, so a form that hands back a result has to say true or false. Six form modals share
   * this shape. One that is dismissed without data gives no object at all, so read it as
   * `result?.success`.
   */
  success: boolean;
}

/** What a modal gives back when it is dismissed, if anything. */
export interface ModalResults {
  'qirana-discover-top-menu-modal': FinancingKind;
  'catalog-filter': { criteria: Criterion[] };
  'catalog-review-investment': CampaignReview;
  'catalog-sort': { criteria: string };
  'description-input-modal': { input: string };
  'city-search-modal': City[];
  'portfolio-filter': Choices<PortfolioFilter>;
  'portfolio-sort': Choices<PortfolioSort>;
  /**
   * The only page named by a bare word that has an entry in both maps: what it takes and what it
   * returns are different types.
   */
  map: MapLocation;
  'borrower-search-modal': Borrower[];
  'partner-modal': Partner[];
  'bank-search-modal': ListEntry;
  'wallet-history-filter': DatePeriod;
  /**
   * The six camera pages all give a `Blob`, and none of them is listed in `PageParams`. They can
   * therefore stand in for one another without a change to the code that receives the picture.
   */
  camera: Blob;
  'camera-browser': Blob;
  'camera-family-letter': Blob;
  'camera-profile': Blob;
  'camera-selfie': Blob;
  'camera-tax': Blob;
  'city-list-modal': City;
  'province-search-modal': Province;
  'sub-district-search-modal': SubDistrict;
  'village-search-modal': Village;
  'postal-code-modal': PostalCode;
  'hajj-addressing.province-search-modal': Province;
  'hajj-addressing.city-search-modal': City;
  'hajj-addressing.sub-district-search-modal': SubDistrict;
  'hajj-addressing.village-search-modal': Village;
  'hajj-addressing.postal-code-search-modal': PostalCode;
  'hajj-addressing.phone-area-code-search-modal': PhoneAreaCode;
  'hajj-addressing.financing-city-search-modal': FinancingCity;
  'dropship.product.modal.filter': ProductFilter;
  'umroh-traveler-modal': Traveler;
  'hajj-edit-submission': object;
  'hajj-financing-product-modal': HajjFinancingProduct;
  'hajj-modal-information-submission': SubmissionType;
  'hajj-modal-upload-document': unknown;
  'dropship.addressing.modal.province-search': { result?: DropshipProvince };
  'dropship.addressing.modal.city-search': { result?: DropshipCity };
  'dropship.addressing.modal.sub-district-search': { result?: DropshipSubDistrict };
  'dropship.merchant.create': Saved;
  'dropship.merchant.edit': Saved;
  'dropship.customer.merchant.create': Saved;
  'dropship.customer.merchant.edit': Saved;
  'dropship.profile.address.create': Saved;
  'dropship.profile.address.edit': Saved;
  'dropship.cart.checkout.modal.user-address': Destination;
  'dropship.cart.checkout.modal.customer': { result: { customer?: DropshipCustomer } };
  'dropship.stockist.modal.order': StockistChoice[];
  'dropship.stockist.modal.shipping': ShippingCost;
  'digisign-order-sign': unknown;
  'invest-tc': boolean;
  'order-summary': boolean;
  'catalog-filter-preferences': { items: PreferenceItem[] };
  'tc-disclaimer': boolean;
  'register-confirmation': { isContinue: boolean };
  /**
   * Text, while 'signature-input-modal' gives a `Blob`: an opener that changes from one to the
   * other has to change how it handles the result.
   */
  signature: string;
  'signature-input-modal': Blob;
  'umroh-confirmation-deposit-modal': FinancialPlanner;
  'umroh-deposit-detail': FinancialPlanner;
  'umroh-duration-modal': number | '';
  'umroh-edit-planner-modal': FinancialPlanner;
  'umroh-filter-package-modal': PackageFilter;
  'umroh-new-financial-planner-modal': FinancialPlanner;
  'paylater.register': { success: boolean };
  'social-login-disclaimer': { submitted: boolean; emailValue?: string; referral_code?: string };
  'auth.referral': { referral_code: string };
}

/** A page with its parameters, or just its name. */
export type Step = PageName | { [N in keyof PageParams]: { page: N; params: PageParams[N] } }[keyof PageParams];

/**
 * Gives `undefined` for a page without an entry, so a generic opener can keep one parameter slot
 * for all names. `ParamsOf<'order-detail'>` is `{ order?: Id }`, and `ParamsOf<'camera'>` is
 * `undefined`. A union is worked through name by name: for both of these together the result is `{
 * order?: Id } | undefined`. Openers should therefore keep the literal name in `N`, since a plain
 * `PageName` yields the union of everything.
 */
export type ParamsOf<N extends PageName> = N extends keyof PageParams ? PageParams[N] : undefined;
/**
 * `ResultOf<'invest-tc'>` is `boolean`, and a page without an entry gives `undefined`. For a
 * listed modal the type leaves out that it may be dismissed with nothing, so the caller has to
 * allow for that itself, and to keep `false` apart from no answer. A misspelled key in the map
 * raises no error there; the lookup just falls through to `undefined`.
 */
export type ResultOf<N extends PageName> = N extends keyof ModalResults ? ModalResults[N] : undefined;
