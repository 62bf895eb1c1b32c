/*
 * Builds the display table for battle attributes: name, two icon paths and a colour for each
 * listed type. Rows are written once as tuples, and a loop that runs when the module loads expands
 * them into `ATTR_CONFIG`, so importers find it filled.
 */
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { EAttrType_Battle_Enum as Attr, TEAM_ATTR } from '#client/proxy/proto/BattleProto';

/**
 * Held without its class, so it is called with no `this` and must not depend on one.
 */
const common = ResPathUtils.getCommonTexturePath;

/** The family an attribute value belongs to. */
export enum ATTR_TYPE {
  Player = 1,
  Fishing = 2,
}

type AttrConfig = { name: string; icon: string; magical_icon: string; color: string };

/**
 * Colours are `0x` strings, not numbers. A type left out here gets no entry, and looking it up
 * gives undefined.
 */
const attributes: [Attr, string, string][] = [
  [Attr.Atk, '攻击', '0xFF8A5C'],
  [Attr.Life, '生命', '0x76DE79'],
  [Attr.Defence, '防御', '0x79CEFF'],
  [Attr.Speed, '速度', '0xFFE455'],
  [Attr.Anger, '怒气', '0xFF6E6E'],
  [Attr.Crit, '暴击率', '0xFFA55D'],
  [Attr.CritHurt, '暴击伤害', '0xFFA55D'],
  [Attr.Tough, '抗暴率', '0x79CEFF'],
  [Attr.Hit, '命中率', '0xFFE455'],
  [Attr.Miss, '闪避率', '0x76DE79'],
  [Attr.Hurt, '伤害加成', '0xFF8A5C'],
  [Attr.FreeHurt, '伤害减免', '0x79CEFF'],
  [Attr.Precise, '精准率', '0xFFE455'],
  [Attr.Parry, '格挡率', '0x79CEFF'],
  [Attr.ParryCoff, '格挡强度', '0x79CEFF'],
  [Attr.FreeControl, '免控率', '0xF686ED'],
  [Attr.ArmorBreak, '破甲', '0xFF8A5C'],
  [Attr.SockBlood, '吸血', '0xFF6E6E'],
  [Attr.AntiInjury, '反伤', '0xFF6E6E'],
  [Attr.Crue, '治疗加成', '0x76DE79'],
  [Attr.BeCrue, '受治疗加成', '0x76DE79'],
  [Attr.SkillHurt, '技能伤害', '0xFF8A5C'],
  [Attr.BeSkillHurt, '技能减伤', '0x79CEFF'],
  [Attr.SkillHurtAdd, '技能增伤', '0xFF8A5C'],
  [Attr.SkillHurtFree, '技能免伤', '0x79CEFF'],
  [Attr.CritHurtFree, '暴伤减免', '0x79CEFF'],
  [Attr.FreeHurtRate2, '额外减伤', '0x79CEFF'],
  [Attr.BuffControl, '控制加成', '0xF686ED'],
  [Attr.Tenacity, '韧性', '0xF686ED'],
  [Attr.HurtRate2, '额外增伤', '0xFF8A5C'],
  [Attr.FinalHurtAdd, '最终增伤', '0xFF8A5C'],
  [Attr.FinalFreeHurt, '最终减伤', '0x79CEFF'],
  [Attr.AngerSkillHurt, '怒气技能伤害', '0xFF6E6E'],
];

/** Names are source texts. An attribute of the whole team looks like the attribute itself. */
export const ATTR_CONFIG: Record<number, AttrConfig> = {};
for (const [type, name, color] of attributes) {
  // The type's number is part of both file names, so renumbering the enum asks for other pictures.
  const icon = common(`attr/common_icon_attr_${type}`);
  const config = { name, icon, magical_icon: common(`attr/common_icon_magical_${type}`), color };
  // Both keys share one object: a change made through `Attr.Atk` also shows under `TEAM_ATTR +
  // Attr.Atk`.
  ATTR_CONFIG[type] = ATTR_CONFIG[TEAM_ATTR + type] = config;
}
