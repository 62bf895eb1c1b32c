import { FishingBoxUpgradeLO } from '#client/config/lo/FishingBoxUpgradeLO';
import { FishTypeLO } from '#client/config/lo/FishTypeLO';
import { i18n } from '#client/extension/i18n/i18n';
import type { FishTankUpInfoItemVo } from '#client/module/fishTank/vos/FishTankVos';

const PERCENT = 100;

/** What a tank is like at a level, and at the next one. */
export function tankRows(level: number): FishTankUpInfoItemVo[] {
  const row = FishingBoxUpgradeLO.get(level);
  if (!row) return [];
  const next = FishingBoxUpgradeLO.get(row.nextLevel);
  return [
    { index: 0, str1: i18n('当前'), str2: i18n`${row.level}级`, str3: next ? i18n`${next.level}级` : '' },
    ...row.fishCfg.map(([type, count], place) => ({
      index: place + 1,
      str1: FishTypeLO.get(type)?.name ?? '',
      str2: i18n`${count}条`,
      str3: next ? i18n`${next.fishCfg[place]?.[1] ?? 0}条` : '',
    })),
    ...(row.attributeBonuses
      ? [{
        index: 0,
        str1: i18n('鱼缸内生物'),
        str2: bonusText(row.attributeBonuses),
        str3: next ? bonusText(next.attributeBonuses) : '',
      }]
      : []),
  ];
}

const bonusText = (bonus: number): string => i18n`全属性+${bonus / PERCENT}%`;
