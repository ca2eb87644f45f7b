/*
 * Tests the edit page against a served network: that saving job data sends the amounts unchanged,
 * even after a refusal, and which messages the applicant form's rules give for contact data. The
 * first test drives the page through its footer buttons, the second needs only the form and its
 * rules.
 */
import { TestBed } from '@angular/core/testing';
import { createForm } from '../../../components/form/form-base';
import { NavController } from '../../../providers/navigation/nav-controller';
import type { SubmissionPart } from '../../../providers/navigation/page-params';
import { page, refusal, serve } from '../../../testing/network';
import { HajjApplicantDataFormRules } from '../applicant-form/applicant-form-rules';
import HajjEditSubmissionPage from './hajj-edit-submission';

/**
 * Each level has its own id, from province 1 up to postal code 5, so a mix-up of levels would show
 * in the saved body.
 */
const POSTAL_CODE = {
  ...{ id: 5, code: '12810' },
  village: { id: 4, sub_district: { id: 3, city: { id: 2, province: { id: 1 } } } },
};
const JOB = {
  ...{ id: 8, job_type: 'entrepreneur', office_name: 'Toko Siti', office_address: 'Jl. Tebet', office_rt: '003' },
  ...{ office_rw: '004', office_phone_area_code: '021', office_phone: '555', service_year_id: 2 },
  ...{ employee_status: 'permanent', family_responsibility: 0, office_postal_code: POSTAL_CODE },
};

/**
 * Opens the page for one part of a draft. The given answers are spread last, so a test can add to
 * the usual ones or replace them.
 */
async function setUp(param: SubmissionPart, applicant: object, answers: Record<string, unknown> = {}) {
  const dismiss = vi.fn();
  TestBed.configureTestingModule({ providers: [{ provide: NavController, useValue: { dismiss } }] });
  const network = await serve({
    'GET /service-years': [{ id: 2, label: '1 - 2 tahun' }],
    'GET /phone-area-codes': page({ code: '021' }),
    'GET /sub-districts/3/available': { zeduzad_available: true },
    'GET /villages/4/available': { zeduzad_available: true },
    ...answers,
  });
  const fixture = TestBed.createComponent(HajjEditSubmissionPage);
  // The page scrolls up after each step, so elements need a scrollToTop here, one that resolves at
  // once.
  Object.assign(HTMLElement.prototype, { scrollToTop: () => Promise.resolve() });
  const hajjFinancing = { id: 6, status: 'draft', financing_id: 9, applicant_id: 8, applicant };
  fixture.componentRef.setInput('param', param);
  // Both inputs have to be set before the first rendering, as the form is filled once, in its
  // ngOnInit.
  fixture.componentRef.setInput('hajjFinancing', hajjFinancing);
  await fixture.whenStable();
  const element = fixture.nativeElement as HTMLElement;
  const tap = async (text: string) => {
    const buttons = [...element.querySelectorAll<HTMLElement>('ion-footer ion-button')];
    // Fails at once if the footer has no button with that text.
    buttons.find((button) => button.textContent.includes(text))!.click();
    await fixture.whenStable();
  };
  return { ...network, dismiss, fixture, tap };
}

it.each([
  ['18000000', '7500000.00', '18000000', '7500000'],
  ['18000000', 0, '18000000', '0'],
  ['18000000', null, '18000000', '0'],
  ['0.00', '500', '0', '500'],
])('a salary of %s and expenses of %s are saved as they were, also by a second try', async (...amounts) => {
  const [salary_amount, monthly_expenses_amount, salary, expenses] = amounts;
  // Used up in order: the first save is refused with a 500, the second is accepted.
  const saves = [refusal('Sibuk', 500), { id: 8 }];
  const applicant = { ...JOB, salary_amount, monthly_expenses_amount };
  const { requests, dismiss, tap } = await setUp('job-data', applicant, { 'PATCH /applicants/8': () => saves.shift() });
  await tap('Selanjutnya');
  await tap('Simpan');
  // Splitting at the request's prefix leaves the body as the second piece. Other requests don't
  // contain the prefix and add nothing.
  const bodies = () => requests.flatMap((request) => request.split('PATCH /applicants/8 ').slice(1));
  await vi.waitFor(() => expect(bodies()).toHaveLength(1));
  // A refused save must leave the page open for another try.
  expect(dismiss).not.toHaveBeenCalled();
  await tap('Simpan');
  await vi.waitFor(() => expect(dismiss).toHaveBeenCalled());
  const [first, second] = bodies();
  // Equal bodies show that the first try didn't alter the values in the form.
  expect(second).toBe(first);
  expect(JSON.parse(first!)).toMatchObject({
    salary,
    monthly_expenses: expenses,
    office_postal_code: 5,
    service_year: 2,
  });
});

// The cases sit at the limits, and the space counts: "62 1234" has 7 characters and is too short,
// "62 12345" has 8 and passes, and the third number has 16 where 15 are allowed. An empty phone is
// accepted.
it.each([
  ['mobile', '62 1234', 'Minimum 8 karakter'],
  ['mobile', '62 12345', null],
  ['mobile', '62 1234567890123', 'Maksimum 15 karakter'],
  ['phone', '', null],
  ['phone', '12345678901', 'Maksimum 10 karakter'],
  ['email', 'siti', 'Format email tidak tepat'],
] as const)('says of the %s "%s": %s', (name, value, message) => {
  const { formGroup, rules } = createForm(new HajjApplicantDataFormRules());
  const control = formGroup.controls[name];
  control.setValue(value);
  // A valid control has null errors, which the expression passes on to match the null in the
  // table.
  expect(control.errors && rules[0]!.getError(control)).toBe(message);
});
