/*
 * Plays through one visit to the borrower modal with answers that arrive when the test says so.
 * Each page of borrowers is a subject, which lets the test search and untick between the first
 * page and the later ones, and then checks both the rows and the result handed to dismiss.
 */
import { TestBed } from '@angular/core/testing';
import { Subject } from 'rxjs';
import { CAN_LEAVE, NavController } from '../../../providers/navigation/nav-controller';
import { BorrowerService } from '../../../providers/partners/borrower-service';
import { wordsOf } from '../../../testing/words-of';
import BorrowerSearchModalPage from './borrower-search-modal';

it('keeps what the user searches and unticks while further borrowers arrive', async () => {
  const dismiss = vi.fn();
  const pages = [1, 2, 3].map(() => new Subject<object>());
  // The ids tell the page: page 1 gives 10 and 11, page 2 gives 20 and 21, page 3 gives 30. Each
  // answer announces 3 pages, so the modal asks for the other two after the first.
  const answer = (page: number, ...names: string[]) => {
    const data = names.map((name, index) => ({ id: page * 10 + index, name }));
    pages[page - 1]!.next({ pagination: { pages: 3 }, data });
    pages[page - 1]!.complete();
  };
  TestBed.configureTestingModule({
    providers: [
      { provide: BorrowerService, useValue: { allBorrowers: (page = 1) => pages[page - 1] } },
      { provide: CAN_LEAVE, useValue: true },
      { provide: NavController, useValue: { dismiss } },
    ],
  });
  const fixture = TestBed.createComponent(BorrowerSearchModalPage);
  // Chosen before are 10 (Ani), 20 (Hasan) and 99, which no page contains.
  fixture.componentRef.setInput('partners', [{ id: 10 }, { id: 20 }, { id: 99 }]);
  await fixture.whenStable();
  const element = fixture.nativeElement as HTMLElement;
  const rows = async () => {
    await fixture.whenStable();
    return [...element.querySelectorAll('label')].map(
      (row) => `${wordsOf(row)} ${row.querySelector('input')!.checked ? 'x' : '-'}`,
    );
  };
  answer(1, 'Ani', 'Budi');
  expect(await rows()).toEqual(['Ani x', 'Budi -']);
  // Unticks Ani, which the later pages must not undo.
  element.querySelector<HTMLInputElement>('label input')!.click();

  const search = element.querySelector<HTMLInputElement>('search-input input')!;
  search.value = 'AN';
  search.dispatchEvent(new Event('input'));
  await vi.waitFor(async () => expect(await rows()).toEqual(['Ani -']));
  // Page 3 answers before page 2. Of the three names only Hasan contains "an", and it comes in
  // ticked.
  answer(3, 'Tono');
  answer(2, 'Hasan', 'Cici');
  expect(await rows()).toEqual(['Ani -', 'Hasan x']);

  element.querySelector<HTMLElement>('ion-footer ion-button')!.click();
  expect(dismiss).toHaveBeenLastCalledWith([{ id: 20, name: 'Hasan' }]);
});
