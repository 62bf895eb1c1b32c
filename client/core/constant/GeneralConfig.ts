import { AttributeDescLO } from '#client/config/lo/AttributeDescLO';
import { AvatarLO } from '#client/config/lo/AvatarLO';
import { FishingAttrDescLO } from '#client/config/lo/FishingAttrDescLO';
import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { ItemLO } from '#client/config/lo/ItemLO';
import { MagicalLO } from '#client/config/lo/MagicalLO';
import { PropertyColorLO } from '#client/config/lo/PropertyColorLO';
import { RuneLO } from '#client/config/lo/RuneLO';
import type { AttrPair } from '#client/config/lo/shapes';
import type { RewardTriple } from '#client/config/RewardList';
import { ATTR_CONFIG } from '#client/core/constant/attribute';
import { COLOR_2_FONT_COLOR } from '#client/core/constant/quality';
import { EntityLO } from '#client/core/entity/EntityLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { List } from '#client/extension/basecore/List';
import { ColorUtils } from '#client/extension/utils/ColorUtils';
import { TEAM_ATTR } from '#client/proxy/proto/BattleProto';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';

/** An attribute as JSON columns store it: its numbers may be texts. */
type RawAttr = readonly [type: number | string, value: number | string];
type EntityRow = { readonly name: string; readonly color: number; readonly icon: string };

const FIRST_FISHING_ATTR = 501;
const STARS_OF_A_TIER = 5;
/** From the first five stars to the last. */
const STAR_TIERS = ['xingxing', 'xxzi', 'xxcheng', 'xxhong', 'dxxjin', 'dxxzi', 'dxxcheng', 'dxxhong'];

const ENTITY_ROWS: Partial<Record<Kind, (code: number) => EntityRow | null>> = {
  [Kind.EEntityTypeMoney]: (code) => PropertyColorLO.find(Kind.EEntityTypeMoney, code),
  [Kind.EEntityTypeExp]: (code) => PropertyColorLO.find(Kind.EEntityTypeExp, code),
  [Kind.EEntityTypeHero]: heroRow,
  [Kind.EEntityTypeItem]: (code) => ItemLO.get(code),
  [Kind.EEntityTypeMagical]: (code) => MagicalLO.get(code),
  [Kind.EEntityTypeHeroArtifact]: (code) => HeroArtifactLO.get(code),
  [Kind.EEntityTypeRune]: (code) => RuneLO.get(code),
};

/** From values of tables to what the screens show. */
export class GeneralConfig {
  /** A share of this size is 100 %. */
  static readonly denominator = 10000;
  /** Other attributes are stored in hundredths. */
  static readonly scaleRatio = 100;

  static getAttrValue(type: number, value: number | null | undefined, digits = 2): number {
    if (!value || value <= 0) return 0;
    if (!isPercent(type)) return Math.floor(value / GeneralConfig.scaleRatio);
    const scale = 10 ** digits;
    return Math.floor((value * scale * 100) / GeneralConfig.denominator) / scale;
  }

  /** By how much the number that players read grows, stored like the values. */
  static getAttrGain(type: number, value: number, next: number): number {
    const unit = isPercent(type) ? 1 : GeneralConfig.scaleRatio;
    return (Math.floor(next / unit) - Math.floor(value / unit)) * unit;
  }

  static getAttrSuffix(type: number): string {
    return isPercent(type) ? '%' : '';
  }

  static getAttrValueStr(type: number, value: number | null | undefined, digits?: number): string {
    return GeneralConfig.getAttrValue(type, value, digits) + GeneralConfig.getAttrSuffix(type);
  }

  /** The attribute counts for the whole team. */
  static isWholeAttrType(type: number): boolean {
    return type > TEAM_ATTR;
  }

  static getAttrName(type: number): string {
    return (isFishing(type) ? FishingAttrDescLO.get(type) : attributeRow(type))?.name ?? '';
  }

  static getAttrIcon(type: number): string {
    const icon = attributeRow(type)?.icon;
    return icon ? ResPathUtils.getShuzhiPath(icon) : '';
  }

  static getMagicalAttrIcon(type: number): string {
    return ATTR_CONFIG[type]?.magical_icon ?? 'key error';
  }

  static getAttrColor(type: number): string {
    return ColorUtils.hexToCCColor(ATTR_CONFIG[type]?.color ?? '0xFFFFFF');
  }

  static getColorByColor(color: number): string {
    return COLOR_2_FONT_COLOR[color]!;
  }

  /** The sums by attribute, in the order of their types. */
  static AttrAddAttr(first: readonly RawAttr[], second: readonly RawAttr[]): AttrPair[] {
    const sums = new Map(first.map(([type, value]) => [Number(type), Math.trunc(Number(value))]));
    for (const [type, value] of second) sums.set(Number(type), (sums.get(Number(type)) ?? 0) + Math.trunc(Number(value)));
    return [...sums].sort(([a], [b]) => a - b);
  }

  /** What lists of item icons show. */
  static convertRewardList(rewards: readonly RewardTriple[]): EntityLO[] {
    return rewards.map(([type, code, num]) => new EntityLO(type, code, num));
  }

  static convertRewardListToList(rewards: readonly RewardTriple[]): List<EntityLO> {
    return List.fromValues(GeneralConfig.convertRewardList(rewards));
  }

  /** Adds rewards to those gathered so far; one thing is listed once. */
  static rewardsAdd(sum: RewardTriple[], rewards: readonly RewardTriple[]): RewardTriple[] {
    for (const [type, code, num] of rewards) {
      const at = sum.findIndex((reward) => reward[0] === type && reward[1] === code);
      if (at < 0) sum.push([type, code, num]);
      else sum[at] = [type, code, sum[at]![2] + num];
    }
    return sum;
  }

  static getEntityConfigByCode(type: number, code: number): EntityRow | null {
    return ENTITY_ROWS[type as Kind]?.(code) ?? null;
  }

  /** Five stars of one kind, then one of the next. */
  static getHeroStarInfo(starLevel: number, alternate = false): { src: string; num: number } {
    const tier = STAR_TIERS[Math.ceil(starLevel / STARS_OF_A_TIER) - 1] ?? STAR_TIERS[0];
    const src = ResPathUtils.getCommonTexturePath(`star/common_img_${tier}${alternate ? '_01' : ''}`);
    return { src, num: starLevel > 0 ? ((starLevel - 1) % STARS_OF_A_TIER) + 1 : 0 };
  }

  static getHeroStarGapForBaseItem(): number {
    return -6;
  }
}

function isFishing(type: number): boolean {
  return type >= FIRST_FISHING_ATTR && type <= TEAM_ATTR;
}

/** Attributes of the team and of fishing are always shares. */
function isPercent(type: number): boolean {
  return type >= FIRST_FISHING_ATTR || attributeRow(type)?.isPercent === 1;
}

function attributeRow(type: number): AttributeDescLO | null {
  return AttributeDescLO.get(type > TEAM_ATTR ? type - TEAM_ATTR : type);
}

function heroRow(code: number): EntityRow | null {
  const hero = HeroLO.get(code);
  return hero && { name: hero.name, color: hero.color, icon: AvatarLO.get(hero.avatarCode)?.avatar ?? '' };
}
