/*
 * Runs `UIMgr` against a real node tree with small made-up views, whose prefabs are built on the
 * spot instead of loaded. The views and the listeners set up before each test write into the one
 * list `told`, so a test can compare the order of hooks and events, and empties the list when only
 * later lines matter. `wait` steps the world frame by frame for slides and other movements, while
 * `passTime` lets the timers of a view run. `holdLoads` delays prefabs where the time of their
 * arrival matters.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import '#client/extension/prefab/prefabComponents';
import { logger } from '#client/extension/log/logger';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { BaseView } from '#client/extension/ui/BaseView';
import { prefabs } from '#client/extension/ui/prefabs';
import { SubView } from '#client/extension/ui/SubView';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { ExclusiveGroup, UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { World } from '#engine/World';
import { passTime, stopClock } from '#tests/time';

let world: World;
let told: string[];

const tell = (text: string): void => void told.push(text);

abstract class Telling extends BaseView {
  override skinName = 'test/prefabs/view/Any';
  override initRunData(data?: string): void {
    tell(`${this.name} gets ${data}`);
  }
  override removeEvents(): void {
    tell(`${this.name} ends`);
  }
}
/**
 * Closing only hides it, and the next opening takes the same object again, unless `close` is told
 * to destroy.
 */
class HangUpView extends Telling {
  override alwaysCache = true;
}
class BagView extends Telling {}
class Wide extends Telling {
  override isOpaque = true;
}
/**
 * Fails while the prefab is being attached, thus before the view counts as shown.
 */
class Broken extends Telling {
  override init(): void {
    this.ResBase.getNode('btn_missing');
  }
}
/** Does what it is told as soon as it opens, and fails. */
class Hasty extends Telling {
  /**
   * The data arrive here as `action`. The timer starts before the failure, so a test can see
   * whether it is ended although the update never finished.
   */
  override updateView(action?: () => void): void {
    this.needs.every(1, () => tell('second'));
    action?.();
    throw new Error('on purpose');
  }
}
abstract class Panel extends BasePanel {
  override skinName = 'test/prefabs/view/Panel';
}
class First extends Panel {}
class Second extends Panel {}
class Third extends Panel {}

beforeEach(() => {
  stopClock();
  told = [];
  world = new World();
  world.resize(720, 1280);
  prefabs.load = (path, done) => {
    // Views with the `Any` prefab fill the screen; panels keep their 400 by 400 and leave room to
    // tap beside them.
    const widget = path.endsWith('Any') ? { left: 0, right: 0, top: 0, bottom: 0 } : {};
    done(null, (<node width={400} height={400} Widget={widget}>
      <node name="btn" width={50} height={50} GameSprite={{}} />
    </node>));
    return () => {};
  };
  UIMgr.Ins.init(world.root, 'prefabs/view/', 720, 1280, 60);
  for (const type of [UIEventType.Open, UIEventType.Close, UIEventType.OpenAnimationDone, UIEventType.TweenPlayDone]) {
    UIMgr.Ins.addListener(type, (key: UIEventType, [name]) => tell(`${UIEventType[key]} ${name}`), null);
  }
});
afterEach(() => world.destroy());

/**
 * A part of a frame counts as a whole one: 0.12 s is 7.2 frames, so 8 are stepped.
 */
const wait = (seconds: number): void => {
  for (let frame = 0; frame < seconds * 60; frame++) world.step(1 / 60);
};

test('main screens slide past each other, and the one pushed off the screen closes', () => {
  UIMgr.Ins.open(HangUpView, UILayerType.FullScreen);
  wait(0.25);
  told.length = 0;
  UIMgr.Ins.open(BagView, UILayerType.FullScreen, 'stones');
  const layer = UIMgr.Ins.getLayer(UILayerType.FullScreen);
  wait(0.1);
  // Halfway through the slide both screens are in sight, so the old one must still be open.
  expect(layer.x).toBeCloseTo(-360, 0);
  expect(UIMgr.Ins.isOpen('HangUpView')).toBe(true);
  wait(0.12);
  expect(layer.x).toBe(-720);
  // A main screen has no opening animation of its own, so `OpenAnimationDone` comes at once. The
  // old screen closes at the end of the slide, just before `TweenPlayDone`.
  expect(told).toEqual([
    'BagView gets stones',
    'Open BagView',
    'OpenAnimationDone BagView',
    'HangUpView ends',
    'Close HangUpView',
    'TweenPlayDone BagView',
  ]);
  // Back again: the hidden home screen comes from the left.
  UIMgr.Ins.open(HangUpView, UILayerType.FullScreen);
  wait(0.25);
  expect(layer.x).toBe(0);
  expect(UIMgr.Ins.isOpen(BagView)).toBe(false);
});

