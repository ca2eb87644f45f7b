import type { clientOf } from '../sandbox/client.ts';

export type Values = Record<string, unknown>;

/** The first record of a list, or the first of one of its parts, as the service gives it. */
const first =
  (path: string, part = '') =>
  async (client: ReturnType<typeof clientOf>): Promise<unknown> => {
    const [record] = [(await client.call<Values | Values[]>('GET', path)).data].flat();
    return part ? [record?.[part]].flat()[0] : record;
  };

/** As the service knows them, with the first records in them. */
export async function fill(values: Values, client: ReturnType<typeof clientOf>): Promise<Values> {
  const filled = Object.entries(values).map(async ([name, value]) => [
    name,
    typeof value === 'function' ? await (value as ReturnType<typeof first>)(client) : value,
  ]);
  return Object.fromEntries(await Promise.all(filled)) as Values;
}

const umroh = '/sandbox/umroh/v1';
const shop = '/sandbox/dropship/v1';

const campaign = { id: 1001 };
const money = { amount: 100_000, currency: 'Rp' };
const installment = {
  principal: money,
  min_profit: money,
  max_profit: money,
  paid_principal: money,
  paid_profit: money,
};
const finance = first(`${umroh}/customers/100162/financial-planners`);
const hajjFinancing = first(`${umroh}/users/101/applicant-financings/100170`);
const place = { latitude: '-6.2383', longitude: '106.8496', subDistrict: 110101, address: 'Jl. Tebet Barat Dalam 12' };

const asCustomer = { customer: { id: 100162, user_id: 101 } };
const asBuyer = { dropshipActiveUserType: 'user' };

/** Every page that asks the services for something: its name, its parameters, what the phone has kept by then, and for whom. */
export const loadingPages: Record<string, [page: string, params?: Values, kept?: Values, who?: string][]> = {
  home: [['home'], ['top-header-notificator-modal']],
  wallet: [
    ['wallet'],
    ['wallet-history', {}, { wallet: { id: 901 } }],
    ['top-up'],
    ['withdraw'],
    ['bank-search-modal'],
  ],
  portfolio: [
    ['portfolio'],
    ['portfolio-detail', { portfolio: { id: 100133 } }],
    ['payment-history', { installment: first('/investors/501/installments') }],
    ['day-installment', { monthlyInstallment: { ...installment, month: 1, year: new Date().getFullYear() } }],
    ['default-installment', { dailyInstallment: { ...installment, due_date: '' } }],
    ['dashboard'],
  ],
  campaigns: [
    ['discover'],
    ['discover', {}, {}, 'tono'],
    ['catalog-detail', { campaign }],
    ['catalog-activity', { activity: first('/campaigns/1001/activities') }],
    ['catalog-activity-detail', { campaign }],
    ['catalog-filter'],
    ['catalog-investor', { campaign }],
    ['catalog-review-detail', { campaign }],
    ['catalog-review-investment', { campaign }],
    ['catalog-today-financing'],
    ['gallery-list-modal', { url: '/campaigns/1001/galleries' }],
    ['invest-tc', { campaign }],
    ['order-summary', { loan: { id: 1003 } }],
  ],
  orders: [['cart'], ['cart-payment'], ['order'], ['order-detail', { order: 100158 }]],
  umroh: [
    ['umroh-package'],
    ['umroh-package-list'],
    ['umroh-package-detail', { umrohPackage: first(`${umroh}/published-packages`) }],
    ['umroh-order-list', {}, asCustomer],
    ['umroh-order-detail', { umrohOrder: { id: 100167 } }],
    ['umroh-saving'],
    ['umroh-statement-list-modal', { finance }],
    ['umroh-edit-planner-modal', {}, { financialPlanner: finance }],
    ['umroh-traveler-modal'],
  ],
  hajj: [
    ['hajj-home'],
    ['hajj-submission-list', {}, asCustomer],
    ['hajj-submission-detail', { submission: { id: 100170 } }, asCustomer],
    ['hajj-create-submission', { data: 'sudah ada pengajuan' }, asCustomer],
    ['hajj-edit-submission', { param: 'applicant-data', hajjFinancing }],
    ['hajj-edit-submission', { param: 'job-data', hajjFinancing }],
    ['hajj-edit-submission', { param: 'participant-data', hajjFinancing }],
    ['hajj-preview-submission', { hajjFinancing }],
    ['hajj-upload-document', { hajjFinancing }],
    ['hajj-financing-product-modal', { finance: { id: 4001 } }],
    ['hajj-addressing.province-search-modal'],
    ['hajj-addressing.city-search-modal', { province: 13 }],
    ['hajj-addressing.sub-district-search-modal', { city: 1111 }],
    ['hajj-addressing.village-search-modal', { sub_district: 110101 }],
    ['hajj-addressing.postal-code-search-modal', { village: 210001 }],
    ['hajj-addressing.financing-city-search-modal', { hajjFinance: { id: 4001 } }],
    ['hajj-addressing.phone-area-code-search-modal'],
  ],
  paylater: [['paylater.register'], ['paylater.card.status']],
  shop: [
    ['dropship.main'],
    ['dropship.category.index'],
    ['dropship.product.index'],
    ['dropship.product.detail', { product: 9001 }],
    ['dropship.profile'],
    ['dropship.profile.address.index'],
    ['dropship.merchant.index'],
    ['dropship.merchant.profile'],
    ['dropship.merchant.register', {}, {}, 'budi'],
    ['dropship.customer.merchant.index', { merchant: 100789 }],
    ['dropship.cart.checkout'],
    ['dropship.cart.checkout.modal.user-address', {}, asBuyer],
    ['dropship.cart.checkout.modal.customer'],
    ['dropship.stockist.modal.order', { order: 100914, ...place }],
    ['dropship.stockist.modal.shipping', { stockist: { id: 43 }, orderItems: [100913], ...place }],
    ['dropship.order.index'],
    ['dropship.order.detail', { item: 100835 }],
    ['dropship.order.shipping', { order: first(`${shop}/merchants/100789/orders/100835`, 'stockist_orders_accepted') }],
    ['dropship.review.index', { product: [{ id: 9001 }] }],
    ['dropship.review.order.index'],
    ['dropship.review.order.detail', { item: 100820 }],
    ['dropship.addressing.modal.province-search'],
    ['dropship.addressing.modal.city-search', { province: 13 }],
    ['dropship.addressing.modal.sub-district-search', { city: 1111 }],
  ],
  people: [
    ['account'],
    ['register'],
    ['register-completion'],
    ['register-confirmation', { investor: { id: 501 } }],
    ['address'],
    ['edit-profile'],
    ['edit-account'],
    ['heir'],
    ['profession'],
    ['update-document'],
    ['digisign-register'],
    ['digisign-contract-sign'],
    ['digisign-sign'],
    ['digisign-order-sign', { order: 100155 }, {}, 'maya'],
  ],
  partners: [
    ['partner'],
    ['partner-detail', { partner: first('/partners') }],
    ['partner-discover', { partner: { type: 'COOPERATIVE', maxRating: 5 } }],
    ['partner-modal'],
    ['borrower-search-modal'],
  ],
  others: [
    ['about'],
    ['contact'],
    ['privacy'],
    ['terms-conditions'],
    ['province-search-modal'],
    ['city-list-modal'],
    ['city-search-modal'],
    ['sub-district-search-modal'],
    ['village-search-modal'],
    ['postal-code-modal'],
  ],
};
