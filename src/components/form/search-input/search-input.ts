/*
 * Holds a search text in two places: a signal that the template shows at once, and a subject whose
 * values are reported only after a pause. Typing and the reset button go through `handleInput`,
 * which feeds both. A write by the form is reported immediately and, once the first report is out,
 * also goes through the subject. `ngOnInit` subscribes to the debounced subject, whose initial
 * null leads to the first report.
 */
import { Component, ElementRef, OnInit, booleanAttribute, input, signal, viewChild } from '@angular/core';
import closeCircle from 'icons/close-circle.svg';
import search from 'icons/search.svg';
import { BehaviorSubject, debounce, tap, timer } from 'rxjs';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { QiranaIconComponent, addIcons } from '../../qirana/icon/icon';
import { FormInput } from '../form-input';

/**
 * Reports its text when the typing has rested. The first report is an empty one, soon after the start: lists make
 * their first load from it.
 */
@Component({
  selector: 'search-input',
  imports: [QiranaIconComponent],
  template: `
    <div
      class="input-box search-box {{ nativeClass() }} {{ color() && 'form-control-' + color() }}"
      [style]="wrapperNativeStyle()"
    >
      <qirana-icon name="search" [class]="iconColor() && 'color-' + iconColor()" />
      <input
        #field
        type="search"
        enterkeyhint="search"
        [attr.inputmode]="numeric() ? 'numeric' : null"
        autocomplete="off"
        [attr.aria-label]="placeholder() || 'Cari'"
        [value]="value() ?? ''"
        [placeholder]="placeholder()"
        [readOnly]="readonly()"
        [disabled]="isDisabled()"
        (input)="handleInput(field.value)"
        (keydown.enter)="readonly() ? field.click() : field.blur()"
      />
      @if (value()) {
        <button type="button" aria-label="Kosongkan" (click)="handleReset()">
          <qirana-icon name="close-circle" [class]="iconColor() && 'color-' + iconColor()" />
        </button>
      }
    </div>
  `,
  styleUrl: './search-input.css',
})
export class SearchInputComponent extends FormInput<string | null> implements OnInit {
  private readonly run = runUntilDestroyed(this);
  private readonly field = viewChild.required<ElementRef<HTMLInputElement>>('field');

  readonly placeholder = input('');
  readonly readonly = input(false, { transform: booleanAttribute });
  /** How long the typing must rest, in milliseconds. */
  readonly debounce = input(500);
  readonly numeric = input(false);
  readonly iconColor = input<string>();
  /** "blank" on a coloured ground. */
  readonly color = input<string>();
  readonly nativeClass = input('');
  readonly wrapperNativeStyle = input<string | Record<string, string>>();

  protected readonly value = signal<string | null>(null);
  /**
   * Starts with null and replays it to the subscriber, which gives the first report without
   * anybody typing.
   */
  private readonly valueSubject = new BehaviorSubject<string | null>(null);
  /**
   * True from the first debounced report on. Until then `writeValue` keeps its value out of the
   * subject.
   */
  private started = false;

  constructor() {
    super();
    addIcons({ closeCircle, search });
  }

  ngOnInit(): void {
    // Subscribed here and not in the constructor, because the inputs are set by now. The timer is
    // made anew for each value, so a changed `debounce` counts from the next value on.
    const rested = this.valueSubject.pipe(
      debounce(() => timer(this.debounce())),
      tap((value) => {
        this.started = true;
        // Usually the signal holds this value already. It matters for a text written before the
        // first report, which the initial null replaces here.
        this.value.set(value);
        this.report(value);
      }),
    );
    this.run(rested);
  }

  writeValue(value: string | null): void {
    // Compared before the signal is set, since afterwards old and new would be the same. Null and
    // '' both count as empty, so going from one to the other is no change.
    const changes = (value ?? '') !== (this.value() ?? '');
    this.value.set(value);
    this.report(value);
    // Also displaces typed text that is still waiting. If "ab" was typed 200 ms ago and the form
    // writes "tebet", the timer for "ab" is dropped; otherwise it would put "ab" back 300 ms
    // later.
    if (changes && this.started) this.valueSubject.next(value);
  }

  setFocus(): void {
    this.field().nativeElement.focus();
  }

  /**
   * Shows the text at once, so the reset button appears with the first character, while the report
   * waits for the pause.
   */
  protected handleInput(text: string): void {
    this.value.set(text);
    this.valueSubject.next(text);
  }

  protected handleReset(): void {
    // Takes the same way as typing, so the empty text is reported after the pause as '' and not as
    // null.
    this.handleInput('');
    this.setFocus();
  }
}
