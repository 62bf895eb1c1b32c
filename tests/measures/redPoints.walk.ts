import { GameSprite } from '#client/extension/display/GameSprite';
import { GrayEffect } from '#client/extension/display/GrayEffect';
import type { BaseView } from '#client/extension/ui/BaseView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { Label } from '#engine/Label';
import type { Node } from '#engine/Node';
import { mornings } from '#tests/mornings';
import type { Game } from '#tests/play';
import { Regular } from '#tests/Regular';
import { expect, test } from 'vitest';

const DAYS = [2, 8, 15, 22];
const LAYERS = [UILayerType.Post, UILayerType.ExtGame, UILayerType.Tooltip, UILayerType.View, UILayerType.FullScreen];
/** They come and go by themselves. */
const MESSAGES = ['PopMsgView', 'PowerSavePanel', 'HangupNewsView', 'CommonEffectView', 'PlayerLevelUpPanel'];
/** Behind the same place something else may wait, so often he comes back. */
const PATIENCE = 3;
const DEPTH = 5;
/** What buttons say that do something. */
const DEEDS =
  /领 ?取|已读|同意|接受|免费|激 ?活|强化|进 ?阶|升 ?\d*[级星阶段]|充 ?电|使 ?用|合 ?成|打 ?开|送花|^吃|^掷|开启|[抽募]\d+次|^\d+次|挑 ?战|前 ?[进往]|签 ?到|报 ?名|更 ?换|突 ?破|觉 ?醒|确 ?定|出战|培 ?养|就它了|购 ?买|匹 ?配|开始|进入|抛竿|看鱼|穿 ?戴|兑 ?换|谁来/;

const wakeUp = mornings('twice', DAYS);

const seen = (node: Node): Node[] => (!node.activeInTree || node.opacity === 0 ? [] : [node, ...node.children.flatMap(seen)]);
const isGrey = (node: Node | null): boolean => node !== null && (node.getComponent(GrayEffect)?.enabled === true || isGrey(node.parent));
const wordsOf = (nodes: readonly Node[]): string[] => nodes.flatMap((node) => node.getComponent(Label)?.string || []);

function upmost(): BaseView {
  for (const layer of LAYERS) {
    const view = UIMgr.Ins.shownOn(layer).filter(({ name }) => !MESSAGES.includes(name)).at(-1);
    if (view) return view;
  }
  throw new Error('There is no screen');
}

const nodesOf = (game: Game): Node[] =>
  (upmost().name === 'HangUpView' ? ['HangUpView', 'MainView'] : [upmost().name]).flatMap((name) => seen(game.view(name).node));
const marked = (game: Game): Node[] =>
  nodesOf(game).filter((node) => String(node.getComponent(GameSprite)?.source).endsWith('red_dot')).map((dot) => dot.parent!);
const canAct = (game: Game): boolean => nodesOf(game).some((node) => DEEDS.test(node.getComponent(Label)?.string ?? '') && !isGrey(node));

test.each(DAYS)('on the morning of day %i each red point leads to something that can be done', { timeout: 900_000 }, async (day) => {
  const game = await wakeUp(day);
  const he = new Regular(game);
  await game.tap('gp_start');
  he.knowBattles();
  await game.pass(5);
  const visits = new Map<string, number>();
  const lies = new Set<string>();
  const back = async (screen: string): Promise<void> => {
    for (let turn = 0; turn < 8 && upmost().name !== screen; turn++) {
      const { name } = upmost();
      if (name === UIMgr.Ins.shownOn(UILayerType.FullScreen).at(-1)!.name) await game.view('MainView').tap('冒险');
      else UIMgr.Ins.close(name);
      await game.pass(1.5);
    }
  };
  const follow = async (depth: number): Promise<void> => {
    const { name } = upmost();
    const placeOf = (node: Node): string => `${name} ${node.path.split('/').slice(-3).join('/')} ${wordsOf(seen(node))[0] ?? node.siblingIndex}`;
    const next = (): Node | undefined => marked(game).find((node) => (visits.get(placeOf(node)) ?? 0) < PATIENCE);
    for (let mark = next(); mark && upmost().name === name; mark = next()) {
      const place = placeOf(mark);
      const times = (visits.get(place) ?? 0) + 1;
      visits.set(place, times);
      const before = wordsOf(nodesOf(game)).join();
      game.touch(mark.middle);
      await game.pass(2);
      const hasChanged = upmost().name !== name || before !== wordsOf(nodesOf(game)).join();
      if (!marked(game).length && !canAct(game) && !hasChanged) lies.add(place);
      if (upmost().name === name) continue;
      if (!marked(game).length && !canAct(game)) lies.add(`${place} → ${upmost().name}: ${wordsOf(nodesOf(game)).join(' ').slice(0, 150)}`);
      if (depth < DEPTH) await follow(depth + 1);
      await back(name);
    }
  };
  await back('HangUpView');
  await follow(0);
  game.errors.length = 0;
  expect([...lies]).toEqual([]);
});
