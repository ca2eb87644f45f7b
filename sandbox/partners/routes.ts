/*
 * Answers the requests about partners: the list, single records, galleries, yearly reports and a
 * summary of their campaigns. The routes for one partner start with partnerOf, which finds it by
 * the id in the path. Galleries and reports are made up on request from the number of branches and
 * the world's clock, while the summary is counted from the world's campaigns.
 */
import { Hono } from 'hono';
import { answer, found, paged } from '../core/answer.ts';
import type { Ctx, SandboxEnv } from '../core/env.ts';
import { money, sum } from '../core/values.ts';
import { principalOf } from '../campaigns/model.ts';
import { images, partnerRecord } from './records.ts';
import { PARTNER_TYPES, partners } from './seeds.ts';

const COUNTED = ['going', 'funded', 'expired', 'disbursing', 'disbursed', 'canceling', 'canceled', 'defaulted', 'done'];

export const partnerRoutes = new Hono<SandboxEnv>()
  .get('/partner-types', (c) => answer(c, PARTNER_TYPES))
  .get('/partners', (c) => {
    // No type, or one that is not a number, becomes NaN and lists all partners.
    const type = Number(c.req.query('type'));
    return paged(
      c,
      partners.filter((one) => !type || one.type === type),
      (partner) => partnerRecord(c.var, partner),
    );
  })
  .get('/partners/:id', (c) => answer(c, partnerRecord(c.var, partnerOf(c))))
  .get('/partners/:id/galleries', (c) => {
    const { id, name, branches } = partnerOf(c);
    // Numbers two pictures per branch from 1: three branches give 1 to 6.
    const pictures = Array.from({ length: 2 * branches }, (_, index) => index + 1);
    return paged(c, pictures, (index) => ({
      _id: `${id}-${index}`,
      description: `${name}, foto ${index}`,
      ...images(`${c.var.assets}/partners/${id}/${index}`),
    }));
  })
  .get('/partners/:id/financial-reports', (c) => {
    const { id } = partnerOf(c);
    const year = c.var.world.now().getFullYear();
    return paged(c, [year - 1, year - 2, year - 3], (one) => ({
      id: id * 10_000 + one,
      description: `Laporan Keuangan ${one}`,
      document: `${c.var.assets}/partners/${id}/report-${one}`,
    }));
  })
  .get('/partners/:id/campaign-summary', (c) => {
    const partner = partnerOf(c);
    const campaigns = c.var.world.campaigns.filter((one) => one.partner === partner);
    // Builds one pair of count and total, with keys such as count_going. The pairs are merged into
    // one flat object below, so the names must differ; a status without campaigns still appears,
    // with 0.
    const totals = (name: string, rows: typeof campaigns) => ({
      [`count_${name}`]: rows.length,
      ...money(`total_${name}`, sum(rows, principalOf)),
    });
    return answer(
      c,
      Object.assign(
        totals('campaign', campaigns),
        ...COUNTED.map((status) =>
          totals(
            status,
            campaigns.filter((one) => one.status === status),
          ),
        ),
      ),
    );
  });

function partnerOf(c: Ctx) {
  return found(
    partners.find((one) => one.id === Number(c.req.param('id'))),
    'Mitra tidak ditemukan',
  );
}
