import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Campaign } from '../../models/campaigns/campaign';
import { DropshipProduct } from '../../models/dropship/dropship-product';
import { UmrohPackage } from '../../models/umroh/umroh-package';
import { refusal, serve } from '../../testing/network';
import type { NavController } from '../navigation/nav-controller';
import type { PageName } from '../navigation/page';
import type { SignInPayload } from '../navigation/page-params';
import { SignInReturn } from './sign-in-return';

/** Holds a list with the page that asks for the sign-in on top. */
function stack() {
  const pages = signal<string[]>(['list', 'asking']);
  const params: unknown[] = [];
  const change = (keep: (held: string[]) => string[]) => (page: PageName, given?: object) => {
    pages.update((held) => [...keep(held), page]);
    if (given) params.push(given);
    return Promise.resolve(true);
  };
  const navCtrl = {
    pages,
    push: change((held) => held),
    swap: change((held) => held.slice(0, -1)),
    setRoot: change(() => []),
    pop: () => Promise.resolve(pages.update((held) => held.slice(0, -1))),
  };
  return { navCtrl: navCtrl as unknown as NavController, pages, params };
}

const campaign = new Campaign({ id: 1 });
const umrohPackage = new UmrohPackage({ id: 2 });
const plans = {
  'GET /auth/me': { id: 7 },
  'GET /user/7/customer': { id: 3 },
  'GET /customers/3/financial-planners': null,
};

type Row = [asked: string, payload: SignInPayload | undefined, wall: string[], login: string[], params?: object];
const both = (...pages: string[]): [string[], string[]] => [
  ['list', ...pages],
  ['list', ...pages],
];

it.each<Row>([
  ['a campaign', campaign, ...both('catalog-detail'), { campaign }],
  ['a product', new DropshipProduct({ id: 3 }), ...both('dropship.product.detail'), { product: 3 }],
  ['a package', umrohPackage, ...both('hajj-home', 'umroh-package-detail'), { umrohPackage }],
  [
    'the shop',
    { page: 'dropship.merchant.register' },
    ['list'],
    ['list', 'dropship.product.index', 'dropship.merchant.register'],
  ],
  [
    'submissions',
    { page: 'hajj-submission-list' },
    ['list', 'hajj-submission-list'],
    ['tab', 'hajj-home', 'hajj-submission-list'],
  ],
  ['savings', { page: 'umroh-saving' }, ['list', 'umroh-saving'], ['list', 'hajj-home', 'umroh-saving']],
  ['umroh orders', { page: 'umroh-order-list' }, ...both('umroh-order-list')],
  ['another page', { page: 'dropship.main' }, ['list'], ['list', 'dropship.main']],
  ['his order', { shut: 'order-detail', params: { order: 5 }, userId: 7 }, ...both('order-detail'), { order: 5 }],
  [
    'what a guest has opened',
    { shut: 'order-detail', params: { order: 5 }, userId: null },
    ...both('order-detail'),
    { order: 5 },
  ],
  ["nothing of another person's", { shut: 'order-detail', params: { order: 5 }, userId: 8 }, ...both()],
  ['a list like that of another person', { shut: 'order', params: {}, userId: 8 }, ...both('order'), {}],
  ['nothing', undefined, ...both()],
])('leads back to %s', async (_, payload, wall, login, params) => {
  await serve(plans);
  const signInReturn = TestBed.inject(SignInReturn);
  const fromWall = stack();
  await signInReturn.fromWall(fromWall.navCtrl, payload);
  expect(fromWall.pages()).toEqual(wall);
  const fromLogin = stack();
  await signInReturn.fromLogin(fromLogin.navCtrl, payload);
  await vi.waitFor(() => expect(fromLogin.pages()).toEqual(login));
  expect([fromWall.params, fromLogin.params]).toEqual(params ? [[params], [params]] : [[], []]);
});

it.each([
  ['there is no umroh customer', { ...plans, 'GET /user/7/customer': null }, 2],
  ['the plan fails to load', { ...plans, 'GET /customers/3/financial-planners': refusal('Sibuk') }, 3],
])('stays at the home of umroh when %s', async (_, answers, asked) => {
  const { requests } = await serve(answers);
  const { navCtrl, pages } = stack();
  await TestBed.inject(SignInReturn).fromLogin(navCtrl, { page: 'umroh-saving' });
  await vi.waitFor(() => expect(requests).toHaveLength(asked));
  await new Promise((answered) => setTimeout(answered));
  expect(pages()).toEqual(['list', 'hajj-home']);
});
