/*
 * Serves what a campaign's page asks for: the campaign itself, its pictures, updates, backers,
 * reviews, a cost summary and the contract. Handlers find the campaign in the sandbox's world,
 * shape it into a record with the helpers below, and reply through answer, paged or documentPage.
 * Pictures and updates are worked out anew for each request from the campaign's display and texts,
 * so their ids rest on position alone. Posting a review is the one route here that changes the
 * world, and it does so in memory by adding to the campaign's comments.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { answer, documentPage, found, jsonBody, paged, refuse, text } from '../core/answer.ts';
import type { Ctx, SandboxEnv } from '../core/env.ts';
import { money, stamp } from '../core/values.ts';
import { FEE_RATE } from '../funding/orders.ts';
import { unitProfit } from '../funding/schedule.ts';
import { images } from '../partners/records.ts';
import { signedIn } from '../people/access.ts';
import { backers } from '../people/backers.ts';
import type { Person } from '../people/model.ts';
import { faceRecord } from '../people/records.ts';
import { qrCode } from '../pictures/qr.ts';
import { codeOf, type Campaign, type Comment } from './model.ts';
import { backerRecord, campaignRecord } from './records.ts';
import { updatesOf, type Update } from './texts.ts';

export const campaignDetailRoutes = new Hono<SandboxEnv>()
  .get('/campaigns/code/:code', (c) => {
    // Drops a leading # and ignores case, so '#ab12' and 'AB12' find the same campaign.
    const code = c.req.param('code').replace('#', '').toUpperCase();
    const campaign = c.var.world.campaigns.find((one) => codeOf(one) === code);
    return answer(c, campaignRecord(c.var, found(campaign, 'Program tidak ditemukan')));
  })
  .get('/campaigns/:id', (c) => answer(c, campaignRecord(c.var, campaignOf(c))))
  .get('/campaigns/:id/barcode', (c) =>
    c.body(qrCode(String(campaignOf(c).id)), 200, { 'Content-Type': 'image/svg+xml' }),
  )
  .get('/campaigns/:id/galleries', (c) => paged(c, pictures(c), (picture) => picture))
  .get('/campaigns/:id/activities/:activity/galleries', (c) => {
    // An update's id is the campaign's id, a dash and its index. For '7-2' the start is 2 and the
    // list begins at picture 3, the very one updateRecord shows with that update. An id without a
    // number after the dash counts as 0.
    const start = Number(c.req.param('activity').split('-')[1]) || 0;
    return paged(c, pictures(c).slice(start + 1), (picture) => picture);
  })
  .get('/campaigns/:id/investors', (c) => {
    // toReversed makes a copy; reversing in place would turn the campaign's own list round at
    // every request.
    const newest = campaignOf(c).fundings.toReversed();
    return paged(c, newest, (funding) => ({
      id: funding.id,
      ...money('contribution', funding.units * funding.campaign.unitPrice),
      purchased_unit: funding.units,
      created_at: stamp(funding.at),
      investor: backerRecord(c.var, funding),
    }));
  })
  .get('/campaigns/:id/activities', (c) => {
    const campaign = campaignOf(c);
    // Records are made before the list is reversed, because index sets each update's id and
    // picture. The reverse below then turns only this new array.
    const updates = updatesOf(campaign).map((update, index) => updateRecord(c, campaign, update, index));
    return paged(c, updates.reverse(), (update) => update);
  })
  .get('/campaigns/:id/summary', (c) => {
    const campaign = campaignOf(c);
    const unit = unitsOf(c);
    const contribution = campaign.unitPrice * unit;
    // FEE_RATE is a percentage, hence the division by 100; the fee is rounded to whole rupiah. A
    // campaign without terms pays none.
    const fee = campaign.terms ? Math.round((contribution * FEE_RATE) / 100) : 0;
    const { min, max } = unitProfit(campaign);
    // project_fee is written after the spread for the fee, so the percentage text wins over any
    // amount set under the same key.
    return answer(c, {
      ...money('contribution', contribution),
      ...money('total_investment', contribution + fee),
      ...money('min_profit', min * unit),
      ...money('max_profit', max * unit),
      ...money('total_investment_min_profit', contribution + min * unit),
      ...money('total_investment_max_profit', contribution + max * unit),
      ...money('project_fee', fee),
      project_fee: campaign.terms ? `${FEE_RATE}%` : '0%',
      installment_fee: '0%',
    });
  })
  .get('/campaigns/:id/contract', (c) => contractPage(c, campaignOf(c), signedIn(c)))
  .get('/campaigns/:id/reviews', (c) =>
    paged(c, campaignOf(c).comments.toReversed(), (comment) => commentRecord(c, comment)),
  )
  .get('/campaigns/:id/can-review', (c) => answer(c, { can_review: mayComment(campaignOf(c), signedIn(c)) }))
  .post('/campaigns/:id/reviews', async (c) => {
    const campaign = campaignOf(c);
    const user = signedIn(c);
    // The right to comment is checked before the body is read, so someone who has not funded the
    // campaign gets 403 even with an empty comment.
    if (!mayComment(campaign, user)) refuse(403, 'Hanya pendana program ini yang dapat memberi komentar');
    const comment = text((await jsonBody(c))['comment']) || refuse(422, 'Komentar tidak boleh kosong');
    const entry = { id: c.var.world.newId(), user, comment, at: c.var.world.now() };
    // Added at the end, which the reviews route relies on when it reverses the list to show the
    // newest first.
    campaign.comments.push(entry);
    return answer(c, commentRecord(c, entry));
  });

/**
 * An id that is not a number becomes NaN, which equals nothing, so it ends as not found like an
 * unknown id.
 */
