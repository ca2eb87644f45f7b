import { ElementRef, Injector, type Signal, afterNextRender, computed, effect, inject, signal } from '@angular/core';
import type { IonSelect } from '@ionic/angular/ion-select';
import type { Observable } from 'rxjs';
import { MyLoading } from '../../../providers/feedback/my-loading';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';

/**
 * The sheet of a select whose list comes from the service. Who taps before that is there, or after it failed, has it
 * loaded, and the sheet opens once it has come.
 */
export class AwaitedSheet {
  private readonly myLoading = inject(MyLoading);
  private readonly run = runUntilDestroyed(this);
  source?: LoadedRecord<unknown>;
  readonly isAwaited = signal(false);

  constructor(
    select: Signal<IonSelect>,
    private readonly isDisabled: Signal<boolean>,
  ) {
    const injector = inject(Injector);
    effect(() => {
      if (!this.isAwaited() || this.source!.loading()) return;
      this.isAwaited.set(false);
      if (this.source!.value()) afterNextRender(() => void select().open(), { injector });
    });
    const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    element.addEventListener('click', (tap) => this.fetchMissing(tap), { capture: true });
  }

  /** A list that tells itself when it can't be had. */
  listed<T>(list: () => Observable<T[]>): Signal<T[]> {
    const source = new LoadedRecord(list);
    this.source = source;
    this.load(source);
    return computed(() => source.value() ?? []);
  }

  private fetchMissing(tap: Event): void {
    const { source } = this;
    if (!source || source.value() || !(tap.target as Element).closest('ion-select')) return;
    tap.stopPropagation();
    this.isAwaited.set(!this.isDisabled());
    if (!source.loading()) this.load(source);
  }

  private load(source: LoadedRecord<unknown>): void {
    this.myLoading.spare(() => this.run(source.load()));
  }
}
