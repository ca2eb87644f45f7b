/*
 * Opens the signature modal twice with a faked registry, first saving and then closing, and checks
 * that only the saved signature is reported and that it stays in view.
 */
import { TestBed } from '@angular/core/testing';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { SignatureInputComponent } from './signature-input';

it('keeps a signature when the pad is closed without saving', async () => {
  // A fixed address, so that the source of the image can be compared at the end.
  URL.createObjectURL = () => 'blob:signature';
  URL.revokeObjectURL = () => undefined;
  const signature = new Blob(['signature'], { type: 'image/png' });
  // Each opening takes the next result: the blob stands for saving, undefined for closing.
  const results = [signature, undefined];
  const open = () => Promise.resolve(results.shift());
  TestBed.configureTestingModule({ providers: [{ provide: ModalRegistry, useValue: { open } }] });
  const fixture = TestBed.createComponent(SignatureInputComponent);
  const reported: unknown[] = [];
  fixture.componentInstance.registerOnChange((value) => reported.push(value));
  await fixture.componentInstance.openModal();
  await fixture.componentInstance.openModal();
  // A stored picture that arrives later must not take the place of the one just drawn.
  fixture.componentRef.setInput('displaying', 'data:the-stored-one');
  await fixture.whenStable();
  const { src } = (fixture.nativeElement as HTMLElement).querySelector('img')!;
  expect([reported, src]).toEqual([[signature], 'blob:signature']);
});
