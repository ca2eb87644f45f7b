import { Component, input } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { DEEP_LINKS, PageLoader } from './page-loader';

@Component({ template: '' })
class CampaignPage {
  readonly campaign = input<object>();
}

it('hands a page the very objects that its opener gives, and nothing that it does not take', async () => {
  const links = { 'catalog-detail': { load: () => Promise.resolve({ default: CampaignPage }) } };
  TestBed.configureTestingModule({ providers: [{ provide: DEEP_LINKS, useValue: links }] });
  const campaign = { id: 1 };
  const view = await TestBed.inject(PageLoader).load('catalog-detail', { campaign, maxRating: 5 });
  expect(view.component).toBe(CampaignPage);
  expect(Object.keys(view.componentProps)).toEqual(['campaign']);
  expect(view.componentProps['campaign']).toBe(campaign);
});
