/*
 * Builds the fifty stages of the canyon, its level table, its achievements and the pool of gifts
 * to draw from. The client's rules decide which stages have a boss and how many stages lead to
 * one, and the tables here follow them for enemies, rounds and rewards.
 */
import { CanyonAchievementLO } from '#client/config/lo/CanyonAchievementLO';
import { CanyonBuffPoolLO } from '#client/config/lo/CanyonBuffPoolLO';
import { CanyonLevelLO } from '#client/config/lo/CanyonLevelLO';
import { CanyonLO } from '#client/config/lo/CanyonLO';
import { isBossStage, STAGES_OF_A_BOSS } from '#client/rules/canyon';
import { ITEM } from '#content/tables/items/codes';
import { habitatAt, lineup } from '#content/tables/modes/lineup';
import { giftSkillCode } from '#content/tables/skills/codes';
import { GIFTS } from '#content/tables/skills/gifts';
import { diamonds, item, steps } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

/**
 * Must divide evenly by `STAGES_OF_A_BOSS`, as the quotient is the number of achievements.
 */
const STAGES = 50;
/** Enemies begin below those who are a match for the player, and end above them; in hundredths. */
const STRENGTH = { first: 66, step: 1.2 };
/**
 * Stage 1 gives 66; stage 50 gives 66 + 58.8, rounded to 125.
 */
const partAt = (stage: number): number => Math.round(STRENGTH.first + STRENGTH.step * (stage - 1));
/** By quality: what is more precious comes less often. */
const WEIGHTS: Record<number, number> = { 3: 30, 4: 20, 5: 8 };

/**
 * Achievements pay two in a row with the same crystal, so five crystals are enough for ten of
 * them. A gift's position in `GIFTS` gives both its row id and its skill code, and its quality
 * needs an entry in `WEIGHTS`, or the weight is undefined.
 */
export const canyonTables = [
  rowsOf(CanyonLO, steps(STAGES).map((id) => {
    // Stages that lead to the same boss stay in one habitat; the next group moves on by three.
    const habitat = habitatAt(Math.floor((id - 1) / STAGES_OF_A_BOSS) * 3);
    const isBoss = isBossStage(id);
    // Creeps and both rewards are stored as JSON text, and an ordinary stage stores an empty list.
    // The awakening item rises by 4 every five stages, so a boss at stage 50 pays 40.
    return {
      id,
      creeps: JSON.stringify(lineup(habitat, partAt(id), isBoss)),
      battleRound: isBoss ? 20 : 15,
      // A stage's part of a day's diamonds is less than one.
      rewards: JSON.stringify(isBoss ? [diamonds(3)] : []),
      fixedRewards: JSON.stringify(isBoss ? [item(ITEM.awakening, 4 * Math.ceil(id / 5))] : []),
      positionType: 1,
      avatar: `bust_creep_${isBoss ? habitat.boss.code : habitat.creeps[0].code}`,
    };
  })),
  rowsOf(CanyonLevelLO, steps(30).map((level) => ({ level: level * 10, section: level * 10 - 5 }))),
  rowsOf(CanyonAchievementLO, steps(STAGES / STAGES_OF_A_BOSS).map((id) => ({
    id, stage: id * STAGES_OF_A_BOSS, rewards: [item(ITEM.gashaponTicket, 1), item(ITEM.awakening, 6 * id), item(ITEM.crystals[Math.floor((id - 1) / 2)]!, 3)],
  }))),
  rowsOf(CanyonBuffPoolLO, GIFTS.map(({ bearers, quality }, index) => ({
    id: index + 1, skill: giftSkillCode(index + 1), bearers, color: quality, weight: WEIGHTS[quality]!,
  }))),
];
