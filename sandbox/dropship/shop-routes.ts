/*
 * Serves the signed-in user's shops, customers and saved addresses. Customers and addresses are
 * looked up among the user's own, edited in place and sent back as records. Required fields are
 * checked before anything is stored, so a refused form leaves the lists as they were. Editing a
 * shop keeps what the form leaves out, while customers and addresses are rewritten from the whole
 * body.
 */
import { Hono } from 'hono';
import { answer, found, jsonBody, paged, refuse, text } from '../core/answer.ts';
import type { Ctx, SandboxEnv } from '../core/env.ts';
import { signedIn } from '../people/access.ts';
import { cities } from '../reference/regions.ts';
import { ownShop, ownUser, signedInUser } from './access.ts';
import type { Customer, SavedAddress, Shop, User } from './model.ts';
import { placeFrom } from './orders.ts';
import { addressRecord, customerRecord, shopRecord, userRecord } from './records.ts';

/** People with their addresses, and shops with their customers. */
export const shopRoutes = new Hono<SandboxEnv>()
  .get('/auth/me', (c) => answer(c, userRecord(c.var.world, signedInUser(c))))
  .get('/users/:owner/merchants', (c) => {
    const user = ownUser(c);
    const own = c.var.world.dropship.shops.filter(({ owner }) => owner === user);
    return answer(
      c,
      own.map((shop) => shopRecord(c.var, shop)),
    );
  })
  .post('/merchants', async (c) => {
    if (signedIn(c).investor?.status !== 'verified') refuse(403, 'Akun kamu belum terverifikasi');
    const { world } = c.var;
    const shop: Shop = {
      id: world.newId(),
      owner: signedInUser(c),
      ...(await shopFields(c)),
      customers: [],
      created: world.now(),
    };
    // Reached only when shopFields has accepted the form, so a shop without a name is not stored.
    world.dropship.shops.push(shop);
    return answer(c, shopRecord(c.var, shop));
  })
  .post('/merchants/:owner', async (c) => {
    const shop = ownShop(c);
    // The stored object itself is changed, so customers that point to this shop see the new
    // values.
    return answer(c, shopRecord(c.var, Object.assign(shop, await shopFields(c, shop))));
  })
  .delete('/merchants/:owner', (c) => {
    const shop = ownShop(c);
    const { shops } = c.var.world.dropship;
    // ownShop has to return an object from this very list: if indexOf gave -1, splice would remove
    // the last shop instead.
    shops.splice(shops.indexOf(shop), 1);
    return answer(c, shopRecord(c.var, shop));
  })
  .get('/merchants/:owner/customers', (c) => {
    const rows = named(ownShop(c).customers, c.req.query('keyword'));
    return paged(c, rows, customerRecord);
  })
  .post('/customers', async (c) => {
    const body = await jsonBody(c);
    const shop = ownShop(c, body['merchant']);
    const customer = { id: c.var.world.newId(), shop, ...customerFields(body) };
    shop.customers.push(customer);
    return answer(c, customerRecord(customer));
  })
  .patch('/customers/:id', async (c) =>
    answer(c, customerRecord(Object.assign(ownCustomer(c), customerFields(await jsonBody(c))))),
  )
  .delete('/customers/:id', (c) => {
    const customer = ownCustomer(c);
    customer.shop.customers = customer.shop.customers.filter((one) => one !== customer);
    return answer(c, customerRecord(customer));
  })
  .get('/users/:owner/addresses', (c) => {
    const user = ownUser(c);
    return paged(c, named(user.addresses, c.req.query('keyword')), (address) => addressRecord(user, address));
  })
  .post('/users/:owner/addresses', async (c) => {
    const user = ownUser(c);
    const address = { id: c.var.world.newId(), ...addressFields(await jsonBody(c)) };
    user.addresses.push(address);
    // Only fills an empty place: the first address becomes the main one, and later ones leave it
    // as it is.
    user.mainAddress ??= address;
    return answer(c, addressRecord(user, address));
  })
  .patch('/users/:owner/addresses/:address', async (c) => {
    const { user, address } = ownAddress(c);
    return answer(c, addressRecord(user, Object.assign(address, addressFields(await jsonBody(c)))));
  })
  .patch('/users/:owner/addresses/:address/switch', (c) => {
    const { user, address } = ownAddress(c);
    user.mainAddress = address;
    return answer(c, addressRecord(user, address));
  })
  .delete('/users/:owner/addresses/:address', (c) => {
    const { user, address } = ownAddress(c);
    user.addresses = user.addresses.filter((one) => one !== address);
    // Runs after the filter, so addresses[0] is one that remains. With none left, the main address
    // becomes null.
    if (user.mainAddress === address) user.mainAddress = user.addresses[0] ?? null;
    return answer(c, addressRecord(user, address));
  });

/**
 * A missing or blank keyword keeps every row, since every string contains the empty one.
 */
const named = <T extends { name: string }>(rows: T[], typed = '') =>
  rows.filter(({ name }) => name.toLowerCase().includes(typed.trim().toLowerCase()));

/** What the form leaves out stays. */
async function shopFields(c: Ctx, held?: Shop) {
  const form = await c.req.parseBody();
  // A missing or unknown city matches nothing, so the held city stays, or null for a new shop.
  const city = cities.find(({ id }) => id === Number(form['city'])) ?? held?.city ?? null;
  const name = text(form['name']) || held?.name;
  if (!name) refuse(422, 'Isian nama tidak boleh kosong');
  // Only whether a picture was sent is kept. Once true, a flag stays true, as a form without a
  // file falls back to the held value.
  return {
    name,
    description: text(form['description']) || (held?.description ?? ''),
    address: text(form['address']) || (held?.address ?? ''),
    city,
    hasLogo: !!form['logo'] || !!held?.hasLogo,
    hasCover: !!form['cover'] || !!held?.hasCover,
  };
}

function customerFields(body: Record<string, unknown>) {
  const name = text(body['name']);
  if (!name || !text(body['phone'])) refuse(422, 'Lengkapi nama dan nomor telepon');
  // The fields are built anew, so on an edit a left-out email becomes null rather than keeping its
  // old value.
  return { name, phone: text(body['phone']), email: text(body['email']) || null, ...placeFrom(body) };
}

function addressFields(body: Record<string, unknown>): Omit<SavedAddress, 'id'> {
  const name = text(body['name']);
  if (!name || !text(body['address'])) refuse(422, 'Lengkapi nama dan alamat');
  return { name, ...placeFrom(body) };
}

function ownCustomer(c: Ctx): Customer {
  const user = signedInUser(c);
  // The search covers all shops of the user, so another person's customer id gives the same
  // not-found answer as an unknown one.
  const customers = c.var.world.dropship.shops.flatMap((shop) => (shop.owner === user ? shop.customers : []));
  return found(
    customers.find(({ id }) => id === Number(c.req.param('id'))),
    'Pelanggan tidak ditemukan',
  );
}

function ownAddress(c: Ctx): { user: User; address: SavedAddress } {
  const user = ownUser(c);
  const address = user.addresses.find(({ id }) => id === Number(c.req.param('address')));
  return { user, address: found(address, 'Alamat tidak ditemukan') };
}
