import type { Sandbox } from './server.ts';

type Json = Record<string, unknown>;

interface Answer<T> {
  status: number;
  data: T;
  message?: string;
}

/** Talks to a sandbox as a signed-in person would; for tests. A path that begins with "/sandbox" names its service. */
export function clientOf(sandbox: Sandbox, username: string) {
  const { token, user } = sandbox.signIn(username);
  const headers = { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' };
  const call = async <T = Json>(method: string, path: string, body?: Json): Promise<Answer<T>> => {
    const init = { method, headers, ...(body && { body: JSON.stringify(body) }) };
    const address = path.startsWith('/sandbox') ? path : `/sandbox/main/v3${path}`;
    const answer = await fetch(`${sandbox.origin}${address}`, init);
    return { status: answer.status, ...((await answer.json()) as Omit<Answer<T>, 'status'>) };
  };
  const investor = user.investor ?? { id: 0, wallet: { id: 0 } };
  return { call, user, lender: `/investors/${investor.id}`, wallet: `/wallets/${investor.wallet.id}` };
}
