import { ServerBossModule } from '#client/module/boss/ServerBossModule';
import { TrialBossModule } from '#client/module/boss/TrialBossModule';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

const TRIAL: readonly number[] = [Module.TrialBoss, EBattleType_Battle_Enum.EBattleTypeTrialBoss];

/** Whose screen it is, by its module or by the type of its battle: the screens serve both bosses. */
export const bossModuleOf = (
  which: Module | EBattleType_Battle_Enum,
): TrialBossModule | ServerBossModule => (TRIAL.includes(which) ? TrialBossModule.Ins : ServerBossModule.Ins);
