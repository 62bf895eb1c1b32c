import { EAttrType_Battle_Enum } from '#client/proxy/proto/BattleProto';

/** Values by attribute id, as players see them: an attack of 500, a critical chance of 0.25. */
export type Attributes = { readonly [attribute: number]: number | undefined };

/** Attack, life, defence, speed and anger are amounts; all others are shares. */
export function isAmount(attribute: number): boolean {
  return attribute <= EAttrType_Battle_Enum.Anger;
}

/** Tables, heroes and messages keep amounts in hundredths and shares in ten-thousandths. */
export function shownAttribute(attribute: number, stored: number): number {
  return stored / storedUnits(attribute);
}

export function storedAttribute(attribute: number, shown: number): number {
  return Math.round(shown * storedUnits(attribute));
}

function storedUnits(attribute: number): number {
  return isAmount(attribute) ? 100 : 10000;
}
