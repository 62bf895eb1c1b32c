/*
 * Plays a regular player on certain mornings who follows the red points and notes those that lie:
 * they lead to nothing he could do, or stay lit after a visit in vain. `follow` presses a marked
 * place and goes deeper where new points appear; otherwise `act` presses buttons whose words
 * promise something. Whether anything was done is read from the player's records on the host,
 * compared before and after. Both find their way home with `back`, so a visit ends on the screen
 * where it began.
 */
import { GameSprite } from '#client/extension/display/GameSprite';
import { GrayEffect } from '#client/extension/display/GrayEffect';
import { BaseList } from '#client/extension/list/BaseList';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import type { BaseView } from '#client/extension/ui/BaseView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { EPropertyType_Property_Enum } from '#client/proxy/proto/PropertyProto';
import { Label } from '#engine/Label';
import type { Node } from '#engine/Node';
import { shelfOf, STATE } from '#host/game/Player';
import { mornings } from '#tests/mornings';
import type { Game } from '#tests/play';
import { Regular } from '#tests/Regular';
import { expect, test } from 'vitest';

const GOLD = EPropertyType_Property_Enum.EPropertyTypeGold;
const DAYS = [2, 8, 15, 22];
/**
 * Searched in this order by `upmost`; the first layer that shows something other than a message
 * wins.
 */
const LAYERS = [UILayerType.Post, UILayerType.ExtGame, UILayerType.Tooltip, UILayerType.View, UILayerType.FullScreen];
/** They come and go by themselves. */
const MESSAGES = ['PopMsgView', 'PowerSavePanel', 'HangupNewsView', 'CommonEffectView', 'PlayerLevelUpPanel'];
/** The fights at home go on meanwhile. */
const BY_THEMSELVES = [STATE, 'Deeds', 'HangUpSystem'];
/** Looking at them is all that one can do. */
const NEWS = ['ChatView'];
/** There may be more of the same kind to do, so often he comes back. */
const PATIENCE = 3;
/** How many screens open one after the other, by red points and by buttons. */
const [DEPTH, STEPS] = [5, 2];
const MOST_CHOICES = 12;
/** What buttons say that do something. */
const DEEDS =
  /领 ?取|已读|同意|接受|免费|激 ?活|强化|进 ?阶|升 ?\d*[级星阶段]|充 ?电|使 ?用|合 ?成|打 ?开|送花|^吃|^掷|开启|[抽募]\d+次|^\d+次|挑 ?战|前 ?[进往]|签 ?到|报 ?名|更 ?换|突 ?破|觉 ?醒|确 ?定|出战|培 ?养|就它了|购 ?买|匹 ?配|开始|进入|抛竿|看鱼|穿 ?戴|兑 ?换|谁来|拆 ?信|放 ?入/;

const wakeUp = mornings('twice', DAYS);

/**
 * A hidden or fully transparent node cuts off its whole branch, so its children are not asked.
 */
const seen = (node: Node): Node[] => (!node.activeInTree || node.opacity === 0 ? [] : [node, ...node.children.flatMap(seen)]);
const isGrey = (node: Node | null): boolean => node !== null && (node.getComponent(GrayEffect)?.enabled === true || isGrey(node.parent));
/**
 * An empty text becomes an empty list, which `flatMap` drops, so the words hold no blanks.
 */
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
/**
 * The dot itself is only a picture; what is pressed and remembered is the node that carries it.
 */
const marked = (game: Game): Node[] =>
  nodesOf(game).filter((node) => String(node.getComponent(GameSprite)?.source).endsWith('red_dot')).map((dot) => dot.parent!);
const deeds = (game: Game): Node[] => nodesOf(game).filter((node) => DEEDS.test(node.getComponent(Label)?.string ?? '') && !isGrey(node));

/**
 * Without a tab bar the chain gives undefined, hence the comparison with `true`.
 */
const hasTabsToMark = (node: Node): boolean =>
  node.getComponent(TabBarComponent)?.data.some((_, index) => node.getComponent(TabBarComponent)!.getItemByIndex(index)?.getChildByName('noticeParent')) ===
  true;

/** What one may choose from. */
function choices(game: Game): Node[] {
  const lists = nodesOf(game).flatMap((node) => node.getComponent(BaseList) ?? []);
  const items = lists.flatMap((list) => list.dataProvider.map((_, index) => list.getItemByIndex(index)));
  // An item that holds a list of its own is left out in favour of the items within. The limit
  // keeps long lists from using up the time.
  return items.filter((item) => item?.activeInTree && !lists.some(({ node }) => node.liesIn(item))).slice(0, MOST_CHOICES) as Node[];
}

/** What only he changes. */
function belongings({ player: { id, state }, host: { store, gameServer } }: Game): string {
  const { records } = gameServer.game;
  const shelves = store.shelvesBelow(shelfOf(id));
  // A part that changes by itself leaves `false` in its place, so its progress in the meantime is
  // not taken for a deed.
  const kept = shelves.flatMap((shelf) => records.ids(shelf).map((part) => !BY_THEMSELVES.includes(part) && records.look(shelf, part)));
  // Gold is cut out too. Its number counts from 1 and the array from 0, hence the minus one;
  // `toSpliced` works on a copy, so the player keeps his money.
  return JSON.stringify([kept, state.money.toSpliced(GOLD - 1, 1)]);
}