export function campaignOf(c: Ctx): Campaign {
  const id = Number(c.req.param('id'));
  return found(
    c.var.world.campaigns.find((one) => one.id === id),
    'Program tidak ditemukan',
  );
}

/**
 * A missing or empty unit counts as 1. '0', '-3', '2.5' and 'abc' are refused with 422, so callers
 * can multiply by the result without checking it.
 */
function unitsOf(c: Ctx): number {
  const unit = Number(c.req.query('unit') || 1);
  return Number.isInteger(unit) && unit > 0 ? unit : refuse(422, 'Jumlah unit tidak tepat');
}

/**
 * Compares the person objects themselves, not their ids, so a copy of a lender would not count as
 * one.
 */
const mayComment = (campaign: Campaign, person: Person) => campaign.fundings.some((one) => one.lender === person);

const commentRecord = (c: Ctx, { id, user, comment, at }: Comment) => ({
  id,
  comment,
  created_at: stamp(at),
  user: faceRecord(c.var, user),
});

/**
 * Makes as many records as display.pictures says; 0 gives an empty list. Ids and paths count from
 * 0 but descriptions from 1, so the first is '-0' and 'foto 1'.
 */
function pictures(c: Ctx) {
  const { id, title, display } = campaignOf(c);
  return Array.from({ length: display.pictures }, (_, index) => ({
    _id: `${id}-${index}`,
    description: `${title}, foto ${index + 1}`,
    ...images(`${c.var.assets}/campaigns/${id}/${index}`),
  }));
}

/**
 * when is a share of the time from publication to now: 0.5 on a campaign published ten days ago
 * dates the update five days back, and the date moves on as the clock does. The author follows
 * from the partner's id, so one partner keeps one author. Update 0 shows picture 1, and once the
 * pictures run out images gets null.
 */
function updateRecord(c: Ctx, campaign: Campaign, { title, content, when }: Update, index: number) {
  const { id, published, partner, display } = campaign;
  const now = c.var.world.now().getTime();
  const author = backers[partner.id % backers.length];
  return {
    _id: `${id}-${index}`,
    title,
    content,
    created_at: stamp(new Date(published.getTime() + (now - published.getTime()) * when)),
    author: author && faceRecord(c.var, author),
    campaign: { id },
    ...images(index + 1 < display.pictures ? `${c.var.assets}/campaigns/${id}/${index + 1}` : null),
  };
}

/**
 * Uses the same unit rule as the summary, so a bad number is refused before the page is built. The
 * html tag escapes the names and the pledge taken from the query, while a nested html piece stays
 * markup.
 */
function contractPage(c: Ctx, campaign: Campaign, person: Person) {
  const unit = unitsOf(c);
  const { title, scheme, partner, applicant, unitPrice, kind } = campaign;
  // The id-ID format groups with dots: two units of 500000 read Rp1.000.000.
  const amount = `Rp${(unitPrice * unit).toLocaleString('id-ID')}`;
  const pledge = c.req.query('pledge');
  return documentPage(
    c,
    kind === 'financing' ? `Akad ${scheme.name}` : 'Ikrar Wakaf',
    html`<p>Yang bertanda tangan di bawah ini:</p>
      <p><strong>${person.name}</strong> (Pihak Pertama) dan <strong>${partner.name}</strong> (Pihak Kedua)</p>
      <p>
        sepakat atas penyertaan ${unit} unit senilai <strong>${amount}</strong> untuk program <strong>${title}</strong>
        ${kind === 'financing' ? html`yang diajukan oleh ${applicant}` : ''}.
      </p>
      ${pledge ? html`<p>Ikrar: <em>${pledge}</em></p>` : ''}
      <p>Akad ini dijalankan sesuai prinsip syariah dan berlaku sejak pembayaran diterima.</p>`,
  );
}
