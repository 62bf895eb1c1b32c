/*
 * Goes through the ladder events that are unlocked and challenges the next boss of the first one
 * where he dares to. A ladder without a run, or with all stages passed, is skipped, and the next
 * one gets its turn if a challenge answers false.
 */
import { DoCommonOperation_Activity_C2S, EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { StageConfig, StageData } from '#client/rules/stages';
import { moduleOfActivity } from '#client/rules/unlock';
import { isUnlocked } from '#host/game/unlocks';
import { runOf } from '#host/module/activity/runs';
import type { Habit } from '#tools/week/Habit';

const LADDERS = [Activity.LanternExtremeBattle, 9027];

/** Fights the bosses of an event with the team of his campaign; which of them it can beat is luck. */
export const climbLadders: Habit = {
  name: 'ladders',
  act(guest) {
    const { player } = guest;
    return LADDERS.filter((code) => isUnlocked(player, moduleOfActivity(code))).some((code) => {
      const run = player.game.change(() => runOf(player, code));
      if (!run) return false;
      const { passed } = run.data as StageData;
      // The number passed is part of the name, so after a win the next boss is a new place to
      // dare.
      const place = `ladder ${code} ${passed}`;
      return passed < (run.config as StageConfig).t_stage.length && guest.dares(place) &&
        guest.challenge(place, new DoCommonOperation_Activity_C2S({ code, jsonArgs: '{}' }));
    });
  },
};
