import type { HeroArtifactSectionLO } from '#client/config/lo/HeroArtifactSectionLO';
import type { HeroArtifactUpgradeLO } from '#client/config/lo/HeroArtifactUpgradeLO';
import type { AttrPair } from '#client/config/lo/shapes';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { i18n } from '#client/extension/i18n/i18n';
import { logger } from '#client/extension/log/logger';
import type { ToyStepRow } from '#client/module/toyTransform/items/ToyTransformViewAttrItem';
import { ToyTransformUtil } from '#client/module/toyTransform/utils/ToyTransformUtil';
import type { ToyGrowth } from '#client/rules/heroArtifact';

/** What the next level changes. */
export function levelRows({ level }: ToyGrowth, now: HeroArtifactUpgradeLO | null, next: HeroArtifactUpgradeLO | null): ToyStepRow[] {
  if (now && next) return [{ attrName: i18n('等级'), curNum: String(level), nextNum: String(level + 1) }, ...changes(now.attr, next.attr)];
  logger.error('玩具改造属性配置错误');
  return [];
}

/** The level caps before a break-through and after it; the last one raises none. */
export function levelCaps({ code, id, level }: HeroArtifactSectionLO): [number, number] | null {
  const after = ToyTransformUtil.getToySecCfg(code, id);
  return after && [level, after.level];
}

export function breakRows(now: HeroArtifactSectionLO | null, next: HeroArtifactSectionLO | null): ToyStepRow[] {
  if (!now || !next) {
    logger.error('玩具突破属性配置错误');
    return [];
  }
  const caps = levelCaps(next);
  return [
    ...(caps ? [{ attrName: i18n('等级上限'), curNum: String(caps[0]), nextNum: String(caps[1]) }] : []),
    ...changes(now.attr, next.attr),
    ...next.exSkill.map((skillCode) => ({ skillCode })),
  ];
}

function changes(now: readonly AttrPair[], next: readonly AttrPair[]): ToyStepRow[] {
  return now.flatMap(([type, value], index) => {
    const after = next[index]?.[1] ?? value;
    const shown = (amount: number): string => GeneralConfig.getAttrValueStr(type, amount, 0);
    return after === value ? [] : [{ attrName: GeneralConfig.getAttrName(type) || i18n('无配置'), curNum: shown(value), nextNum: shown(after) }];
  });
}
