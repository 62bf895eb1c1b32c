import type { AttrPair } from '#client/config/lo/shapes';
import { SummonerDermaLO } from '#client/config/lo/SummonerDermaLO';
import { SummonerDestinyLO } from '#client/config/lo/SummonerDestinyLO';
import { SummonerUpGradeLO } from '#client/config/lo/SummonerUpGradeLO';
import { SummonerUpSectionLO } from '#client/config/lo/SummonerUpSectionLO';
import { EAttrType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { Contender } from '#client/rules/battle/team';
import type { StoredAttributes } from '#client/rules/hero';

/** So many skills he takes into a battle. */
export const CAST_SLOTS = 4;

/** The steps that the summoner has taken. */
export type SummonerGrowth = { readonly level: number; readonly sectionLevel: number; readonly destiny: number; readonly skins?: readonly number[] };

type SummonerInBattle = SummonerGrowth & { readonly dermaCode: number; readonly battleSkills: readonly number[] };

export function summonerAttributes({ level, sectionLevel, destiny, skins = [] }: SummonerGrowth): StoredAttributes {
  const pairs: AttrPair[] = [...(SummonerUpGradeLO.get(level)?.attr ?? []), ...(SummonerUpSectionLO.get(sectionLevel)?.attr ?? [])];
  for (let id = 1; id <= destiny; id++) pairs.push(...(SummonerDestinyLO.get(id)?.baseAttr ?? []));
  for (const code of skins) pairs.push(...(SummonerDermaLO.get(code)?.attr ?? []));
  const attributes: StoredAttributes = {};
  for (const [type, value] of pairs) attributes[type] = (attributes[type] ?? 0) + value;
  return attributes;
}

/** He begins a battle with the first of his skills, and goes on in their order. Null while he knows none. */
export function summonerContender({ battleSkills, dermaCode, ...growth }: SummonerInBattle): Contender | null {
  const { level, sectionLevel } = growth;
  if (!battleSkills.length) return null;
  return { code: 0, level, sectionLevel, dermaCode, attributes: summonerAttributes(growth), skillIds: [...battleSkills], startAnger: 100 };
}

/** A beginner's taps win his first waves; later his team has to. Each level adds something, and so does that share of his attack. */
const [FIRST_TAP, LEVEL] = [62, 3];
const SHARE_OF_ATTACK = 0.18;

/** What a tap takes from an enemy. */
export function tapDamage(growth: SummonerGrowth): number {
  const attack = (summonerAttributes(growth)[EAttrType_Battle_Enum.Atk] ?? 0) / 100;
  return Math.floor(FIRST_TAP + growth.level * LEVEL + attack * SHARE_OF_ATTACK);
}

export function summonerMaxLevel(sectionLevel: number): number {
  return SummonerUpSectionLO.get(sectionLevel)?.maxLevel ?? 0;
}

/** The summoner stands at the end of a section, and there is a next one. */
export function isSummonerSectionDue({ level, sectionLevel }: SummonerGrowth): boolean {
  return level >= summonerMaxLevel(sectionLevel) && SummonerUpSectionLO.get(sectionLevel + 1) !== null;
}

/** What the destiny path has taught so far. */
export function destinySkills(destiny: number): number[] {
  return SummonerDestinyLO.store.getValues().filter(({ id }) => id <= destiny).flatMap(({ desSkill }) => desSkill ?? []);
}
