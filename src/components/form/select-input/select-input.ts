import {
  DestroyRef,
  Directive,
  ElementRef,
  Injector,
  type Signal,
  afterNextRender,
  computed,
  effect,
  inject,
  signal,
  viewChild,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonSelect } from '@ionic/angular/ion-select';
import type { Observable } from 'rxjs';
import { MyLoading } from '../../../providers/feedback/my-loading';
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
  private readonly myLoading = inject(MyLoading);
  protected readonly translator = inject(TranslateProvider);
  private readonly select = viewChild.required(IonSelect);
  protected source?: LoadedRecord<unknown>;
  /** Stands in the field while nothing is chosen, or what is chosen has no name yet. */
  protected readonly emptyText = computed(() => {
    if (this.source?.failed()) return UNKNOWN;
    const isNameless = this.value() && this.source?.loading();
    return isNameless ? `${this.translator.instant('common.loading')}...` : this.hint();
  });

  protected abstract readonly data: Signal<SelectOption[]>;
  /** Heads the sheet. */
  protected abstract readonly placeholder: string;
  protected readonly hint: Signal<string | undefined> = signal(undefined);
  protected readonly chevron = selectArrow;
  protected readonly cancelText = this.translator.instant('common.button.cancel');
  protected readonly value = signal<SelectOption['id']>(null);
  /** A record may refer by text to what the list numbers. */
  protected readonly isSame = (one: SelectOption['id'], other: SelectOption['id']) => String(one) === String(other);
  /** Tapped before its list was there: the sheet opens once that has come. */
  protected readonly isAwaited = signal(false);

  constructor() {
    super();
    effect(() => {
      if (!this.isAwaited() || this.source!.loading()) return;
      this.isAwaited.set(false);
      if (this.source!.value()) afterNextRender(() => void this.select().open(), { injector: this.injector });
    });
    const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    element.addEventListener('click', (tap) => this.fetchMissing(tap), { capture: true });
  }

  /** A list of the service, which tells itself when it can't be had. Who taps the field then has it loaded again. */
  protected listed<T>(list: () => Observable<T[]>): Signal<T[]> {
    const source = new LoadedRecord(list);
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

  private fetchMissing(tap: Event): void {
    const { source } = this;
    if (!source || source.value()) return;
    tap.stopPropagation();
    this.isAwaited.set(!this.isDisabled());
    if (!source.loading()) this.load(source);
  }

  private load(source: LoadedRecord<unknown>): void {
    const loaded = source.load().pipe(takeUntilDestroyed(this.destroyRef));
    this.myLoading.spare(() => loaded.subscribe({ error: tellFault }));
  }
}
