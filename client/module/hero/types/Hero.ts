import { Dictionary } from '#client/extension/basecore/Dictionary';
import { dictionaryOf } from '#client/proxy/dictionaryOf';
import type { Hero_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** A hero as screens and rules read him: his own, one of a saved team, or another player's. */
export type Hero = Omit<Hero_GameDef_S2C, 'attr' | 'isDelay'> & {
  /** By `EAttrType_Battle_Enum`, as tables store the values. */
  readonly attr: Dictionary<number, number>;
};

/** From the host's record. One who is a hero already stays as he is. */
export function heroOf(record: Partial<Hero_GameDef_S2C> | Hero): Hero {
  const { attr } = record;
  return { ...(record as Hero_GameDef_S2C), attr: attr instanceof Dictionary ? attr : dictionaryOf(attr) };
}
