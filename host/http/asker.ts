import type { HostParts } from '#host/HostParts';
import { Refusal, type Query } from '#host/http/HttpServices';

/**
 * The account of whoever asks. Every page can sign a request, and names can be guessed: `user_id` is what the login has
 * brought as `suid`; where a name stands in the request, the token proves that it is his.
 */
export function askerOf({ accounts }: HostParts, query: Query): string {
  const account = query.has('user_id') ? accounts.accountOf(query.get('user_id')!) : named(accounts, query);
  if (!account) throw new Refusal('请先登录');
  return account;
}

function named(accounts: HostParts['accounts'], query: Query): string | null {
  const name = query.get('username') ?? '';
  return accounts.isToken(name, query.get('token') ?? '') ? name : null;
}
