/*
 * Drives the submission form through its rendered buttons and compares the form values and
 * requests that result. setUp stores a user and a customer, registers the answers of the network
 * and creates the component; a test then taps and waits until the expected values appear. The
 * tests cover the terms taken over from an earlier submission, the installment when a simulation
 * fails, and the pilgrim's data taken from the profile.
 */
import { TestBed } from '@angular/core/testing';
import { createForm } from '../../../components/form/form-base';
import type { StoredUser } from '../../../models/base/stored-state';
import { SubmissionType } from '../../../models/hajj/submission-type';
import { UmrohCustomer } from '../../../models/umroh/umroh-customer';
import { Page } from '../../../providers/navigation/page';
import { page, refusal, serve } from '../../../testing/network';
import { wordsOf } from '../../../testing/words-of';
import { HajjCreateSubmissionFormComponent } from './create-submission-form';
import { HajjCreateSubmissionFormRules } from './create-submission-form-rules';

/**
 * Offers both the down payment and the term of the earlier submission below, so these stay valid
 * choices.
 */
const REGULAR = { id: 1, title: 'Reguler', total_amount: 25e6, down_payments: [0, 5e6], terms: [1, 12, 24] };
/**
 * What the product modal answers with. Its id 2 is why the city is asked for under /financings/2.
 */
const SPECIAL = { id: 2, title: 'Khusus', total_amount: 60e6, down_payments: [6e6], terms: [12] };
/**
 * The amount is a text with decimals, which the form is expected to cut down to "5000000". The
 * financing_id points to REGULAR.
 */
const EARLIER = {
  id: 70,
  applicant_id: 71,
  code: 'HJ70',
  down_payment_amount: '5000000.00',
  term: 24,
  financing_id: 1,
};

/**
 * Sub-district 13 lies in city 12 and that in province 11; the last test expects these ids in the
 * form.
 */
const SUB_DISTRICT = { id: 13, city: { id: 12, province: { id: 11 } } };
/**
 * Cast because just the parts that the form reads are filled in. The title "sdri" is expected to
 * become "mrs", and "003/004" to be split into RT and RW.
 */
const SITI = {
  ...{ id: 7, name: 'Siti' },
  investor: {
    ...{ id: 7, title: 'sdri', identity_community_and_neighbouring_housing: '003/004', identity_postal_code: '12810' },
    identity_village: { id: 14, sub_district: SUB_DISTRICT },
  },
} as unknown as StoredUser;

/**
 * The simulation is a fixed answer or a function; a function lets the replies differ from one
 * request to the next.
 */
async function setUp(submissionType: SubmissionType, simulation: unknown = { installment: 983_400 }) {
  // The keys leave out the query: the simulation is requested with ?term=24&down_payment=5000000
  // and still finds its answer here.
  const answers = {
    'GET /users/7/previous-applicant-financings': page(EARLIER),
    'GET /financings': page(REGULAR, SPECIAL),
    'GET /financings/1/simulation': simulation,
    'GET /financings/2/cities/12/available': { available: true },
    'GET /sub-districts/13/available': { zeduzad_available: true },
    'GET /villages/14/available': { zeduzad_available: true },
    'GET /postal-codes': page({ id: 5, code: '12810' }),
  };
  // The second argument tells what a page opened as a modal gives back, so tapping for a product
  // yields SPECIAL.
  const network = await serve(answers, { [Page.Umroh.HajjProductFinancingModal]: SPECIAL });
  // Has to happen before the component is created, because the component reads the stored user in
  // a field initializer.
  network.myStorage.user = SITI;
  network.myStorage.customer = new UmrohCustomer({ id: 3, user_id: 7 });
  const fixture = TestBed.createComponent(HajjCreateSubmissionFormComponent);
  const form = createForm(new HajjCreateSubmissionFormRules());
  fixture.componentRef.setInput('form', form);
  fixture.componentRef.setInput('submissionType', submissionType);
  const element = fixture.nativeElement as HTMLElement;
  await vi.waitFor(() => expect(element.querySelector('form')).toBeTruthy());
  // Takes the first button that contains the text. The expectation fails while there is none, and
  // that makes the waitFor in tap try again.
  const find = (text: string) => {
    const button = [...element.querySelectorAll('button')].find(({ textContent }) => textContent.includes(text));
    expect(button).toBeTruthy();
    return button!;
  };
  const tap = async (text: string) => (await vi.waitFor(() => find(text))).click();
  // getRawValue also contains controls that are disabled, which the plain value leaves out.
  const terms = () => {
    const { down_payment: downPayment, term, installment } = form.formGroup.getRawValue();
    return [downPayment, term, installment];
  };
  const simulations = () => network.requests.filter((request) => request.includes('simulation'));
  return { ...network, fixture, form, element, tap, terms, simulations };
}

