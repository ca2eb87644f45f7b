import { signal } from '@angular/core';
import type { NavController } from '../../providers/navigation/nav-controller';
import type { PageName } from '../../providers/navigation/page';
import { showApplied } from './show-applied';

const CREATE: PageName[] = ['hajj-before-create-submission', 'hajj-create-submission'];

it.each<[string, PageName[], PageName[]]>([
  ['from the home', ['tab', 'hajj-home', 'hajj-submission-list'], CREATE],
  ['opened by its address', [], CREATE],
  ['after a last look, within a tab', ['hajj-submission-list'], [...CREATE, 'hajj-preview-submission']],
  ['as a draft', ['hajj-submission-list'], ['hajj-submission-detail', 'hajj-preview-submission']],
])('the way back from an application never leads to what sent it: %s', async (_, beneath, way) => {
  const pages = signal([...beneath, ...way]);
  const navCtrl = {
    pages,
    push: (page: PageName) => Promise.resolve(pages.update((all) => [...all, page])),
    drop: (isGone: (page: PageName) => boolean) =>
      Promise.resolve(pages.update((all) => all.filter((page, index) => index === all.length - 1 || !isGone(page)))),
  };
  showApplied(navCtrl as unknown as NavController, { id: 1 });
  await Promise.resolve();
  expect(pages()).toEqual([...beneath, 'hajj-submission-detail']);
});
