/*
 * Drives the list of fundings through its controls and compares the queries that reach the network
 * with what each control should ask for. The steps build on one another: a status, order or type
 * chosen earlier may still be in force later, so they can't be reordered or run alone. Dialogs are
 * answered from a shared object that is changed between the steps.
 */
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { NavController } from '../../../../providers/navigation/nav-controller';
import { serve } from '../../../../testing/network';
import { PortfolioFundingsComponent } from './portfolio-fundings';

/**
 * Turns { contributionAmount: 'desc' } into [{ key: 'contributionAmount', value: 'desc' }], the
 * form in which the dialogs hand back their choices.
 */
const chosen = (choices: object) => Object.entries(choices).map(([key, value]) => ({ key, value: value as unknown }));

it('asks for what each control means, and for further pages of the same', async () => {
  // Passed on while still empty and filled later, so an entry has to be set before the dialog it
  // answers is opened.
  const results: Record<string, unknown> = {};
  const funding = { id: 1, status: 'going', portfolioable_type: 'portfolio_waqf', contribution_amount: 5 };
  const pages = { pagination: { current_page: 1, last_page: 2 }, data: [funding] };
  TestBed.configureTestingModule({ providers: [{ provide: NavController, useValue: {} }] });
  const { requests } = await serve({ 'GET /investors/7/portfolios': pages }, results);
  const fixture = TestBed.createComponent(PortfolioFundingsComponent);
  const fundings = fixture.componentInstance;
  const element = fixture.nativeElement as HTMLElement;
  // Splicing empties the log, so each call sees only the requests made since the one before.
  const asked = async (action: () => unknown) => {
    await action();
    await fixture.whenStable();
    return requests.splice(0).map((request) => request.replace('GET /investors/7/portfolios?', ''));
  };
  const tap = (label: string) => () =>
    [...element.querySelectorAll('button')].find((button) => button.textContent.trim() === label)!.click();
  const type = (text: string) => {
    const field = element.querySelector('input')!;
    field.value = text;
    field.dispatchEvent(new Event('input'));
  };
  const search = () => element.querySelector('form')!.dispatchEvent(new Event('submit'));

  expect(await asked(() => fundings.bindPaymentList())).toEqual(['page=&status=going&limit=10&contribution_amount=']);
  expect(await asked(tap('Batal'))).toEqual(['page=&status=canceled&limit=10&contribution_amount=']);
  // Typing alone asks for nothing; 'sapi' goes out with the next request that reads the field.
  expect(await asked(() => type('sapi'))).toEqual([]);

  results['portfolio-sort'] = chosen({ contributionAmount: 'desc' });
  expect(await asked(() => fundings.bindSort())).toEqual([
    'page=&status=canceled&limit=10&contribution_amount=desc&keyword=sapi',
  ]);
  results['portfolio-filter'] = chosen({ statusFilter: 'pending', typeFilter: 'waqf' });
  expect(await asked(() => fundings.bindFilter())).toEqual([
    'page=&status=pending&limit=10&contribution_amount=desc&type[0]=waqf',
  ]);
  expect(fundings.keyword.value).toBeNull();

  type('sumur');
  expect(await asked(search)).toEqual([
    'page=&status=pending&limit=10&contribution_amount=desc&keyword=sumur&type[0]=waqf',
  ]);
  // The field has changed but wasn't submitted, so page 2 still carries 'sumur' like page 1;
  // otherwise the list would mix two searches.
  type('something else');
  expect(await asked(() => firstValueFrom(fundings['portfolio'].more()))).toEqual([
    'page=2&status=pending&limit=10&contribution_amount=desc&keyword=sumur&type[0]=waqf',
  ]);

  // The tab click empties the criteria, so the search after it sends an empty type although 'waqf'
  // was chosen before.
  await asked(tap('Batal'));
  expect(await asked(search)).toEqual(['page=&status=canceled&limit=10&contribution_amount=desc&keyword=&type=']);

  results['portfolio-filter'] = chosen({ statusFilter: 'going', typeFilter: 'null' });
  expect(await asked(() => fundings.bindFilter())).toEqual([
    'page=&status=going&limit=10&contribution_amount=desc&type=',
  ]);
  // Without an entry the dialogs give no choices, and both methods return before they ask for
  // anything.
  delete results['portfolio-filter'];
  delete results['portfolio-sort'];
  expect(await asked(async () => [await fundings.bindFilter(), await fundings.bindSort()])).toEqual([]);
});
