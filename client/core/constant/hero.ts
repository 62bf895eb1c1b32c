/*
 * Holds what screens show for hero races and professions, with sort weights, tier pictures, skill
 * fields and rune numerals. Small builders turn a name and a file stem into a row of paths. The
 * `Record` types make the compiler demand a row for each enum member, while `PROFESSIONS` is
 * derived from the enum and takes in new members by itself.
 */
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { HeroProfessionType_Hero_Enum as Profession, HeroRaceType_Hero_Enum as Race } from '#client/proxy/proto/HeroProto';

const common = ResPathUtils.getCommonTexturePath;

/**
 * Weights rather than a list: ascending order gives Wind, Soil, Water, Fire, None.
 */
export const HERO_Race_SORT_ORDER: Record<Race, number> = {
  [Race.None]: 5,
  [Race.Fire]: 4,
  [Race.Water]: 3,
  [Race.Soil]: 2,
  [Race.Wind]: 1,
};

const race = (name: string, stem: string) => ({ name, icon: common(`race/common_icon_${stem}`) });

export const HERO_RACE_CONFIG: Record<Race, { name: string; icon: string }> = {
  [Race.None]: { name: '', icon: '' },
  [Race.Fire]: race('火', 'huo'),
  [Race.Water]: race('水', 'shui'),
  [Race.Soil]: race('土', 'tu'),
  [Race.Wind]: race('风', 'feng'),
};

/**
 * One stem feeds all four paths; `icon` and `tabIcon` are equal, so 'cike' gives
 * `tab/common_btn_cike` for both.
 */
const profession = (name: string, stem: string) => ({
  name,
  icon: common(`tab/common_btn_${stem}`),
  smallIcon: common(`profession/bz_img_${stem}`),
  handBookIcon: common(`profession/tj_img_${stem}`),
  tabIcon: common(`tab/common_btn_${stem}`),
});

/**
 * The text and stem decide what is shown, not the member's name: `Enchanter` appears as 坦克.
 */
export const PROFESSION_CONFIG: Record<Profession, ReturnType<typeof profession>> = {
  [Profession.Common]: { name: '', icon: '', smallIcon: '', handBookIcon: '', tabIcon: '' },
  [Profession.Warrior]: profession('战士', 'zhanshi'),
  [Profession.Enchanter]: profession('坦克', 'tanke'),
  [Profession.Assassinator]: profession('刺客', 'cike'),
  [Profession.Pastor]: profession('法师', 'fashi'),
  [Profession.Assistor]: profession('辅助', 'fuzhu'),
  [Profession.Shooter]: profession('游侠', 'sheshou'),
};
/** Those that heroes have. */
export const PROFESSIONS = Object.values(Profession).filter((value): value is Profession => typeof value === 'number' && value !== Profession.Common);

/**
 * Callers index by position: 0 is chuanshuo, 1 jingying, 2 xiyou.
 */
export const HERO_TIER_IMG_TAG = ['chuanshuo', 'jingying', 'xiyou'].map(
  (tier) => `resources/ui/common/hero_ar/common_img_${tier}`,
);

/** The field of a hero's skill record, by slot. */
export const SKILL_CODE = ['normalSkill', 'actSkill', 'posSkill1', 'posSkill2', 'posSkill3', 'posSkill4'] as const;

/** Rune levels count from 1. */
export const HERO_RUNE_LEVEL = ['', 'Ⅰ', 'Ⅱ', 'Ⅲ', 'Ⅳ', 'Ⅴ'];
