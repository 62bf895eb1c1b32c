/*
 * Checks the trees that show skills, with the real content loaded. The first test goes through
 * every skill in the table and looks for the bullet nodes that answer to its effects. The second
 * gives `BattleBuilderMgr` a short row of results and looks at how it groups them. Both need the
 * trees of `SkillBTDataLoader`, so each test waits until these are loaded.
 */
import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { BehaviorTreeParserFactory } from '#client/core/behavior_tree/BehaviorTreeParserFactory';
import { CompositeBtNodeParser } from '#client/core/behavior_tree/CompositeBtNodeParser';
import { CompositeBtNodeVo, type BaseBtNodeVo } from '#client/core/behavior_tree/records';
import { SkillBTDataLoader } from '#client/core/behavior_tree/SkillBTDataLoader';
import { BattleBuilderContext } from '#client/module/battle/skill/BattleBuilderContext';
import { BattleBuilderMgr } from '#client/module/battle/skill/BattleBuilderMgr';
import { BehaviorTreeUtils } from '#client/module/battle/skill/BehaviorTreeUtils';
import { BaseBulletBtNodeVo } from '#client/module/battle/skill/records';
import type { SBattleRes_BattleDef_S2C } from '#client/proxy/proto/BattleDefProto';
import { BattleResVo } from '#client/rules/battle/BattleResVo';
import { skillCode } from '#content/tables/skills/codes';
import { assets } from '#engine/assets/assets';
import { ContentAssets } from '#tests/ContentAssets';
import { loadContent } from '#tools/content/load';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';

beforeAll(() => {
  loadContent();
  // Has to be set before `loadConfig` asks for the trees.
  assets.source = new ContentAssets();
});
beforeEach(async () => {
  SkillBTDataLoader.Ins.loadConfig('resources/skills/data');
  // `loadConfig` gives nothing to wait for, so its flag is asked until it turns true.
  await vi.waitFor(() => expect(SkillBTDataLoader.Ins.isLoaded).toBe(true));
});

/**
 * Only the fields that these tests need are filled; the cast hides that the others are absent.
 */
const step = (sourceId: number, skillId: number, effectId: number, entityId = 2101): BattleResVo =>
  new BattleResVo({ type: 0, entityId, sourceId, skillId, effectId, value: 10, status: 0 } as SBattleRes_BattleDef_S2C);

/**
 * The node itself and everything below it, at any depth; only composites have children.
 */
const allNodes = (node: BaseBtNodeVo): BaseBtNodeVo[] => [node, ...(node instanceof CompositeBtNodeVo ? node.children.flatMap(allNodes) : [])];

test('the tree of every skill can run, and shows each of its effects once', () => {
  const wrong = [];
  for (const { id, skillEffect } of SkillBaseLO.store.getValues()) {
    const tree = SkillBTDataLoader.Ins.getTree(id)!;
    // There is nothing to compare here: a tree that can't be turned into a parser has to fail by
    // throwing.
    BehaviorTreeParserFactory.instance.createParser(tree);
    const blows = allNodes(tree).filter((node) => node instanceof BaseBulletBtNodeVo);
    for (const effect of skillEffect ?? []) {
      const shown = blows.filter(({ AffectId }) => BehaviorTreeUtils.isEffectIDEnabled(null, step(1101, id, effect), AffectId));
      // None means that the effect would never be seen, two or more that it would be seen
      // repeatedly. All such skills are collected, so that one run names them all.
      if (shown.length !== 1) wrong.push([id, effect, shown.length]);
    }
  }
  expect(wrong).toEqual([]);
});

test('passive skills that follow each other are seen together, what a fighter does on his turn by itself', () => {
  const [hero, other] = [17, 4];
  const [turn, passive, answer, doubled] = [[hero, 1], [hero, 2], [other, 3], [other, 0]]
    .map(([family, position]) => skillCode(family!, position!, 1)) as [number, number, number, number];
  // The turn stands alone. The passives of 1101 and 2102 follow each other and become one group,
  // which the step without a skill ends. The last skill isn't passive and stands alone again.
  const results = [
    step(1101, turn, turn * 10 + 1),
    step(1101, passive, passive * 10 + 1),
    step(2102, answer, answer * 10 + 1, 1101),
    step(0, 0, 0),
    step(2102, doubled, doubled * 10 + 1, 1101),
  ];
  const parsers = BattleBuilderMgr.getInstance.buildResults(results, new BattleBuilderContext());
  expect(parsers.map(({ _skillVoList }) => _skillVoList.map(({ skillId }) => skillId))).toEqual([[turn], [passive, answer], [0], [doubled]]);
  // One lane for each of the two fighters, who act beside each other.
  expect((parsers[1] as CompositeBtNodeParser).children).toHaveLength(2);
});
