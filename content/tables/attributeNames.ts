/*
 * Gives the battle attributes their Chinese names, as one lookup table keyed by the number of the
 * attribute.
 */
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';

/**
 * The Record type demands an entry for each member of the enum, so a new attribute doesn't compile
 * until it has a name here. That check covers the members alone: a number from outside the enum
 * finds undefined.
 */
export const ATTRIBUTE_NAMES: Record<Attr, string> = {
  [Attr.Atk]: '攻击', [Attr.Life]: '生命', [Attr.Defence]: '防御', [Attr.Speed]: '速度', [Attr.Anger]: '怒气',
  [Attr.Crit]: '暴击率', [Attr.CritHurt]: '暴击伤害', [Attr.Tough]: '抗暴率', [Attr.Hit]: '命中率', [Attr.Miss]: '闪避率',
  [Attr.Hurt]: '伤害加成', [Attr.FreeHurt]: '伤害减免', [Attr.Precise]: '精准率', [Attr.Parry]: '格挡率',
  [Attr.ParryCoff]: '格挡强度', [Attr.FreeControl]: '免控率', [Attr.ArmorBreak]: '破甲', [Attr.SockBlood]: '吸血',
  [Attr.AntiInjury]: '反伤', [Attr.Crue]: '治疗加成', [Attr.BeCrue]: '受疗加成', [Attr.SkillHurt]: '技能伤害',
  [Attr.BeSkillHurt]: '受到的技能伤害', [Attr.SkillHurtAdd]: '技能增伤', [Attr.SkillHurtFree]: '技能免伤',
  [Attr.CritHurtFree]: '暴伤减免', [Attr.FreeHurtRate2]: '额外减伤', [Attr.BuffControl]: '控制命中', [Attr.Tenacity]: '韧性',
  [Attr.HurtRate2]: '额外增伤', [Attr.FinalHurtAdd]: '最终增伤', [Attr.FinalFreeHurt]: '最终减伤', [Attr.AngerSkillHurt]: '怒气技能伤害',
};
