/*
 * Checks the initials that the logo shows for a bank's name.
 */
import { TestBed } from '@angular/core/testing';
import { QiranaCardLogoComponent } from './card-logo';

// A single word gives its first two letters; a doubled space costs the second initial.
it.each([
  ['Bank Mandiri Syariah', 'BM'],
  ['BCA', 'BC'],
  ['A', 'A'],
  ['Bank  Jago', 'B'],
  [null, ''],
])('shortens %s to "%s"', async (name, initials) => {
  const logo = TestBed.createComponent(QiranaCardLogoComponent);
  logo.componentRef.setInput('fullString', name);
  await logo.whenStable();
  expect((logo.nativeElement as HTMLElement).textContent).toBe(initials);
});
