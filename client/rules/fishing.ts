import { ConstLO } from '#client/config/ConstLO';
import { FishEquipUpgradeLO } from '#client/config/lo/FishEquipUpgradeLO';
import { FishHandbookLO } from '#client/config/lo/FishHandbookLO';
import { FishingAttrPoolLO } from '#client/config/lo/FishingAttrPoolLO';
import { FishingColorPoolLO } from '#client/config/lo/FishingColorPoolLO';
import { FishingEscapeLO } from '#client/config/lo/FishingEscapeLO';
import { FishingExpLO } from '#client/config/lo/FishingExpLO';
import { FishLO } from '#client/config/lo/FishLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { ItemLO } from '#client/config/lo/ItemLO';
import type { AttrPair } from '#client/config/lo/shapes';
import { TaskLO } from '#client/config/lo/TaskLO';
import type { RewardTriple } from '#client/config/RewardList';
import { Json } from '#client/extension/stream/Json';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import { EFishingResult_Fishing_Enum as Result } from '#client/proxy/proto/FishingProto';
import { TaskSubType_Task_Enum as Counts } from '#client/proxy/proto/TaskProto';
import type { StoredAttributes } from '#client/rules/hero';
import { chosen, drawn, type Random } from '#client/rules/random';

/** What helps a fisher, in ten-thousandths: the keys of `FishingAttrDescLO`. */
export enum FishingAttr {
  Luck = 501,
  Size = 502,
  Line = 503,
  Patience = 504,
  Price = 505,
  Experience = 506,
  Breeder = 520,
}
/** The keys of `FishEquipLO`. */
export enum FishGear {
  Rod = 1,
  Line = 2,
  Hook = 3,
  Float = 4,
}

const WHOLE = 10_000;
/** Sizes are kept in millimetres, the table writes centimetres. */
const MILLIMETRES = 10;
/** From here on a fish is a rare one. */
const RARE = Color.EColorTypePurple;
/** The fight power at which a fish lends what the table says. */
const TABLE_POWER = 120_000;
/** Teams grow more slowly than what the campaign asks of them, and fish more slowly still: larger tanks with finer ones make up for it. */
const PACE = 0.5;

export type Rolled = { code: number; type: number; value: number };
export type Gear = { readonly code: number; readonly level: number; readonly currentAttr: Iterable<Rolled> };
/** How often somebody has landed a fish, by its code. */
export type Landed = (code: number) => number;
export type Angler = {
  sceneId: number;
  fishingLevel: number;
  bait: number;
  /** Of gear, level and hand book together. */
  attributes: StoredAttributes;
  landed: Landed;
};
export type Catch = { code: number; size: number; attr: StoredAttributes };

const part = (attributes: StoredAttributes, type: FishingAttr): number => (attributes[type] ?? 0) / WHOLE;

/** The row of a piece of gear at a level; null beyond the last one. */
export function gearRow(code: number, level: number): FishEquipUpgradeLO | null {
  return FishEquipUpgradeLO.store.find((row) => row.code === code && row.level === level) ?? null;
}

/** `book`: the fish whose entries in the hand book are activated. */
export function fishingAttributes(fishingLevel: number, gears: Iterable<Gear>, book: readonly number[]): StoredAttributes {
  const sums: StoredAttributes = {};
  const add = (pairs: Iterable<AttrPair>): void => {
    for (const [type, value] of pairs) sums[type] = (sums[type] ?? 0) + value;
  };
  add(FishingExpLO.get(fishingLevel)?.attr ?? []);
  const all = [...gears];
  for (const { code, level, currentAttr } of all) {
    add(gearRow(code, level)?.attr ?? []);
    add([...currentAttr].flatMap(({ type, value }): AttrPair[] => (type === FishingAttr.Breeder ? [] : [[type, value]])));
  }
  for (const code of book) add(FishHandbookLO.get(code)?.rewardAttr ?? []);
  const breeder = breederOf(all);
  if (breeder) sums[FishingAttr.Breeder] = breeder;
  return sums;
}

