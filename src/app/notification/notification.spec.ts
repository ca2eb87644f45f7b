/*
 * Mounts the notification component and drives it through the real service, checking which buttons
 * appear and which handlers their clicks reach.
 */
import { TestBed } from '@angular/core/testing';
import { NotificationService } from '../../providers/feedback/notification-service';
import { MyStorage } from '../../providers/storage/my-storage';
import { NotificationComponent } from './notification';

it('shows the newest alert, with the defaults of what it leaves out', async () => {
  await TestBed.inject(MyStorage).ready();
  const view = TestBed.createComponent(NotificationComponent);
  const element = view.nativeElement as HTMLElement;
  const buttons = () => [...element.querySelectorAll('.buttons > *')].map((button) => button.textContent.trim());
  const present = async (options?: object) => {
    TestBed.inject(NotificationService).present(options);
    await view.whenStable();
  };
  const [first, second, another] = [vi.fn(), vi.fn(), vi.fn()];

  // An empty confirm text is treated like one left out, so the button still reads Yes.
  await present({ title: undefined, confirmText: '', handler: first });
  expect(buttons()).toEqual(['Yes']);
  await present({
    handler: second,
    anotherHandler: another,
    secondButton: true,
    anotherText: 'Tambah',
    autoClose: false,
  });
  expect(buttons()).toEqual(['Tambah', 'Yes']);
  // Each button is clicked once: the counts 0, 1, 1 show that the first alert's handler went away
  // with its alert.
  element.querySelectorAll<HTMLElement>('.buttons > *').forEach((button) => button.click());
  expect([first, second, another].map(({ mock }) => mock.calls.length)).toEqual([0, 1, 1]);
  // An explicit null hides the confirm button, and the second button of the previous alert does
  // not linger.
  await present({ showConfirm: null });
  expect(buttons()).toEqual([]);
});
