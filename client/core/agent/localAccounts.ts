import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { scrypt } from '@noble/hashes/scrypt.js';
import { bytesToHex, randomBytes } from '@noble/hashes/utils.js';

const KEY = 'LocalAccounts';
/** The character that an account has played last. */
export type KnownRole = { name: string; head: string; area: number };
export type KnownAccount = { account: string; role?: KnownRole };
type Kept = { last: string; secrets: Record<string, string>; roles: Record<string, KnownRole> };

/**
 * The accounts that were used on this device without a platform. An account's id can be guessed; what opens it is
 * a secret that never leaves the device but for the account server.
 */
export const localAccounts = {
  get last(): string {
    return read().last;
  },

  /** Those that open on this device without a password and have a character, and the last one. */
  get known(): KnownAccount[] {
    const { last, roles } = read();
    const accounts = new Set([last, ...Object.keys(roles)]);
    return [...accounts].filter(Boolean).map((account) => ({ account, role: roles[account] }));
  },

  noteRole(account: string, role: KnownRole): void {
    const kept = read();
    kept.roles[account] = role;
    save(kept);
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
  const { last = '', secrets, roles } = UserCacheMgr.Ins.getGlobalData<Partial<Kept>>(KEY) ?? {};
  return { last, secrets: byAccount(secrets), roles: byAccount(roles) };
}

/** An account may be called like something that every object has. */
function byAccount<T>(values: Record<string, T> = {}): Record<string, T> {
  return Object.assign(Object.create(null) as Record<string, T>, values);
}

function save(kept: Kept): void {
  UserCacheMgr.Ins.saveGlobalData(KEY, kept);
}
