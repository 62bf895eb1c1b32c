import type { EntryRow } from '#client/module/magical/items/MagicalDetailPanelRandomAttrItem';
import { MagicalUtil } from '#client/module/magical/MagicalUtil';
import type { Magical, MagicalEntryInfo } from '#client/module/magical/types/Magical';

/** What an entry gives at its level; nothing while it is hidden. */
export function entryRows({ id, level, isShow }: MagicalEntryInfo): EntryRow[] {
  const row = isShow ? MagicalUtil.getMagicalAttrUpStarCfg(id, level) : null;
  if (!row) return [];
  return row.skill ? [{ skillId: row.skill }] : row.attr.map(([type, value]) => ({ type, value, valuePrefix: '+' }));
}

/** Attributes first, as they are the shorter ones. */
export function revealedEntries({ entry }: Pick<Magical, 'entry'>): EntryRow[] {
  return entry.getValues().flatMap(entryRows).sort((a, b) => Number(Boolean(a.skillId)) - Number(Boolean(b.skillId)));
}
