/*
 * Describes the attributes of heroes for display: name, explanation, icon, and whether the value
 * is a percentage. `SIGNS` is the one source, from which come both the full rows and the bare
 * signs in `ATTRIBUTE_SIGNS`. As a `Record` over the enum it must name every attribute, so a new
 * one won't compile until it has a sign here.
 */
import { AttributeDescLO } from '#client/config/lo/AttributeDescLO';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { ATTRIBUTE_NAMES } from '#content/tables/attributeNames';
import { rowsOf } from '#content/tables/rows';

/** A sign and, where the name doesn't say it all, what the attribute does. */
const SIGNS: Record<Attr, [sign: string, desc?: string]> = {
  [Attr.Atk]: ['broadsword_red'],
  [Attr.Life]: ['hearts_green'],
  [Attr.Defence]: ['shield_blue'],
  [Attr.Speed]: ['sprint_yellow', '速度快的先出手'],
  [Attr.Anger]: ['flame_orange', '怒气攒满了就放大招'],
  [Attr.Crit]: ['bullseye_orange'],
  [Attr.CritHurt]: ['bright-explosion_orange'],
  [Attr.Tough]: ['rock_blue', '降低被暴击的几率'],
  [Attr.Hit]: ['archery-target_yellow', '抵消对方的闪避'],
  [Attr.Miss]: ['dodging_green'],
  [Attr.Hurt]: ['crossed-swords_red'],
  [Attr.FreeHurt]: ['checked-shield_blue'],
  [Attr.Precise]: ['eye-target_yellow', '抵消对方的格挡'],
  [Attr.Parry]: ['sword-clash_blue'],
  [Attr.ParryCoff]: ['bordered-shield_blue', '格挡时少受的伤害'],
  [Attr.FreeControl]: ['breaking-chain_purple', '不被眩晕、沉默等控制的几率'],
  [Attr.ArmorBreak]: ['cracked-shield_red', '无视对方一部分防御'],
  [Attr.SockBlood]: ['fangs_red', '造成的伤害变成自己的生命'],
  [Attr.AntiInjury]: ['spiked-armor_orange', '把受到的伤害还给对方'],
  [Attr.Crue]: ['healing_green', '治疗别人时的效果'],
  [Attr.BeCrue]: ['health-increase_green', '自己受到治疗时的效果'],
  [Attr.SkillHurt]: ['fire-spell-cast_purple'],
  [Attr.BeSkillHurt]: ['magic-shield_red'],
  [Attr.SkillHurtAdd]: ['magic-swirl_purple'],
  [Attr.SkillHurtFree]: ['magic-shield_blue'],
  [Attr.CritHurtFree]: ['layered-armor_blue'],
  [Attr.FreeHurtRate2]: ['armor-upgrade_blue'],
  [Attr.BuffControl]: ['chained-heart_purple', '控制对方的几率'],
  [Attr.Tenacity]: ['oak_green', '降低被控制的几率'],
  [Attr.HurtRate2]: ['sword-brandish_red'],
  [Attr.FinalHurtAdd]: ['sword-in-stone_red'],
  [Attr.FinalFreeHurt]: ['castle_blue'],
  [Attr.AngerSkillHurt]: ['burning-passion_orange', '大招的伤害'],
};

/** The signs without their grounds, by attribute, for whoever has a ground of his own. */
export const ATTRIBUTE_SIGNS: [type: string, sign: string][] = Object.entries(SIGNS).map(([type, [sign]]) => [type, sign.split('_')[0]!]);

/**
 * `Object.entries` hands out the enum's numbers as text, and number-like keys come in ascending
 * order, whatever the order in which `SIGNS` is written.
 */
export const attributeDescriptions = rowsOf(AttributeDescLO, Object.entries(SIGNS).map(([key, [sign, desc]]) => {
  // Back to a number, since the name is looked up by it and the comparison with `Attr.Anger` below
  // goes by it.
  const type = Number(key) as Attr;
  const name = ATTRIBUTE_NAMES[type];
  // The sign keeps its colour here: `rock_blue` becomes `attr_rock_blue`. Without an explanation
  // the name serves as one. Whatever is numbered above `Attr.Anger` counts as a percentage, so a
  // plain value added to the enum behind it would need an exception.
  return { type, name, shortDesc: name, desc: desc ?? name, icon: `attr_${sign}`, isPercent: type > Attr.Anger ? 1 : 0 };
}));
