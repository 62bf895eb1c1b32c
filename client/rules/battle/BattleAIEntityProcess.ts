import { BattleResTypes } from '#client/proxy/proto/BattleDefProto';
import { EAttrType_Battle_Enum, EBattleSide_Battle_Enum, ESkillActionType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { roundUp } from '#client/rules/battle/arithmetic';
import { BattleAIDoingSkillInfo } from '#client/rules/battle/BattleAIDoingSkillInfo';
import { BattleAIReportHelper, CURE, MISS } from '#client/rules/battle/BattleAIReportHelper';
import type { BattleAISkillData, BattleAISkillEffectData, BuffOfEffect } from '#client/rules/battle/BattleAISkillData';
import { BattleAITargetFilterMgr, type SkillExtra } from '#client/rules/battle/BattleAITargetFilterMgr';
import { BattleAITriggerMgr } from '#client/rules/battle/BattleAITriggerMgr';
import { BattleAIUtils } from '#client/rules/battle/BattleAIUtils';
import type { BattleAIWorldData } from '#client/rules/battle/BattleAIWorldData';
import { BattleAIEntityStatus } from '#client/rules/battle/BattleClientDef';
import type { BattleResVo } from '#client/rules/battle/BattleResVo';
import { doBuffLstOnRoundEnd, doBuffLstOnRoundStart, endSpentBuffs, setBuff } from '#client/rules/battle/buffs';
import { fallIfBeaten } from '#client/rules/battle/fall';
import type { Fighter } from '#client/rules/battle/Fighter';
import { heal, takeLife } from '#client/rules/battle/life';
import { Moment } from '#client/rules/battle/Moment';

const { SockBlood, AntiInjury, BuffControl, FreeControl, Tenacity } = EAttrType_Battle_Enum;

/** What happens to the combatants: when a round starts, by skills, after an action. */
export class BattleAIEntityProcess {
  static procressOnRoundStart(world: BattleAIWorldData): void {
    for (const fighter of world.doList) {
      fighter.status = BattleAIEntityStatus.NORMAL;
      doBuffLstOnRoundStart(fighter);
    }
  }

  static procressOnEntityEnd(fighter: Fighter): void {
    doBuffLstOnRoundEnd(fighter);
  }

  /** Whoever falls in the middle of a skill, by thorns for instance, doesn't finish it. Last words are said after a fall. */
  static useSkill(actor: Fighter, skill: BattleAISkillData, extra?: SkillExtra): void {
    const { standing } = actor;
    for (let time = 0; time < skill.times; time++) {
      for (const effect of skill.effectLst) {
        if (actor.standing !== standing) return;
        this.doSkillEffect2OnPreparation(actor, effect, actor.world, extra);
      }
    }
  }

  /** Finds the targets of an effect and does to each what it does. */
  static doSkillEffect2OnPreparation(
    actor: Fighter,
    effect: BattleAISkillEffectData,
    world: BattleAIWorldData,
    extra?: SkillExtra,
  ): void {
    for (const target of BattleAITargetFilterMgr.findTargets(actor, effect, extra)) {
      if (!target.alive) continue;
      const step = BattleAIReportHelper.newRes(target, actor, effect);
      const atOnce = BattleAIReportHelper.realyTimeReport;
      BattleAIReportHelper.realyTimeReport = false;
      const resId = BattleAIReportHelper.postRes(step, world);
      BattleAIReportHelper.realyTimeReport = atOnce;
      if (world.agency) waitForPlaying(world, actor, effect, resId);
      settle(actor, target, effect, step.value, step.status);
    }
  }

  /** The skills that others have set off, in the order in which that happened. */
  static doTriggeredSkills(world: BattleAIWorldData): void {
    if (!world.triggerSkillRes.length) return;
    // They may set off others, which come behind them.
    for (const event of world.triggerSkillRes) {
      const { skill, actor } = event;
      if (actor.alive || skill.moment === Moment.Fallen) this.useSkill(actor, skill, event);
    }
    world.triggerSkillRes = [];
  }

  /** What a tap's result leads to. */
  static tiggerCmdSkillEffect(world: BattleAIWorldData, result: BattleResVo): void {
    const { sourceId, entityId, skillId, effectId, value, status } = result;
    const actor = world.entites.getValue(sourceId)!;
    const effect = actor.skillLst.find((skill) => skill.id === skillId)!.effectLst.find(({ id }) => id === effectId)!;
    settle(actor, world.entites.getValue(entityId)!, effect, value, status);
  }
}

/** After the result itself: broken shields, buffs, drained and reflected life, a fall. */
function settle(actor: Fighter, target: Fighter, effect: BattleAISkillEffectData, value: number, status: number): void {
  endSpentBuffs(target);
  if (status & MISS) return;
  for (const buff of effect.buffs) if (target.alive && takesHold(actor, target, buff)) setBuff(target, actor, buff, effect);
  // After the buffs: a skill that waits for a frozen target finds the one that this blow has frozen.
  if (value > 0 && !(status & CURE)) {
    BattleAITriggerMgr.fire(Moment.Hit, actor, target, value);
    BattleAITriggerMgr.fire(Moment.Struck, target, actor, value);
    answer(actor, target, effect, value);
  }
  fallIfBeaten(target, actor);
  fallIfBeaten(actor, target);
}

function takesHold(actor: Fighter, target: Fighter, { kind, chance }: BuffOfEffect): boolean {
  if (!kind.harmful) return actor.world.happens(chance);
  const held = kind.status ? actor.getAttr(BuffControl) - target.getAttr(FreeControl) : 0;
  return actor.world.happens(chance + held - target.getAttr(Tenacity));
}

function answer(actor: Fighter, target: Fighter, effect: BattleAISkillEffectData, lost: number): void {
  const drained = actor.isHero && actor.alive ? lost * actor.getAttr(SockBlood) : 0;
  if (drained > 0) tell(actor, actor, effect, heal(actor, actor, drained), CURE);
  const reflected = actor.isHero ? roundUp(lost * target.getAttr(AntiInjury)) : 0;
  if (reflected > 0) tell(actor, target, effect, takeLife(actor, target, reflected), 0);
  if (target.buffs.length) { for (const buff of [...target.buffs]) buff.kind.struck?.(buff, actor, lost); }
  endSpentBuffs(target);
  endSpentBuffs(actor);
}

function tell(target: Fighter, source: Fighter, effect: BattleAISkillEffectData, value: number, status: number): void {
  const step = BattleAIReportHelper.newStep(BattleResTypes.Answer, target, source, effect, value, status);
  BattleAIReportHelper.postRes(step, target.world);
}

function waitForPlaying(world: BattleAIWorldData, actor: Fighter, { skill }: BattleAISkillEffectData, resId: number): void {
  const key = BattleAIUtils.getSkillDoingKey(actor.entityId, skill.id);
  const doing = world.waitSkills.getValue(key) ?? new BattleAIDoingSkillInfo();
  world.waitSkills.setValue(key, doing);
  doing.timeout = new BattleAIDoingSkillInfo().timeout;
  doing.resIDs.push(resId);
  doing.quick = skill.action === ESkillActionType_Battle_Enum.Normal && bothAttack(world.doList);
}

function bothAttack([first, second]: readonly Fighter[]): boolean {
  const attacks = (fighter: Fighter | undefined): boolean => fighter?.camp === EBattleSide_Battle_Enum.EBattleSideAttack;
  return attacks(first) && attacks(second);
}
