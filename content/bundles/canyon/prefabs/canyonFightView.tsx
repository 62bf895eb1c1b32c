/*
 * Lays out a canyon fight: the shared battle stage holds the hit count, the frontage and a strip
 * for the boss along the top. The strip hangs from its upper edge, so its children use negative y
 * to go down from there.
 */
import { BattleFrontage } from '#parts/battle/BattleFrontage';
import { BattleStage, HitCount } from '#parts/battle/BattleStage';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Caption } from '#parts/Text';

/** Up to the menu of the home screen. */
const MENU = 118;

/**
 * Numbers start at 1, so the icons stand at x 52, 104, 156 and 208 within their group, 6 units
 * apart.
 */
const skill = (number: number) => (
  <node name={`skillItem_0${number}`} width={46} height={46} x={number * 52} SkillItemComponent={{}}>
    <Picture name="skillIcon" width={44} height={44} />
  </node>
);

/**
 * The health text comes after the bar because later siblings are drawn on top; swapped, the bar
 * would cover the number.
 */
const boss = (
  <node width={700} height={104} anchorY={1} Widget={{ top: 112 }} CanyonBattleTrialBossInfo={{}}>
    <Surface piece="panel_dark" width={690} height={96} y={-52} opacity={200} />
    <Picture name="boss_icon" width={110} height={124} x={-282} y={-40} />
    <Caption name="boss_tip_lb" size={26} color="#FFE27A" align="left" x={-216} y={-28} width={220} height={36} />
    <node name="skill_gp" x={-30} y={-30}>{[1, 2, 3, 4].map(skill)}</node>
    <Caption name="RuondLabel" size={21} align="right" x={328} y={-28} width={130} height={32} />
    <Bar name="boss_blood_bar" color="red" width={540} height={24} x={56} y={-70} dark />
    <Caption name="boss_blood_lb" size={20} x={56} y={-69} />
  </node>
);

/** A fight in the canyon. */
export default (
  <BattleStage name="canyonFightView">
    <HitCount />
    <BattleFrontage above={MENU} />
    {boss}
  </BattleStage>
);
