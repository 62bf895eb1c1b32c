/*
 * Checks, through `UIMgr` and simulated touches, when a tap is refused because the screen has just
 * changed under the finger. Before each test a full screen opens whose two buttons write their
 * names into `tapped`. The table changes the screen, lets time pass, taps, and compares what was
 * written.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import '#client/extension/prefab/prefabComponents';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { BaseView } from '#client/extension/ui/BaseView';
import { prefabs } from '#client/extension/ui/prefabs';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { onTap } from '#engine/tap';
import { World } from '#engine/World';
import { passTime, stopClock } from '#tests/time';

/**
 * Outside the 400 wide panel, which reaches 200 from the middle, and far from the tap at 0, 0 that
 * closes it.
 */
const FAR = { x: 250, y: -300 };
let world: World;
let tapped: string[];

class Home extends BaseView {
  override skinName = 'home';
  override init(): void {
    for (const name of ['below', 'far']) onTap(this.ResBase.getNode(name), () => tapped.push(name));
  }
}
class Shop extends BasePanel {
  override skinName = 'shop';
  override init(): void {
    onTap(this.ResBase.getNode('btn_close'), () => this.close());
  }
}

beforeEach(() => {
  stopClock();
  tapped = [];
  world = new World();
  world.resize(720, 1280);
  prefabs.load = (path, done) => {
    done(null, path === 'home'
      ? (
        <node width={720} height={1280}>
          <node name="below" width={90} height={90} />
          <node name="far" width={90} height={90} {...FAR} />
        </node>
      )
      : (
        <node width={400} height={400}>
          <node name="btn_close" width={80} height={80} />
        </node>
      ));
    // `done` has already run inside the call, so views show within `open` and nothing is left to
    // stop.
    return () => {};
  };
  UIMgr.Ins.init(world.root, '', 720, 1280, 60);
  UIMgr.Ins.open(Home, UILayerType.FullScreen);
  // `isMeant` refuses taps on a view shown for less than 250 ms, so Home has to be older than
  // that.
  passTime(1);
});
afterEach(() => world.destroy());

function tap({ x, y } = { x: 0, y: 0 }): void {
  world.touches.start(1, x, y);
  passTime(0.05);
  world.touches.end(1, x, y);
}

const STIRS = {
  'he closes a panel': () => {
    UIMgr.Ins.open(Shop);
    passTime(1);
    // `btn_close` lies in the middle, so the panel closes while this touch ends: for 400 ms only
    // taps near that place are refused.
    tap();
  },
  'a panel closes by itself': () => {
    UIMgr.Ins.open(Shop);
    passTime(1);
    // No touch is ending here, so for 350 ms taps are refused at both places.
    UIMgr.Ins.close(Shop);
  },
  'the buttons in the middle change places': () => UIMgr.Ins.stirs(UIMgr.Ins.getView(Home)!.ResBase.getNode('below')),
};

test.each([
  ['he closes a panel', 0.1, 'below', false],
  ['he closes a panel', 0.3, 'below', false],
  ['he closes a panel', 0.45, 'below', true],
  ['he closes a panel', 0.02, 'far', true],
  ['a panel closes by itself', 0.1, 'below', false],
  ['a panel closes by itself', 0.3, 'far', false],
  ['a panel closes by itself', 0.4, 'far', true],
  ['the buttons in the middle change places', 0.3, 'below', false],
  ['the buttons in the middle change places', 0.02, 'far', true],
  ['the buttons in the middle change places', 0.4, 'below', true],
] as const)('when %s, a tap %s s later on what lies %s counts: %s', (what, seconds, where, counts) => {
  STIRS[what]();
  passTime(seconds);
  tap(where === 'far' ? FAR : undefined);
  expect(tapped).toEqual(counts ? [where] : []);
});

test('a finger that was down already is meant, however long it presses', () => {
  world.touches.start(1, FAR.x, FAR.y);
  UIMgr.Ins.open(Shop);
  // Both happen after the finger came down, and a touch is judged by what lay there at that
  // moment.
  UIMgr.Ins.close(Shop);
  world.touches.end(1, FAR.x, FAR.y);
  expect(tapped).toEqual(['far']);
});
