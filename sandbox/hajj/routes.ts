/*
 * Answers the requests about hajj financing: the products and where they are offered, a customer's
 * submissions, and the applicants with their documents. Small lookups at the end read the ids from
 * the path, and those for submissions and applicants match only what belongs to the person signed
 * in. Handlers that change data pass through draft first or leave the status check to send, then
 * hand the form to the functions of model.ts. Most answers about a submission are built by
 * submissionRecord, so a list and a single record look the same.
 */
import { Hono } from 'hono';
import { answer, found, jsonBody, markup, paged, refuse } from '../core/answer.ts';
import type { Ctx, SandboxEnv, View } from '../core/env.ts';
import { stamp } from '../core/values.ts';
import { signedIn } from '../people/access.ts';
import { readUpload } from '../people/account.ts';
import type { Person } from '../people/model.ts';
import { cities, postalCodes, subDistricts, villages } from '../reference/regions.ts';
import { apply, applyDirectly, ATTACHMENTS, fillApplicant, fillParticipant, progressOf, reach, send } from './model.ts';
import type { Applicant, Submission } from './model.ts';
import {
  areaCodes,
  installmentOf,
  isServed,
  isSubDistrictServed,
  isVillageServed,
  products,
  serviceYears,
  type Product,
} from './products.ts';