/** What the gear adds to the fish in all tanks: that of the first piece which has it. */
export function breederOf(gears: Iterable<{ readonly currentAttr?: Iterable<Rolled> }>): number {
  for (const { currentAttr } of gears) {
    const { value = 0 } = [...currentAttr ?? []].find(({ type }) => type === FishingAttr.Breeder) ?? {};
    if (value) return value;
  }
  return 0;
}

/** Who can bite there, and how often. A colour of which nobody is about leaves its share to the others. */
export function biteOdds({ sceneId, fishingLevel, bait, attributes, landed }: Angler): { fish: FishLO; weight: number }[] {
  const luck = 1 + part(attributes, FishingAttr.Luck) + (Json.parse<{ luck?: number }>(ItemLO.get(bait)?.effect ?? '')?.luck ?? 0) / WHOLE;
  const about = dwellersOf(sceneId)
    .filter(({ fishCfg: [, ...before] }) => before.every((code) => landed(code) > 0))
    .map(({ code }) => FishLO.get(code)!)
    .filter(({ lockLevel }) => lockLevel <= fishingLevel);
  return (FishingColorPoolLO.get(sceneId)?.weights ?? []).flatMap(([color, weight]) => {
    const alike = about.filter((fish) => fish.color === color);
    return alike.map((fish) => ({ fish, weight: (weight * (color >= RARE ? luck : 1)) / alike.length }));
  });
}

function dwellersOf(ground: number): FishHandbookLO[] {
  return FishHandbookLO.store.getValues().filter(({ chapterId }) => chapterId === ground);
}

/** The chance that a line breaks, and that the fish gets away. */
export function lossOdds(color: number, attributes: StoredAttributes): { break: number; escape: number } {
  const half = (FishingEscapeLO.get(color)?.rate ?? 0) / WHOLE / 2;
  return { break: half / (1 + part(attributes, FishingAttr.Line)), escape: half / (1 + part(attributes, FishingAttr.Patience)) };
}

/** Who bites, and how it ends. `section`: how far the player's campaign has got; his fish keep pace with it. */
export function cast(odds: ReturnType<typeof biteOdds>, attributes: StoredAttributes, section: number, random: Random): { result: Result; fish: Catch } {
  const { fish } = drawn(odds, ({ weight }) => weight, random)!;
  const loss = lossOdds(fish.color, attributes);
  const fate = random();
  const result = fate < loss.break ? Result.Break : fate < loss.break + loss.escape ? Result.Escape : Result.Success;
  return { result, fish: caught(fish, section, Math.min(random() * (1 + part(attributes, FishingAttr.Size)), 1)) };
}

/** `growth`: 0 for the smallest of its kind, 1 for the biggest. */
export function caught({ code, sizeRage: [min, max], attrRage }: FishLO, section: number, growth: number): Catch {
  const pace = ((HangUpLO.get(section) ?? HangUpLO.store.getValues().at(-1)!).fightCapacity / TABLE_POWER) ** PACE;
  const lends = Json.parse<[type: number, min: number, max: number][]>(attrRage) ?? [];
  return {
    code,
    size: Math.round((min + (max - min) * growth) * MILLIMETRES),
    attr: Object.fromEntries(lends.map(([type, least, most]) => [type, Math.max(1, Math.round((least + (most - least) * growth) * pace))])),
  };
}

/** Between two values of the table, as a fish stands between the smallest and the biggest of its kind. */
function bySize({ code, size }: { code: number; size: number }, column: 'basePrice' | 'fishExp'): number {
  const row = FishLO.get(code);
  if (!row) return 0;
  const [min, max] = row.sizeRage;
  const [least, most] = row[column];
  return least + ((most - least) * Math.max(size / MILLIMETRES - min, 0)) / Math.max(max - min, 1);
}

export function fishPrice(fish: { code: number; size: number }, attributes: StoredAttributes): number {
  return Math.floor(bySize(fish, 'basePrice') * (1 + part(attributes, FishingAttr.Price)));
}

