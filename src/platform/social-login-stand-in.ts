import { ActionSheetController } from '@ionic/angular/action-sheet-controller';
import type { SocialAccount } from './social-login';

/** The sandbox takes an e-mail address as a provider's token, and any other text for an account without one. */
const outcomes: { text: string; token: () => string }[] = [
  { text: 'Akun yang sudah terdaftar', token: () => 'siti@contoh.id' },
  { text: 'Akun baru dengan email', token: () => `baru${Date.now()}@contoh.id` },
  { text: 'Akun baru tanpa email', token: () => `baru${Date.now()}` },
];

/** Lets whoever tries the app in a browser choose how a sign-in with a provider ends. */
export async function playSignIn(): Promise<SocialAccount | undefined> {
  const sheet = await new ActionSheetController().create({
    header: 'Percobaan masuk tanpa penyedia',
    buttons: [...outcomes.map(({ text, token }) => ({ text, data: token })), { text: 'Batalkan', role: 'cancel' }],
  });
  await sheet.present();
  const { data: token } = await sheet.onDidDismiss<() => string>();
  return token && { token: token() };
}
