import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import type { StoredAttributes } from '#client/rules/hero';

/** What one point of an attribute is worth, points as players see them. */
const WEIGHTS: Partial<Record<Attr, number>> = { [Attr.Atk]: 10, [Attr.Life]: 1, [Attr.Defence]: 10, [Attr.Speed]: 2 };
/** A percent of anything else. */
const PERCENT_WEIGHT = 10;

export function fightPower(attributes: StoredAttributes): number {
  let hundredths = 0;
  for (const [type, value] of Object.entries(attributes)) {
    if (Number(type) !== Attr.Anger) hundredths += value * (WEIGHTS[Number(type) as Attr] ?? PERCENT_WEIGHT);
  }
  return Math.floor(hundredths / 100);
}
