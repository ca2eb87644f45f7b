import type { AbstractControl, ValidatorFn } from '@angular/forms';

/** What a validator reports, as far as messages need it. */
interface Failures {
  required: unknown;
  email: unknown;
  pattern: unknown;
  match: unknown;
  minlength: { requiredLength: number };
  maxlength: { requiredLength: number };
  min: { min: number };
  max: { max: number };
}

export type ErrorMessages<Value> = {
  [Name in keyof Value]?: { [Key in keyof Failures]?: (failure: Failures[Key]) => string };
};

/** The first value of each control, and its validators. The message shown is that of the first one that fails. */
export type FormControls<Value> = { [Name in keyof Value]: [Value[Name], (ValidatorFn | ValidatorFn[])?] };

/** The controls of one form, with a text for everything that can be wrong with them. */
export abstract class FormRules<Value extends object = object> {
  readonly defaultErrorMessage = 'Attribute :attribute: is :constraint:';
  abstract readonly errorMessages: ErrorMessages<Value>;

  abstract getFormControls(): FormControls<Value>;

  hasError(control: AbstractControl): boolean {
    return control.errors !== null && (control.dirty || control.touched);
  }

  getError(control: AbstractControl): string | null {
    const [key, failure] = Object.entries<unknown>(control.errors!)[0]!;
    return this.getMessage(key, failure, control);
  }

  getMessage(key: string, failure: unknown, control: AbstractControl): string | null {
    const name = this.getFormControlName(control);
    if (name === null) return null;
    const messages = this.errorMessages as Record<string, Record<string, (failure: unknown) => string> | undefined>;
    const message = messages[name]?.[key]?.(failure);
    if (message !== undefined) return message;
    console.error(`No message tells that "${name}" is "${key}"`);
    return this.defaultErrorMessage.replace(':attribute:', name).replace(':constraint:', key);
  }

  getFormControlName(control: AbstractControl): string | null {
    const siblings = Object.entries(control.parent?.controls ?? {});
    return siblings.find(([, sibling]) => sibling === control)?.[0] ?? null;
  }
}
