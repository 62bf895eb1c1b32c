import { MagicalLO } from '#client/config/lo/MagicalLO';
import { BattleFormationModule } from '#client/module/battleFormation/BattleFormationModule';
import { MagicalModule } from '#client/module/magical/MagicalModule';
import { MagicalUtil } from '#client/module/magical/MagicalUtil';
import { growthOf, type Magical } from '#client/module/magical/types/Magical';
import { MagicalType_Magical_Enum as Type } from '#client/proxy/proto/MagicalProto';
import { barAfter, isRaised, levelOf, passesFor, STAR_COLOR } from '#client/rules/magical';

const rowOf = ({ code }: Magical): MagicalLO => MagicalLO.get(code)!;
const isArtifact = (magical: Magical): boolean => rowOf(magical).type === Type.Normal;

/** Nobody wears it, in a saved team neither, and nothing has been made of it: it may be fed. */
export function isSpare(magical: Magical): boolean {
  return !magical.heroUuid && !BattleFormationModule.Ins.isWorn(magical.uuid) && !isRaised(growthOf(magical));
}

/** What may make it rise by levels: first what is made for it, then the plainest magicals. */
export function levelFood({ uuid }: Magical): Magical[] {
  const food = MagicalModule.Ins.uuid2MagicalMap.getValues().filter((other) => other.uuid !== uuid && rowOf(other).exp > 0 && isSpare(other));
  return food.sort((a, b) => Number(isArtifact(a)) - Number(isArtifact(b)) || rowOf(a).color - rowOf(b).color || a.code - b.code);
}

/** What may raise one of its entries: first what stands in for it, then its namesakes. */
export function starFood({ uuid, code }: Magical): Magical[] {
  const food = MagicalModule.Ins.uuid2MagicalMap.getValues().filter((other) => other.uuid !== uuid && passesFor(other.code, code) && isSpare(other));
  return food.sort((a, b) => Number(isArtifact(a)) - Number(isArtifact(b)));
}

export function unitsOf(food: readonly Magical[]): number {
  return food.reduce((sum, { num }) => sum + num, 0);
}

/** The oil in store makes it rise; nobody has to give a magical away for it. */
export function canRise(magical: Magical): boolean {
  const exp = levelFood(magical).filter((food) => !isArtifact(food)).reduce((sum, food) => sum + rowOf(food).exp * food.num, 0);
  const bar = barAfter(magical, exp);
  return bar !== null && levelOf(bar).level > magical.level;
}

/** It is an entry's turn, and what it takes lies in store. */
export function canRaiseEntry(magical: Magical): boolean {
  return rowOf(magical).color >= STAR_COLOR && magical.entry.getValues().some((entry) => MagicalUtil.isMagicalEnoughUpStar(magical, entry, entry.pos));
}
