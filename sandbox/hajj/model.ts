/*
 * Holds the rules of a hajj application from draft to its later stages. A submission begins as a
 * draft for one product, is filled from forms through fixed lists of field names, and can be sent
 * once progressOf finds every part complete. Personal and job data sit on an applicant, which
 * several submissions of one person may share, while the participant's data belong to the single
 * submission. Status changes go through reach, which also records when each stage came.
 */
import { found, refuse } from '../core/answer.ts';
import type { Person, Upload } from '../people/model.ts';
import type { World } from '../world.ts';
import { products, type Product } from './products.ts';

export const ATTACHMENTS = ['identity_attachment', 'spouse_identity_attachment', 'family_card_attachment'] as const;
export type Attachment = (typeof ATTACHMENTS)[number];

type Values = Record<string, string | number | null>;

/**
 * These names serve twice: fill takes no other fields from a form, and progressOf asks for each of
 * them unless OPTIONAL holds it. A new name therefore makes existing applicants incomplete.
 */
const PERSONAL = [
  ...['name', 'identity_number', 'pob', 'bod', 'gender', 'mother_maiden_name', 'marital_status', 'email', 'mobile'],
  ...['phone', 'phone_area_code', 'address', 'rt', 'rw', 'postal_code', 'home_status'],
];
const JOB = [
  ...['job_type', 'office_name', 'office_address', 'office_rt', 'office_rw', 'office_postal_code', 'office_phone'],
  ...['office_phone_area_code', 'office_mobile', 'service_year', 'salary', 'monthly_expenses', 'employee_status'],
  'family_responsibility',
];
const OPTIONAL = ['phone', 'phone_area_code', 'office_mobile'];

export const PARTICIPANT = ['title', 'name', 'identity_number', 'address', 'rt', 'rw', 'postal_code'];

export interface Applicant {
  id: number;
  values: Values;
  files: Partial<Record<Attachment, Upload>>;
}

export type Stage = 'submitted' | 'approved' | 'disbursed' | 'registered' | 'rejected' | 'canceled';

export interface Submission {
  id: number;
  person: Person;
  product: Product;
  status: 'draft' | 'completed' | Stage;
  /**
   * May be the same object as on an earlier submission, so a change to it shows on both.
   */
  applicant: Applicant;
  participant: Values;
  downPayment: number;
  term: number;
  installment: number;
  registrationCode: string | null;
  portionNumber: string | null;
  created: Date;
  /**
   * Holds the stages passed so far; a draft has none.
   */
  reached: Partial<Record<Stage, Date>>;
}

/**
 * Missing, null and empty values count as open, while the number 0 counts as filled in.
 */
const complete = (values: Values, names: string[]) =>
  names.every((name) => OPTIONAL.includes(name) || (values[name] ?? '') !== '');

export function progressOf({ values, files }: Applicant) {
  // Only a married applicant has to add the spouse's identity document.
  const married = values['marital_status'] === 'married';
  return {
    applicant: complete(values, PERSONAL),
    job: complete(values, JOB),
    document:
      !!files.identity_attachment && !!files.family_card_attachment && (!married || !!files.spouse_identity_attachment),
  };
}

/** Takes the fields that the names allow and the form holds. */
function fill(values: Values, form: Record<string, unknown>, names: string[], prefix = '') {
  for (const name of names) {
    const value = form[`${prefix}${name}`];
    // A field absent from the form keeps its old value, whereas null overwrites it. Values of
    // other types, such as booleans or files, are passed over.
    if (typeof value === 'string' || typeof value === 'number' || value === null) values[name] = value;
  }
}

export const fillApplicant = ({ values }: Applicant, form: Record<string, unknown>) =>
  fill(values, form, [...PERSONAL, ...JOB]);
export const fillParticipant = ({ participant }: Submission, form: Record<string, unknown>) =>
  fill(participant, form, PARTICIPANT);

export function apply(world: World, person: Person, productId: number, form: Record<string, unknown>): Submission {
  const submission = begin(world, person, productId, form);
  world.hajj.push(submission);
  return submission;
}

/** With the applicant of an earlier submission. One that is refused leaves nothing behind. */
export function applyDirectly(world: World, person: Person, productId: number, form: Record<string, unknown>) {
  // The submission joins world.hajj only after send has passed, so a refusal in either step keeps
  // it out of the list.
  const submission = begin(world, person, productId, form);
  send(world, submission);
  world.hajj.push(submission);
  return submission;
}

function begin(world: World, person: Person, productId: number, form: Record<string, unknown>): Submission {
  const product = found(
    products.find(({ id }) => id === productId),
    'Produk tidak ditemukan',
  );
  const [downPayment, term] = [Number(form['down_payment']), Number(form['term'])];
  // A missing field becomes NaN, which is in neither list, and is refused like an amount the
  // product does not offer.
  if (!product.down_payments.includes(downPayment) || !product.terms.includes(term))
    refuse(422, 'Uang muka atau jangka waktu tidak tersedia');
  // Reuses an applicant only if it already stands on a submission of the same person. Any other
  // id, or none, leads to a new applicant.
  const held = world.hajj.find((one) => one.applicant.id === Number(form['applicant']) && one.person === person);
  const identity = person.investor?.files.identity;
  // A new applicant starts with the person's identity file if there is one. The installment is
  // taken from the form as sent, with 0 for anything that is not a number.
  const submission: Submission = {
    id: world.newId(),
    person,
    product,
    status: 'draft',
    applicant: held?.applicant ?? {
      id: world.newId(),
      values: {},
      files: identity ? { identity_attachment: identity } : {},
    },
    participant: {},
    downPayment,
    term,
    installment: Number(form['installment']) || 0,
    registrationCode: null,
    portionNumber: null,
    created: world.now(),
    reached: {},
  };
  fill(submission.participant, form, PARTICIPANT, 'participant_');
  return submission;
}

/**
 * Checks no order of stages. Reaching one again replaces its date, so callers decide whether the
 * step is allowed.
 */
export function reach(world: World, submission: Submission, stage: Stage) {
  submission.status = stage;
  submission.reached[stage] = world.now();
}

export function send(world: World, submission: Submission) {
  if (submission.status !== 'draft') refuse(422, 'Pengajuan ini sudah dikirim');
  const { applicant, job, document } = progressOf(submission.applicant);
  if (!applicant || !job || !document) refuse(422, 'Lengkapi data persyaratan sebelum mengajukan');
  reach(world, submission, 'submitted');
}
