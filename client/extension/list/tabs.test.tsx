/*
 * Checks the tab bar and the single tab: who is told of a selection, when a red point is
 * registered, and which pictures and colours a record leads to. NoticeMgr is replaced by a class
 * that writes its calls into `told`, the same array that takes the selections. The clock is
 * stopped before the screen is made, and the red point's delay is passed with `passTime`.
 */
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameSprite } from '#client/extension/display/GameSprite';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { TabBarItemComponent } from '#client/extension/list/TabBarItemComponent';
import type { TabRecord } from '#client/extension/list/TabRecord';
import { Label } from '#engine/Label';
import { Tab, TabBar } from '#parts/TabBar';
import { Screen } from '#tests/Screen';
import { standIn } from '#tests/standIn';
import { passTime, stopClock } from '#tests/time';
import { beforeEach, expect, test } from 'vitest';

let screen: Screen;
let told: unknown[];
beforeEach(() => {
  told = [];
  class Notices {
    static Ins = {
      addNoticeListener: (id: number, node: { name: string }) => told.push(`${id} on ${node.name}`),
      removeNoticeListener: (id: number) => told.push(`${id} off`),
    };
  }
  standIn('NoticeMgr', Notices);
  stopClock();
  screen = new Screen();
});

const tabs = (...indexes: number[]): TabRecord[] => indexes.map((index) => ({ index, text: `tab ${index}` }));

test('taps and code select a tab and tell the screen', () => {
  const bar = screen.show(<TabBar />, TabBarComponent);
  bar.onItemSelectCallback = (index, record) => told.push([index, record?.isSelected]);
  // An index set beforehand wins, as `setData` looks for a marked record only while none is
  // selected. Giving data tells nobody.
  bar.currentIndex = 20;
  bar.setData(tabs(10, 20, 30));
  expect([bar.data.map(({ isSelected }) => isSelected), told]).toEqual([[false, true, false], []]);
  const grounds = bar.node.children.map((tab) => tab.find('background')!.getComponent(GameSprite)!.source);
  expect(grounds.map((path) => path.split('/').at(-1))).toEqual(['tab_off', 'tab_on', 'tab_off']);
  screen.wait(0.05);
  screen.tap(bar.node.children[2]!);
  // The second tap asks to leave the tab unselected, which the bar ignores while `canDisselect` is
  // false; hence one entry.
  screen.tap(bar.node.children[2]!);
  expect([told, bar.currentIndex]).toEqual([[[30, true]], 30]);
  bar.setIndex(10, false);
  // The function replaces the bar's callback for this one call, so no [20, true] follows.
  bar.setIndex(20, (index) => told.push(`only ${index}`));
  expect(told.splice(0)).toEqual([[30, true], 'only 20']);
  bar.canDisselect = true;
  screen.tap(bar.node.children[1]!);
  // No record has the index −1, so the callback gets undefined for it.
  expect([told.splice(0), bar.currentIndex]).toEqual([[[TabBarComponent.NONE, undefined]], TabBarComponent.NONE]);
  bar.enabled = false;
  screen.tap(bar.node.children[0]!);
  expect(told).toEqual([]);
});

test('however often a tab is drawn, only the last red point is registered, and only while it is seen', () => {
  const tab = screen.show(<Tab />, TabBarItemComponent);
  for (const notice of [1, 2, 3]) tab.setData({ index: 0, notice });
  passTime(0.2);
  // Comes before the 0.3 seconds are over and starts them anew, so notice 3 is registered at 0.5,
  // within the 0.6 that pass.
  tab.setData({ index: 0, notice: 3 });
  passTime(0.4);
  // Filtered because changing from 1 to 2 and from 2 to 3 also writes "off" entries.
  expect(told.filter((text) => String(text).includes('on'))).toEqual(['3 on noticeParent']);
  told.length = 0;
  tab.setData({ index: 0, notice: 4 });
  tab.node.active = false;
  passTime(0.4);
  // "3 off" comes from the changed notice, "4 off" from hiding the tab. Notice 4 was still waiting
  // and had not been registered.
  expect(told).toEqual(['3 off', '4 off']);
  tab.node.active = true;
  passTime(0.4);
  expect(told.at(-1)).toBe('4 on noticeParent');
});

test.each<[string, Partial<TabRecord>, object]>([
  ['selected', { isSelected: true }, { icon: 'on', ground: 'ground on', color: '#112233' }],
  ['not selected', {}, { icon: 'off', ground: 'ground off', color: '#445566' }],
  ['of a fixed colour', { isSelected: true, fontFixedColor: '#ffb1df' }, { icon: 'on', ground: 'ground on', color: '#ffb1df' }],
  ['with little to say', { icon: undefined, background: undefined }, { icon: null, ground: 'resources/ui/kit/tab_off', color: '#445566' }],
])('a tab that is %s', (_name, record, expected) => {
  const tab = screen.show(<Tab />, TabBarItemComponent);
  // One colour has the 0x prefix and one hasn't; both forms must work.
  Object.assign(tab, { textColorSelected: '0x112233', textColorNormal: '445566' });
  // The case is spread last, so an explicit undefined in it removes a value given before.
  tab.data = { index: 0, text: '日常', icon: 'off', iconSelect: 'on', background: 'ground off', backgroundSelected: 'ground on', ...record };
  const [icon, ground] = ['icon', 'background'].map((name) => tab.node.find(name)!.getComponent(GameSprite)!);
  const color = tab.node.find('text')!.getComponent(Label)!.color;
  expect({ icon: icon!.enabled ? icon!.source : null, ground: ground!.source, color }).toEqual(expected);
});

test('the selected icon bobs and comes to rest where it was; a tab may be deaf while it is selected', () => {
  const tab = screen.show(<Tab />, TabBarItemComponent);
  tab.touchEnableWhenSelected = false;
  const icon = tab.node.find('icon')!;
  icon.y = 7;
  // The resting place is read when the tab is enabled, so it must be hidden and shown again for
  // the 7 to count.
  tab.node.active = false;
  tab.data = { index: 0, icon: 'a', needFlowEffect: true, isSelected: true };
  // Hidden, the icon must not start to move, otherwise it would not be at its height 0.5 seconds
  // after the tab is shown.
  screen.wait(0.3);
  tab.node.active = true;
  screen.wait(0.5);
  // Half a second is the whole way up: 7 + 15 = 22.
  expect([Math.round(icon.y), tab.node.getComponent(GameButton)!.enabled]).toEqual([22, false]);
  tab.data = { index: 0, icon: 'a', needFlowEffect: true };
  expect([icon.y, tab.node.getComponent(GameButton)!.enabled]).toEqual([7, true]);
});
