/*
 * Builds three ruins with twelve stages each, open on fixed weekdays. What a stage pays is
 * measured against idling: `PART` says how many hours of it one challenge is worth, and the reward
 * functions turn that into gold, badges or experience at the stage's level. The chapter table
 * lists its stages by `stageCode`, and the stage table uses the same function for its rows, which
 * keeps the two linked.
 */
import { DailyFortressChapterLO } from '#client/config/lo/DailyFortressChapterLO';
import { DailyFortressStageLO } from '#client/config/lo/DailyFortressStageLO';
import type { RewardTriple } from '#client/config/RewardList';
import { FORTRESS } from '#client/rules/dailyFortress';
import { at, CAMPAIGN, INCOME, TENANTS_POWER } from '#content/tables/curves';
import type { Habitat } from '#content/tables/creeps/roster';
import { idling } from '#content/tables/income';
import { ITEM } from '#content/tables/items/codes';
import { creepColumns, habitatAt, lineup } from '#content/tables/modes/lineup';
import { diamonds, gold, item, steps } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

/**
 * `reward` takes the enemy level, from 25 to 300, and not the number of the stage.
 */
type Ruin = { name: string; weekdays: number[]; habitat: Habitat; reward: (level: number) => RewardTriple[] };

/**
 * With 4 hours and 2 challenges a day, for example, `PART` would be 6 hours of a single thing.
 */
const [HOURS, DIAMONDS] = INCOME.fortress;
/** A challenge brings its part of a day's share, but only of one thing: three times as much of it, or less where plans lie, too. */
const PART = (HOURS / FORTRESS.times) * 3;
/**
 * Rounded up, so that a low level still gets a whole badge.
 */
const badges = (level: number): RewardTriple => item(ITEM.heroSection, Math.ceil(at(CAMPAIGN.idleBadges, level) * PART));
/**
 * Relies on experience being the last reward that `idling` lists; another entry behind it would be
 * paid out instead.
 */
const experience = (level: number): RewardTriple => idling(level, PART).at(-1)!;

/** What a ruin gives is the reason to wait for its day; on Sunday all of them are open. */
const RUINS: Ruin[] = [
  { name: '石像陵', weekdays: [1, 3, 5, 7], habitat: habitatAt(13), reward: (level) => [gold(Math.ceil((at(CAMPAIGN.idleGold, level) * PART * 2) / 3)), item(ITEM.equipSection, 9 + Math.floor(level / 7))] },
  { name: '沉船湾', weekdays: [2, 4, 7], habitat: habitatAt(7), reward: (level) => [badges(level), item(ITEM.toyLevel, 2 + Math.floor(level / 25))] },
  { name: '化石谷', weekdays: [3, 6, 7], habitat: habitatAt(14), reward: (level) => [experience(level), item(ITEM.summonerLevel, 3 + Math.floor(level / 20))] },
];
const STAGES = steps(12);
/**
 * One for each stage, put before the leader's name; further stages need further entries.
 */
const DEPTHS = ['打盹的', '揉眼睛的', '起床气的', '没吃早饭的', '挖到宝的', '不讲理的', '越挖越深的', '住了千年的', '惊醒的', '发怒的', '远古的', '地底的'];
/**
 * The first ruin has 101 to 112, the second 201 to 212.
 */
const stageCode = (index: number, stage: number): number => (index + 1) * 100 + stage;

/**
 * Diamonds are split over the day's challenges and rounded up, so a day may pay slightly more than
 * `DIAMONDS`: 10 over 3 challenges makes 4 each, 12 in all.
 */
export const fortressTables = [
  rowsOf(DailyFortressChapterLO, RUINS.map(({ name, weekdays, habitat }, index) => ({
    id: index + 1, name, weekNumL: weekdays, race: habitat.boss.race, stages: STAGES.map((stage) => stageCode(index, stage)), background: 'bg_valley',
  }))),
  rowsOf(DailyFortressStageLO, RUINS.flatMap(({ habitat, reward }, index) => STAGES.map((stage) => {
    const level = stage * 25;
    // Stages 3, 6, 9 and 12 end a group of three; the two before them are led by the first and the
    // second creep.
    const withBoss = stage % 3 === 0;
    // Gives the stage its icon and name. The index stays at 0 or 1, because the third stage of a
    // group takes the boss.
    const leader = withBoss ? habitat.boss : habitat.creeps[(stage - 1) % 3]!;
    // `lineup` puts the first creep in front, so the second stage of a group swaps the two;
    // otherwise the icon and name would show somebody else than the leader. `hangUpSystemId`
    // trails the level by 15, from 10 to 285.
    return {
      code: stageCode(index, stage),
      firstReward: JSON.stringify([item(ITEM.gashaponTicket, 1)]),
      commonReward: [...reward(level), diamonds(Math.ceil(DIAMONDS / FORTRESS.times))],
      ...creepColumns(lineup(stage % 3 === 2 ? { ...habitat, creeps: [habitat.creeps[1], habitat.creeps[0]] } : habitat, level, withBoss)),
      positionType: 1,
      typeIcon: `bust_creep_${leader.code}`,
      fightCapacity: at(TENANTS_POWER, level),
      stageName: `${DEPTHS[stage - 1]}${leader.name}`,
      hangUpSystemId: level - 15,
    };
  }))),
];
