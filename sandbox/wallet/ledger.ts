export interface Wallet {
  id: number;
  owner: { name: string };
  /** The bank account behind the wallet; opened when its owner is verified. */
  accountNumber: string | null;
}

export interface Movement {
  id: number;
  at: Date;
  from: Wallet | null;
  to: Wallet | null;
  amount: number;
  description: string;
  /** A pending movement has left its wallet but may still come back. */
  status: 'settled' | 'pending' | 'void';
}

/** Every rupiah that moves does so here, once. A wallet's balance is what its movements leave. */
export class Ledger {
  readonly #movements: Movement[] = [];

  move(movement: Omit<Movement, 'id' | 'status'>, status: Movement['status'] = 'settled'): Movement {
    const { from, amount } = movement;
    if (!Number.isInteger(amount) || amount <= 0) throw new RangeError(`${amount} is no amount to move`);
    if (from && this.balance(from) < amount) throw new RangeError('The wallet holds less than that');
    const entry: Movement = { ...movement, status, id: 500_001 + this.#movements.length };
    // By date, in whatever order the past is told.
    this.#movements.splice(this.#movements.findLastIndex((one) => one.at <= entry.at) + 1, 0, entry);
    return entry;
  }

  balance(wallet: Wallet): number {
    return this.statements(wallet).at(-1)?.balance ?? 0;
  }

  locked(wallet: Wallet): number {
    return this.#movements
      .filter((one) => one.from === wallet && one.status === 'pending')
      .reduce((total, one) => total + one.amount, 0);
  }

  /** Oldest first, with the signed amount and the balance before and after. */
  statements(wallet: Wallet) {
    let balance = 0;
    return this.#movements
      .filter((one) => one.from === wallet || one.to === wallet)
      .map((movement) => {
        const before = balance;
        const amount = movement.to === wallet ? movement.amount : -movement.amount;
        if (movement.status !== 'void') balance += amount;
        return { ...movement, amount, before, balance };
      });
  }
}
