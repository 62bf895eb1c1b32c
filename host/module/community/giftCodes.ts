/*
 * Keeps gift codes and exchanges them for rewards. Codes added by hand are stored in realm 0,
 * while the code of the week is worked out anew whenever it is needed. `redeem` limits the
 * guessing and leaves the checks to `exchange`, which remembers on the player what he has used.
 */
import { ConstLO } from '#client/config/ConstLO';
import { CodeResult } from '#client/rules/community';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { present, type Entry } from '#host/game/booking';
import type { Game } from '#host/game/Game';
import type { Player } from '#host/game/Player';
import { vipOf } from '#host/module/player/vip';
import { createHmac } from 'node:crypto';

/** `batch`: of several codes a player can use one. `endDt`: 0 for one that always works. */
export type GiftCode = { batch: string; rewards: readonly Entry[]; vip: number; endDt: number; forOne: boolean; usedBy?: number };

/** Wrong ones a day: whoever tries more is guessing. */
const MOST_TRIES = 10;
const WORDS = ['LAMP', 'SOUP', 'BONE', 'TRAM', 'DUCK', 'MOON', 'KITE', 'FROG'];

const codesOf = (game: Game) => game.realm(0).collection<GiftCode>('GiftCodes');

/** Whoever doesn't know this host's key can't tell next week's. */
export function codeOfWeek({ clock, parts }: Game): string {
  // The same key and week give the same code, so nothing has to be stored. A first byte of 10
  // picks 10 % 8 = 2, BONE, and a number of 70,042 leaves 42, padded to 0042: BONE0042. A change
  // to WORDS changes the code of the running week as well.
  const draw = createHmac('sha256', parts.settings.tokenKey).update(`gift ${clock.week}`).digest();
  return WORDS[draw[0]! % WORDS.length]! + String(draw.readUInt32BE(1) % 10_000).padStart(4, '0');
}

/**
 * The code of the week is made afresh on each call, so a mark such as `usedBy` would be lost on
 * it. Its batch carries the week, which lets a player use one every week.
 */
function find(game: Game, code: string): GiftCode | null {
  if (code !== codeOfWeek(game)) return codesOf(game).get(code);
  const { week } = game.clock;
  return { batch: `week ${week}`, rewards: ConstLO.json<Entry[]>('ForumCodeRewards') ?? [], vip: 0, endDt: week + 7 * DAY_SECONDS, forOne: false };
}

/** For testers: `giftCode {"code": "BONE", "rewards": [[1, 1, 100]], "vip": 3, "days": 7, "forOne": true}`. */
export function addGiftCode(
  game: Game,
  { code, rewards, batch = code, vip = 0, days = 0, forOne = false }: { code: string; rewards: Entry[] } & Partial<GiftCode> & { days?: number },
): GiftCode {
  // Stored in capitals because `redeem` looks codes up that way. Without `days`, `endDt` stays 0
  // and the code never ends. Adding a code again replaces it, along with its `usedBy`.
  return game.change(() => codesOf(game).set(code.toUpperCase(), { batch, rewards, vip, endDt: days && game.clock.now + days * DAY_SECONDS, forOne }));
}

export function redeem(player: Player, text: string): CodeResult {
  const tries = player.today('GiftCodeTries', () => ({ wrong: 0 }));
  if (tries.wrong >= MOST_TRIES) return CodeResult.TooManyTries;
  const result = exchange(player, text.trim().toUpperCase());
  // An expired code counts as a wrong try too, since `exchange` calls it Unknown. Refusals for the
  // batch, the VIP level or a used code cost nothing.
  if (result === CodeResult.Unknown || result === CodeResult.Malformed) tries.wrong++;
  return result;
}

function exchange(player: Player, code: string): CodeResult {
  const { game, id } = player;
  if (!/^[A-Z0-9]{4,20}$/.test(code)) return CodeResult.Malformed;
  /** The code that he has used of each batch, for good. */
  const used: Record<string, string> = player.part('GiftCodes', () => ({}));
  // Comes before the lookup, so that a player's old code still answers UsedByPlayer when it has
  // run out.
  if (Object.values(used).includes(code)) return CodeResult.UsedByPlayer;
  const gift = find(game, code);
  if (!gift || (gift.endDt && gift.endDt <= game.clock.now)) return CodeResult.Unknown;
  if (gift.usedBy) return CodeResult.UsedByOther;
  if (used[gift.batch]) return CodeResult.BatchTaken;
  if (vipOf(player).level < gift.vip) return CodeResult.VipTooLow;
  // Nothing is written until every check has passed; a refused code stays usable.
  used[gift.batch] = code;
  if (gift.forOne) gift.usedBy = id;
  present(player, gift.rewards);
  return CodeResult.Done;
}
