/*
 * Leads a player through guild life one step at a time. Somebody without a guild can only apply
 * for one; a member devotes first, then collects the rewards for daily activity, and only after
 * that come war, boss and skills, whichever is unlocked and has something to do. The helpers fetch
 * their own view with guest.look and answer false when there is nothing to ask for, which passes
 * the turn to the next one. learn depends on the membership check made before it.
 */
import { ConstLO } from '#client/config/ConstLO';
import { GuildDailyActNumRewardLO } from '#client/config/lo/GuildDailyActNumRewardLO';
import { GuildSkillLO } from '#client/config/lo/GuildSkillLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import {
  EGuildOperationType_Guild_Enum as Operation,
  GetDailyActNumReward_Guild_C2S,
  GetGuildList_Guild_C2S,
  type GetGuildListR_Guild_S2C,
  GetPlayerGuild_Guild_C2S,
  type GetPlayerGuildR_Guild_S2C,
  GuildDevote_Guild_C2S,
  GuildOperation_Guild_C2S,
  GuildWarStatus_Guild_Enum,
} from '#client/proxy/proto/GuildProto';
import { GetGuildSkillInfo_GuildSkill_C2S, type GetGuildSkillInfoR_GuildSkill_S2C, LearnGuildSkill_GuildSkill_C2S } from '#client/proxy/proto/GuildSkillProto';
import {
  ChallengeGuildTranscript_GuildTranscript_C2S,
  GetGuildTranscriptInfo_GuildTranscript_C2S,
  type GetGuildTranscriptInfoR_GuildTranscript_S2C,
} from '#client/proxy/proto/GuildTranscriptProto';
import { Enroll_GuildWar_C2S, GetGuildWarInfo_GuildWar_C2S, type GetGuildWarInfoR_GuildWar_S2C } from '#client/proxy/proto/GuildWarProto';
import { learningCosts } from '#client/rules/guildSkill';
import { phaseAt } from '#client/rules/guildWar';
import { isUnlocked } from '#host/game/unlocks';
import { guildOf, standingOf } from '#host/module/guild/guilds';
import { formationHeroes } from '#host/module/hero/heroes';
import type { Guest } from '#tools/week/Guest';
import type { Habit } from '#tools/week/Habit';

/** Joins the strongest guild that has room, signs in, goes to war, pulls at the boss, and learns what helps the team. */
export const liveInGuild: Habit = {
  name: 'guild',
  act(guest) {
    const { player } = guest;
    if (!isUnlocked(player, Module.Guild)) return false;
    const { playerGuild, actNum } = guest.look<GetPlayerGuildR_Guild_S2C>(new GetPlayerGuild_Guild_C2S());
    // While an application is pending he does not send another. Either way the call ends here, so
    // nothing below runs without a guild.
    if (!guildOf(player)) return !standingOf(player).applied.length && apply(guest);
    if (!playerGuild.hasDevoted) return guest.ask(new GuildDevote_Guild_C2S());
    // Finds the first step that is reached and not yet collected: with an activity of 50, steps at
    // 20 and 40, and 20 already taken, it is 40.
    const step = GuildDailyActNumRewardLO.store.find(({ num }) => num <= actNum && !playerGuild.actNumTargeted.includes(num));
    if (step) return guest.ask(new GetDailyActNumReward_Guild_C2S({ num: step.num }));
    return (isUnlocked(player, Module.GuildWar) && goToWar(guest))
      || (isUnlocked(player, Module.GuildTranscript) && pullAtBoss(guest))
      || (isUnlocked(player, Module.GuildSkill) && learn(guest));
  },
};

function apply(guest: Guest): boolean {
  const { guilds } = guest.look<GetGuildListR_Guild_S2C>(new GetGuildList_Guild_C2S());
  // Nothing is sorted here: the order of the list decides, and the first guild whose required
  // fightCap he meets is taken.
  const [best] = guilds.filter(({ requireInfo }) => requireInfo.requireFightCap <= guest.player.state.fightCap);
  return best !== undefined && guest.ask(new GuildOperation_Guild_C2S({ id: best.id, operationType: Operation.Join }));
}

/**
 * Enrolling is possible once, in the Adjust phase; without a self entry in the answer he stays
 * out.
 */
function goToWar(guest: Guest): boolean {
  const { season, self } = guest.look<GetGuildWarInfoR_GuildWar_S2C>(new GetGuildWarInfo_GuildWar_C2S());
  return self !== undefined && !self.selfEnrolled && phaseAt(season, guest.player.game.clock.now).status === GuildWarStatus_Guild_Enum.Adjust
    && guest.ask(new Enroll_GuildWar_C2S());
}

function pullAtBoss(guest: Guest): boolean {
  const { info: { num, killedId } } = guest.look<GetGuildTranscriptInfoR_GuildTranscript_S2C>(new GetGuildTranscriptInfo_GuildTranscript_C2S());
  // The next boss is the one after the last killed: killedId 4 leads to id 5.
  return num < ConstLO.number('GuildTranscriptTimes') && guest.ask(new ChallengeGuildTranscript_GuildTranscript_C2S({ id: killedId + 1 }));
}

/** The cheapest skill of somebody's profession. */
function learn(guest: Guest): boolean {
  const { skills } = guest.look<GetGuildSkillInfoR_GuildSkill_S2C>(new GetGuildSkillInfo_GuildSkill_C2S());
  const professions = formationHeroes(guest.player).map(({ code }) => HeroLO.get(code)!.profession);
  // The guild can be taken for granted because liveInGuild returns earlier for anybody without
  // one.
  const { level: guildLevel } = guest.look<GetPlayerGuildR_Guild_S2C>(new GetPlayerGuild_Guild_C2S()).guild!;
  // A skill that is not in the list counts as level 0, so its row for level 1 is the next to
  // learn.
  const known = (professionType: number, type: number): number =>
    skills.find((skill) => skill.professionType === professionType && skill.type === type)?.level ?? 0;
  // Of each skill only the row directly above the known level qualifies: at level 3 that is row 4,
  // provided the guild's level allows it.
  const next = GuildSkillLO.store.getValues().filter((row) =>
    professions.includes(row.professionType) && row.guildLevel <= guildLevel
    && row.level === known(row.professionType, row.type) + 1
  );
  // The row names the level to reach, while learningCosts is given the level to start from: row 4
  // becomes level 3 plus one step. The amount in the first cost decides what is cheapest.
  const [cheapest] = next.map(({ professionType, type, level }) => ({ professionType, type, level: level - 1 }))
    .sort((a, b) => learningCosts(a, 1)[0]![2] - learningCosts(b, 1)[0]![2]);
  // If the cheapest is too dear, he learns nothing and waits.
  return cheapest !== undefined && guest.affords(learningCosts(cheapest, 1))
    && guest.ask(new LearnGuildSkill_GuildSkill_C2S({ professionType: cheapest.professionType, type: cheapest.type, levels: 1 }));
}
