import {
  DestroyRef,
  Directive,
  ElementRef,
  Injector,
  type Signal,
  afterNextRender,
  computed,
  inject,
  signal,
  viewChild,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonSelect } from '@ionic/angular/ion-select';
import type { Observable } from 'rxjs';
import { TranslateProvider } from '../../../providers/feedback/translate-provider';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { tellFault } from '../../../providers/lists/subscriber-provider';
import { FormInput, UNKNOWN } from '../form-input';
import { selectArrow } from '../select-arrow';

export interface SelectOption {
  id: string | number | null;
  name: string;
}

/** Base of the inputs that offer a list in a sheet. They share the template beside this file. */
@Directive()
export abstract class SelectInput extends FormInput<SelectOption['id']> {
  private readonly destroyRef = inject(DestroyRef);
  private readonly injector = inject(Injector);
  private readonly translator = inject(TranslateProvider);
  private readonly select = viewChild.required(IonSelect);
  protected source?: LoadedRecord<unknown>;
  protected readonly emptyText = computed(() => (this.source?.failed() ? UNKNOWN : this.hint()));

  protected abstract readonly data: Signal<SelectOption[]>;
  /** Heads the sheet. */
  protected abstract readonly placeholder: string;
  /** Stands in the field while nothing is chosen. */
  protected readonly hint: Signal<string | undefined> = signal(undefined);
  protected readonly chevron = selectArrow;
  protected readonly cancelText = this.translator.instant('common.button.cancel');
  protected readonly value = signal<SelectOption['id']>(null);

  constructor() {
    super();
    const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    element.addEventListener('click', (tap) => this.fetchMissing(tap), { capture: true });
  }

  /** A list of the service, which tells itself when it can't be had. Who taps the field then has it loaded again. */
  protected listed<T>(list: Observable<T[]>): Signal<T[]> {
    const source = new LoadedRecord(() => list);
    this.source = source;
    this.load(source);
    return computed(() => source.value() ?? []);
  }

  writeValue(id: SelectOption['id']): void {
    this.value.set(id);
  }

  changeSelected(id: SelectOption['id']): void {
    this.writeValue(id);
    this.report(id);
  }

  /** Without its list the sheet would offer nothing: it opens once that has come. */
  private fetchMissing(tap: Event): void {
    const { source } = this;
    if (!source || source.value()) return;
    tap.stopPropagation();
    if (source.loading()) return;
    const open = () => afterNextRender(() => void this.select().open(), { injector: this.injector });
    this.load(source, this.isDisabled() ? undefined : open);
  }

  private load(source: LoadedRecord<unknown>, then?: () => void): void {
    source.load().pipe(takeUntilDestroyed(this.destroyRef)).subscribe({ next: then, error: tellFault });
  }
}
