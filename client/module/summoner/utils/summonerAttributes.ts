import { SummonerUpGradeLO } from '#client/config/lo/SummonerUpGradeLO';
import { SummonerUpSectionLO } from '#client/config/lo/SummonerUpSectionLO';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import type { Dictionary } from '#client/extension/basecore/Dictionary';
import type { AttrRow } from '#client/pieces/item/HeroAttrItemComponent';

/** What level and section give, each in rows of its own; the emoji packs raise the first row of their kind. */
export function summonerAttributeRows(level: number, sectionLevel: number, ofEmojis: Dictionary<number, number>): AttrRow[] {
  const pairs = [...(SummonerUpGradeLO.get(level)?.attr ?? []), ...(SummonerUpSectionLO.get(sectionLevel)?.attr ?? [])];
  const rows = pairs.map(([type, value]) => ({ type, value }));
  ofEmojis.foreach((type, value) => {
    const row = rows.find((each) => each.type === type);
    if (row) row.value += value;
    else rows.push({ type, value });
  });
  return rows.map((row) => ({ ...row, valuePrefix: '+', typeTxtColor: GeneralConfig.getAttrColor(row.type), showBackgroung: true }));
}
