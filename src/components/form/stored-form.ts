import { type Observable, tap } from 'rxjs';
import { createForm } from './form-base';
import type { FormRules } from './form-rules';

/** A form for what the service already holds. A field that the user has changed and not sent yet is never written over. */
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
    const { value } = this;
    const changed = this.differences(this.stored);
    const filled = { ...stored, ...Object.fromEntries(changed.map((name) => [name, value[name]])) };
    if (this.differences(filled).length) {
      this.formGroup.reset(filled as Parameters<typeof this.formGroup.reset>[0]);
    }
    if (!changed.length) this.formGroup.markAsPristine(); // inputs for regions report what is written into them
    this.stored = stored;
  }

  /** What the service has accepted counts as stored. */
  send<Answer>(save: (value: Value) => Observable<Answer>): Observable<Answer> {
    const { value } = this;
    return save(value).pipe(tap(() => (this.stored = value)));
  }

  private differences(stored: Value): (keyof Value)[] {
    const { value } = this;
    return (Object.keys(value) as (keyof Value)[]).filter((name) => (value[name] ?? '') !== (stored[name] ?? ''));
  }
}
