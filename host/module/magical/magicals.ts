import { MagicalLO } from '#client/config/lo/MagicalLO';
import { MagicalPoolLO } from '#client/config/lo/MagicalPoolLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { Magical_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { MagicalType_Magical_Enum as Type } from '#client/proxy/proto/MagicalProto';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { GIFT, isEntryShown, isRaised, MOST_FED, starLevel, type MagicalGrowth } from '#client/rules/magical';
import { drawn } from '#client/rules/random';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { teamsOf } from '#host/module/battleFormation/savedTeams';
import { met } from '#host/module/handBook/book';

/** A magical, or a heap of material. */
export type MagicalState = {
  uuid: string;
  code: number;
  num: number;
  level: number;
  exp: number;
  heroUuid: string;
  /** By their positions, which count from 1. */
  entries: { id: number; level: number }[];
  fed: Fed[];
};
/** What a magical was fed: it comes back with the entries that it had. */
type Fed = { code: number; num: number; ids: number[] };

/** The units of a request. */
type Units = Iterable<{ uuid?: string; num?: number }>;

export const magicalsOf = (player: Player) => player.collection<MagicalState>('Magicals');
const counterOf = (player: Player) => player.part('Magical', () => ({ last: 0 }));

export function ownedMagical(player: Player, uuid = ''): MagicalState {
  const magical = magicalsOf(player).get(uuid);
  demand(magical && MagicalLO.get(magical.code)?.type === Type.Normal, ErrorCode.BadValue);
  return magical;
}

export const wornMagical = (player: Player, heroUuid: string) => magicalsOf(player).all.find((magical) => magical.heroUuid === heroUuid);

export function growthOf({ code, level, exp, entries }: MagicalState): MagicalGrowth {
  return { code, level, exp, entries: entries.map((entry, index) => ({ pos: index + 1, ...entry })) };
}

export function magicalRecord(magical: MagicalState): Magical_GameDef_S2C {
  const { entries } = growthOf(magical);
  return new Magical_GameDef_S2C({
    ...magical,
    starLevel: starLevel(entries),
    entry: entries.map((entry) => ({ ...entry, isShow: isEntryShown(magical.code, entry) })),
  });
}

/** Nobody wears it, in a saved team neither, and nothing has been made of it. */
export function isSpare(player: Player, magical: MagicalState): boolean {
  const isChosen = teamsOf(player).teams.some(({ members }) => members.some(({ outfit }) => outfit?.magical === magical.uuid));
  return !magical.heroUuid && !isChosen && !isRaised(growthOf(magical));
}

/** New ones for the player. Magicals draw their entries, unless they come back with the ones that they had. */
export function bring(player: Player, { code, num, ids }: Omit<Fed, 'ids'> & { ids?: number[] }): MagicalState[] {
  const row = MagicalLO.get(code);
  demand(row, ErrorCode.BadValue);
  const all = magicalsOf(player);
  met(player, EEntityType_Common_Enum.EEntityTypeMagical, code);
  const add = (uuid: string, count: number): MagicalState => all.set(uuid, {
    uuid,
    code,
    num: count,
    level: 0,
    exp: 0,
    heroUuid: '',
    entries: (ids ?? entriesFor(player, row)).map((id) => ({ id, level: 0 })),
    fed: [],
  });
  if (row.type === Type.Normal) {
    return Array.from({ length: num }, () => add(`${player.id}-magical-${++counterOf(player).last}`, 1));
  }
  const uuid = `${player.id}-material-${code}`;
  return [add(uuid, num + (all.get(uuid)?.num ?? 0))];
}

function entriesFor(player: Player, { gift, pool }: MagicalLO): number[] {
  if (!gift) return [];
  const { entries, drawn: count } = MagicalPoolLO.get(pool)!;
  const ids = [gift];
  while (ids.length < GIFT + count) {
    ids.push(drawn(entries.filter(([id]) => !ids.includes(id)), ([, weight]) => weight, player.game.random)![0]);
  }
  return ids;
}

/** Takes so many of a heap or a magical away. */
export function take(player: Player, magical: MagicalState, num: number): void {
  magical.num -= num;
  if (!magical.num) magicalsOf(player).delete(magical.uuid);
}

/**
 * Feeds a magical with what `accepts` lets pass. Somebody's magical and one that was raised itself stay whole.
 * The caller says what becomes of it; if he refuses, nothing has been fed.
 */
export function feed(
  player: Player,
  eater: MagicalState,
  units: Units,
  accepts: (code: number) => boolean,
): { left: MagicalState[]; gone: string[]; food: Fed[] } {
  const chosen = [...units].map(({ uuid = '', num = 0 }) => ({ uuid, num }));
  demand(chosen.length && chosen.length <= MOST_FED, ErrorCode.BadValue);
  const food = chosen.map(({ uuid, num }): Fed & { from: MagicalState } => {
    const from = magicalsOf(player).get(uuid);
    demand(from && from !== eater && isSpare(player, from) && accepts(from.code) && num > 0, ErrorCode.BadValue);
    demand(from.num >= num, ErrorCode.NotEnough);
    take(player, from, num);
    return { from, code: from.code, num, ids: from.entries.map(({ id }) => id) };
  });
  for (const { code, num, ids } of food) {
    const same = eater.fed.find((fed) => fed.code === code && fed.ids.join() === ids.join());
    if (same) same.num += num;
    else eater.fed.push({ code, num, ids });
  }
  const heaps = food.map(({ from }) => from);
  return { food, left: heaps.filter(({ num }) => num > 0), gone: heaps.filter(({ num }) => !num).map(({ uuid }) => uuid) };
}

/** What a new beginning gives back. */
export function refundOf({ fed }: MagicalState): RewardTriple[] {
  return addedUp(fed.map(({ code, num }) => [EEntityType_Common_Enum.EEntityTypeMagical, code, num]));
}
