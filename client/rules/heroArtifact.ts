import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { HeroArtifactSectionLO } from '#client/config/lo/HeroArtifactSectionLO';
import { HeroArtifactUpgradeLO } from '#client/config/lo/HeroArtifactUpgradeLO';
import type { AttrPair } from '#client/config/lo/shapes';
import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import type { RewardTriple } from '#client/config/RewardList';
import { Json } from '#client/extension/stream/Json';
import type { HeroArtifact_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { addedUp } from '#client/rules/entries';

export type ToyRecord = Pick<HeroArtifact_GameDef_S2C, 'uuid' | 'code' | 'num' | 'level' | 'sectionLevel' | 'heroUuid'>;
/** What of a toy's record decides its strength; the star is in the code, `sectionLevel` counts the break-throughs. */
export type ToyGrowth = Pick<ToyRecord, 'code' | 'level' | 'sectionLevel'>;

/** Nobody wears it, and nothing has been put into it: such toys share a record, and can be spent for others. */
export function isPlainToy({ level, heroUuid }: Pick<ToyRecord, 'level' | 'heroUuid'>): boolean {
  return !level && !heroUuid;
}

/** How many of a record the saved teams take along. */
export type KeptToys = (uuid: string) => number;

/** The toys that may be spent, with the number that nobody needs. */
export function spareToys<T extends ToyRecord>(toys: readonly T[], kept: KeptToys): T[] {
  return toys.filter(isPlainToy).map((toy) => ({ ...toy, num: toy.num - kept(toy.uuid) })).filter(({ num }) => num > 0);
}

/** How many toys of a kind are there for one that gains a star. */
export function toysToRaise(toys: readonly ToyRecord[], kept: KeptToys, code: number, raised: ToyRecord): number {
  const others = spareToys(toys, (uuid) => Math.max(kept(uuid), Number(uuid === raised.uuid)));
  return others.filter((toy) => toy.code === code).reduce((sum, { num }) => sum + num, 0);
}

/** What the next star takes; null at the last. */
export function toyStarCosts(code: number): RewardTriple[] | null {
  const toy = HeroArtifactLO.get(code);
  return toy?.nextCode ? (Json.parse<RewardTriple[]>(toy.costs) ?? []) : null;
}

export function toyUpgrade(code: number, level: number): HeroArtifactUpgradeLO | null {
  return HeroArtifactUpgradeLO.get((HeroArtifactLO.get(code)?.color ?? 0) * 1000 + level);
}

/** The row of a break-through; 0 is the beginning. */
export function toySection(code: number, id: number): HeroArtifactSectionLO | null {
  return HeroArtifactSectionLO.store.find((row) => row.code === code && row.id === id) ?? null;
}

/** What levels and break-throughs have added. */
export function transformAttributes({ code, level, sectionLevel }: ToyGrowth): AttrPair[] {
  if (!level) return [];
  const section = sectionLevel ? toySection(code, sectionLevel)?.attr : null;
  return summedUp([...(toyUpgrade(code, level)?.attr ?? []), ...(section ?? [])]).filter(([, value]) => value > 0);
}

/** The special attributes and the skill act for every wearer, or only for one of the family that the toy belongs to. */
export function isToySpecialFor(code: number, heroFamily: number): boolean {
  const toy = HeroArtifactLO.get(code);
  return toy !== null && (toy.exType === 0 || toy.exType === heroFamily);
}

/** All that a hero of the family gets from wearing it. */
export function toyAttributes(toy: ToyGrowth, heroFamily: number): AttrPair[] {
  const { baseAttr = '', exAttr = '' } = HeroArtifactLO.get(toy.code) ?? {};
  const special = isToySpecialFor(toy.code, heroFamily) ? Json.parse<AttrPair[]>(exAttr) : null;
  return summedUp([...(Json.parse<AttrPair[]>(baseAttr) ?? []), ...transformAttributes(toy), ...(special ?? [])]);
}

/** The best one that it has reached, or 0: break-throughs replace it. */
export function toySkill({ code, sectionLevel }: Pick<ToyGrowth, 'code' | 'sectionLevel'>): number {
  const first = (Json.parse<number[]>(HeroArtifactLO.get(code)?.exSkill ?? '') ?? []).findLast((id) => SkillBaseLO.get(id));
  const reached = HeroArtifactSectionLO.store.filter((row) => row.code === code && row.id <= sectionLevel);
  return reached.findLast(({ exSkill }) => exSkill[0])?.exSkill[0] ?? first ?? 0;
}

function summedUp(pairs: readonly AttrPair[]): AttrPair[] {
  const sums = new Map<number, number>();
  for (const [type, value] of pairs) sums.set(type, (sums.get(type) ?? 0) + value);
  return [...sums];
}

/** The break-through that a toy is on its way to; null when all are done. */
export function nextBreakThrough({ code, sectionLevel }: Pick<ToyGrowth, 'code' | 'sectionLevel'>): HeroArtifactSectionLO | null {
  return toySection(code, sectionLevel + 1);
}

export function isBreakThroughDue(toy: ToyGrowth): boolean {
  return nextBreakThrough(toy)?.level === toy.level;
}

/** Whether toys of a kind can be fed to this break-through. */
export function isFood(code: number, { costs }: HeroArtifactSectionLO): boolean {
  const [color, stars] = costs[0]!;
  const toy = HeroArtifactLO.get(code);
  return toy?.color === color && toy.sectionLevel === stars;
}

/** All that the levels of a toy have cost. */
export function toyLevelsSpent({ code, level }: Pick<ToyGrowth, 'code' | 'level'>): RewardTriple[] {
  return addedUp(Array.from({ length: level }, (_, index) => toyUpgrade(code, index + 1)!.costs).flat());
}
