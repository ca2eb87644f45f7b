/*
 * Takes the panel through two openings while a stubbed getAnimations decides whether it counts as
 * still moving, and counts how often it asks to be closed.
 */
import { TestBed } from '@angular/core/testing';
import { QiranaPanelComponent } from './panel';

it('asks once to be closed, and only after it has moved in', async () => {
  const moving = vi.fn(() => [{}]);
  // Patched before the panel exists, because the panel reads the length of this result after
  // rendering. The stub is removed at the end, so later tests don't inherit it.
  HTMLElement.prototype.getAnimations = moving as never;
  onTestFinished(() => void Reflect.deleteProperty(HTMLElement.prototype, 'getAnimations'));
  const panel = TestBed.createComponent(QiranaPanelComponent);
  const closed = vi.fn();
  panel.componentInstance.onClose.subscribe(closed);
  panel.componentRef.setInput('hideControl', true);
  const open = async (show: boolean) => {
    panel.componentRef.setInput('show', show);
    await panel.whenStable();
  };
  const element = panel.nativeElement as HTMLElement;
  const tap = () => element.querySelector<HTMLElement>('.qirana-panel-overlay')!.click();

  await open(true);
  tap();
  expect(closed).not.toHaveBeenCalled();
  // The stub still reports one animation here, so this event is what lets the next tap through.
  // The tap after that does nothing, as closing has reset the overlay signal.
  element.querySelector('.qirana-panel-content')!.dispatchEvent(new Event('animationend'));
  tap();
  tap();
  expect(closed).toHaveBeenCalledOnce();

  await open(false);
  expect(element.textContent).toBe('');
  moving.mockReturnValue([]); // nothing moves where the user wants no motion
  await open(true);
  tap();
  expect(closed).toHaveBeenCalledTimes(2);
});
