/*
 * Drives the document box through its DOM with a fake camera, fetch and object addresses. setUp
 * builds the box and records the reports to the form and both outputs in one list, so that their
 * order can be checked too. The tests cover taking, disabling and deleting, and a stored document
 * that is a picture, markup or can't be shown.
 */
import { TestBed } from '@angular/core/testing';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { CameraInputComponent } from './camera-input';

const photo = new Blob(['photo'], { type: 'image/jpeg' });

/** A box for a document; `answer` comes from the address of the stored one, `taken` from the camera. */
async function setUp(answer?: Response | Error, taken?: Blob) {
  onTestFinished(() => void vi.unstubAllGlobals());
  // An Error plays a lost connection and rejects; a Response with status 500 resolves, as it does
  // with the real fetch.
  vi.stubGlobal('fetch', () => (answer instanceof Error ? Promise.reject(answer) : Promise.resolve(answer)));
  // Each blob gets the same address, so src tells that a picture is shown but not which one.
  URL.createObjectURL = () => 'blob:photo';
  URL.revokeObjectURL = () => undefined;
  const pages: string[] = [];
  const open = (page: string) => {
    pages.push(page);
    return Promise.resolve(taken);
  };
  TestBed.configureTestingModule({ providers: [{ provide: ModalRegistry, useValue: { open } }] });
  const fixture = TestBed.createComponent(CameraInputComponent);
  const input = fixture.componentInstance;
  const element = fixture.nativeElement as HTMLElement;
  const events: unknown[] = [];
  input.registerOnChange((picture) => events.push(['reported', picture]));
  input.changed.subscribe((picture) => events.push(['changed', picture]));
  input.deleted.subscribe(() => events.push('deleted'));
  fixture.componentRef.setInput('deleteable', true);
  if (answer) fixture.componentRef.setInput('displaying', 'http://documents/identity');
  await fixture.whenStable();
  const src = () => element.querySelector('img')?.getAttribute('src');
  const tap = async (button: string) => {
    // A button that isn't there is passed over, so the tap works whether a disabled box hides its
    // buttons or ignores them.
    element.querySelector<HTMLElement>(button)?.click();
    await fixture.whenStable();
  };
  return { fixture, input, element, events, pages, src, tap };
}

it('reports a picture and then tells of it; an empty value leaves it in the box', async () => {
  const { fixture, input, events, pages, src, tap } = await setUp(undefined, photo);
  await tap('button');
  await vi.waitFor(() => expect(src()).toBe('blob:photo'));
  expect(pages).toEqual(['camera-browser']);
  // splice empties the list, so the checks below see only what happens from here on.
  expect(events.splice(0)).toEqual([
    ['reported', photo],
    ['changed', photo],
  ]);
  input.writeValue(null);
  await fixture.whenStable();
  expect(src()).toBe('blob:photo');

  input.setDisabledState(true);
  await fixture.whenStable();
  for (const button of ['button', '.image-box-delete']) await tap(button);
  expect(events).toEqual([]);

  input.setDisabledState(false);
  await fixture.whenStable();
  await tap('.image-box-delete');
  // The form hears null before deleted is emitted, and the single page shows that the tap on the
  // disabled box opened no camera.
  expect([events, src(), pages]).toEqual([[['reported', null], 'deleted'], undefined, ['camera-browser']]);
});

it.each<[string, Response | Error, string]>([
  ['a picture', new Response(photo), '<img alt="Foto" src="blob:photo">'],
  ['markup, without what could run', new Response('<b>KTP</b><img src=x onerror=alert(1)>'), '<b>KTP</b><img src="x">'],
  ...[new TypeError('lost'), new Response('{}', { status: 500 })].map<[string, Error | Response, string]>((failure) => [
    'a way to try again when nothing came',
    failure,
    ' Foto tidak dapat dimuat.<br><button type="button" class="link">Coba Lagi</button>',
  ]),
])('shows a stored document: %s', async (_, answer, expected) => {
  const { element, events } = await setUp(answer);
  // Markup and the failure notice stand in a container, a picture in an img without one.
  const shown = () =>
    element.querySelector('.image-box-container')?.innerHTML ?? element.querySelector('img')?.outerHTML;
  await vi.waitFor(() => expect(shown() ?? '').toBe(expected));
  // Showing what is stored is no change, so neither the form nor the outputs may hear of it.
  expect(events).toEqual([]);
});

it('says that a stored document is no picture, and still takes a new one', async () => {
  // The status is 200, so the body is taken for a picture until the img fails. The error event is
  // sent by hand further down.
  const { fixture, element, src, tap } = await setUp(new Response('{"message":"Unauthorized"}'), photo);
  await vi.waitFor(() => expect(src()).toBe('blob:photo'));
  element.querySelector('img')!.dispatchEvent(new Event('error'));
  await fixture.whenStable();
  expect([src(), element.textContent]).toEqual([undefined, expect.stringContaining('Foto tidak dapat ditampilkan')]);
  await tap('button');
  await vi.waitFor(() => expect(src()).toBe('blob:photo'));
});