test.each([
  [719, true],
  [720, false],
  [-720, false],
])('a screen that stands %i aside after a slide stays open: %s', (aside, stays) => {
  UIMgr.Ins.open(HangUpView, UILayerType.FullScreen);
  wait(0.25);
  UIMgr.Ins.open(BagView, UILayerType.FullScreen);
  // The layer ends at -720, which puts this screen `aside` from the middle. At 719 it reaches from
  // 359 to 1079 and still shows one unit within the edge at 360; at 720 it shows none.
  UIMgr.Ins.getView(HangUpView)!.root.x = 720 + aside;
  wait(0.25);
  expect(UIMgr.Ins.isOpen(HangUpView)).toBe(stays);
});

test('what a screen covers that has come in is not drawn until it leaves; a panel covers nothing', () => {
  // `undefined` stands for a view that isn't open.
  const isDrawn = () => [HangUpView, Wide, First].map((type) => UIMgr.Ins.getView<BaseView>(type)?.layerNode.drawn);
  UIMgr.Ins.open(HangUpView, UILayerType.FullScreen);
  UIMgr.Ins.open(First);
  wait(0.3);
  expect(isDrawn()).toEqual([true, undefined, true]);
  UIMgr.Ins.open(Wide);
  // `Wide` is still sliding in and leaves gaps, so what lies below must go on being drawn.
  wait(0.1);
  expect(isDrawn()).toEqual([true, true, true]);
  wait(0.2);
  expect(isDrawn()).toEqual([false, true, false]);
  // Now the panel lies above `Wide` and is drawn again, while the main screen remains covered.
  UIMgr.Ins.bringToFront('First');
  expect(isDrawn()).toEqual([false, true, true]);
  UIMgr.Ins.close(Wide);
  expect(isDrawn()).toEqual([true, undefined, true]);
});

test('panels of one group open one after the other, by their order', () => {
  // The higher order goes first: when `First` closes, `Third` with 5 comes before `Second` with 1,
  // though `Second` was asked for earlier.
  UIMgr.Ins.addMutuallyExclusive(ExclusiveGroup.Group1, [First, Second], 1);
  UIMgr.Ins.addMutuallyExclusive(ExclusiveGroup.Group1, [Third], 5);
  for (const type of [First, Second, Third]) UIMgr.Ins.open(type);
  expect([First, Second, Third].map((type) => UIMgr.Ins.isOpen(type))).toEqual([true, false, false]);
  UIMgr.Ins.close(First);
  expect([Second, Third].map((type) => UIMgr.Ins.isOpen(type))).toEqual([false, true]);
  UIMgr.Ins.close(Third);
  expect(UIMgr.Ins.isOpen(Second)).toBe(true);
});

test('a missing child is told with view and name, and the view does not open', () => {
  const error = vi.spyOn(logger, 'error').mockImplementation(() => {});
  UIMgr.Ins.open(Broken);
  // The second argument is the error itself; the first only says which view could not open.
  expect(String(error.mock.calls[0]![1])).toContain('Broken: its prefab has no child "btn_missing"');
  expect(UIMgr.Ins.isOpen(Broken)).toBe(false);
  error.mockRestore();
});

test('a view that fails stays usable, one that closes itself at once is gone, and new data end what the old ones began', () => {
  const error = vi.spyOn(logger, 'error').mockImplementation(() => {});
  UIMgr.Ins.open(Hasty);
  // A second opening of an open view gives it new data. Were the first timer not released,
  // `second` would be told twice below.
  UIMgr.Ins.open(Hasty);
  told.length = 0;
  passTime(1.1);
  expect(told).toEqual(['second']);
  expect(error).toHaveBeenCalledTimes(2);
  UIMgr.Ins.close(Hasty);
  told.length = 0;
  UIMgr.Ins.open(Hasty, UILayerType.FullScreen, () => UIMgr.Ins.close(Hasty));
  passTime(1.1);
  wait(0.3);
  // The first line holds the text of the function passed as data. No `Open` follows, since the
  // view closed itself while it was being presented.
  expect(told.slice(1)).toEqual(['Hasty ends', 'Close Hasty']);
  expect(UIMgr.Ins.getLayer(UILayerType.FullScreen).children).toEqual([]);
  error.mockRestore();
});

/** What is asked for from now on arrives when the test says so. */
function holdLoads(): (() => void)[] {
  const loads: (() => void)[] = [];
  // Taken before it is replaced, so each held load can still build its prefab later.
  const { load } = prefabs;
  prefabs.load = (path, done) => {
    loads.push(() => load(path, done));
    // Stops nothing, so the prefab of a view closed meanwhile arrives all the same and `UIMgr`
    // itself must ignore it.
    return () => {};
  };
  return loads;
}

