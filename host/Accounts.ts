import { createHmac, randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import type { ServerRole } from '#client/proxy/proto/HttpProto';
import type { Store } from '#host/store/Store';

const derive = promisify<string, string, number, Buffer>(scrypt);

interface Account {
  salt: string;
  secretHash: string;
  /** Ids of the servers it went to, the latest first. */
  servers: number[];
  /** By server id. */
  roles: Record<string, ServerRole>;
  /** How its first role begins, when a test asked for more than a beginner. */
  preset?: string;
}

/** Accounts belong to who knows their secret; their ids can be guessed. */
export class Accounts {
  constructor(
    private readonly store: Store,
    private readonly tokenKey: string,
  ) {}

  static isName(name: string): boolean {
    return /^[\w.@-]{1,40}$/.test(name);
  }

  /** Asking twice is fine: the first answer may have been lost on its way. */
  async register(name: string, secret: string, preset?: string): Promise<boolean> {
    if (!Accounts.isName(name) || !secret) return false;
    if (this.#read(name)) return this.check(name, secret);
    const salt = randomBytes(16).toString('hex');
    const secretHash = await hash(secret, salt);
    if (this.#read(name)) return this.check(name, secret);
    this.#write(name, { salt, secretHash, servers: [], roles: {}, preset });
    return true;
  }

  async check(name: string, secret: string): Promise<boolean> {
    const account = this.#read(name);
    return account !== null && sameText(await hash(secret, account.salt), account.secretHash);
  }

  /** What the client shows the game server in place of the secret. */
  tokenOf(name: string): string {
    return createHmac('sha256', this.tokenKey).update(name).digest('hex');
  }

  isToken(name: string, token: string): boolean {
    return sameText(token, this.tokenOf(name));
  }

  presetOf(name: string): string | undefined {
    return this.#read(name)?.preset;
  }

  enterServer(name: string, serverId: number): void {
    const account = this.#read(name);
    if (!account || account.servers[0] === serverId) return;
    account.servers = [serverId, ...account.servers.filter((id) => id !== serverId)];
    this.#write(name, account);
  }

  /** The game server tells it at each login and when one of these values changes: the server list shows them. */
  rememberRole(name: string, serverId: number, role: ServerRole): void {
    const account = this.#read(name);
    if (!account) return;
    account.roles[serverId] = role;
    this.#write(name, account);
    this.enterServer(name, serverId);
  }

  serversOf(name: string): Pick<Account, 'servers' | 'roles'> {
    return this.#read(name) ?? { servers: [], roles: {} };
  }

  #read(name: string): Account | null {
    return Accounts.isName(name) ? this.store.read<Account>(`accounts/${name}`) : null;
  }

  #write(name: string, account: Account): void {
    this.store.write(`accounts/${name}`, account);
  }
}

async function hash(secret: string, salt: string): Promise<string> {
  return (await derive(secret, salt, 32)).toString('hex');
}

function sameText(a: string, b: string): boolean {
  const [one, other] = [Buffer.from(a), Buffer.from(b)];
  return one.length === other.length && timingSafeEqual(one, other);
}
