/*
 * Checks the finished skill content as a whole: that rows lead to behaviour, that descriptions
 * state their limits, that heroes differ in kind and that heroes of one quality are evenly
 * matched. The first test reads the loaded tables, the others work on sketches, kits and the
 * results of `balanceOf`.
 */
import { beforeAll, expect, test } from 'vitest';
import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { EColorType_Common_Enum as Quality } from '#client/proxy/proto/CommonProto';
import { BattleAISkillData } from '#client/rules/battle/BattleAISkillData';
import { HEROES } from '#content/tables/hero/roster';
import { self } from '#content/tables/skills/aims';
import { atRoundEnd, passive, whenHit } from '#content/tables/skills/conditions';
import { describe } from '#content/tables/skills/describe';
import { heal, perRound } from '#content/tables/skills/effects';
import type { Effect, Skill } from '#content/tables/skills/sketch';
import { HERO_KITS } from '#content/tables/skills/skills';
import { loadContent } from '#tools/content/load';
import { balanceOf } from '#tools/fight/balance';

// The loop of the first test runs over the store, so with an empty one it would pass without a
// single check.
beforeAll(loadContent);

test('every skill finds the behaviour that its rows name', () => {
  for (const { id } of SkillBaseLO.store.getValues()) expect(BattleAISkillData.get(id)!.effectLst.length).toBeGreaterThan(0);
});

test.each([
  [whenHit, undefined, '受到攻击时，为自身恢复攻击力50%的生命（每回合最多1次）。'],
  [whenHit, 2, '受到攻击时，为自身恢复攻击力50%的生命（每回合最多2次）。'],
  [atRoundEnd, undefined, '回合结束时，为自身恢复攻击力50%的生命。'],
])('the text tells how often a skill acts where its moment may come again', (when, times, text) => {
  // With no `times` the sketch has no `perRound` at all, which tries the default of the text.
  const skill = passive('', '', when, heal(self, 50));
  expect(describe(times ? perRound(times, skill) : skill)).toBe(text);
});

/** What a skill does, whatever its numbers are. */
function nature({ effects, when = [] }: Skill): string {
  // Shares, rounds, chances and the count of targets are left out, so hitting two or three enemies
  // by the same search is the same nature.
  const natureOf = ({ kind, aim, source, buffs }: Effect): unknown[] =>
    [kind, aim.side, aim.search, source, buffs.map((buff) => buff.kind)];
  return JSON.stringify([effects.map(natureOf), when.map(({ kind }) => kind)]);
}

// Passive skills are joined in their order, so the same ones in another order count as different.
test('no two heroes share an active skill, or all their passive ones, but for the numbers', () => {
  const kits = HEROES.map(({ family }) => HERO_KITS[family]!);
  expect(new Set(kits.map(({ active }) => nature(active))).size).toBe(HEROES.length);
  expect(new Set(kits.map(({ passives }) => passives.map(nature).join())).size).toBe(HEROES.length);
});

test.each([
  Quality.EColorTypeWhite, Quality.EColorTypeGreen, Quality.EColorTypeBlue, Quality.EColorTypePurple, Quality.EColorTypeOrange,
  Quality.EColorTypeRed,
])('nobody of quality %i wins more than 70 % or less than 30 % in a peer\'s place', (quality) => {
  const peers = HEROES.filter((hero) => hero.quality === quality).length;
  // The fewer the peers, the higher this number: 5 peers give 30, 8 give 18. A quality with a
  // single hero would divide by zero. Shares of exactly 0.3 and 0.7 still pass.
  const standings = balanceOf(quality, Math.ceil(120 / (peers - 1)), 1);
  expect(standings.filter(({ winShare }) => winShare > 0.7 || winShare < 0.3)).toEqual([]);
});
