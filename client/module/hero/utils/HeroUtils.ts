import { AvatarLO } from '#client/config/lo/AvatarLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import type { RewardTriple } from '#client/config/RewardList';
import { COLOR_2_NAME_BG } from '#client/core/constant/quality';
import { affordableSteps } from '#client/core/entity/affordableSteps';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RandomUtils } from '#client/extension/utils/RandomUtils';
import { SettingModule } from '#client/module/setting/SettingModule';
import type { HeroGrowth } from '#client/rules/hero';
import { isSectionDue, LEVELS_OF_A_PRESS, levelCosts, maxLevel, nextStar, sectionCosts, starCosts } from '#client/rules/heroGrowth';
import { heroSkillSlots } from '#client/rules/heroSkill';

const CARDS: Record<number, string> = { 5: '04', 6: '05', 7: '06' };

/** What screens ask about any hero, by the rules that the host enforces. */
export class HeroUtils {
  static getMaxStarHeroCfgBySubType(subType: number): HeroLO | undefined {
    return HeroLO.store.find((row) => row.subType === subType && row.initStar === 15);
  }

  static getHeroNameBg(heroOrCode: { code: number } | number): string {
    const code = typeof heroOrCode === 'number' ? heroOrCode : heroOrCode.code;
    return COLOR_2_NAME_BG[HeroLO.get(code)?.color ?? 0] ?? '';
  }

  static getHeroMainItemBgByColor(color: number): string {
    return `hero/new_ui/common_img_jskuang${CARDS[color] ?? '03'}.png`;
  }

  /** One of the hero's lines, in place of one that is still heard. False when he has none. */
  static playHeroVoice(code: number): boolean {
    const talks = AvatarLO.get(HeroLO.get(code)?.avatarCode ?? 0)?.talks;
    if (!talks?.length) return false;
    const line = talks[RandomUtils.getRandomInt(0, talks.length - 1)];
    const folder = ZoneUtils.Ins.getLanguageVoiceConfig(SettingModule.Ins.languageVoice)?.dir;
    if (line && folder) AudioMgr.Ins.playVoice(`${folder}/${line}`, true);
    return true;
  }

  /** An awakened hero carries his steps behind his name. */
  static getHeroNameSuffix({ awakeLevel = 0 }: { awakeLevel?: number }): string {
    return awakeLevel > 0 ? `+${awakeLevel}` : '';
  }

  // --- levels and sections

  static getHeroMaxLevel(hero: HeroGrowth): number;
  static getHeroMaxLevel(code: number, sectionLevel: number): number;
  static getHeroMaxLevel(hero: HeroGrowth | number, sectionLevel = 0): number {
    return typeof hero === 'number' ? maxLevel(hero, sectionLevel) : maxLevel(hero.code, hero.sectionLevel ?? 0);
  }

  /** The furthest that one press can lead. */
  static getHeroMaxLevelWithMaster(hero: HeroGrowth): number {
    return Math.min(hero.level + LEVELS_OF_A_PRESS, HeroUtils.getHeroMaxLevel(hero));
  }

  static getCanUpLevelAndCostInfo(level: number, cap: number): { upLevel: number; cost: RewardTriple[] } {
    return affordableSteps(cap - level, (steps) => levelCosts(level, level + steps));
  }

  static isUpSectionLevel(hero: HeroGrowth): boolean {
    return isSectionDue(hero);
  }

  static getHeroUpSectionCost(sectionLevel: number): RewardTriple[] {
    return sectionCosts(sectionLevel);
  }

  static getHeroActiveSkillBySecLevel(code: number, sectionLevel: number): number | undefined {
    return heroSkillSlots({ code }).find(({ section }) => section === sectionLevel)?.skill;
  }

  // --- stars

  static getHeroUpStarCost(code: number): RewardTriple[] {
    return starCosts(code);
  }

  static isHeroMaxStar(code: number): boolean {
    return nextStar(code) === null;
  }
}
