import type { IncomingMessage } from 'node:http';
import { isIP } from 'node:net';

/** Names that nobody can register, so that they lead to where the player's own network says. */
const OWN_NAME = /^([\w-]+|[\w.-]+\.(local|localhost|lan|home|internal|home\.arpa))$/i;

/**
 * Whether a request comes from the game's own page, under an address of this machine. Pages of other sites may have
 * their names lead here, or call here from a player's browser.
 */
export function isWelcome({ headers: { host, origin } }: IncomingMessage): boolean {
  const name = /^(?:\[(.+)\]|([^:]+))(?::\d+)?$/.exec(host ?? '');
  const hostname = name?.[1] ?? name?.[2] ?? '';
  return (isIP(hostname) > 0 || OWN_NAME.test(hostname)) && (!origin || /^https?:\/\/(.*)$/.exec(origin)?.[1] === host);
}
