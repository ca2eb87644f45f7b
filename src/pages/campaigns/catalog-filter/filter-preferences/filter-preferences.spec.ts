/*
 * Drives the rendered page through real clicks and checks how the rows and the switch for all of
 * them follow each other. A stub takes the place of the navigation, so the result handed back on
 * saving can be read.
 */
import { TestBed } from '@angular/core/testing';
import { NavController } from '../../../../providers/navigation/nav-controller';
import FilterPreferencesPage from './filter-preferences';

it('ticks all or one by one, and gives back every label', async () => {
  const dismiss = vi.fn();
  TestBed.configureTestingModule({ providers: [{ provide: NavController, useValue: { dismiss } }] });
  const page = TestBed.createComponent(FilterPreferencesPage);
  page.componentRef.setInput('items', ['A', 'B', 'C']);
  await page.whenStable();
  const boxes = () => [...(page.nativeElement as HTMLElement).querySelectorAll('input')];
  const ticked = () => boxes().map(({ checked }) => checked);
  const tap = async (index: number) => {
    boxes()[index]!.click();
    await page.whenStable();
  };
  // Box 0 is the switch for all, so the rows start at 1. Ticking the last one must turn the switch
  // on as well.
  for (const row of [1, 2, 3]) await tap(row);
  expect(ticked()).toEqual([true, true, true, true]);
  await tap(2);
  expect(ticked()).toEqual([false, true, false, true]);
  await tap(0);
  expect(ticked()).toEqual([true, true, true, true]);
  // All are on here, so this turns them off, and the next tap leaves only C ticked.
  await tap(0);
  await tap(3);
  (page.nativeElement as HTMLElement).querySelector<HTMLElement>('ion-footer ion-button')!.click();
  expect(dismiss).toHaveBeenCalledWith({
    items: [
      { title: 'A', choosen: false },
      { title: 'B', choosen: false },
      { title: 'C', choosen: true },
    ],
  });
});
