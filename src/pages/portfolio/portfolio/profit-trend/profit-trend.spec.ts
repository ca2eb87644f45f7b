/*
 * Drives the yearly profit panel with answers that the test sends by hand. Each call of the
 * service adds a Subject to a list, so the test decides the order and the outcome of the answers,
 * and then compares the marked year with what the chart tells.
 */
import { TestBed } from '@angular/core/testing';
import { Subject } from 'rxjs';
import { PortfolioPaidProfit } from '../../../../models/funding/portfolio-paid-profit';
import { PortfolioService } from '../../../../providers/funding/portfolio-service';
import { serve } from '../../../../testing/network';
import { ProfitTrendComponent } from './profit-trend';

it('shows the figures of the marked year alone, whatever fails or comes late', async () => {
  // In the order of the calls, so an index names one request even where two ask for the same year.
  const requests: { year: number; answer: Subject<PortfolioPaidProfit[]> }[] = [];
  const portfolioPaidProfitByYear = (year: number) => {
    const answer = new Subject<PortfolioPaidProfit[]>();
    requests.push({ year, answer });
    return answer;
  };
  // Must come before the component is created, whose field initializers inject the service.
  TestBed.overrideProvider(PortfolioService, { useValue: { portfolioPaidProfitByYear } });
  await serve({});
  const fixture = TestBed.createComponent(ProfitTrendComponent);
  const element = fixture.nativeElement as HTMLElement;
  const tap = (chip: number) => element.querySelectorAll('button')[chip]!.click();
  // The second value is undefined while no chart is drawn.
  const shown = async () => {
    await fixture.whenStable();
    return [
      element.querySelector('[aria-pressed="true"]')!.textContent.trim(),
      element.querySelector('input')?.getAttribute('aria-valuetext'),
    ];
  };
  const answer = (request: number, amount: number) => {
    const paid = { month: 5, total_paid_profit_amount: amount, total_paid_profit_currency: 'IDR' };
    requests[request]!.answer.next([new PortfolioPaidProfit(paid)]);
  };
  const thisYear = new Date().getFullYear();

  fixture.componentInstance.bindPortfolioPaidProfitByYear();
  answer(0, 1000);
  expect(await shown()).toEqual([`${thisYear}`, 'Mei Rp1.000']);
  // The first button is last year's.
  tap(0);
  expect(await shown()).toEqual([`${thisYear - 1}`, undefined]);
  requests[1]!.answer.error({ code: 500 });
  expect(await shown()).toEqual([`${thisYear - 1}`, undefined]);
  element.querySelector<HTMLElement>('qirana-load-failure button')!.click();

  tap(1);
  // Request 3 is this year's and is answered first; request 2, the retry of last year, comes late
  // and must change nothing.
  answer(3, 3000);
  answer(2, 2000);
  expect(await shown()).toEqual([`${thisYear}`, 'Mei Rp3.000']);
  expect(requests.map(({ year }) => thisYear - year)).toEqual([0, 1, 1, 0]);
});