/** The same one also after its texts have changed. */
function placeOf(node: Node): string {
  // The index tells siblings of the same name apart: two nodes called `item` at places 0 and 1 end
  // in `item0` and `item1`.
  const { name, siblingIndex, parent } = node;
  return parent ? `${placeOf(parent)}/${name}${siblingIndex}` : name;
}

test.each(DAYS)('on the morning of day %i each red point leads to something that can be done, and goes out with it', { timeout: 900_000 }, async (day) => {
  const game = await wakeUp(day);
  const he = new Regular(game);
  await game.tap('gp_start');
  he.knowBattles();
  await game.pass(5);
  const visits = new Map<string, number>();
  const lies = new Set<string>();
  const press = async (node: Node): Promise<void> => {
    game.touch(node.middle);
    await game.pass(1.2);
  };
  const back = async (screen: string): Promise<void> => {
    // Eight turns at most, so that a screen which cannot be reached does not hold the test for
    // ever.
    for (let turn = 0; turn < 8 && upmost().name !== screen; turn++) {
      const { name } = upmost();
      // The topmost full screen is not closed but left through the main menu; what lies above it
      // is closed.
      if (name === UIMgr.Ins.shownOn(UILayerType.FullScreen).at(-1)!.name) await game.view('MainView').tap('冒险');
      else UIMgr.Ins.close(name);
      await game.pass(0.7);
    }
  };
  /** Presses what promises something, also on what opens then; where one has to choose first, he takes one after the other. */
  const act = async (depth = 0): Promise<void> => {
    const { name } = upmost();
    const before = belongings(game);
    const isDone = (): boolean => before !== belongings(game) || upmost().name !== name;
    // `null` comes first: the buttons are tried as the screen stands before anything is chosen
    // from a list.
    for (const choice of [null, ...choices(game)]) {
      if (choice?.activeInTree) await press(choice);
      const tried: string[] = [];
      // Looks afresh after each press, since the nodes may have changed. Buttons are told apart by
      // their words, so one that stays is pressed once per choice and the loop ends.
      const next = (): Node | undefined => deeds(game).find((node) => !tried.includes(wordsOf([node])[0]!));
      for (let deed = next(); deed && !isDone(); deed = next()) {
        tried.push(wordsOf([deed])[0]!);
        await press(deed);
        // Something opened but nothing was gained yet, so he goes on there. With `STEPS` at 2 this
        // reaches two screens beyond the first.
        if (upmost().name !== name && depth < STEPS && before === belongings(game)) await act(depth + 1);
        if (UIMgr.Ins.isOpen(name)) await back(name);
      }
      if (isDone()) return;
    }
  };
  /** `trail`: how he came here. `others` have their turn where he comes from. */
  const follow = async (trail: string[], others: ReadonlySet<string>): Promise<void> => {
    const { name } = upmost();
    /** Where nothing was left to do when he last came. */
    const vain = new Map<string, string>();
    const timesOf = (node: Node): number => visits.get([...trail, placeOf(node)].join()) ?? 0;
    // The least visited comes first, so that one stubborn point does not keep him from the others.
    // Visits are counted per trail: the same place reached by another way starts at 0.
    const next = (): Node | undefined =>
      marked(game).filter((node) => !others.has(placeOf(node)) && timesOf(node) < PATIENCE).sort((a, b) => timesOf(a) - timesOf(b))[0];
    for (let mark = next(); mark && upmost().name === name; mark = next()) {
      const place = placeOf(mark);
      const title = `${name} ${mark.path.split('/').slice(-3).join('/')} ${wordsOf(seen(mark))[0] ?? mark.siblingIndex}`;
      // Taken before the press; a marked place that is not in it afterwards is new, and means that
      // the point leads on.
      const waiting = new Set(marked(game).map(placeOf));
      const before = belongings(game);
      visits.set([...trail, place].join(), timesOf(mark) + 1);
      await press(mark);
      const way = `${title} → ${upmost().name}: ${wordsOf(nodesOf(game)).join(' ').slice(0, 150)}`;
      const leadsOn = marked(game).some((node) => !waiting.has(placeOf(node)));
      // Among tabs the trail goes on at one of them.
      const isLost = !leadsOn && upmost().name !== name && nodesOf(game).some(hasTabsToMark);
      const hasDone = (): boolean => leadsOn || before !== belongings(game);
      // A lie is a press that ends before tabs without a mark, or one that changed nothing and
      // shows neither button nor choice. Screens with mere news are excused from the latter.
      if (isLost || (!hasDone() && !deeds(game).length && !choices(game).length && !NEWS.includes(upmost().name))) lies.add(way);
      // The points that were already lit are handed down as `others`, so the deeper call follows
      // the new ones and leaves the rest to this loop.
      if (leadsOn && trail.length < DEPTH) await follow([...trail, place], waiting);
      else if (!hasDone()) await act();
      await back(name);
      // A later visit that achieves something clears the entry, so the last visit decides.
      if (hasDone()) vain.delete(place);
      else vain.set(place, way);
    }
    // What is still marked now and was last visited in vain is a lie as well. A point that stays
    // lit after a fruitful visit is not, as there may be more to do.
    for (const way of marked(game).map((node) => vain.get(placeOf(node)))) if (way) lies.add(`${way}, and stays`);
  };
  await back('HangUpView');
  await follow([], new Set());
  game.errors.length = 0;
  expect([...lies]).toEqual([]);
});
