import { Dictionary } from '#client/extension/basecore/Dictionary';
import type { Magical_GameDef_S2C, MagicalEntryInfo_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type { MagicalGrowth } from '#client/rules/magical';

export type MagicalEntryInfo = Omit<MagicalEntryInfo_GameDef_S2C, 'isDelay'>;

/** A magical, or a heap of material, as screens read it. */
export type Magical = Omit<Magical_GameDef_S2C, 'entry' | 'isDelay'> & {
  /** By position. */
  readonly entry: Dictionary<number, MagicalEntryInfo>;
};

/** Of a server's record, or of what has been made of one already. */
export function magicalOf(record: Partial<Magical_GameDef_S2C> | Magical): Magical {
  if (record.entry instanceof Dictionary) return record as Magical;
  const entry = new Dictionary<number, MagicalEntryInfo>();
  for (const info of record.entry ?? []) entry.add(info.pos, info);
  return { ...(record as Magical_GameDef_S2C), entry };
}

/** What the rules look at. */
export function growthOf({ code, level, exp, entry }: Magical): MagicalGrowth {
  return { code, level, exp, entries: entry.getValues() };
}
