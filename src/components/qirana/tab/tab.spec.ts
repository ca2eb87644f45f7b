/*
 * Puts the tab row into a small host that plays its owner: chosen drives it from outside, and taps
 * collects what it emits. After each step the texts of everything with the class active are read
 * back, so one list shows both the lit label and the open pane.
 */
import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { MyStorage } from '../../../providers/storage/my-storage';
import { QiranaTabComponent } from './tab';
import { QiranaTabContainerComponent } from './tab-container';

@Component({
  imports: [QiranaTabComponent, QiranaTabContainerComponent],
  template: `
    <qirana-tab
      [containers]="['common.Close', 'common.today', 'common.day']"
      [_activated]="chosen()"
      (clicked)="taps.push($event)"
    >
      <qirana-tab-container>A</qirana-tab-container>
      <qirana-tab-container>B</qirana-tab-container>
    </qirana-tab>
  `,
})
class Host {
  readonly chosen = signal(2);
  readonly taps: number[] = [];
}

it('starts with the first tab; taps and its owner choose others', async () => {
  await TestBed.inject(MyStorage).ready();
  const host = TestBed.createComponent(Host);
  const element = host.nativeElement as HTMLElement;
  const shown = async () => {
    await host.whenStable();
    return [...element.querySelectorAll('.active')].map((part) => part.textContent.trim());
  };
  const tap = (index: number) => element.querySelectorAll('button')[index]!.click();
  // chosen is already 2 here, yet the first tab is lit: the first computation has no earlier value
  // and falls back to 0.
  expect(await shown()).toEqual(['Tutup', 'A']);
  host.componentInstance.chosen.set(1);
  expect(await shown()).toEqual(['Hari Ini', 'B']);
  tap(2);
  // Three labels but two panes: the third tab lights its label and closes both panes.
  expect(await shown()).toEqual(['Hari']);
  tap(0);
  tap(0);
  expect(await shown()).toEqual(['Tutup', 'A']);
  // No index equals -1, so nothing is active. Changes by the owner are not emitted, which is why
  // taps holds the three presses alone.
  host.componentInstance.chosen.set(-1);
  expect(await shown()).toEqual([]);
  expect(host.componentInstance.taps).toEqual([2, 0, 0]);
});
