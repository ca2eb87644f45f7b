/*
 * Checks how the loader turns a page name and parameters into a component with its props, and when
 * the guest wall comes instead. Each test provides its own link table, with empty components that
 * declare just the inputs it needs.
 */
import { Component, input } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { MyStorage } from '../storage/my-storage';
import { DEEP_LINKS, PageLoader } from './page-loader';

interface Past {
  token?: string;
  expired?: boolean;
}

@Component({ template: '' })
class CampaignPage {
  readonly campaign = input<object>();
}

@Component({ template: '' })
class GuestWall {
  /**
   * Must be declared, as the loader drops what a page has no input for.
   */
  readonly payload = input<object>();
}

it('hands a page the very objects that its opener gives, and nothing that it does not take', async () => {
  const links = { 'catalog-detail': { load: () => Promise.resolve({ default: CampaignPage }) } };
  TestBed.configureTestingModule({ providers: [{ provide: DEEP_LINKS, useValue: links }] });
  const campaign = { id: 1 };
  const view = await TestBed.inject(PageLoader).load('catalog-detail', { campaign, maxRating: 5 });
  expect(view.component).toBe(CampaignPage);
  expect(Object.keys(view.componentProps)).toEqual(['campaign']);
  // `toBe` compares identity: a copy with the same id would fail.
  expect(view.componentProps['campaign']).toBe(campaign);
});

// The last column tells whether `order` and then `umroh-saving` are shut. A page marked `known` is
// shut only after an expired sign-in, one marked `true` in all three cases.
it.each([
  ['a guest', {}, [true, false]],
  ['somebody whose sign-in has expired', { token: 'abc', expired: true }, [true, true]],
  ['somebody who has signed out', { token: 'abc' }, [true, false]],
])('%s meets the guest wall in place of what is about somebody', async (_, { token, expired }: Past, shut) => {
  const links = {
    order: { personal: true, page: CampaignPage },
    'umroh-saving': { personal: 'known', page: CampaignPage },
    'before-login': { page: GuestWall },
  };
  TestBed.configureTestingModule({ providers: [{ provide: DEEP_LINKS, useValue: links }] });
  const [loader, myStorage] = [TestBed.inject(PageLoader), TestBed.inject(MyStorage)];
  await myStorage.ready();
  if (token) {
    Object.assign(myStorage, { token, user: { id: 7 } });
    // Proves that the page opens while signed in, so the wall met below comes from `forget`.
    expect((await loader.load('order')).component).toBe(CampaignPage);
    myStorage.forget(expired ? 'refusal' : 'sign-out');
  }
  const views = await Promise.all([loader.load('order', { order: 5 }), loader.load('umroh-saving')]);
  expect(views.map(({ component }) => component === GuestWall)).toEqual(shut);
  // The wall is told which page it stands in for, and with which parameters.
  expect(views[0].componentProps['payload']).toMatchObject({ shut: 'order', params: { order: 5 } });
});
