/*
 * Asks for one boss fight per call, as long as free bouts remain and a team is set up. The trial
 * boss goes first; the server boss follows only when the first is locked, used up or refused.
 */
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { ChallengeServerBoss_ServerBoss_C2S } from '#client/proxy/proto/ServerBossProto';
import { ChallengeTrialBoss_TrialBoss_C2S } from '#client/proxy/proto/TrialBossProto';
import { isUnlocked } from '#host/game/unlocks';
import { kingBouts } from '#host/module/boss/ServerBoss';
import { invaderBouts } from '#host/module/boss/TrialBoss';
import { formationHeroes } from '#host/module/hero/heroes';
import type { Habit } from '#tools/week/Habit';

/** Hits the invader of the day and the king as often as it costs nothing, with the team that he has. */
export const fightBosses: Habit = {
  name: 'bosses',
  act(guest) {
    const { player } = guest;
    // Both counts are read together inside `change`, before anything is asked.
    const { invader, king } = player.game.change(() => ({ invader: invaderBouts.told(player).times, king: kingBouts.told(player).times }));
    // Without heroes in the formation neither boss is asked for.
    if (!formationHeroes(player).length) return false;
    return (isUnlocked(player, Module.TrialBoss) && invader > 0 && guest.ask(new ChallengeTrialBoss_TrialBoss_C2S()))
      || (isUnlocked(player, Module.ServerBoss) && king > 0 && guest.ask(new ChallengeServerBoss_ServerBoss_C2S()));
  },
};
