/*
 * Runs a small form through `createForm`, `FormBase`, the rules and the form items together, with
 * real text inputs. The tests type into the fields, then compare the messages on the page and the
 * payloads that the form component emitted. They cover when a message appears, which one is
 * chosen, and how a value that the form corrects gets back into its field.
 */
import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ReactiveFormsModule, Validators } from '@angular/forms';
import { FormBase, type FormPayload, createForm } from './form-base';
import { FormItemComponent } from './form-item/form-item';
import { type ErrorMessages, type FormControls, FormRules } from './form-rules';
import { FormRulesDirective } from './form-rules-directive';
import { TextInputComponent } from './text-input/text-input';

interface Account {
  username: string;
  mobile: string;
  note: string;
}

/**
 * `mobile` has a pattern but no text for it, so its failure ends in the default message.
 * `username` has three validators, whose order decides which message comes first.
 */
class AccountRules extends FormRules<Account> {
  readonly errorMessages: ErrorMessages<Account> = {
    username: {
      required: () => 'Username tidak boleh kosong',
      minlength: ({ requiredLength }) => `Panjang username minimal ${requiredLength} karakter`,
      pattern: () => 'Format username salah',
    },
  };

  getFormControls(): FormControls<Account> {
    return {
      username: ['', [Validators.required, Validators.minLength(5), Validators.pattern(/^[a-z]+$/)]],
      mobile: ['', Validators.pattern(/^\d+$/)],
      note: [''],
    };
  }
}

@Component({
  selector: 'app-account-form',
  imports: [FormItemComponent, FormRulesDirective, ReactiveFormsModule, TextInputComponent],
  template: `
    <form [formGroup]="form().formGroup" [rules]="form().rules" (ngSubmit)="onSubmit()">
      @for (name of ['username', 'mobile', 'note']; track name) {
        <app-form-item [label]="name">
          <app-text-input [formControlName]="name" />
        </app-form-item>
      }
      <button type="submit" hidden></button>
    </form>
  `,
})
class AccountForm extends FormBase<Account> {}

/**
 * Listens to both outputs before the form is set, so that the payload sent for the form's first
 * state is recorded too.
 */
async function setUp() {
  const form = createForm(new AccountRules());
  const fixture = TestBed.createComponent(AccountForm);
  const events: [string, FormPayload<Account>][] = [];
  fixture.componentInstance.submitted.subscribe((payload) => events.push(['submitted', payload]));
  fixture.componentInstance.valueChanges.subscribe((payload) => events.push(['changed', payload]));
  fixture.componentRef.setInput('form', form);
  await fixture.whenStable();
  const element = fixture.nativeElement as HTMLElement;
  const fields = [...element.querySelectorAll('input')];
  // Waits for rendering, then returns one text per field, empty where there is no message. On the
  // way it checks that `has-error` is set on just those items that show a text.
  const messages = async () => {
    await fixture.whenStable();
    return [...element.querySelectorAll('.form-group-item')].map((item) => {
      const text = item.querySelector('zerv-form-error')?.textContent.trim() ?? '';
      expect(item.classList.contains('has-error')).toBe(text !== '');
      return text;
    });
  };
  const type = (field: number, text: string) => {
    fields[field]!.value = text;
    fields[field]!.dispatchEvent(new Event('input'));
  };
  return { form, element, fields, events, messages, type };
}

it('shows a message once its field was changed, that of the first rule broken', async () => {
  const told = vi.spyOn(console, 'error').mockReturnValue();
  const { fields, messages, type, events } = await setUp();
  fields[0]!.focus();
  fields[0]!.blur();
  // Focus and blur alone show nothing, though `username` is empty and required: the inputs don't
  // report a blur, so the control is neither touched nor dirty.
  expect(await messages()).toEqual(['', '', '']);
  type(0, 'A1');
  // "A1" breaks two rules, the length (2 of 5) and the pattern. The length validator stands first,
  // so its message wins; "AMIRA" is long enough and leaves only the pattern.
  expect(await messages()).toEqual(['Panjang username minimal 5 karakter', '', '']);
  type(0, 'AMIRA');
  type(1, 'x');
  // The message is looked up while the page is rendered, so nothing is logged until `messages` has
  // waited for that.
  expect(told).not.toHaveBeenCalled();
  expect(await messages()).toEqual(['Format username salah', 'Attribute mobile is pattern', '']);
  expect(told).toHaveBeenCalledWith('No message tells that "mobile" is "pattern"');
  type(0, 'amira');
  expect(await messages()).toEqual(['', 'Attribute mobile is pattern', '']);
  expect(events.at(-1)).toEqual(['changed', { data: { username: 'amira', mobile: 'x', note: '' }, status: 'INVALID' }]);
});

it('shows every message after it was sent, until it is reset', async () => {
  const { form, element, events, messages, type } = await setUp();
  const empty = { data: { username: '', mobile: '', note: '' }, status: 'INVALID' };
  // `splice(0)` also empties the list, so the next check sees only what the click brings.
  expect(events.splice(0)).toEqual([['changed', empty]]); // how it stands at first
  element.querySelector<HTMLButtonElement>('button')!.click();
  expect(events).toEqual([['submitted', empty]]);
  // `mobile` stays without a message because Angular's pattern validator accepts an empty text.
  expect(await messages()).toEqual(['Username tidak boleh kosong', '', '']);
  type(1, 'x');
  form.formGroup.reset();
  // After the reset `username` still fails `required`, but its control is pristine again, and
  // `hasError` asks for a dirty or touched one.
  expect(await messages()).toEqual(['', '', '']);
});

it('shows at once how the form corrects what was typed', async () => {
  const { form, fields, type } = await setUp();
  const { note } = form.formGroup.controls;
  // Setting the value inside its own subscription calls this again, now with the trimmed text,
  // which equals its trimmed self and ends the round.
  note.valueChanges.subscribe((text) => text !== text.trim() && note.setValue(text.trim()));
  type(2, 'a');
  type(2, 'a ');
  // The form's value was "a" before and is "a" after, yet the field held "a " in between. It must
  // be written back even so, and without waiting for a rendering.
  expect([fields[2]!.value, note.value]).toEqual(['a', 'a']);
});
