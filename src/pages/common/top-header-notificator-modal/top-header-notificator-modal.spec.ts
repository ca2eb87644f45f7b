/*
 * Renders the notification modal for ten kinds of lender and checks the words in its content. Each
 * row stores a user, waits until the loading text is gone and compares what is left. The document
 * ids in the rows choose how the fake server answers the status checks.
 */
import { TestBed } from '@angular/core/testing';
import type { StoredUser } from '../../../models/base/stored-state';
import { NavController } from '../../../providers/navigation/nav-controller';
import { refusal, serve } from '../../../testing/network';
import { wordsOf } from '../../../testing/words-of';
import TopHeaderNotificatorModalPage from './top-header-notificator-modal';

/**
 * Id 1 is signed, id 2 is not, and the check of id 3 fails.
 */
const answers = {
  'GET /digisign-documents/1/status': { status: true },
  'GET /digisign-documents/2/status': { status: false },
  'GET /digisign-documents/3/status': refusal('Sedang sibuk'),
};

/**
 * Both rows that use this are reviewed; the digisign status alone moves the lender from the
 * profile to the activation.
 */
const unfinished = { completed: false, progress_count: { null_fields: ['bod'] } };
/**
 * Past the profile and the activation, so that the two documents decide. Null means that there is
 * no such document.
 */
const signing = (contract_document_id: number | null, loa_document_id: number | null) => ({
  status: 'verified',
  digisign_status: 'document_sent',
  contract_document_id,
  loa_document_id,
});
const NOTHING = 'Tidak ada notifikasi untuk saat ini';

it.each<[string, object | null, string]>([
  ['no lender', null, NOTHING],
  ['unfinished', { status: 'reviewed', digisign_status: 'unregistered', ...unfinished }, 'Lengkapi profil kamu'],
  [
    'passed with gaps',
    { status: 'reviewed', digisign_status: 'registered', ...unfinished },
    'Tanda Tangan Dokumen Digital',
  ],
  ['not reviewed yet', { status: 'unverified', digisign_status: 'registered', completed: true }, NOTHING],
  ['both documents unsigned', signing(2, 2), 'Tanda Tangan Akad Wakalah'],
  ['contract signed', signing(1, 2), 'Tanda Tangan Surat Kuasa'],
  ['letter sent alone', signing(null, 2), 'Tanda Tangan Surat Kuasa'],
  ['both signed', signing(1, 1), ''],
  ['status unknown', signing(3, 1), 'Tanda Tangan Akad Wakalah'],
  ['everything signed', { status: 'verified', digisign_status: 'signed' }, NOTHING],
])('shows the next step: %s', async (_, investor, expected) => {
  TestBed.configureTestingModule({ providers: [{ provide: NavController, useValue: { canLeave: () => false } }] });
  const { myStorage } = await serve(answers);
  // The cast lets a row give just the fields that matter to it.
  myStorage.user = { id: 7, investor } as StoredUser;
  const fixture = TestBed.createComponent(TopHeaderNotificatorModalPage);
  const shown = () => wordsOf((fixture.nativeElement as Element).querySelector('ion-content'));
  await fixture.whenStable();
  await vi.waitFor(() => expect(shown()).not.toContain('Loading'));
  // Any text contains the empty string, so a row that expects nothing needs the exact comparison.
  if (expected) expect(shown()).toContain(expected);
  else expect(shown()).toBe('');
});
