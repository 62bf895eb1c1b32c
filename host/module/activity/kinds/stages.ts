/*
 * Lets a player fight a row of bosses. `data.passed` is both the number beaten and the index of
 * the next one. `operate` sets his team against that boss, fights the battle out, shows it, and
 * moves on only after a win.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EBattleResult_Battle_Enum, EBattleSide_Battle_Enum as Side, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { BattleVo } from '#client/rules/battle/BattleVo';
import { battleTeam } from '#client/rules/battle/team';
import { ErrorCode } from '#client/rules/ErrorCode';
import { against, stageBoss, STAGE_ROUNDS, type StageData } from '#client/rules/stages';
import { moduleOfActivity } from '#client/rules/unlock';
import { demand } from '#host/game/Refusal';
import { activityKind } from '#host/module/activity/ActivityKind';
import { fightOut, ownSide, showBattle } from '#host/module/battle/battles';
import { teamFor } from '#host/module/battleFormation/BattleFormation';

/** Bosses one after the other, each with a trick that asks for another team. */
export const stages = activityKind({
  codes: [Activity.LanternExtremeBattle, 9027],
  // Takes off any `readonly` that `StageData` carries, because `operate` counts `passed` up.
  fresh: (): { -readonly [K in keyof StageData]: StageData[K] } => ({ passed: 0 }),
  operate({ player, code, config, data }) {
    const stage = config.t_stage[data.passed];
    // With three stages, a `passed` of 3 finds no row, and there is nothing left to fight.
    demand(stage, ErrorCode.LimitReached);
    const mode = moduleOfActivity(code) as MODULE_Common_Enum;
    const team = Object.values(teamFor(player, mode));
    // Has to come before the battle is built, since the boss is made from this team as well as
    // from the stage.
    demand(team.length, ErrorCode.NotNow);
    const battle = Object.assign(new BattleVo(), { battleType: EBattleType_Battle_Enum.EBattleTypeActivity, maxRound: STAGE_ROUNDS });
    battle.teams.add(ownSide(player, mode, Side.EBattleSideAttack, [], (hero) => against(stage, hero)))
      .add(battleTeam(Side.EBattleSideDefence, { 1: stageBoss(stage, team) }));
    // The fight must be over before `result` is read, and showing it before the return below lets
    // him see lost battles too.
    fightOut(player, battle);
    showBattle(player, battle);
    // A battle that isn't won brings nothing and leaves `passed` alone, so the same boss waits
    // again.
    if (battle.result !== EBattleResult_Battle_Enum.EBattleResultWin) return {};
    data.passed++;
    return { rewards: stage.rewards };
  },
});
