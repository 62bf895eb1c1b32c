import { SummonerUpSectionLO } from '#client/config/lo/SummonerUpSectionLO';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { i18n } from '#client/extension/i18n/i18n';
import type { BeforeAndAfter } from '#client/module/hero/items/HeroUpgradeAttrItem';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';

/** What a section of the summoner has changed, beside the section before it. The attributes are paired by their places. */
export function sectionChanges(section: number): BeforeAndAfter[] {
  const before = SummonerUpSectionLO.get(section - 1)?.attr ?? [];
  const attributes = (SummonerUpSectionLO.get(section)?.attr ?? []).map(([type, value], place): BeforeAndAfter => ({
    name: i18n`${GeneralConfig.getAttrName(type)}：`,
    leftAttr: GeneralConfig.getAttrValue(type, before[place]?.[1], 0),
    rightAttr: GeneralConfig.getAttrValue(type, value, 0),
    leftAttrSuffix: GeneralConfig.getAttrSuffix(type),
    rightAttrSuffix: GeneralConfig.getAttrSuffix(type),
    formatValue: true,
  }));
  return [
    { name: i18n('阶级：'), leftAttr: section - 1, rightAttr: section },
    { name: i18n('等级上限：'), leftAttr: SummonerUtils.getSectionMaxLevel(section - 1), rightAttr: SummonerUtils.getSectionMaxLevel(section) },
    ...attributes,
  ];
}
