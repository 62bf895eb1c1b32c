import { ErrorCode } from '#client/rules/ErrorCode';
import { isPhoneNumber } from '#client/rules/player';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { randomInt } from 'node:crypto';

type Code = { phone: string; code: string; until: number; triesLeft: number };

const VALID_SECONDS = 600;
const TRIES = 5;

/** Belongs to the account: whatever has bound it, all its players have it. */
export const phoneOf = ({ game, state }: Player): string => game.parts.accounts.phoneOf(state.account);

/** The codes that are waited for. They are never written to disk. */
const codes = new WeakMap<Player, Code>();

/** Makes the code that proves whose a phone is. Nothing here can send it: only a host in test mode tells it, see `codeOf`. */
export function sendCode(player: Player, phone: string): void {
  demand(isPhoneNumber(phone), ErrorCode.BadValue);
  demand(player.game.parts.testMode, ErrorCode.NotNow);
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  codes.set(player, { phone, code, until: player.game.clock.now + VALID_SECONDS, triesLeft: TRIES });
}

export function codeOf(player: Player): string | undefined {
  return codes.get(player)?.code;
}

/** A code serves once, and stands only a few guesses. */
export function demandCode(player: Player, phone: string, code: string): void {
  const sent = codes.get(player);
  demand(sent && sent.triesLeft > 0 && player.game.clock.now < sent.until, ErrorCode.NotNow);
  sent.triesLeft--;
  demand(sent.phone === phone && sent.code === code, ErrorCode.BadValue);
  codes.delete(player);
}
