import { GuildTranscriptLO } from '#client/config/lo/GuildTranscriptLO';
import { GuildTranscriptRankingLO } from '#client/config/lo/GuildTranscriptRankingLO';
import { ServerBossBossLO } from '#client/config/lo/ServerBossBossLO';
import { ServerBossTargetLO } from '#client/config/lo/ServerBossTargetLO';
import { TrialBossBossLO } from '#client/config/lo/TrialBossBossLO';
import { TrialBossTargetLO } from '#client/config/lo/TrialBossTargetLO';
import type { RewardTriple } from '#client/config/RewardList';
import type { Habitat } from '#content/tables/creeps/roster';
import { INCOME } from '#content/tables/curves';
import { goldBags } from '#content/tables/income';
import { ITEM } from '#content/tables/items/codes';
import { bossAlone, creepColumns, habitatAt } from '#content/tables/modes/lineup';
import { diamonds, fishMoney, gold, item, steps } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

const WEEKDAYS = steps(7);
const GUILD_BOSSES = steps(30);
const RANKS = [[1, 1], [2, 2], [3, 3], [4, 10], [11, 30]] as const;

/** A boss for whoever likes to hit hard: all are equally strong, so that their ranks compare something. */
const LEVEL = 100;

function stage(habitat: Habitat, ground: string) {
  return {
    ...creepColumns([]),
    // There his feet are on the street, and his head is above the roofs.
    creep2: JSON.stringify([habitat.boss.code, LEVEL]),
    positionType: 1,
    bossAvatar: `bust_creep_${habitat.boss.code}`,
    ext_background: ground,
    battle_background: ground,
  };
}

/** They wear crowns, or would like to: the snake queen, the wind king, the man with the cape, the dragon of the night. */
const KINGS = [5, 15, 18, 19].map((habitat) => habitatAt(habitat));

/**
 * What a fight has to do for each parcel, in units of 10,000. Anybody who gets in passes the first ones, a team of two weeks
 * the sixth; the last are for those who stay.
 */
const HURTS = [1, 2, 4, 6, 8, 11, 40, 120, 300, 800];

const targets = (boss: number, parcels: readonly RewardTriple[]) => HURTS.map((hurt, index) => ({
  id: boss * 100 + index + 1, boss, hurt: hurt * 10_000, rewards: [parcels[index]!],
}));

const [[, TRIAL_DIAMONDS], [, KING_DIAMONDS]] = [INCOME.trialBoss, INCOME.serverBoss];
/** What is always short, the better the harder one hits. */
const INVADER = [
  item(ITEM.summonerSection, 5), diamonds(Math.ceil(TRIAL_DIAMONDS * 0.3)), item(ITEM.toyToken, 1), item(ITEM.summonerSection, 10), ...goldBags(1),
  diamonds(Math.ceil(TRIAL_DIAMONDS * 0.3)), item(ITEM.gashaponTicket, 1), item(ITEM.toyToken, 2), diamonds(Math.ceil(TRIAL_DIAMONDS * 0.4)), item(ITEM.seniorToyToken, 1),
];
/** A part of it comes with the fall of the king. */
const KING = [
  fishMoney(60), item(ITEM.toyLevel, 20), diamonds(Math.ceil(KING_DIAMONDS * 0.2)), item(ITEM.summonerSection, 8), fishMoney(120),
  item(ITEM.toyLevel, 40), diamonds(Math.ceil(KING_DIAMONDS * 0.2)), item(ITEM.summonerSection, 16), item(ITEM.gashaponTicket, 2), item(ITEM.seniorGashaponTicket, 1),
];

export const bossTables = [
  rowsOf(TrialBossBossLO, WEEKDAYS.map((day) => ({ code: day, weekNum: day, ...stage(habitatAt(day), 'bg_siege') }))),
  rowsOf(TrialBossTargetLO, WEEKDAYS.flatMap((day) => targets(day, INVADER))),
  rowsOf(ServerBossBossLO, KINGS.map((habitat, index) => ({ code: index + 1, ...stage(habitat, 'bg_throne') }))),
  rowsOf(ServerBossTargetLO, KINGS.flatMap((_, index) => targets(index + 1, KING))),
  rowsOf(GuildTranscriptLO, GUILD_BOSSES.map((id) => {
    const habitat = habitatAt(id - 1);
    return {
      id,
      name: habitat.boss.name,
      ...creepColumns(bossAlone(habitat, 20 + id * 10)),
      challengeRewards: [gold(10000 + 4000 * id), item(ITEM.summonerSection, 2 + Math.floor(id / 5))],
      killRewards: [diamonds(5), ...goldBags(2), item(ITEM.summonerLevel, 10 + 2 * id)],
    };
  })),
  rowsOf(GuildTranscriptRankingLO, GUILD_BOSSES.flatMap((boss) => RANKS.map(([rankUpper, rankLower], place) => ({
    id: boss * 10 + place + 1,
    sectionId: boss,
    rankUpper,
    rankLower,
    rewards: [diamonds(12 - place * 2), item(ITEM.summonerSection, 10 - place * 2)],
  })))),
];