it('an earlier submission brings its terms, which are simulated once; another product begins anew', async () => {
  const { tap, terms, simulations, form, element, pages } = await setUp(SubmissionType.ADDITIONAL);
  await tap('Pilih Produk');
  await vi.waitFor(() => expect(wordsOf(element)).toContain('Pilih pengajuan sebelumnya terlebih dahulu'));
  // An additional submission without an earlier one must stop before the modal is opened.
  expect(pages).toEqual([]);
  await tap('HJ70');
  await vi.waitFor(() => expect(terms()).toEqual(['5000000', 24, 'Rp 983.400']));
  // The component asks for the simulation twice, but the first time it has no product yet and
  // sends nothing. So one request is right, made after product 1 was found.
  expect(simulations()).toEqual(['GET /financings/1/simulation?term=24&down_payment=5000000']);
  expect(form.formGroup.value.applicant).toBe(71);
  await tap('Reguler');
  // SPECIAL replaces the product and empties both terms, and without terms there is no
  // installment.
  await vi.waitFor(() => expect([terms(), wordsOf(element).includes('Khusus')]).toEqual([[null, null, ''], true]));
});

it('no installment stands beside terms that it is not for', async () => {
  // Used up in order: the first choice succeeds, the second is refused, and the submit gets an
  // installment of 0.
  const replies = [{ installment: 983_400 }, refusal('Sibuk', 500), { installment: 0 }];
  const { tap, terms, form, fixture, element } = await setUp(SubmissionType.ADDITIONAL, () => replies.shift());
  await tap('HJ70');
  await vi.waitFor(() => expect(terms()).toEqual(['5000000', 24, 'Rp 983.400']));
  await tap('HJ70');
  // One reply left means that the refused request was really made. The terms stay, and the
  // installment of the first reply must be gone.
  await vi.waitFor(() => expect([replies.length, terms()]).toEqual([1, ['5000000', 24, '']]));
  expect(form.formGroup.controls.installment.valid).toBe(false);
  // Sending without an installment starts the simulation again, which takes the last reply.
  fixture.componentInstance.submit();
  await vi.waitFor(() => expect(terms()).toEqual(['5000000', 24, 'Rp 0']));
  await fixture.whenStable();
  expect([form.formGroup.controls.installment.valid, wordsOf(element).includes('Angsuran')]).toEqual([true, false]);
});

// Without a product just the province is expected, and the city stays empty. The product may come
// before or after the box is ticked, and city 12 must be there in both cases.
it.each([
  ['before a product is chosen', null, { province: 11, city: '', village: '' }],
  ['with a product', 'before', { province: 11, city: 12, village: 14, participant_postal_code: 5 }],
  ['and the rest once there is a product', 'after', { province: 11, city: 12, participant_postal_code: 5 }],
])('takes the pilgrim from the profile: %s', async (_, product, regions) => {
  const { form, element, tap } = await setUp(SubmissionType.NEW);
  if (product === 'before') await tap('Pilih Produk');
  const box = element.querySelector<HTMLInputElement>('[type=checkbox]')!;
  box.click();
  if (product === 'after') await tap('Pilih Produk');
  const pilgrim = { participant_title: 'mrs', participant_name: 'Siti', participant_rt: '003', participant_rw: '004' };
  await vi.waitFor(() => expect(form.formGroup.value).toMatchObject({ ...pilgrim, ...regions }));
  // A name changed by hand shows that clearing the box also drops what didn't come from the
  // profile.
  form.formGroup.patchValue({ participant_name: 'Sri' });
  box.click();
  expect(form.formGroup.value).toMatchObject({ participant_name: null, participant_rt: null, province: null });
});
