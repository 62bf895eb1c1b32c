import { BattleResTypes, type SBattleRes_BattleDef_S2C } from '#client/proxy/proto/BattleDefProto';
import { EEffectStatus_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { BattleAgency } from '#client/rules/battle/BattleAgency';
import type { BattleAIBuffData } from '#client/rules/battle/BattleAIBuffData';
import type { BattleAISkillEffectData } from '#client/rules/battle/BattleAISkillData';
import type { BattleAIWorldData } from '#client/rules/battle/BattleAIWorldData';
import { BattleResVo, type BattleUserCmdResVo } from '#client/rules/battle/BattleResVo';
import type { Fighter } from '#client/rules/battle/Fighter';

export const CURE = 1 << EEffectStatus_Battle_Enum.Cure;
export const MISS = 1 << EEffectStatus_Battle_Enum.Miss;

/** Where a step comes from: an effect of a skill, or nothing. */
export type StepCause = Pick<BattleAISkillEffectData, 'skillID' | 'id'> | null;

/** Turns what happens into steps, and hands them on. */
export class BattleAIReportHelper {
  /** Results go to the screen at once instead of waiting for the end of the action. */
  static realyTimeReport = false;

  /** Does to the target what the effect does. */
  static newRes(target: Fighter, actor: Fighter, effect: BattleAISkillEffectData): SBattleRes_BattleDef_S2C {
    const { value, status } = effect.kind.apply(actor, target, effect);
    return this.newStep(BattleResTypes.Effect, target, actor, effect, value, status);
  }

  /** One literal for all steps: they are made by the thousand, and alike they are cheap. */
  static newStep(
    type: BattleResTypes,
    target: Fighter,
    source: Fighter,
    cause: StepCause,
    value: number,
    status: number,
    buff?: BattleAIBuffData,
  ): SBattleRes_BattleDef_S2C {
    return {
      type,
      entityId: target.entityId,
      sourceId: source.entityId,
      skillId: cause ? cause.skillID : 0,
      effectId: cause ? cause.id : 0,
      value,
      status,
      life: target.life,
      anger: target.anger,
      shield: target.shield,
      buffId: buff?.id,
      buffCode: buff?.row.code,
      rounds: buff?.rounds,
      overlay: buff?.kind.now ? 0 : buff?.overlay,
    };
  }

  /** Gives the result's id. */
  static postRes(step: SBattleRes_BattleDef_S2C, world: BattleAIWorldData): number {
    const resId = record(step, world);
    if (!world.agency) return resId;
    const result = new BattleResVo(step, resId);
    result.battleUUID = world.uuid;
    if (this.realyTimeReport) handOn(result, world.agency);
    else world.waitingRes.push(result);
    return resId;
  }

  /** The results that wait go to the screen, in their order. */
  static postWaitingRes(world: BattleAIWorldData): void {
    const { agency, waitingRes } = world;
    if (!agency || !waitingRes.length) return;
    world.waitingRes = [];
    for (const result of waitingRes) handOn(result, agency);
    agency.executeRes();
  }

  /** A tap's result is played at once; what it leads to follows with the next pass. */
  static postCmdRes(step: SBattleRes_BattleDef_S2C, world: BattleAIWorldData, cmdVo: BattleUserCmdResVo): BattleResVo {
    step.type = BattleResTypes.Cmd;
    const result = new BattleResVo(step, record(step, world));
    result.battleUUID = world.uuid;
    result.cmdVo = cmdVo;
    world.triggerCmdRes.push(result);
    world.agency?.pushBattleCmdRes(result);
    return result;
  }
}

function record(step: SBattleRes_BattleDef_S2C, world: BattleAIWorldData): number {
  world.steps[world.steps.length - 1]!.add(step);
  return world.resCount++;
}

function handOn(result: BattleResVo, agency: BattleAgency): void {
  if (result.skillId) agency.pushBattleRes(result);
  else agency.pushSyncBattleRes(result);
}
