import { scrypt } from '@noble/hashes/scrypt.js';
import { bytesToHex, randomBytes } from '@noble/hashes/utils.js';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';

const KEY = 'LocalAccounts';
type Kept = { last: string; secrets: Record<string, string> };

/**
 * The accounts that were used on this device without a platform. An account's id can be guessed; what opens it is
 * a secret that never leaves the device but for the account server.
 */
export const localAccounts = {
  get last(): string {
    return read().last;
  },

  /** The account's secret, made at its first use. */
  secretOf(account: string): string {
    const kept = read();
    kept.secrets[account] ??= bytesToHex(randomBytes(16));
    save(kept);
    return kept.secrets[account];
  },

  /** What a password opens. It costs some time, so that nobody can try all the common ones; the password itself stays here. */
  secretFrom(account: string, password: string): string {
    return bytesToHex(scrypt(password, `local account ${account}`, { N: 2 ** 14, r: 8, p: 1, dkLen: 32 }));
  },

  /** After the account server has let it in. */
  remember(account: string, secret: string): void {
    const kept = read();
    kept.last = account;
    kept.secrets[account] = secret;
    save(kept);
  },
};

function read(): Kept {
  const { last = '', secrets = {} } = UserCacheMgr.Ins.getGlobalData<Kept>(KEY) ?? {};
  // An account may be called like something that every object has.
  return { last, secrets: Object.assign(Object.create(null) as Kept['secrets'], secrets) };
}

function save(kept: Kept): void {
  UserCacheMgr.Ins.saveGlobalData(KEY, kept);
}
