import type { Store } from '#host/store/Store';
import { createHash, createHmac, randomBytes, timingSafeEqual } from 'node:crypto';

interface Account {
  salt: string;
  secretHash: string;
  /** The server that it has entered or chosen last. */
  lastServer?: number;
  /** How its first role begins, when a test asked for more than a beginner. */
  preset?: string;
}

/**
 * Accounts belong to who knows their secret; their ids can be guessed. Secrets are long and random, or made of
 * a password by the client at some cost: a plain digest of them gives nothing away.
 */
export class Accounts {
  constructor(
    private readonly store: Store,
    private readonly tokenKey: string,
  ) {}

  static isName(name: string): boolean {
    return /^[\w.@-]{1,40}$/.test(name);
  }

  /** Asking twice is fine: the first answer may have been lost on its way. */
  register(name: string, secret: string, preset?: string): boolean {
    if (!Accounts.isName(name) || !secret) return false;
    if (this.#read(name)) return this.check(name, secret);
    const salt = randomBytes(16).toString('hex');
    this.#write(name, { salt, secretHash: digest(salt, secret), preset });
    return true;
  }

  has(name: string): boolean {
    return this.#read(name) !== null;
  }

  check(name: string, secret: string): boolean {
    const account = this.#read(name);
    return account !== null && sameText(digest(account.salt, secret), account.secretHash);
  }

  /** What the client shows the game server in place of the secret. */
  tokenOf(name: string): string {
    return this.#sealed(name);
  }

  /** Names an account to services that ask for no token. Nobody else can make it. */
  suidOf(name: string): string {
    return `${name}:${this.#sealed(`suid ${name}`)}`;
  }

  /** Null for a `suid` that no login has brought. */
  accountOf(suid: string): string | null {
    const name = suid.slice(0, suid.lastIndexOf(':'));
    return sameText(suid, this.suidOf(name)) ? name : null;
  }

  isToken(name: string, token: string): boolean {
    return sameText(token, this.tokenOf(name));
  }

  presetOf(name: string): string | undefined {
    return this.#read(name)?.preset;
  }

  /** Empty as long as none is bound. It counts for the account on all servers. */
  phoneOf(name: string): string {
    return this.store.read<string>('phones', name) ?? '';
  }

  bindPhone(name: string, phone: string): void {
    this.store.write('phones', name, phone);
  }

  /** Where its next start begins. */
  lastServer(name: string): number | undefined {
    return this.#read(name)?.lastServer;
  }

  move(name: string, server: number): void {
    const account = this.#read(name);
    if (account && account.lastServer !== server) this.#write(name, { ...account, lastServer: server });
  }

  #sealed(text: string): string {
    return createHmac('sha256', this.tokenKey).update(text).digest('hex');
  }

  #read(name: string): Account | null {
    return Accounts.isName(name) ? this.store.read<Account>('accounts', name) : null;
  }

  #write(name: string, account: Account): void {
    this.store.write('accounts', name, account);
  }
}

function digest(salt: string, secret: string): string {
  return createHash('sha256').update(salt + secret).digest('hex');
}

function sameText(a: string, b: string): boolean {
  const [one, other] = [Buffer.from(a), Buffer.from(b)];
  return one.length === other.length && timingSafeEqual(one, other);
}
