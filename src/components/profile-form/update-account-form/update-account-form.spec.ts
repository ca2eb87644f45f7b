/*
 * Checks how the tick box, the relationship field and the form's validity move together, first for
 * an account without a relationship and then for one stored with it. Each test reads all three
 * through state(), so that they are compared at the same moment.
 */
import { TestBed } from '@angular/core/testing';
import { serve } from '../../../testing/network';
import { createForm } from '../../form/form-base';
import { UpdateAccountFormComponent } from './update-account-form';
import { UpdateAccountFormRules } from './update-account-form-rules';

/**
 * The relationship is the only thing that varies; the other fields are filled, so it alone decides
 * whether the form is valid.
 */
async function setUp(relationship: number | '') {
  await serve({ 'GET /banks/5': { id: 5, name: 'Bank BSI' }, 'GET /relationships': [{ id: 2, name: 'Suami' }] });
  const form = createForm(new UpdateAccountFormRules());
  form.formGroup.reset({ account_name: 'Ayu', account_number: '7010', bank: 5, bank_branch: 'Tebet', relationship });
  const fixture = TestBed.createComponent(UpdateAccountFormComponent);
  fixture.componentRef.setInput('form', form);
  await fixture.whenStable();
  const element = fixture.nativeElement as HTMLElement;
  // The box stays in the page and can be looked up once; the relationship input comes and goes, so
  // state() looks for it anew.
  const tick = element.querySelector<HTMLInputElement>('[type=checkbox]')!;
  const state = async () => {
    await fixture.whenStable();
    return [tick.checked, !!element.querySelector('app-relationship-input'), form.formGroup.valid];
  };
  return { form, tick, state };
}

it("asks whose account it is once it is said to be another's", async () => {
  const { form, tick, state } = await setUp('');
  expect(await state()).toEqual([false, false, true]);
  tick.click();
  // An edit to another field must leave the box ticked, though no relationship has been chosen
  // yet.
  form.formGroup.patchValue({ account_name: 'Fajar' });
  expect(await state()).toEqual([true, true, false]);
  form.formGroup.patchValue({ relationship: 2 });
  expect(await state()).toEqual([true, true, true]);
  tick.click();
  expect([...(await state()), form.formGroup.value.relationship]).toEqual([false, false, true, null]);
});

it("shows that a stored account is another's", async () => {
  const { state } = await setUp(2);
  expect(await state()).toEqual([true, true, true]);
});
