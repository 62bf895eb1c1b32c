/*
 * Measures by simulation whether each boss rewards the right choice of heroes. For each stage the
 * heroes are split by `isFutile`, and each half sends forty random teams of five against the boss.
 * The number of wins must be high for one half and low for the other.
 */
import { HeroLO } from '#client/config/lo/HeroLO';
import { EBattleResult_Battle_Enum as Result, EBattleSide_Battle_Enum as Side } from '#client/proxy/proto/BattleProto';
import { BattleVo } from '#client/rules/battle/BattleVo';
import { fight } from '#client/rules/battle/fight';
import { heroAt } from '#client/rules/battle/lineup';
import { battleTeam } from '#client/rules/battle/team';
import { chosen, seeded } from '#client/rules/random';
import { against, isFutile, stageBoss, STAGE_ROUNDS, type StageConfig } from '#client/rules/stages';
import { stageRows } from '#content/tables/activity/stages';
import { heroCode } from '#content/tables/hero/codes';
import { HEROES } from '#content/tables/hero/roster';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

test('of equally strong teams the one that minds what a boss says of himself mostly wins, the other one hardly ever', () => {
  // One seeded source serves all stages in turn, so a change to an early stage can also alter the
  // teams drawn for later ones.
  const random = seeded(6);
  const heroes = HEROES.map(({ family }) => heroCode(family, 5)).filter((code) => HeroLO.get(code));
  for (const stage of (stageRows[0]!.content as StageConfig).t_stage) {
    // `false` comes first, so `wins[0]` belongs to the teams that heed the boss and `wins[1]` to
    // those that don't.
    const wins = [false, true].map((isDeaf) => {
      const fit = heroes.filter((code) => isFutile(stage, code) === isDeaf);
      return Array.from({ length: 40 }, (_, seed) => {
        const team = Array.from({ length: 5 }, () => heroAt(chosen(fit, random), 120));
        // Battle seeds run from 1 to 40, the same for both halves.
        const battle = Object.assign(new BattleVo(), { seed: seed + 1, maxRound: STAGE_ROUNDS });
        battle.teams.add(battleTeam(Side.EBattleSideAttack, Object.fromEntries(team.map((hero, place) => [place + 1, against(stage, hero)]))))
          .add(battleTeam(Side.EBattleSideDefence, { 1: stageBoss(stage, team) }));
        fight(battle);
        return battle.result === Result.EBattleResultWin;
      }).filter(Boolean).length;
    });
    // At least 28 of 40 is 70 per cent, at most 8 is 20. Name and wins stand on both sides only so
    // that a failure shows them.
    expect([stage.name, wins[0]! >= 28, wins[1]! <= 8, wins]).toEqual([stage.name, true, true, wins]);
  }
});
