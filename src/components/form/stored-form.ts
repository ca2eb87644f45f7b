import { type Observable, tap } from 'rxjs';
import { createForm } from './form-base';
import type { FormRules } from './form-rules';

/** A form for what the service already holds. What the user has changed and not sent yet is never written over. */
export class StoredForm<Value extends object> {
  readonly definition;
  readonly formGroup;
  private stored: Value;

  constructor(rules: FormRules<Value>) {
    this.definition = createForm(rules);
    this.formGroup = this.definition.formGroup;
    this.stored = this.value;
  }

  get value(): Value {
    return this.formGroup.getRawValue() as Value;
  }

  fill(stored: Value): void {
    if (this.differsFrom(this.stored)) return;
    if (this.differsFrom(stored)) this.formGroup.reset(stored as Parameters<typeof this.formGroup.reset>[0]);
    this.formGroup.markAsPristine(); // inputs for regions report what is written into them
    this.stored = stored;
  }

  /** What the service has accepted counts as stored. */
  send<Answer>(save: (value: Value) => Observable<Answer>): Observable<Answer> {
    const { value } = this;
    return save(value).pipe(tap(() => (this.stored = value)));
  }

  private differsFrom(stored: Value): boolean {
    const { value } = this;
    return (Object.keys(value) as (keyof Value)[]).some((name) => (value[name] ?? '') !== (stored[name] ?? ''));
  }
}