test('a part lives from opening to opening, also on a screen that is only hidden in between', () => {
  class Lamp extends SubView {
    override addEvents(): void {
      tell(`${this.root.name} burns`);
      this.needs.every(1, () => tell('flicker'));
    }
    override onClose(): void {
      tell('broken');
    }
  }
  class Home extends HangUpView {
    readonly lamp = this.part(Lamp, 'btn');
  }
  // The first closing hides the screen, the second destroys it: the part starts twice but breaks
  // once. The five seconds after each closing would show a timer that went on.
  for (const end of [false, true]) {
    UIMgr.Ins.open(Home, UILayerType.View);
    passTime(1.1);
    UIMgr.Ins.close(Home, end);
    passTime(5);
    wait(1);
  }
  const once = ['btn burns', 'flicker'];
  expect(told.filter((line) => !line.includes('Home'))).toEqual([...once, ...once, 'broken']);
});

test('what is still loading when the game ends never opens', () => {
  const loads = holdLoads();
  UIMgr.Ins.open(BagView, UILayerType.FullScreen);
  UIMgr.Ins.open(Hasty);
  world.destroy();
  for (const arrive of loads) arrive();
  // The count proves that both loads were really held; otherwise an empty list would say little.
  expect([loads.length, told]).toEqual([2, []]);
});

test('views lie in the order in which they were asked for, however long they load', () => {
  const loads = holdLoads();
  for (const type of [First, BagView, Second]) UIMgr.Ins.open(type);
  UIMgr.Ins.close(Second);
  // `Second` arrives first and is dropped, then `BagView`, then `First`, which must still be put
  // below `BagView`.
  for (const arrive of loads.reverse()) arrive();
  const layer = UIMgr.Ins.getLayer(UILayerType.View);
  expect(layer.children).toEqual([First, BagView].map((type) => UIMgr.Ins.getView<BaseView>(type)!.layerNode));
  expect(UIMgr.Ins.getTopView(UILayerType.View)!.name).toBe('BagView');
});

test.each([
  ['called back', () => UIMgr.Ins.open(HangUpView, UILayerType.FullScreen)],
  ['uncovered again', () => UIMgr.Ins.close(BagView)],
])('a main screen that is being pushed off can be %s', (_name, act) => {
  UIMgr.Ins.open(HangUpView, UILayerType.FullScreen);
  wait(0.25);
  UIMgr.Ins.open(BagView, UILayerType.FullScreen);
  wait(0.1);
  act();
  wait(0.25);
  expect(UIMgr.Ins.isOpen(BagView)).toBe(false);
  // The place in the world includes the offset of the layer, so this holds wherever layer and
  // screen stand by themselves.
  const { root, visible } = UIMgr.Ins.getView(HangUpView)!;
  expect([visible, root.toWorld({ x: 0, y: 0 }).x]).toEqual([true, 0]);
});

test('the main screen in front stays there when the window changes', () => {
  UIMgr.Ins.open(HangUpView, UILayerType.FullScreen);
  UIMgr.Ins.open(BagView, UILayerType.FullScreen);
  wait(0.25);
  // Only the height changes: the layer must grow with it and yet keep its offset of -720.
  world.resize(720, 1500);
  const { root } = UIMgr.Ins.getView(BagView)!;
  expect([root.toWorld({ x: 0, y: 0 }).x, root.height]).toEqual([0, 1500]);
});

test('a tap beside a panel closes it, one on its pictures, too early or while it must stay does not', () => {
  const tap = (x: number, y: number): void => {
    world.touches.start(1, x, y);
    world.touches.end(1, x, y);
  };
  UIMgr.Ins.open(First);
  wait(0.3);
  tap(0, 500);
  expect(UIMgr.Ins.isOpen(First)).toBe(true);
  wait(0.4);
  // Hits the button's picture, which reaches 25 from the middle. The tap at 150 further down is
  // inside the panel too, but meets no picture.
  tap(0, 0);
  expect(UIMgr.Ins.isOpen(First)).toBe(true);
  UIMgr.Ins.getView(First)!.isClickMaskerToClose = false;
  tap(0, 500);
  expect(UIMgr.Ins.isOpen(First)).toBe(true);
  UIMgr.Ins.getView(First)!.isClickMaskerToClose = true;
  // Where the panel is air.
  tap(0, 150);
  expect(UIMgr.Ins.isOpen(First)).toBe(false);
});

test('opening and closing in any order leaves nothing behind', () => {
  // The values of a numeric enum also contain its names, which are no layers.
  const layers = Object.values(UILayerType).filter((layer) => typeof layer === 'number');
  const count = (): number => layers.reduce((sum, layer) => sum + UIMgr.Ins.getLayer(layer).children.length, 0);
  const before = [count(), world.size];
  for (let round = 0; round < 20; round++) {
    UIMgr.Ins.open([First, BagView, Second, Third][round % 4]!, round % 3 ? UILayerType.View : UILayerType.Tooltip);
    if (round % 2) wait(0.05);
    // Often closes a view that isn't open, as `Third` in round 0. `Second` is never closed here,
    // so `beforeRestart` has something to clear.
    UIMgr.Ins.close([Third, First, BagView][round % 3]!);
  }
  UIMgr.Ins.beforeRestart();
  // Panels closed in the last rounds may still be moving away.
  wait(0.3);
  expect([count(), world.size]).toEqual(before);
});
