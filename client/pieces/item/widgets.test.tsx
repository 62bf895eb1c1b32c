import { Fsm } from '#client/extension/fsm/Fsm';
import { FsmType } from '#client/extension/fsm/FsmType';
import { BaseItemRender } from '#client/extension/list/BaseItemRender';
import { ItemList } from '#client/extension/list/ItemList';
import { ItemListStore } from '#client/extension/list/ItemListStore';
import { MultOptGroup } from '#client/pieces/item/MultOptGroup';
import { MultOptGroupTypes } from '#client/pieces/item/MultOptGroupTypes';
import { UnequalProgressBar } from '#client/pieces/progressBar/UnequalProgressBar';
import { Layout } from '#engine/Layout';
import { NumberChooser } from '#parts/NumberChooser';
import { Bar } from '#parts/Pieces';
import { Screen } from '#tests/Screen';
import { passTime, stopClock } from '#tests/time';
import { beforeEach, expect, test } from 'vitest';

let screen: Screen;
let told: unknown[];
beforeEach(() => {
  screen = new Screen();
  told = [];
});

test('a number is chosen by taps and long touches, within its bounds', () => {
  const chooser = screen.show(<NumberChooser />, MultOptGroup);
  chooser.addListener(MultOptGroupTypes.NumberChanged, (_type, [num]) => told.push(num), null);
  Object.assign(chooser, { min: 1, max: 30, num: 5 });
  for (const button of [chooser.a10Btn, chooser.r1Btn, chooser.maxBtn, chooser.a1Btn]) screen.tap(button!.node);
  expect(told.splice(0)).toEqual([5, 15, 14, 30]);
  const { x, y } = chooser.r1Btn!.node.toWorld({ x: 0, y: 0 });
  screen.world.touches.start(1, x, y);
  screen.wait(0.6);
  screen.world.touches.end(1, x, y);
  expect(told).toEqual([29, 28, 27]);
  chooser.max = 20;
  expect([chooser.num, chooser.useNum!.string]).toEqual([20, '20']);
});

test.each([[0, 0], [5, 100], [10, 200], [30, 300], [50, 400], [99, 400]])('a bar with the marks 10 and 50 at %d', (value, width) => {
  const bar = screen.show(<node UnequalProgressBar={{}}>
    <Bar name="progress" width={400} />
  </node>, UnequalProgressBar);
  Object.assign(bar, { sections: [10, 50], maxValue: 50, curValue: value });
  const filling = bar.progress.bar!;
  expect(filling.active ? filling.width : 0).toBe(width);
});

test('a state machine waits until a state can be left', () => {
  const states = [
    { name: 'idle', parameter: 'daiji', loop: true },
    { name: 'skill', parameter: 'jineng' },
    { name: 'die', parameter: 'siwang' },
  ];
  const links = [{ from: 'idle', to: 'skill', trigger: 'skill' }, { from: 'skill', to: 'die', trigger: 'die' }, { from: 'skill', to: 'idle' }];
  const fsm = screen.show(<node Fsm={{ states, links }} />, Fsm);
  fsm.addListener(FsmType.InState, (_type, [state]) => told.push(state.parameter), null);
  fsm.trigger('die');
  fsm.trigger('skill');
  fsm.complete();
  fsm.trigger('skill');
  fsm.trigger('die');
  expect(told).toEqual(['jineng', 'daiji', 'jineng']);
  fsm.complete();
  expect(told.at(-1)).toBe('siwang');
});

test('a store of renderers hands out those in use, then the last one parked', () => {
  const store = new ItemListStore(class {
    index = 0;
    x = 0;
  });
  const [first, second] = [store.getFromPool(1), store.getFromPool(2)];
  expect(store.getFromPool(1)).toBe(first);
  store.markAllUnuse();
  store.getById(1);
  store.recycleUnuse();
  expect([[...store.usedStroe.keys()], second.index]).toEqual([[1], -1]);
  store.markAllUnuse();
  store.recycleUnuse();
  expect(store.getFromPool(7)).toBe(first);
});

test('a list without component draws its rows, a few each frame', () => {
  class Mail extends BaseItemRender<string> {
    override onDataChanged(): void {
      this.root.name = this.data;
    }
  }
  stopClock();
  const { node } = screen.show(<node height={100} Layout={{}}>
    <node name="item" height={10} />
  </node>, Layout);
  const list = new ItemList<string>();
  list.init(node, Mail, 2);
  const shown = (): string[] => node.children.filter(({ active }) => active).map(({ name }) => name);
  list.dataProvider = ['a', 'b', 'c'];
  expect(shown()).toEqual(['a', 'b']);
  passTime(0.1);
  expect([shown(), node.children[2]!.y]).toEqual([['a', 'b', 'c'], 25]);
  list.dataProvider = ['d'];
  expect(shown()).toEqual(['d']);
});
