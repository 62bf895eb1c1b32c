/*
 * Keeps the state of a fisher and the steps on it that casts, gear, tanks and meals share: the
 * part 'Fishing' for power, level, gear and landings, and the collection 'Fish' for the box.
 * Records for the client are built from it on demand. Building one may write: `infoOf` settles the
 * power through `restedBy`. Experience comes in by `learn`, which raises levels until one that has
 * tasks, and there `breakThrough` takes over.
 */
import { ConstLO } from '#client/config/ConstLO';
import { FishEquipLO } from '#client/config/lo/FishEquipLO';
import { FishingExpLO } from '#client/config/lo/FishingExpLO';
import {
  FishingInfoP_Fishing_S2C,
  type Fish_Fishing_S2C,
  type FishEquip_Fishing_S2C,
  type FishHistory_Fishing_S2C,
  type FishingInfo_Fishing_S2C,
  type FishingR_Fishing_S2C,
} from '#client/proxy/proto/FishingProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { areLevelTasksDone, fishingAttributes, isAtLevelEnd, recovered, type Catch, type Landed, type Rolled } from '#client/rules/fishing';
import type { StoredAttributes } from '#client/rules/hero';
import { achieved } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import type { Sent } from '#host/game/serverModule';

export type OwnedFish = Catch & {
  uuid: string;
  /** In whose tank it swims, and where. */
  tank?: { heroUuid: string; pos: number };
};
type Gear = { level: number; currentAttr: Rolled[]; refreshAttr: Rolled[] };
type Landings = { num: number; maxSize: number; isActive: boolean };

/**
 * A function and not a constant, so that no two pieces of gear share their arrays.
 */
const freshGear = (): Gear => ({ level: 1, currentAttr: [], refreshAttr: [] });

export const anglerOf = (player: Player) => player.part('Fishing', () => ({
  power: ConstLO.number('FishingMaxPower'),
  recoverDt: 0,
  bait: ConstLO.number('FishingNormalBait'),
  sceneId: 1,
  level: 1,
  exp: 0,
  times: 0,
  buyTimes: 0,
  /** Who hangs on the hook, and waits to be put away. */
  hook: null as OwnedFish | null,
  /** The answer to the last cast, for a client that has missed it. */
  answer: null as Sent<FishingR_Fishing_S2C> | null,
  gear: {} as Record<number, Gear>,
  landings: {} as Record<number, Landings>,
  /** Gives every fish a name of its own. */
  fishBorn: 0,
}));

/** The box, with those who swim in a tank. */
export const fishOf = (player: Player) => player.collection<OwnedFish>('Fish');

/**
 * Creates the entry on first use, for requests that go on to change it; `gearRecord` shows fresh
 * gear without writing. The code is checked first, so an unknown one leaves no entry behind.
 */
export function gearOf(player: Player, code: number): Gear {
  demand(FishEquipLO.get(code), ErrorCode.BadValue);
  return (anglerOf(player).gear[code] ??= freshGear());
}

/**
 * Gives the rules a function to ask about as many kinds as they need; a kind never landed counts
 * 0.
 */
export const landedBy = (player: Player): Landed => (code) => anglerOf(player).landings[code]?.num ?? 0;

export const gearRecords = (player: Player) => [...FishEquipLO.store.getKeys()].map((code) => gearRecord(player, code));
export const gearRecord = (player: Player, code: number): Required<Pick<Sent<FishEquip_Fishing_S2C>, 'code' | 'level'>> & Gear => ({
  code,
  ...(anglerOf(player).gear[code] ?? freshGear()),
});

export function attributesOf(player: Player): StoredAttributes {
  const { level, landings } = anglerOf(player);
  // Only activated entries of the handbook count. Object keys are strings, hence the way back
  // through `Number`.
  return fishingAttributes(level, gearRecords(player), Object.keys(landings).map(Number).filter((code) => landings[code]!.isActive));
}

export const fishRecord = ({ uuid, code, size, attr }: OwnedFish): Sent<Fish_Fishing_S2C> => ({
  uuid,
  code,
  size,
  attr: Object.entries(attr).map(([key, value]) => ({ key: Number(key), value })),
});

export const historyRecord = (player: Player, code: number): Sent<FishHistory_Fishing_S2C> => {
  // The kind must have a record already, or this throws. The callers see to it: they take the code
  // from the landings, land the fish first, or demand the record.
  const { num, maxSize, isActive } = anglerOf(player).landings[code]!;
  return { code, num, maxSize, isActive: isActive ? 1 : 0 };
};

/** `fish`: shown on the hook in place of what hangs there. */
export function infoOf(player: Player, fish = anglerOf(player).hook): Sent<FishingInfo_Fishing_S2C> {
  const { bait, sceneId, level, exp, times, buyTimes } = anglerOf(player);
  return {
    ...restedBy(player),
    bait,
    sceneId,
    fishingLevel: level,
    fishingExp: exp,
    fishTimes: times,
    buyTimes,
    ...(fish && { fish: fishRecord(fish) }),
  };
}

/** Power comes back by itself, also while nobody looks. */
export function restedBy(player: Player): { power: number; recoverDt: number } {
  const angler = anglerOf(player);
  // Both values are written back, so the next call goes on from these and not from the older ones.
  const { power, recoverDt } = Object.assign(angler, recovered(angler.power, angler.recoverDt, player.game.clock.now));
  return { power, recoverDt };
}

/** A meal counts also for somebody who is full. */
export function strengthen(player: Player, points: number): void {
  restedBy(player);
  anglerOf(player).power += points;
  player.push(FishingInfoP_Fishing_S2C, { fishingInfo: infoOf(player) });
}

export function newFish(player: Player, fish: Catch): OwnedFish {
  // Numbers start at 1 and aren't given again after a sale, so a uuid stays unique: player 7 gets
  // `7-fish-1`, then `7-fish-2`.
  return { ...fish, uuid: `${player.id}-fish-${++anglerOf(player).fishBorn}` };
}

/** Rises as far as the experience reaches, up to where something has to be shown first. */
export function learn(player: Player, exp: number): void {
  const angler = anglerOf(player);
  angler.exp += exp;
  // Ends where the table asks for no experience, where it is short, or at a level with tasks. If
  // levels 1 and 2 needed 10 and 20 and had no tasks, 35 would lead to level 3 with 5 left.
  while (needOf(angler.level) && angler.exp >= needOf(angler.level) && !FishingExpLO.get(angler.level)!.taskList) rise(player);
}

export function breakThrough(player: Player): void {
  const { level, exp } = anglerOf(player);
  demand(isAtLevelEnd(level, exp) && areLevelTasksDone(level, landedBy(player)), ErrorCode.NotNow);
  rise(player);
  // Experience goes on gathering while a level is closed. Adding 0 runs the loop again and spends
  // what is left over.
  learn(player, 0);
}

const needOf = (level: number): number => FishingExpLO.get(level)?.exp ?? 0;

function rise(player: Player): void {
  const angler = anglerOf(player);
  // Before the level changes, as the price is that of the level being left.
  angler.exp -= needOf(angler.level);
  angler.level++;
  achieved(player, Deed.FisherLevelUp, angler.level);
}
