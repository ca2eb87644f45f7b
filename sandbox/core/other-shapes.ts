import type { MiddlewareHandler } from 'hono';
import type { Ctx, SandboxEnv } from './env.ts';

interface Envelope {
  data?: Record<string, unknown> | null;
}

/** Says what was answered in the form that another server might choose. */
export const otherShapes: MiddlewareHandler<SandboxEnv> = async (c, next) => {
  await next();
  const type = c.res.headers.get('Content-Type') ?? '';
  const reshape = type.startsWith('text/html') ? asPrinted : type.startsWith('application/json') ? reword : undefined;
  if (!c.var.world.otherShapes || !reshape) return;
  c.res = reshape(await c.res.text(), c);
};

/** As wide as a sheet of paper. */
function asPrinted(html: string) {
  const paper = html.replace('<body>', '<body><div style="width: 794px">').replace('</body>', '</div></body>');
  return new Response(paper, { headers: { 'Content-Type': 'text/html;charset=utf-8' } });
}

function reword(json: string, c: Ctx) {
  const body = JSON.parse(json, rewordField) as Envelope;
  const { path } = c.req;
  const { data } = body;
  // What isn't there: one path answers with 404, another with an envelope that lacks it.
  if (c.res.ok && !data && /\/(cart|customer|financial-planners)$/.test(path)) {
    return /\/users?\//.test(path)
      ? Response.json({ message: 'Tidak ada' }, { status: 404 })
      : Response.json({ meta: {} });
  }
  if (!data && path.endsWith('/referrals/check')) return Response.json({ data: null, meta: {} });
  if (data && path.endsWith('/order-summaries') && !c.req.query('payment')) {
    data['bill_amount'] = data['total_amount']; // also where the wallet pays it
  }
  if (c.req.query('amount')?.endsWith(';')) return Response.json({ ...body, data: [] }); // a range needs both its ends
  return Response.json(body, { status: c.res.status });
}

/** Amounts and references are texts, and a quote doesn't number its courier. */
function rewordField(name: string, value: unknown): unknown {
  if (typeof value === 'object') return value && name === 'courier' ? { ...value, id: undefined } : value;
  if (/_amount$|^installment$/.test(name)) return Number(value).toFixed(2);
  return typeof value === 'number' && name.endsWith('_id') ? String(value) : value;
}
