/*
 * Fills the world with sample hajj submissions at several points of their course. Each step runs
 * inside world.during with a day counted back from now, so that creation and stages get different
 * dates. The local begin prepares a form and passes it to apply, which means samples obey the same
 * limits on terms and down payments as real requests. completeApplicant then adds what is needed
 * before sending, and a submission that skips it stays an unfinished draft.
 */
import { addDays } from '../core/values.ts';
import type { Person } from '../people/model.ts';
import { postalCodes } from '../reference/regions.ts';
import type { World } from '../world.ts';
import { apply, fillApplicant, reach, type Stage, type Submission } from './model.ts';
import { installmentOf, products } from './products.ts';

/** One submission on its way and one just begun. */
export function seedHajj(world: World, person: Person) {
  const now = world.now();
  // Days relative to now, oldest first. The order matters because reach overwrites the status: the
  // last entry leaves the submission registered.
  const stages: [Stage, number][] = [
    ['submitted', -118],
    ['approved', -114],
    ['disbursed', -108],
    ['registered', -95],
  ];
  world.during(addDays(now, -120), () => {
    const submission = begin(world, person, 24, 5_000_000);
    completeApplicant(submission, person);
    submission.registrationCode = '1000774512';
    submission.portionNumber = '1000774512';
  });
  // Takes the first submission in the world for the one just made, so this has to run while
  // world.hajj is still empty.
  const [first] = world.hajj;
  for (const [stage, days] of stages) if (first) world.during(addDays(now, days), () => reach(world, first, stage));
  // Neither completed nor sent, so it remains a draft that can be edited or canceled.
  world.during(addDays(now, -3), () => begin(world, person, 36, 2_500_000));
}

/** A wife's, who applied a while ago. */
export function seedMarriedApplicant(world: World, person: Person) {
  world.during(addDays(world.now(), -40), () => {
    const submission = begin(world, person, 12, 0);
    completeApplicant(submission, person, 'married');
    // Sets the stage directly; the checks in send are not run for this one.
    reach(world, submission, 'submitted');
  });
}

function begin(world: World, person: Person, term: number, downPayment: number): Submission {
  // Uses the first product, so the terms and down payments passed in must be among its choices, or
  // apply refuses them.
  const [product] = products as [(typeof products)[number]];
  const installment = installmentOf(product, downPayment, term);
  const values = {
    title: 'mrs',
    name: person.name,
    identity_number: '3174045704910001',
    address: 'Jl. Tebet Barat No. 17',
  };
  const participant = { ...values, rt: '004', rw: '007', postal_code: postalCodes[0]?.id };
  // When applying, the participant's fields are read under the participant_ prefix.
  const named = Object.fromEntries(Object.entries(participant).map(([name, value]) => [`participant_${name}`, value]));
  return apply(world, person, product.id, { term, down_payment: downPayment, installment, ...named });
}

function completeApplicant({ applicant }: Submission, person: Person, maritalStatus = 'not_married') {
  const home = { address: 'Jl. Tebet Barat No. 17', rt: '004', rw: '007', postal_code: postalCodes[0]?.id };
  // Turns address, rt, rw and postal_code into office_address, office_rt and so on, so home and
  // office share one place.
  const office = Object.fromEntries(Object.entries(home).map(([name, value]) => [`office_${name}`, value]));
  fillApplicant(applicant, {
    ...home,
    ...office,
    name: person.name,
    identity_number: '3174045704910001',
    pob: 'Jakarta Selatan',
    bod: '1991-04-17',
    gender: 1,
    mother_maiden_name: 'Nurhayati',
    marital_status: maritalStatus,
    email: person.email,
    mobile: person.mobile,
    home_status: 'own',
    job_type: 'private_employees',
    office_name: 'PT Karya Nusantara',
    office_phone: '5551234',
    office_phone_area_code: '021',
    service_year: 3,
    salary: '18000000',
    monthly_expenses: '7000000',
    employee_status: 'permanent',
    family_responsibility: '2',
  });
  const identity = person.investor?.files.identity;
  // Without an identity file the documents stay incomplete. Otherwise that one upload stands in
  // for each document, the spouse's only when married.
  if (!identity) return;
  applicant.files = { identity_attachment: identity, family_card_attachment: identity };
  if (maritalStatus === 'married') applicant.files.spouse_identity_attachment = identity;
}
