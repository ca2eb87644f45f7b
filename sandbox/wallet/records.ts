import type { View } from '../core/env.ts';
import { money } from '../core/values.ts';
import type { Wallet } from './ledger.ts';

export function walletRecord({ world }: View, wallet: Wallet) {
  return {
    id: wallet.id,
    ...money('balance', world.ledger.balance(wallet)),
    ...money('locked_balance', world.ledger.locked(wallet)),
    account_name: wallet.owner.name,
    wallet_bank_account: wallet.accountNumber && bankAccountRecord(wallet),
    userable: { name: wallet.owner.name },
  };
}

export function bankAccountRecord(wallet: Wallet) {
  return {
    id: wallet.id + 10_000,
    account_number: wallet.accountNumber,
    bank_account_type: { id: 1, name: 'bni_rdl', label: 'BNI Rekening Dana Lender' },
  };
}