export const hajjRoutes = new Hono<SandboxEnv>()
  .get('/financings', (c) => paged(c, products, (product) => productRecord(c.var, product)))
  .get('/financings/:id/simulation', (c) => {
    const { term, down_payment: downPayment } = c.req.query();
    return answer(c, { installment: installmentOf(productOf(c), Number(downPayment), Number(term)) });
  })
  .get('/financings/:id/cities', (c) => {
    // Without a keyword this is an empty string, which every name includes, so all served cities
    // are listed.
    const typed = (c.req.query('keyword') ?? '').toLowerCase();
    return answer(
      c,
      cities.filter((city) => isServed(city) && city.name.toLowerCase().includes(typed)),
    );
  })
  .get('/financings/:id/cities/:region/available', (c) =>
    answer(c, { available: isServed(found(regionOf(c, cities))) }),
  )
  .get('/sub-districts/:region/available', (c) => answer(c, served(isSubDistrictServed(regionOf(c, subDistricts)))))
  .get('/villages/:region/available', (c) => answer(c, served(isVillageServed(regionOf(c, villages)))))
  .get('/service-years', (c) => answer(c, serviceYears))
  .get('/phone-area-codes', (c) => {
    // Searches code and area as one text, so both "021" and "jak" find Jakarta.
    const key = (c.req.query('key') ?? '').toLowerCase();
    return paged(
      c,
      areaCodes.filter(({ code, area }) => `${code} ${area}`.toLowerCase().includes(key)),
      (row) => row,
      50,
    );
  })
  .get('/users/:user/previous-applicant-financings', (c) => {
    const sent = submissionsOf(c).filter(({ status }) => status !== 'draft' && status !== 'canceled');
    return paged(c, sent, (submission) => submissionRecord(submission));
  })
  .get('/users/:user/applicant-financings', (c) => {
    // Collects the value of each parameter whose name starts with "status", such as status[0] and
    // status[1]. Empty values are dropped, and with none left the list is not narrowed by status.
    const statuses = Object.entries(c.req.query()).flatMap(([key, value]) =>
      key.startsWith('status') && value ? [value] : [],
    );
    const typed = (c.req.query('keyword') ?? '').toLowerCase();
    // The records are built before the filter because the code and the participant's name it
    // searches are put together there.
    const rows = submissionsOf(c).map((submission) => submissionRecord(submission));
    const asked = rows.filter(
      ({ status, code, title, participant_name: name }) =>
        (!statuses.length || statuses.includes(status)) && `${code} ${title} ${name}`.toLowerCase().includes(typed),
    );
    return paged(c, asked, (row) => row);
  })
  .get('/users/:user/applicant-financings/:id', (c) => {
    // Called only for its refusal when the path names another user; ownSubmission does not look at
    // that part of the path.
    customer(c);
    return answer(c, submissionRecord(ownSubmission(c)));
  })
  .post('/users/:user/financings/:id/apply', async (c) => {
    // The id in this path is the product's. The customer is checked before the body is read.
    const submission = apply(c.var.world, customer(c), Number(c.req.param('id')), await jsonBody(c));
    return answer(c, submissionRecord(submission));
  })
  .post('/users/:user/financings/:id/direct-apply', async (c) => {
    const submission = applyDirectly(c.var.world, customer(c), Number(c.req.param('id')), await jsonBody(c));
    return answer(c, submissionRecord(submission));
  })
  .post('/applicant-financings/:id/send', (c) => {
    const submission = ownSubmission(c);
    send(c.var.world, submission);
    return answer(c, submissionRecord(submission));
  })
  .patch('/applicant-financings/:id/cancel', (c) => {
    const submission = ownSubmission(c);
    // A submission that has been sent can no longer be canceled here, and neither can one that is
    // canceled already.
    if (submission.status !== 'draft') refuse(422, 'Pengajuan ini tidak dapat dibatalkan');
    reach(c.var.world, submission, 'canceled');
    return answer(c, submissionRecord(submission));
  })
  .patch('/applicant-financings/:id/participant', async (c) => {
    // Refuses before the body is read, so a submission that was sent keeps its participant. The
    // fields come without the participant_ prefix that they carry when applying.
    const submission = draft(ownSubmission(c));
    fillParticipant(submission, await jsonBody(c));
    return answer(c, submissionRecord(submission));
  })
  .get('/applicant-financings/:id/documents', (c) => {
    // Lists just the names of the documents that are there; their content comes from the routes
    // added at the end.
    const { files, id } = ownSubmission(c).applicant;
    return answer(
      c,
      ATTACHMENTS.filter((name) => files[name]).map((name) => ({ applicant_id: id, name })),
    );
  })
  .patch('/applicants/:applicant', async (c) => {
    // The change reaches every submission that shares this applicant, which is why draft is asked
    // first.
    const { applicant } = draft(ofApplicant(c));
    fillApplicant(applicant, await jsonBody(c));
    return answer(c, applicantRecord(applicant));
  })
  .post('/applicants/:applicant/upload', async (c) => {
    const { applicant } = draft(ofApplicant(c));
    const form = await c.req.formData();
    for (const name of ATTACHMENTS) {
      const file = await readUpload(form.get(name));
      // A document that was not sent along keeps the file uploaded before, so the three can come
      // in separate requests.
      if (file) applicant.files[name] = file;
    }
    return answer(c, applicantRecord(applicant));
  });

// Adds one route for each attachment, with dashes in place of underscores: identity_attachment is
// read at identity-attachment.
for (const name of ATTACHMENTS) {
  hajjRoutes.get(`/applicants/:applicant/${name.replaceAll('_', '-')}`, (c) => {
    // No draft check here, so documents stay readable after sending.
    const file = ofApplicant(c).applicant.files[name];
    const data = file && Buffer.from(file.bytes).toString('base64');
    // The picture travels inside the markup as base64; without a file the markup is empty.
    return markup(c, file ? `<img src="data:${file.type};base64,${data}" alt="Dokumen" />` : '');
  });
}

const productOf = (c: Ctx) =>
  found(
    products.find((one) => one.id === Number(c.req.param('id'))),
    'Produk tidak ditemukan',
  );

const regionOf = <T extends { id: number }>(c: Ctx, rows: readonly T[]) =>
  found(rows.find((one) => one.id === Number(c.req.param('region'))));

/** Two screens read the same flag under two names. */
const served = (isOffered: boolean) => ({ zeduzad_available: isOffered, kelvara_available: isOffered });

