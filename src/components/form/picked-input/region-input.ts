import { Directive, type Signal } from '@angular/core';
import { toObservable } from '@angular/core/rxjs-interop';
import { BehaviorSubject, type Observable, filter } from 'rxjs';
import { type Id, PickedInput } from './picked-input';

/** Base of the inputs for regions. What the form writes comes back to it as a change. */
@Directive()
export abstract class RegionInput extends PickedInput {
  protected override show(id: Id, name?: string): void {
    super.show(id, name);
    this.report(id);
  }

  /** The region above, for the picker; when its field is emptied the last one stays. */
  protected last(parent: Signal<Id | undefined>): Observable<Id> {
    const parents = new BehaviorSubject<Id>(null);
    toObservable(parent)
      .pipe(filter((id): id is number | string => !!id))
      .subscribe(parents);
    return parents;
  }
}
