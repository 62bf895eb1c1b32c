/*
 * Checks how `deedsOf` groups a flat list of results; each result's index serves as its `resId`,
 * so the expected grouping can be written in plain numbers.
 */
import { BattleResTypes, SBattleRes_BattleDef_S2C } from '#client/proxy/proto/BattleDefProto';
import { deedsOf } from '#client/rules/battle/BattleDeed';
import { BattleResVo } from '#client/rules/battle/BattleResVo';
import { expect, test } from 'vitest';

const { Effect, Answer, BuffSet, Call, Beaten } = BattleResTypes;

/** [type, whom it happens to, source, skill] */
const results = (...steps: [BattleResTypes, number, number, number][]): BattleResVo[] =>
  steps.map(([type, entityId, sourceId, skillId], id) =>
    new BattleResVo(new SBattleRes_BattleDef_S2C({
      type,
      entityId,
      sourceId,
      skillId,
      effectId: skillId,
      value: 0,
      status: 0,
      life: 1,
      anger: 0,
      shield: 0,
    }), id)
  );

test('a deed has the blows of one skill, and each blow what follows from it', () => {
  const deeds = deedsOf(results(
    [Effect, 1103, 1103, 0],
    [Effect, 2101, 1101, 7],
    [BuffSet, 2101, 1101, 7],
    [Answer, 1101, 2101, 7],
    [Effect, 1101, 2101, 0],
    [Call, 1121, 1101, 7],
    [Effect, 2102, 1101, 7],
    [Beaten, 2102, 1101, 0],
    [Effect, 1101, 2101, 0],
    [Beaten, 1101, 2101, 0],
    [Effect, 1101, 2101, 8],
  ));
  const ids = deeds.map((
    { sourceId, skillId, steps },
  ) => [sourceId, skillId, ...steps.map(({ resId, sequel }) => [resId, ...sequel.map((step) => step.resId)])]);
  // Step 4 first opens a deed of its own, then blow 6, with the source and skill of blow 1, folds
  // it back under blow 1. Call 5 waits for blow 6 and so leads its sequel. Steps 8 and 9 stay
  // apart because blow 10 has another source and skill.
  expect(ids).toEqual([
    [0, 0, [0]],
    [1101, 7, [1, 2, 3, 4], [6, 5, 7]],
    [0, 0, [8], [9]],
    [2101, 8, [10]],
  ]);
});