export function fishExp(fish: { code: number; size: number }, attributes: StoredAttributes): number {
  return Math.floor(bySize(fish, 'fishExp') * (1 + part(attributes, FishingAttr.Experience)));
}

/** So many attributes has a piece of gear of this colour after refining. */
const linesOf = (color: number): number => Math.min(color, 4);

/** New attributes for a piece of gear, each another one. */
export function refined(code: number, level: number, random: Random): Rolled[] {
  const rolled: Rolled[] = [];
  for (let line = 0; line < linesOf(gearRow(code, level)?.color ?? 0); line++) {
    const types = [...new Set(FishingAttrPoolLO.store.getValues().map(({ type }) => type))].filter((type) => rolled.every((other) => other.type !== type));
    const type = chosen(types, random);
    const row = drawn(FishingAttrPoolLO.store.getValues().filter((each) => each.type === type), ({ weight }) => weight, random)!;
    rolled.push({ code: row.code, type, value: row.min + Math.floor(random() * (row.max - row.min + 1)) });
  }
  return rolled;
}

/** How much power a fisher has by now, and when the next point comes: 0 when he is full. */
export function recovered(power: number, recoverDt: number, now: number): { power: number; recoverDt: number } {
  const [most, span] = [ConstLO.number('FishingMaxPower'), ConstLO.number('FishingRecoveryCD')];
  if (power >= most) return { power, recoverDt: 0 };
  if (!recoverDt) return { power, recoverDt: now + span };
  const points = now < recoverDt ? 0 : 1 + Math.floor((now - recoverDt) / span);
  return power + points >= most ? { power: most, recoverDt: 0 } : { power: power + points, recoverDt: recoverDt + points * span };
}

/** What a day's bento boxes are like. */
export const MEAL = { points: 5, purchases: 10 };
const LEFT_BOOT = 55_000_010;

/** Nobody's first catch is a fish. */
export const landsBoot = (section: number): Catch => caught(FishLO.get(LEFT_BOOT)!, section, 0.5);

/** How far somebody is with a task that asks what he has landed so far. */
export function landedFor({ subType, target }: TaskLO, landed: Landed): number {
  const wanted = target![0];
  const counts = FishLO.store.getValues().filter((fish) => {
    if (subType === Counts.FishingCodeRecord) return fish.code === wanted;
    return (subType === Counts.SucceedFish ? fish.color : fish.type) === wanted;
  });
  return counts.reduce((sum, { code }) => sum + landed(code), 0);
}

const isDone = (code: number, landed: Landed): boolean => landedFor(TaskLO.get(code)!, landed) >= TaskLO.get(code)!.target!.at(-1)!;

/** What a fisher has to show before he gets beyond this level. */
export function levelTaskCodes(level: number): number[] {
  return (FishingExpLO.get(level)?.taskList ?? '').split(',').filter(Boolean).map(Number);
}

export const areLevelTasksDone = (level: number, landed: Landed): boolean => levelTaskCodes(level).every((code) => isDone(code, landed));
export const isGearTaskDone = ({ unlockTask }: FishEquipUpgradeLO, landed: Landed): boolean => !unlockTask || isDone(unlockTask, landed);

/** Whether the experience of a level is full, and nothing but its tasks leads on. */
export function isAtLevelEnd(level: number, exp: number): boolean {
  const row = FishingExpLO.get(level);
  return row !== null && row.exp > 0 && row.taskList !== '' && exp >= row.exp;
}

/** Seconds that a white fish pulls, and what each better colour adds: the bite itself takes nearly one. */
const [PULL, LONGER] = [2, 0.8];

/** How long it takes until a fish bites, and from there until it is out. They bite sooner for whoever holds the rod himself. */
export function biteTimes({ code, size }: { code: number; size: number }, isByHand: boolean): { waitTime: number; pullTime: number } {
  return { waitTime: isByHand ? 2 + (size % 2) : 3 + (size % 4), pullTime: Math.round(PULL + LONGER * (FishLO.get(code)?.color ?? 1)) };
}

export const refineCosts = (): RewardTriple[] => ConstLO.json('FishingRefreshAttrCost') ?? [];