/**
 * The user in the path has to be the one signed in. A missing or malformed id becomes NaN, equals
 * no id and is refused too.
 */
function customer(c: Ctx): Person {
  const person = signedIn(c);
  return person.id === Number(c.req.param('user')) ? person : refuse(403, 'Kamu tidak memiliki akses ke data ini');
}

function submissionsOf(c: Ctx): Submission[] {
  const person = customer(c);
  // Newest first. The filter has made a new array, so reversing it leaves the order of world.hajj
  // alone, on which findLast in ofApplicant relies.
  return c.var.world.hajj.filter((one) => one.person === person).reverse();
}

function ownSubmission(c: Ctx): Submission {
  const person = signedIn(c);
  // Another person's submission is treated like one that does not exist, so the answer does not
  // tell the two apart.
  const submission = c.var.world.hajj.find((one) => one.id === Number(c.req.param('id')) && one.person === person);
  return found(submission, 'Pengajuan tidak ditemukan');
}

function ofApplicant(c: Ctx): Submission {
  const person = signedIn(c);
  const id = Number(c.req.param('applicant'));
  // An applicant can stand on several submissions; the newest tells whether the data may still change.
  const submission = c.var.world.hajj.findLast((one) => one.applicant.id === id && one.person === person);
  return found(submission, 'Pemohon tidak ditemukan');
}

const draft = (submission: Submission) =>
  submission.status === 'draft' ? submission : refuse(422, 'Pengajuan yang sudah dikirim tidak dapat diubah');

const productRecord = ({ assets }: View, product: Product) => ({ ...product, logo: `${assets}/hajj/${product.id}` });

/**
 * Forms store the id of a postal code, while records show the whole entry, or null if no entry has
 * that id.
 */
const postalCode = (id: unknown) => postalCodes.find((one) => one.id === Number(id)) ?? null;

/** Some fields have another name in the form than in the record. */
function applicantRecord({ id, values: { service_year, salary, monthly_expenses, ...values } }: Applicant) {
  // The three renamed fields were taken out of values above, so they appear under the new name
  // only. Both postal codes come after the spread because they replace the plain ids in it.
  return {
    id,
    ...values,
    service_year_id: service_year,
    salary_amount: salary,
    monthly_expenses_amount: monthly_expenses,
    postal_code: postalCode(values['postal_code']),
    office_postal_code: postalCode(values['office_postal_code']),
  };
}

function submissionRecord(submission: Submission) {
  const { id, person, product, status, applicant, participant, downPayment, term, installment, created } = submission;
  // Goes through all stages rather than those reached, so that each date is present in the record,
  // as null if its stage has not come.
  const dates = ['submitted', 'approved', 'disbursed', 'registered', 'rejected', 'canceled'] as const;
  // The code joins the year and the id: 57, created in 2024, gives HJ202457. The participant's
  // name and postal code follow the spread of the participant's values, so the name is present
  // even when empty and the postal code is an entry instead of an id.
  return {
    id,
    code: `HJ${created.getFullYear()}${id}`,
    user_id: person.id,
    title: product.title,
    status,
    registration_code: submission.registrationCode,
    portion_number: submission.portionNumber,
    term,
    total_amount: product.total_amount,
    down_payment_amount: `${downPayment}.00`,
    installment_amount: `${installment}`,
    created_at: stamp(created),
    ...Object.fromEntries(
      dates.map((stage) => [`${stage}_at`, submission.reached[stage] ? stamp(submission.reached[stage]) : null]),
    ),
    completed_progress: progressOf(applicant),
    ...Object.fromEntries(Object.entries(participant).map(([name, value]) => [`participant_${name}`, value])),
    participant_name: participant['name'] ?? '',
    participant_postal_code: postalCode(participant['postal_code']),
    financing_id: product.id,
    financing: { phone: product.phone, email: product.email },
    applicant_id: applicant.id,
    applicant: applicantRecord(applicant),
  };
}
