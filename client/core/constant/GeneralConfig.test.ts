import { AttributeDescLO } from '#client/config/lo/AttributeDescLO';
import type { RewardTriple } from '#client/config/RewardList';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { EAttrType_Battle_Enum as Attr, TEAM_ATTR } from '#client/proxy/proto/BattleProto';
import { beforeEach, expect, test, vi } from 'vitest';

beforeEach(() => {
  vi.spyOn(AttributeDescLO, 'get').mockImplementation((type: number) =>
    ({ name: `attribute ${type}`, isPercent: type === Attr.Crit ? 1 : 0 }) as AttributeDescLO
  );
  return () => vi.restoreAllMocks();
});

test.each([
  [Attr.Crit, 1234, undefined, '12.34%'],
  [Attr.Crit, 1234, 0, '12%'],
  [Attr.Crit, undefined, undefined, '0%'],
  [Attr.Atk, 1234, undefined, '12'],
  [Attr.Atk, -5, undefined, '0'],
  [TEAM_ATTR + Attr.Atk, 1500, undefined, '15%'],
])('attribute %d of %d, with %d digits, reads %s', (type, value, digits, text) => {
  expect(GeneralConfig.getAttrValueStr(type, value, digits)).toBe(text);
});

test('a gain is what the number on the screen grows by', () => {
  expect([[150, 7790], [160, 7800], [190, 7820]].map(([value, next]) => GeneralConfig.getAttrGain(Attr.Atk, value!, next!))).toEqual([7600, 7700, 7700]);
  expect(GeneralConfig.getAttrGain(Attr.Crit, 150, 7790)).toBe(7640);
});

test('attributes add up by type, and a team attribute is called like the attribute', () => {
  expect(GeneralConfig.AttrAddAttr([[3, '10']], [[3, '5'], [1, '2']])).toEqual([[1, 2], [3, 15]]);
  expect([1000, 1001].map(GeneralConfig.isWholeAttrType)).toEqual([false, true]);
  expect([GeneralConfig.getAttrName(1001), GeneralConfig.getMagicalAttrIcon(99)]).toEqual(['attribute 1', 'key error']);
});

test.each([[0, 'xingxing', 0], [5, 'xingxing', 5], [6, 'xxzi', 1], [40, 'dxxhong', 5], [41, 'xingxing', 1]])('%d stars', (level, picture, num) => {
  expect(GeneralConfig.getHeroStarInfo(level)).toEqual({ src: `resources/new_ui/common/star/common_img_${picture}`, num });
});

test('rewards of several rows make one list, and the rows stay as they are', () => {
  const row: readonly RewardTriple[] = Object.freeze([Object.freeze([3, 7, 1]) as unknown as RewardTriple]);
  const sum = GeneralConfig.rewardsAdd(GeneralConfig.rewardsAdd([], row), [...row, [1, 1, 50]]);
  expect([sum, row[0]]).toEqual([[[3, 7, 2], [1, 1, 50]], [3, 7, 1]]);
});
