import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

export class BattleFormationUtil {
  /** The main formation is always open, each saved team has a lock of its own. */
  static isTeamUnlock(teamId: number, showTip = false): boolean {
    return teamId === 0 || UnlockMgr.Ins.checkPass(Module.BattleFormation + teamId, showTip).allow;
  }
}
