/*
 * Answers requests for pictures, and for a few small pages, from the sandbox's own data. A handler
 * finds its record by the id in the path, turns it into a subject or name plus a seed, and has one
 * of the drawing functions make an SVG; `draw` then sends that, or a photograph of it. Uploaded
 * portraits skip `draw` and go out as stored bytes. Where several routes could match one path, the
 * fixed ones are registered before the general `:picture`.
 */
import { Hono } from 'hono';
import { html, raw } from 'hono/html';
import { documentPage, found } from '../core/answer.ts';
import type { Ctx, SandboxEnv } from '../core/env.ts';
import { campaignOf } from '../campaigns/detail-routes.ts';
import type { Campaign } from '../campaigns/model.ts';
import { ARTICLES, descriptionOf } from '../campaigns/texts.ts';
import { paymentMethods } from '../funding/payments.ts';
import { partners } from '../partners/seeds.ts';
import { backers } from '../people/backers.ts';
import { good } from './goods.ts';
import { avatar, bankLogo, banner, logo } from './marks.ts';
import { journey, scene } from './scene.ts';

/** Pictures are fetched without a token. */
export const pictureRoutes = new Hono<SandboxEnv>()
  .get('/campaigns/:id/prospectus', (c) => {
    const campaign = campaignOf(c);
    return documentPage(c, `Prospektus ${campaign.title}`, html`${raw(descriptionOf(campaign))}`);
  })
  .get('/campaigns/:id/video', (c) => {
    const { id, title } = campaignOf(c);
    // Relative to the page's own address: from `/campaigns/5/video` this leads to
    // `/campaigns/5/cover`, under whatever prefix the routes are mounted.
    return documentPage(c, `Video ${title}`, html`<img src="../${id}/cover" alt="" style="width:100%" />`);
  })
  .get('/campaigns/:id/:picture', (c) => {
    const campaign = campaignOf(c);
    // The seed is id plus picture number, so pictures of one campaign differ from each other: for
    // campaign 7 the cover uses 7 and picture 2 uses 9.
    return draw(c, scene(subjectOf(campaign), campaign.id + numberOf(c)));
  })
  .get('/partners/:id/logo', (c) => draw(c, logo(partnerOf(c).name, partnerOf(c).id)))
  .get('/partners/:id/:report{report-[0-9]{4}}', (c) => {
    const year = c.req.param('report').slice(-4);
    const body = html`<p>Ringkasan neraca dan laba rugi ${partnerOf(c).name} tahun buku ${year}.</p>`;
    return documentPage(c, `Laporan Keuangan ${year}`, body);
  })
  .get('/partners/:id/:picture', (c) => {
    const { id, type } = partnerOf(c);
    // Both lists have three subjects, which the `% 3` below relies on. Partner 4 gets index 1 for
    // its cover and index 2 for picture 1.
    const subjects = type === 30 ? ['Masjid', 'Energi & Air', 'Pendidikan'] : ['Perdagangan', 'Pertanian', 'Kuliner'];
    return draw(c, scene(subjects[(id + numberOf(c)) % 3] ?? '', id + numberOf(c)));
  })
  .get('/people/:id', (c) => {
    const id = Number(c.req.param('id'));
    const { picture, gender } = found([...c.var.world.people.all, ...backers].find((one) => one.id === id));
    if (picture === 'drawn') return draw(c, avatar(id, gender ?? 0));
    const { bytes, type } = found(picture);
    return c.body(bytes, 200, { 'Content-Type': type });
  })
  .get('/banks/:id', (c) => {
    const method = found(paymentMethods.find((one) => one.id === Number(c.req.param('id'))));
    return draw(c, bankLogo(method.name, method.id));
  })
  .get('/hajj/:id', (c) => draw(c, logo('Porsi Haji', Number(c.req.param('id')))))
  .get('/umroh/logos/:name/:id', (c) => draw(c, logo(c.req.param('name'), Number(c.req.param('id')))))
  .get('/umroh/:place/:id', (c) => draw(c, journey(c.req.param('place'), Number(c.req.param('id')))))
  .get('/dropship/:kind/:id/:picture', (c) => {
    const id = Number(c.req.param('id'));
    const { products, shops } = c.var.world.dropship;
    switch (c.req.param('kind')) {
      case 'products':
        return draw(c, good(found(products.find((one) => one.id === id)).drawing, id, numberOf(c)));
      case 'categories':
        // Categories and brands have no list of their own here; they are reached through the first
        // product that carries the id.
        return draw(c, good(found(products.find(({ category }) => category.id === id)).category.drawing, id));
      case 'brands':
        return draw(c, logo(found(products.find(({ brand }) => brand.id === id)).brand.name, id));
      case 'covers':
        return draw(c, scene('Perdagangan', id));
      default:
        // Any other kind is taken as a shop.
        return draw(c, logo(found(shops.find((one) => one.id === id)).name, id));
    }
  })
  .get('/banners/:id', async (c) => {
    const { id, title, subject } = articleOf(c);
    return draw(c, await banner(title, subject, id));
  })
  .get('/articles/:id', (c) => documentPage(c, articleOf(c).title, html`<p>${articleOf(c).text}</p>`));

async function draw(c: Ctx, svg: string) {
  // `photograph` is optional. Without it, or when it yields nothing, the SVG itself is sent, and
  // the content type follows that choice.
  const photo = await c.var.photograph?.(svg);
  const type = photo ? 'image/jpeg' : 'image/svg+xml';
  return c.body(photo ?? svg, 200, { 'Content-Type': type, 'Cache-Control': 'public, max-age=86400' });
}

/** "cover" is number 0. */
const numberOf = (c: Ctx) => Number(c.req.param('picture')) || 0;

/**
 * A mosque or prayer house in the title, in any letter case, outweighs the sector. The result is a
 * key for `motifs`.
 */
const subjectOf = ({ title, sector }: Campaign) => (/masjid|musala/i.test(title) ? 'Masjid' : sector.name);

/**
 * An id that is no number becomes NaN, which equals nothing, so `find` comes back empty.
 */
const partnerOf = (c: Ctx) => found(partners.find((one) => one.id === Number(c.req.param('id'))));
const articleOf = (c: Ctx) => found(ARTICLES.find((one) => one.id === Number(c.req.param('id'))));
