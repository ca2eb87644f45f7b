import type { Type } from '@angular/core';
import { HomePage } from '../pages/home/home';
import { TabsPage } from '../pages/tabs/tabs';
import type { PageName } from '../providers/navigation/page';
import type { DeepLink } from '../providers/navigation/page-loader';
import type { PageParams } from '../providers/navigation/page-params';

/** A page's class has an input for each of its parameters. */
type PageOf<N> = N extends keyof PageParams ? { [P in keyof PageParams[N]]-?: () => PageParams[N][P] } : unknown;

/** Every page of the app. Only what nearly every start shows comes with the start file. */
export const deepLinks: { [N in PageName]: DeepLink<Type<PageOf<N>>> } = {
  about: { load: () => import('../pages/about/about/about') },
  account: { load: () => import('../pages/account/account/account') },
  'before-login': { load: () => import('../pages/before-login/before-login') },
  camera: { segment: 'camera-input', load: () => import('../pages/camera-input/camera-input/camera-input') },
  cart: { personal: true, load: () => import('../pages/cart/cart/cart') },
  'connection-error': { load: () => import('../pages/connection-error/connection-error') },
  contact: { load: () => import('../pages/contact/contact') },
  dashboard: { personal: true, load: () => import('../pages/dashboard/dashboard') },
  discover: { load: () => import('../pages/campaigns/discover/discover') },
  'getting-started': { load: () => import('../pages/getting-started/getting-started') },
  'landing-page': { segment: 'landing', load: () => import('../pages/landing/landing') },
  map: { segment: 'map-input', load: () => import('../pages/map-input/map-input') },
  home: { page: HomePage },
  order: { personal: true, load: () => import('../pages/order/order/order') },
  partner: { load: () => import('../pages/partners/partner/partner') },
  portfolio: { load: () => import('../pages/portfolio/portfolio/portfolio') },
  'service-unavailable': { load: () => import('../pages/service-unavailable/service-unavailable') },
  setting: { load: () => import('../pages/setting/setting') },
  signature: { load: () => import('../pages/signature/signature/signature') },
  tab: { segment: 'tabs', page: TabsPage },
  umroh: { load: () => import('../pages/umroh/umroh/umroh') },
  wallet: { personal: true, load: () => import('../pages/wallet/wallet/wallet') },
  'company-profile-modal': { load: () => import('../pages/about/company-profile-modal/company-profile-modal') },
  disclaimer: { load: () => import('../pages/about/disclaimer/disclaimer') },
  privacy: { load: () => import('../pages/about/privacy/privacy') },
  'terms-conditions': { load: () => import('../pages/about/terms-conditions/terms-conditions') },
  'tkb-information': { load: () => import('../pages/about/tkb-information/tkb-information') },
  'close-account': { personal: true, load: () => import('../pages/account/close-account/close-account') },
  'change-pass': { personal: true, load: () => import('../pages/auth/change-pass/change-pass') },
  'forgot-pass': { load: () => import('../pages/auth/forgot-pass/forgot-pass') },
  login: { load: () => import('../pages/auth/login/login') },
  'register-completion': {
    personal: true,
    load: () => import('../pages/auth/register-completion/register-completion'),
  },
  register: { load: () => import('../pages/auth/register/register') },
  'user-blocked-modal': { load: () => import('../pages/auth/user-blocked-modal/user-blocked-modal') },
  'social-login-disclaimer': { load: () => import('../pages/auth/social-login-disclaimer/social-login-disclaimer') },
  verification: { load: () => import('../pages/auth/verification/verification') },
  'register-completion-modal': {
    load: () => import('../pages/auth/register-completion-modal/register-completion-modal'),
  },
  'auth.referral': { segment: 'referral-auth.page', load: () => import('../pages/auth/referral-auth/referral-auth') },
  'camera-family-letter': {
    segment: 'camera-family-letter-input',
    load: () => import('../pages/camera-input/camera-family-letter-input/camera-family-letter-input'),
  },
  'camera-identity-guidance': {
    load: () => import('../pages/camera-input/camera-identity-guidance/camera-identity-guidance'),
  },
  'camera-selfie-guidance': {
    load: () => import('../pages/camera-input/camera-selfie-guidance/camera-selfie-guidance'),
  },
  'camera-profile': {
    segment: 'camera-profile-input',
    load: () => import('../pages/camera-input/camera-profile-input/camera-profile-input'),
  },
  'camera-selfie': {
    segment: 'camera-selfie-input',
    load: () => import('../pages/camera-input/camera-selfie-input/camera-selfie-input'),
  },
  'camera-tax': {
    segment: 'camera-tax-input',
    load: () => import('../pages/camera-input/camera-tax-input/camera-tax-input'),
  },
  'camera-browser': {
    segment: 'camera-browser-input',
    load: () => import('../pages/camera-input/camera-browser-input/camera-browser-input'),
  },
  'cart-payment-detail': {
    personal: true,
    load: () => import('../pages/cart/cart-payment-detail/cart-payment-detail'),
  },
  'cart-payment': { personal: true, load: () => import('../pages/cart/cart-payment/cart-payment') },
  'catalog-activity-detail': {
    opener: 'discover',
    load: () => import('../pages/campaigns/catalog-activity-detail/catalog-activity-detail'),
  },
  'catalog-activity': {
    opener: 'discover',
    load: () => import('../pages/campaigns/catalog-activity/catalog-activity'),
  },
  'catalog-detail': { opener: 'discover', load: () => import('../pages/campaigns/catalog-detail/catalog-detail') },
  'catalog-filter': { load: () => import('../pages/campaigns/catalog-filter/catalog-filter') },
  'catalog-financing-detail': {
    load: () => import('../pages/campaigns/catalog-financing-detail/catalog-financing-detail'),
  },
  'catalog-investor': { load: () => import('../pages/campaigns/catalog-investor/catalog-investor') },
  'catalog-funding-detail': { load: () => import('../pages/campaigns/catalog-funding-detail/catalog-funding-detail') },
  'catalog-partner-about': { load: () => import('../pages/partners/catalog-partner-about/catalog-partner-about') },
  'catalog-review-investment': {
    load: () => import('../pages/campaigns/catalog-review-investment/catalog-review-investment'),
  },
  'catalog-review-detail': {
    opener: 'discover',
    load: () => import('../pages/campaigns/catalog-review-detail/catalog-review-detail'),
  },
  'catalog-sort': { load: () => import('../pages/campaigns/catalog-sort/catalog-sort') },
  'catalog-share': { load: () => import('../pages/campaigns/catalog-share/catalog-share') },
  'catalog-today-financing': {
    load: () => import('../pages/campaigns/catalog-today-financing/catalog-today-financing'),
  },
  'order-summary': { personal: true, load: () => import('../pages/campaigns/order-summary/order-summary') },
  'catalog-filter-preferences': {
    segment: 'filter-preferences',
    load: () => import('../pages/campaigns/catalog-filter/filter-preferences/filter-preferences'),
  },
  'browser-modal': { load: () => import('../pages/common/browser-modal/browser-modal') },
  'city-list-modal': { load: () => import('../pages/reference/city-list-modal/city-list-modal') },
  'borrower-search-modal': { load: () => import('../pages/partners/borrower-search-modal/borrower-search-modal') },
  'city-search-modal': { load: () => import('../pages/reference/city-search-modal/city-search-modal') },
  'description-input-modal': { load: () => import('../pages/common/description-input-modal/description-input-modal') },
  'description-modal': { load: () => import('../pages/common/description-modal/description-modal') },
  'gallery-list-modal': {
    opener: 'discover',
    load: () => import('../pages/common/gallery-list-modal/gallery-list-modal'),
  },
  'gallery-slide-modal': {
    opener: 'discover',
    load: () => import('../pages/common/gallery-slide-modal/gallery-slide-modal'),
  },
  'minimum-version-modal': { load: () => import('../pages/common/minimum-version-modal/minimum-version-modal') },
  'partner-modal': { load: () => import('../pages/partners/partner-modal/partner-modal') },
  'province-search-modal': { load: () => import('../pages/reference/province-search-modal/province-search-modal') },
  'postal-code-modal': { load: () => import('../pages/reference/postal-code-modal/postal-code-modal') },
  'village-search-modal': { load: () => import('../pages/reference/village-search-modal/village-search-modal') },
  'top-header-notificator-modal': {
    personal: true,
    load: () => import('../pages/common/top-header-notificator-modal/top-header-notificator-modal'),
  },
  'sub-district-search-modal': {
    load: () => import('../pages/reference/sub-district-search-modal/sub-district-search-modal'),
  },
  'invest-tc': { personal: true, load: () => import('../pages/confirmation/invest-tc/invest-tc') },
  'register-confirmation': {
    segment: 'register-tc',
    personal: true,
    load: () => import('../pages/confirmation/register-tc/register-tc'),
  },
  'tc-disclaimer': { load: () => import('../pages/confirmation/tc-disclaimer/tc-disclaimer') },
  'digisign-contract-sign-landing': {
    load: () => import('../pages/digisign/digisign-contract-sign-landing/digisign-contract-sign-landing'),
  },
  'digisign-contract-sign': {
    personal: true,
    load: () => import('../pages/digisign/digisign-contract-sign/digisign-contract-sign'),
  },
  'digisign-landing': { load: () => import('../pages/digisign/digisign-landing/digisign-landing') },
  'digisign-order-sign-notification': {
    load: () => import('../pages/digisign/digisign-order-sign-notification/digisign-order-sign-notification'),
  },
  'digisign-order-sign': {
    personal: true,
    load: () => import('../pages/digisign/digisign-order-sign/digisign-order-sign'),
  },
  'digisign-register': { personal: true, load: () => import('../pages/digisign/digisign-register/digisign-register') },
  'digisign-sign-landing': { load: () => import('../pages/digisign/digisign-sign-landing/digisign-sign-landing') },
  'digisign-sign': { personal: true, load: () => import('../pages/digisign/digisign-sign/digisign-sign') },
  'map-example': { load: () => import('../pages/map-input/map-example/map-example') },
  'order-detail': { opener: 'order', personal: true, load: () => import('../pages/order/order-detail/order-detail') },
  'partner-detail-description': {
    load: () => import('../pages/partners/partner-detail-description/partner-detail-description'),
  },
  'partner-detail-financial-report': {
    load: () => import('../pages/partners/partner-detail-financial-report/partner-detail-financial-report'),
  },
  'partner-detail-information': {
    load: () => import('../pages/partners/partner-detail-information/partner-detail-information'),
  },
  'partner-detail': { opener: 'partner', load: () => import('../pages/partners/partner-detail/partner-detail') },
  'partner-discover': { opener: 'partner', load: () => import('../pages/partners/partner-discover/partner-discover') },
  'paylater.register': {
    segment: 'paylater-register.page',
    personal: 'known',
    load: () => import('../pages/paylater/paylater-register/paylater-register'),
  },
  'paylater.card.status': {
    segment: 'paylater-card-status.page',
    personal: true,
    load: () => import('../pages/paylater/paylater-card-status/paylater-card-status'),
  },
  'day-installment': { personal: true, load: () => import('../pages/portfolio/day-installment/day-installment') },
  'default-installment': {
    personal: true,
    load: () => import('../pages/portfolio/default-installment/default-installment'),
  },
  'payment-history': { personal: true, load: () => import('../pages/portfolio/payment-history/payment-history') },
  'portfolio-detail': {
    opener: 'portfolio',
    personal: true,
    load: () => import('../pages/portfolio/portfolio-detail/portfolio-detail'),
  },
  'portfolio-filter': { load: () => import('../pages/portfolio/portfolio-filter/portfolio-filter') },
  'portfolio-sort': { load: () => import('../pages/portfolio/portfolio-sort/portfolio-sort') },
  address: { personal: true, load: () => import('../pages/profile/address/address') },
  'edit-profile': { personal: true, load: () => import('../pages/profile/edit-profile/edit-profile') },
  'edit-account': { personal: true, load: () => import('../pages/profile/edit-account/edit-account') },
  heir: { personal: true, load: () => import('../pages/profile/heir/heir') },
  'update-document': { personal: true, load: () => import('../pages/profile/update-document/update-document') },
  profession: { personal: true, load: () => import('../pages/profile/profession/profession') },
  'tutorial-getting-started-page': {
    segment: 'tutorial-getting-started',
    load: () => import('../pages/tutorial/tutorial-getting-started/tutorial-getting-started'),
  },
  'umroh-deposit-detail': {
    personal: true,
    load: () => import('../pages/umroh/umroh-deposit-detail/umroh-deposit-detail'),
  },
  'umroh-order-detail': {
    opener: 'umroh-order-list',
    personal: true,
    load: () => import('../pages/umroh/umroh-order-detail/umroh-order-detail'),
  },
  'umroh-order-list': { personal: 'known', load: () => import('../pages/umroh/umroh-order-list/umroh-order-list') },
  'umroh-package-list': { load: () => import('../pages/umroh/umroh-package-list/umroh-package-list') },
  'umroh-package': { load: () => import('../pages/umroh/umroh-package/umroh-package') },
  'umroh-package-detail': {
    opener: 'umroh-package-list',
    load: () => import('../pages/umroh/umroh-package-detail/umroh-package-detail'),
  },
  'umroh-saving-detail': { personal: 'known', load: () => import('../pages/umroh/umroh-saving/umroh-saving') },
  'umroh-saving': { personal: 'known', load: () => import('../pages/umroh/umroh-saving/umroh-saving') },
  'umroh-confirmation-deposit-modal': {
    personal: true,
    load: () => import('../pages/umroh/umroh-confirmation-deposit-modal/umroh-confirmation-deposit-modal'),
  },
  'umroh-dont-have-wallet-modal': {
    load: () => import('../pages/umroh/umroh-dont-have-wallet-modal/umroh-dont-have-wallet-modal'),
  },
  'umroh-duration-modal': { load: () => import('../pages/umroh/umroh-duration-modal/umroh-duration-modal') },
  'umroh-edit-planner-modal': {
    personal: true,
    load: () => import('../pages/umroh/umroh-edit-planner-modal/umroh-edit-planner-modal'),
  },
  'umroh-filter-package-modal': {
    load: () => import('../pages/umroh/umroh-filter-package-modal/umroh-filter-package-modal'),
  },
  'umroh-information-planner-modal': {
    load: () => import('../pages/umroh/umroh-information-planner-modal/umroh-information-planner-modal'),
  },
  'umroh-new-financial-planner-modal': {
    personal: true,
    load: () => import('../pages/umroh/umroh-new-financial-planner-modal/umroh-new-financial-planner-modal'),
  },
  'umroh-order-modal': {
    opener: 'umroh-package-list',
    personal: true,
    load: () => import('../pages/umroh/umroh-order-modal/umroh-order-modal'),
  },
  'umroh-not-login-modal': { load: () => import('../pages/umroh/umroh-not-login-modal/umroh-not-login-modal') },
  'umroh-traveler-modal': {
    personal: true,
    load: () => import('../pages/umroh/umroh-traveler-modal/umroh-traveler-modal'),
  },
  'umroh-statement-list-modal': {
    personal: true,
    load: () => import('../pages/umroh/umroh-statement-list-modal/umroh-statement-list-modal'),
  },
  'hajj-create-submission': {
    opener: 'hajj-before-create-submission',
    personal: true,
    load: () => import('../pages/hajj/hajj-create-submission/hajj-create-submission'),
  },
  'hajj-edit-submission': {
    personal: true,
    load: () => import('../pages/hajj/hajj-edit-submission/hajj-edit-submission'),
  },
  'hajj-history-submission': {
    opener: 'hajj-submission-list',
    personal: true,
    load: () => import('../pages/hajj/hajj-history-submission/hajj-history-submission'),
  },
  'hajj-home': { load: () => import('../pages/hajj/hajj-home/hajj-home') },
  'hajj-preview-submission': {
    opener: 'hajj-submission-list',
    personal: true,
    load: () => import('../pages/hajj/hajj-preview-submission/hajj-preview-submission'),
  },
  'hajj-submission-detail': {
    opener: 'hajj-submission-list',
    personal: true,
    load: () => import('../pages/hajj/hajj-submission-detail/hajj-submission-detail'),
  },
  'hajj-submission-list': {
    personal: 'known',
    load: () => import('../pages/hajj/hajj-submission-list/hajj-submission-list'),
  },
  'hajj-upload-document': {
    personal: true,
    load: () => import('../pages/hajj/hajj-upload-document/hajj-upload-document'),
  },
  'hajj-modal-information-submission': {
    load: () => import('../pages/hajj/hajj-modal-information-submission/hajj-modal-information-submission'),
  },
  'hajj-modal-upload-document': {
    personal: true,
    load: () => import('../pages/hajj/hajj-modal-upload-document/hajj-modal-upload-document'),
  },
  'hajj-before-create-submission': {
    personal: true,
    load: () => import('../pages/hajj/hajj-before-create-submission/hajj-before-create-submission'),
  },
  'hajj-financing-product-modal': {
    load: () => import('../pages/hajj/hajj-financing-product-modal/hajj-financing-product-modal'),
  },
  'hajj-preview.hajj-applicant-detail-modal': {
    segment: 'hajj-applicant-detail-modal',
    personal: true,
    load: () => import('../pages/hajj/hajj-applicant-detail-modal/hajj-applicant-detail-modal'),
  },
  'hajj-preview.hajj-job-detail-modal': {
    segment: 'hajj-job-detail-modal',
    personal: true,
    load: () => import('../pages/hajj/hajj-job-detail-modal/hajj-job-detail-modal'),
  },
  'hajj-addressing.city-search-modal': {
    segment: 'hajj-city-search-modal',
    load: () => import('../pages/hajj/hajj-city-search-modal/hajj-city-search-modal'),
  },
  'hajj-addressing.financing-city-search-modal': {
    segment: 'hajj-financing-city-search-modal',
    load: () => import('../pages/hajj/hajj-financing-city-search-modal/hajj-financing-city-search-modal'),
  },
  'hajj-addressing.phone-area-code-search-modal': {
    segment: 'hajj-phone-area-code-search-modal',
    load: () => import('../pages/hajj/hajj-phone-area-code-search-modal/hajj-phone-area-code-search-modal'),
  },
  'hajj-addressing.postal-code-search-modal': {
    segment: 'hajj-postal-code-search-modal',
    load: () => import('../pages/hajj/hajj-postal-code-search-modal/hajj-postal-code-search-modal'),
  },
  'hajj-addressing.province-search-modal': {
    segment: 'hajj-province-search-modal',
    load: () => import('../pages/hajj/hajj-province-search-modal/hajj-province-search-modal'),
  },
  'hajj-addressing.sub-district-search-modal': {
    segment: 'hajj-sub-district-search-modal',
    load: () => import('../pages/hajj/hajj-sub-district-search-modal/hajj-sub-district-search-modal'),
  },
  'hajj-addressing.village-search-modal': {
    segment: 'hajj-village-search-modal',
    load: () => import('../pages/hajj/hajj-village-search-modal/hajj-village-search-modal'),
  },
  'qirana-bank-modal': { load: () => import('../pages/wallet/qirana-bank-modal/qirana-bank-modal') },
  'bank-search-modal': { load: () => import('../pages/wallet/bank-search-modal/bank-search-modal') },
  'wallet-history': { segment: 'history', personal: true, load: () => import('../pages/wallet/history/history') },
  'top-up': { personal: true, load: () => import('../pages/wallet/top-up/top-up') },
  withdraw: { personal: true, load: () => import('../pages/wallet/withdraw/withdraw') },
  'wallet-history-detail': {
    segment: 'history-detail',
    personal: true,
    load: () => import('../pages/wallet/history-detail/history-detail'),
  },
  'wallet-history-filter': {
    segment: 'history-filter',
    load: () => import('../pages/wallet/history-filter/history-filter'),
  },
  'top-up-form': { opener: 'top-up', personal: true, load: () => import('../pages/wallet/top-up-form/top-up-form') },
  'top-up-instruction': { load: () => import('../pages/wallet/top-up-instruction/top-up-instruction') },
  'atm-top-up-instruction': { load: () => import('../pages/wallet/atm-top-up-instruction/atm-top-up-instruction') },
  'internet-top-up-instruction': {
    load: () => import('../pages/wallet/internet-top-up-instruction/internet-top-up-instruction'),
  },
  'teller-top-up-instruction': {
    load: () => import('../pages/wallet/teller-top-up-instruction/teller-top-up-instruction'),
  },
  'dropship.main': {
    segment: 'dropship.page',
    load: () => import('../pages/dropship/dropship/dropship'),
  },
  'dropship.addressing.modal.city-search': {
    segment: 'city-search-modal.page',
    load: () => import('../pages/dropship/city-search-modal/city-search-modal'),
  },
  'dropship.addressing.modal.province-search': {
    segment: 'province-search-modal.page',
    load: () => import('../pages/dropship/province-search-modal/province-search-modal'),
  },
  'dropship.addressing.modal.sub-district-search': {
    segment: 'sub-district-search-modal.page',
    load: () => import('../pages/dropship/sub-district-search-modal/sub-district-search-modal'),
  },
  'dropship.category.index': {
    segment: 'dropship-category-index.page',
    load: () => import('../pages/dropship/dropship-category-index/dropship-category-index'),
  },
  'dropship.common.info': {
    segment: 'dropship-common-info.page',
    load: () => import('../pages/dropship/dropship-common-info/dropship-common-info'),
  },
  'dropship.customer.merchant.create': {
    segment: 'dropship-customer-merchant-create.page',
    personal: true,
    load: () => import('../pages/dropship/dropship-customer-merchant-create/dropship-customer-merchant-create'),
  },
  'dropship.customer.merchant.index': {
    segment: 'dropship-customer-merchant-index.page',
    personal: true,
    load: () => import('../pages/dropship/dropship-customer-merchant-index/dropship-customer-merchant-index'),
  },
  'dropship.customer.merchant.edit': {
    segment: 'dropship-customer-merchant-edit.page',
    personal: true,
    load: () => import('../pages/dropship/dropship-customer-merchant-edit/dropship-customer-merchant-edit'),
  },
  'dropship.merchant.create': {
    segment: 'dropship-merchant-create.page',
    personal: true,
    load: () => import('../pages/dropship/dropship-merchant-create/dropship-merchant-create'),
  },
  'dropship.merchant.index': {
    segment: 'dropship-merchant-index.page',
    personal: true,
    load: () => import('../pages/dropship/dropship-merchant-index/dropship-merchant-index'),
  },
  'dropship.merchant.edit': {
    segment: 'dropship-merchant-edit.page',
    personal: true,
    load: () => import('../pages/dropship/dropship-merchant-edit/dropship-merchant-edit'),
  },
  'dropship.merchant.profile': {
    segment: 'dropship-merchant-profile.page',
    personal: true,
    load: () => import('../pages/dropship/dropship-merchant-profile/dropship-merchant-profile'),
  },
  'dropship.merchant.register': {
    segment: 'dropship-merchant-register.page',
    personal: 'known',
    load: () => import('../pages/dropship/dropship-merchant-register/dropship-merchant-register'),
  },
  'dropship.cart.checkout': {
    segment: 'dropship-cart-checkout.page',
    personal: true,
    load: () => import('../pages/dropship/dropship-cart-checkout/dropship-cart-checkout'),
  },
  'dropship.cart.checkout.modal.user-address': {
    segment: 'dropship-cart-checkout-user-address-modal.page',
    personal: true,
    load: () =>
      import('../pages/dropship/dropship-cart-checkout-user-address-modal/dropship-cart-checkout-user-address-modal'),
  },
  'dropship.cart.checkout.modal.customer': {
    segment: 'dropship-cart-checkout-customer-modal.page',
    personal: true,
    load: () => import('../pages/dropship/dropship-cart-checkout-customer-modal/dropship-cart-checkout-customer-modal'),
  },
  'dropship.order.index': {
    segment: 'dropship-order-index.page',
    personal: true,
    load: () => import('../pages/dropship/dropship-order-index/dropship-order-index'),
  },
  'dropship.order.shipping': {
    segment: 'dropship-order-shipping.page',
    personal: true,
    load: () => import('../pages/dropship/dropship-order-shipping/dropship-order-shipping'),
  },
  'dropship.order.detail': {
    segment: 'dropship-order-detail.page',
    opener: 'dropship.order.index',
    personal: true,
    load: () => import('../pages/dropship/dropship-order-detail/dropship-order-detail'),
  },
  'dropship.product.modal.detail': {
    segment: 'dropship-product-detail-modal.page',
    load: () => import('../pages/dropship/dropship-product-detail-modal/dropship-product-detail-modal'),
  },
  'dropship.product.modal.filter': {
    segment: 'dropship-product-filter-modal.page',
    load: () => import('../pages/dropship/dropship-product-filter-modal/dropship-product-filter-modal'),
  },
  'dropship.product.modal.gallery-slide': {
    segment: 'dropship-product-gallery-slide-modal',
    load: () => import('../pages/dropship/dropship-product-gallery-slide-modal/dropship-product-gallery-slide-modal'),
  },
  'dropship.product.detail': {
    segment: 'dropship-product-detail.page',
    opener: 'dropship.product.index',
    load: () => import('../pages/dropship/dropship-product-detail/dropship-product-detail'),
  },
  'dropship.product.index': {
    segment: 'dropship-product-index.page',
    load: () => import('../pages/dropship/dropship-product-index/dropship-product-index'),
  },
  'dropship.profile': {
    segment: 'dropship-profile.page',
    personal: true,
    load: () => import('../pages/dropship/dropship-profile/dropship-profile'),
  },
  'dropship.profile.address.create': {
    segment: 'dropship-profile-address-create.page',
    personal: true,
    load: () => import('../pages/dropship/dropship-profile-address-create/dropship-profile-address-create'),
  },
  'dropship.profile.address.edit': {
    segment: 'dropship-profile-address-edit.page',
    personal: true,
    load: () => import('../pages/dropship/dropship-profile-address-edit/dropship-profile-address-edit'),
  },
  'dropship.profile.address.index': {
    segment: 'dropship-profile-address-index.page',
    personal: true,
    load: () => import('../pages/dropship/dropship-profile-address-index/dropship-profile-address-index'),
  },
  'dropship.review.order.detail': {
    segment: 'dropship-review-order-detail.page',
    opener: 'dropship.review.order.index',
    personal: true,
    load: () => import('../pages/dropship/dropship-review-order-detail/dropship-review-order-detail'),
  },
  'dropship.review.order.index': {
    segment: 'dropship-review-order-index.page',
    personal: true,
    load: () => import('../pages/dropship/dropship-review-order-index/dropship-review-order-index'),
  },
  'dropship.review.index': {
    segment: 'dropship-review-index.page',
    opener: 'dropship.product.index',
    load: () => import('../pages/dropship/dropship-review-index/dropship-review-index'),
  },
  'dropship.stockist.modal.order': {
    segment: 'dropship-stockist-order-modal.page',
    personal: true,
    load: () => import('../pages/dropship/dropship-stockist-order-modal/dropship-stockist-order-modal'),
  },
  'dropship.stockist.modal.shipping': {
    segment: 'dropship-stockist-shipping-modal.page',
    personal: true,
    load: () => import('../pages/dropship/dropship-stockist-shipping-modal/dropship-stockist-shipping-modal'),
  },
  'dropship.user.modal.unverified': {
    segment: 'dropship-user-unverified-modal.page',
    load: () => import('../pages/dropship/dropship-user-unverified-modal/dropship-user-unverified-modal'),
  },
  'dropship.user.modal.sign': {
    segment: 'dropship-user-sign-modal.page',
    load: () => import('../pages/dropship/dropship-user-sign-modal/dropship-user-sign-modal'),
  },
  'qirana-discover-top-menu-modal': {
    load: () => import('../components/qirana/discover-top-menu/discover-top-menu-modal'),
  },
  'qirana-top-header-modal': {
    load: () => import('../components/qirana/top-header/top-header-modal'),
  },
  'signature-input-modal': {
    load: () => import('../components/form/signature-input-modal/signature-input-modal'),
  },
  'confirmation-alert': { load: () => import('../components/qirana/confirmation-alert/confirmation-alert') },
};
