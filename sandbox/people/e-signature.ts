/*
 * Plays both the service and the outside provider in digital signing. An investor registers,
 * activates the account on the provider's page, has the service confirm that, receives the
 * contract and the letter of authority, signs them and has them verified. The provider's pages run
 * in a frame and report back by message, while the service's own status moves on only when the app
 * calls the matching verify or send route. Documents for single orders are signed through the same
 * page.
 */
import { Hono } from 'hono';
import { html, raw } from 'hono/html';
import { answer, documentPage, found, refuse } from '../core/answer.ts';
import type { Ctx, SandboxEnv } from '../core/env.ts';
import { contractsOf } from '../funding/contract-routes.ts';
import { ownInvestor, ownUser, signedInLender } from './access.ts';
import type { SignableDocument } from './model.ts';
import { investorRecord } from './records.ts';

type Markup = ReturnType<typeof html>;

/**
 * The position is the rank, which advance and send compare, so a new status has to go in at its
 * place in the sequence.
 */
const ORDER = ['unregistered', 'registered', 'activated', 'document_sent', 'signed'] as const;

export const signatureRoutes = new Hono<SandboxEnv>()
  .post('/investors/:investor/register-digisign', (c) => advance(c, 'registered'))
  .post('/users/:user/verify-digisign', (c) => {
    // Activation at the provider sets a flag of its own, and this step carries it over into
    // digisignStatus. Someone without an investor record is refused here as well.
    if (!ownUser(c).investor?.providerActivated) refuse(422, 'Akun tanda tangan digital belum diaktifkan');
    // The lender is passed in because this path has no investor id, which the default,
    // ownInvestor, needs to match.
    return advance(c, 'activated', signedInLender(c));
  })
  .post('/investors/:investor/send-contract', (c) => send(c, 'contract'))
  .post('/investors/:investor/send-letter-of-authority', (c) => send(c, 'letter'))
  .post('/investors/:investor/verify-letter-of-authority', (c) => {
    const { contract, letter } = ownInvestor(c).investor;
    if (!contract?.signed || !letter?.signed) refuse(422, 'Dokumen belum ditandatangani');
    return advance(c, 'signed');
  })
  .get('/digisign-users/:user/status', (c) =>
    answer(c, { is_activated: ownUser(c).investor?.providerActivated ?? false }),
  )
  .get('/digisign-documents/:id/status', (c) => answer(c, { status: ownDocument(c).signed }))
  .get('/users/:user/contract', (c) => contractPage(c, ownUser(c).name))
  .get('/users/:user/activate-account-digisign', (c) =>
    signingPage(c, 'Aktivasi Tanda Tangan Digital', ownUser(c).name, 'Aktifkan Akun', `JSON.stringify({ rc: '00' })`),
  )
  .post('/users/:user/activate-account-digisign', (c) => {
    const { investor } = ownUser(c);
    if (investor) investor.providerActivated = true;
    return answer(c);
  })
  .get('/users/:user/sign-document/:id', (c) => {
    const document = ownDocument(c);
    const { contract, letter } = signedInLender(c).investor;
    // Compares objects, not ids: ownDocument returns the very object held by the investor.
    // Whatever is neither contract nor letter comes from an order.
    const title = document === contract ? 'Akad Wakalah' : document === letter ? 'Surat Kuasa' : 'Akad Pendanaan';
    const leave = html`<button onclick="parent.postMessage({ result: '01' }, '*')">Nanti Saja</button>`;
    return signingPage(c, title, ownUser(c).name, 'Tanda Tangani', `{ result: '00' }`, leave);
  })
  .post('/users/:user/sign-document/:id', (c) => {
    // Marks the shared object itself, so verify-letter-of-authority and the status route see the
    // signature at once.
    ownDocument(c).signed = true;
    return answer(c);
  });

function advance(c: Ctx, status: (typeof ORDER)[number], lender = ownInvestor(c)) {
  const { investor } = lender;
  // The status never goes back. Sending a letter again after "signed" (4) asks for "document_sent"
  // (3), changes nothing and still answers with the record.
  if (ORDER.indexOf(investor.digisignStatus) < ORDER.indexOf(status)) investor.digisignStatus = status;
  return answer(c, investorRecord(c.var, lender));
}

function send(c: Ctx, kind: 'contract' | 'letter') {
  const { investor } = ownInvestor(c);
  if (ORDER.indexOf(investor.digisignStatus) < ORDER.indexOf('activated'))
    refuse(422, 'Akun tanda tangan digital belum diaktifkan');
  // A document that exists is kept, with its id and signature; sending again makes no new one.
  investor[kind] ??= { id: c.var.world.newId(), signed: false };
  return advance(c, 'document_sent');
}

function ownDocument(c: Ctx): SignableDocument {
  const lender = signedInLender(c);
  // Both may be null before they are sent, hence the optional access in the search below, which
  // covers order contracts too.
  const { contract, letter } = lender.investor;
  return found(
    [contract, letter, ...contractsOf(c.var.world, lender)].find((one) => one?.id === Number(c.req.param('id'))),
    'Dokumen tidak ditemukan',
  );
}

function contractPage(c: Ctx, name: string) {
  return documentPage(
    c,
    'Akad Wakalah',
    html`<p>
        Saya, <strong>${name}</strong>, memberi kuasa (wakalah) kepada Qirana untuk menyalurkan dana saya kepada
        penerima pembiayaan yang saya pilih, sesuai prinsip syariah.
      </p>
      <p>Kuasa ini berlaku sejak ditandatangani dan dapat diakhiri setelah seluruh pendanaan saya selesai.</p>`,
  );
}

/** Shown in a frame of the app, which waits for its message. `message` is script of ours. */
function signingPage(c: Ctx, title: string, name: string, button: string, message: string, leave?: Markup) {
  // Title, name and button are escaped by the html helper, but the message goes in raw, so it must
  // stay a fixed expression from this module and never hold input. The script posts to the page's
  // own address, query included, so a token given there is sent again. The parent hears of success
  // only after that request has succeeded.
  return documentPage(
    c,
    title,
    html`<p>Halo ${name}, ini halaman percobaan dari penyedia tanda tangan digital.</p>
      <style>
        button {
          width: 100%;
          padding: 14px;
          border: 0;
          border-radius: 12px;
          background: none;
          color: #0a72a9;
          font: inherit;
        }
        #go {
          background: #0a72a9;
          color: #fff;
        }
      </style>
      <button id="go">${button}</button>
      ${leave ?? ''}
      <script>
        document.getElementById('go').onclick = async () => {
          const answer = await fetch(location.href, { method: 'POST' });
          if (answer.ok) parent.postMessage(${raw(message)}, '*');
        };
      </script>`,
  );
}
