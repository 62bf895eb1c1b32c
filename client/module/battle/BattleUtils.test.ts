import { CreepLO } from '#client/config/lo/CreepLO';
import { BattleModuleConfig } from '#client/module/battle/BattleModuleConfig';
import { BattleUtils } from '#client/module/battle/BattleUtils';
import { BattleCampPosType, BattlePosConfigType } from '#client/rules/battle/BattleClientDef';
import type { BattleTeamVo } from '#client/rules/battle/BattleVo';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const { Normal, Hangup, HangupBoss, Canyon } = BattlePosConfigType;
const { Left, Right } = BattleCampPosType;

test.each([
  ['the tap attacker, in every layout', 1197, Canyon, Left, -230, 150],
  ['the tap attacker on the right', 1197, Normal, Right, 296, 250],
  ['a defender', 2105, Normal, Right, 250, -311],
  ['a defender of the campaign', 2105, Hangup, Right, 273, -314],
  ['a defender whose side is drawn on the left', 2105, Normal, Left, -286, -311],
  ['the fourth defender of a boss wave', 2104, HangupBoss, Right, 225, -128],
  ['the canyon tower', 1198, Canyon, Left, -360, -50],
  ['the tenth defender of the canyon', 2110, Canyon, Right, 290, -320],
  ['the origin of a side', 2100, Normal, Right, 0, 0],
  ['an image beside its caller', 1121, Normal, Left, -54, -82],
  ['a slot that the layout lacks', 1198, Normal, Left, 0, 0],
])('%s has its place', (_, entityId, layout, side, x, y) => {
  expect(BattleUtils.GetPosByID(entityId, layout, side)).toMatchObject({ x, y, z: 0 });
});

test('enemies go by the name of their mode, or, where it has none, by that of the first of them', () => {
  const nameOf = (code: number, config?: BattleModuleConfig) =>
    BattleUtils.getTeamInfo({ camp: 2, baseInfo: null, entities: [{ code }] } as unknown as BattleTeamVo, Right, config).name;
  const creeps = CreepLO.store.getKeys();
  expect(nameOf(creeps[0]!, Object.assign(new BattleModuleConfig(), { name: '爬塔' }))).toBe('爬塔');
  expect(creeps.filter((code) => !nameOf(code) || !nameOf(code, new BattleModuleConfig()))).toEqual([]);
});
