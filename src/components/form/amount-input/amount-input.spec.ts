/*
 * Plays typing as a browser does it, beforeinput first and then the changed text, and checks what
 * the form is told and where the caret lands.
 */
import { TestBed } from '@angular/core/testing';
import { AmountInputComponent } from './amount-input';

it('what is typed takes the place of a lone 0, and the caret stays before the same digits', async () => {
  const fixture = TestBed.createComponent(AmountInputComponent);
  const reported: string[] = [];
  fixture.componentInstance.registerOnChange((value) => reported.push(value));
  fixture.componentInstance.writeValue('0');
  await fixture.whenStable();
  const field = (fixture.nativeElement as HTMLElement).querySelector('input')!;
  const type = (text: string, caret = text.length) => {
    field.dispatchEvent(new InputEvent('beforeinput'));
    const isEmptied = field.value === '';
    field.value = text;
    field.setSelectionRange(caret, caret);
    field.dispatchEvent(new Event('input'));
    return isEmptied;
  };
  expect(type('5')).toBe(true);
  // Three digits stand behind the caret; in 12.350.000 they and their point take the last 4 of 10
  // characters, which leaves 6.
  expect(type('1.2350.000', 6)).toBe(false);
  expect([reported, field.selectionEnd]).toEqual([['5', '12.350.000'], 6]);
});
