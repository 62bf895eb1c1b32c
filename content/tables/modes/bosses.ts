/*
 * Fills the tables of three kinds of boss fights: one boss for each weekday, four server bosses
 * and thirty guild bosses. Weekday and server bosses share `stage` for the fight and `targets` for
 * the damage rewards, and differ in habitat and level. Guild bosses take their columns straight
 * from `bossAlone` and pay for a challenge, for the kill and by rank.
 */
import { GuildTranscriptLO } from '#client/config/lo/GuildTranscriptLO';
import { GuildTranscriptRankingLO } from '#client/config/lo/GuildTranscriptRankingLO';
import { ServerBossBossLO } from '#client/config/lo/ServerBossBossLO';
import { ServerBossTargetLO } from '#client/config/lo/ServerBossTargetLO';
import { TrialBossBossLO } from '#client/config/lo/TrialBossBossLO';
import { TrialBossTargetLO } from '#client/config/lo/TrialBossTargetLO';
import type { Habitat } from '#content/tables/creeps/roster';
import { ITEM } from '#content/tables/items/codes';
import { bossAlone, creepColumns, habitatAt } from '#content/tables/modes/lineup';
import { diamonds, gold, item, steps } from '#content/tables/values';
import { rowsOf } from '#tools/content/rows';

const WEEKDAYS = steps(7);
const SERVER_BOSSES = steps(4);
/**
 * Counted from 1, as the number is a factor in damage and rewards: the first asks for 15,000
 * damage, the tenth for 295,245,000.
 */
const TARGETS = steps(10);
const GUILD_BOSSES = steps(30);
/**
 * First and last rank of each bracket, both included. Brackets must follow each other without a
 * gap. Their position sets the reward, which falls by 20 diamonds a step from 100 to 20; a sixth
 * bracket would come to 0.
 */
const RANKS = [[1, 1], [2, 2], [3, 3], [4, 10], [11, 30]] as const;

/** A boss for whoever likes to hit hard: he holds out far longer than a battle lasts. */
function stage(habitat: Habitat, level: number) {
  // The boss stands alone in `creep1`; the other five columns become empty strings.
  return {
    ...creepColumns(bossAlone(habitat, level)),
    positionType: 1,
    bossAvatar: `bust_creep_${habitat.boss.code}`,
    ext_background: 'bg_arena',
    battle_background: 'bg_arena',
  };
}

/** Each target takes three times the damage of the one before. */
const targets = (boss: number) => TARGETS.map((target) => ({
  id: boss * 100 + target,
  boss,
  hurt: 5000 * 3 ** target,
  rewards: [diamonds(10 * target), gold(20000 * target), item(ITEM.toyLevel, 5 * target)],
}));

/**
 * Row ids join the boss and a running number: target 3 of boss 2 is 203, the fourth bracket of
 * guild boss 12 is 124. More than ten brackets would run into the ids of the next boss. Server
 * bosses step through the habitats by four, from 7 to 19.
 */
export const bossTables = [
  rowsOf(TrialBossBossLO, WEEKDAYS.map((day) => ({ code: day, weekNum: day, ...stage(habitatAt(day + 1), 200) }))),
  rowsOf(TrialBossTargetLO, WEEKDAYS.flatMap(targets)),
  rowsOf(ServerBossBossLO, SERVER_BOSSES.map((code) => ({ code, ...stage(habitatAt(code * 4 + 3), 300) }))),
  rowsOf(ServerBossTargetLO, SERVER_BOSSES.flatMap(targets)),
  rowsOf(GuildTranscriptLO, GUILD_BOSSES.map((id) => {
    // Ids begin at 1 and habitats at 0. With fewer than thirty habitats the bosses come round
    // again, at a higher level.
    const habitat = habitatAt(id - 1);
    // Level and pay rise with the id: boss 1 has level 30, boss 30 has level 320. The section item
    // grows by one every fifth boss, from 2 to 8.
    return {
      id,
      name: habitat.boss.name,
      ...creepColumns(bossAlone(habitat, 20 + id * 10)),
      challengeRewards: [gold(10000 + 4000 * id), item(ITEM.summonerSection, 2 + Math.floor(id / 5))],
      killRewards: [diamonds(50), item(ITEM.magicalChip, 2 + Math.floor(id / 5))],
    };
  })),
  rowsOf(GuildTranscriptRankingLO, GUILD_BOSSES.flatMap((boss) => RANKS.map(([rankUpper, rankLower], place) => ({
    id: boss * 10 + place + 1,
    sectionId: boss,
    rankUpper,
    rankLower,
    rewards: [diamonds(100 - place * 20), item(ITEM.summonerSection, 10 - place * 2)],
  })))),
];
