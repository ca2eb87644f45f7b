import { refuse } from '../core/answer.ts';
import type { Lender } from '../people/model.ts';
import { banks, settings } from '../reference/lists.ts';
import type { World } from '../world.ts';

export function withdraw(world: World, { investor, bankAccount }: Lender, amount: number) {
  const { wallet, status } = investor;
  if (status !== 'verified') refuse(422, 'Akun kamu belum terverifikasi');
  if (!bankAccount) refuse(422, 'Lengkapi rekening bank kamu dulu');
  if (!Number.isInteger(amount) || amount < settings.minimal_withdraw_amount)
    refuse(422, 'Jumlah penarikan terlalu kecil');
  if (amount > world.ledger.balance(wallet)) refuse(422, 'Saldo kamu tidak mencukupi');
  const bank = banks.find((one) => one.id === bankAccount.bank_id)?.name ?? 'bank';
  const description = `Penarikan dana ke ${bank}`;
  return world.ledger.move({ at: world.now(), from: wallet, to: null, amount, description }, 'pending');
}
