/*
 * Checks the guard over tapped years on bare elements that only carry the tag names of Ionic's
 * wheel. Each case taps 2023, lets something happen, then has the column move to 2025 and tell of
 * it, as a wheel in motion would.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { TappedOptionDirective } from './tapped-option-directive';

type Picked = HTMLElement & { value?: number };
interface Wheel {
  column: Picked;
  option: Picked;
}

const send = (target: HTMLElement, name: string) => target.dispatchEvent(new Event(name, { bubbles: true }));

@Component({
  imports: [TappedOptionDirective],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <ion-datetime appTappedOption>
      <ion-picker-column [value]="2027"><ion-picker-column-option [value]="2023" /></ion-picker-column>
    </ion-datetime>
  `,
})
class WheelComponent {}

it.each([
  ['stays chosen though the wheel passes another year', () => undefined, 2023, []],
  ['gives way to the next touch', ({ column }: Wheel) => void send(column, 'pointerdown'), 2025, [2025]],
  ['gives way when it is offered no more', ({ option }: Wheel) => option.remove(), 2025, [2025]],
])('a year that is tapped %s', (_, meanwhile, value, heard) => {
  const element = TestBed.createComponent(WheelComponent).nativeElement as HTMLElement;
  // Runs the template's bindings, without which the column and the option would have no `value`
  // yet.
  TestBed.tick();
  const column = element.querySelector<Picked>('ion-picker-column')!;
  const option = element.querySelector<Picked>('ion-picker-column-option')!;
  send(option, 'click');
  column.value = option.value;
  meanwhile({ column, option });
  const changes: unknown[] = [];
  // This listener sits on the column, below the directive's capturing one on `ion-datetime`. A
  // change that the directive stops never gets here, hence the empty list in the first case.
  column.addEventListener('ionChange', () => changes.push(column.value));
  column.value = 2025;
  send(column, 'ionChange');
  expect([column.value, changes]).toEqual([value, heard]);
});
