import { Dictionary } from '#client/extension/basecore/Dictionary';
import type { KeyValue_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** Messages carry a map as the list of its entries. */
export function dictionaryOf(entries: Iterable<KeyValue_GameDef_S2C> | null | undefined): Dictionary<number, number> {
  const dictionary = new Dictionary<number, number>();
  for (const { key, value } of entries ?? []) dictionary.add(key, value);
  return dictionary;
}
