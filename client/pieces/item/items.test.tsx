import { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import type { BaseItemRenderData } from '#client/core/entity/BaseItemRenderData';
import { GameRichText } from '#client/extension/display/GameRichText';
import { GameSpine } from '#client/extension/display/GameSpine';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { RewardItem } from '#client/pieces/item/RewardItem';
import { SelectFilterItemDataComponent } from '#client/pieces/item/SelectFilterItemDataComponent';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import { Item } from '#parts/Item';
import { Screen } from '#tests/Screen';
import { settled } from '#tests/time';
import { beforeEach, expect, test } from 'vitest';

let screen: Screen;
beforeEach(() => {
  screen = new Screen();
});

/** An apple, or whatever a test makes of it. */
function thing(num: number, { type = Kind.EEntityTypeItem as number, ...look }: Partial<BaseItemRenderData> & { type?: number } = {}): BaseEntityDataLoader {
  class Apple extends BaseEntityDataLoader {
    override get config() {
      return { name: '苹果', icon: 'item_apple', color: 3 };
    }
    override getItemRenderData(itemType: number): BaseItemRenderData {
      return Object.assign(super.getItemRenderData(itemType), look);
    }
  }
  const loader = new Apple();
  loader.init({ type, code: 1, num });
  return loader;
}

test.each([
  [5, 'x5'],
  [-5, '-5'],
  [150000, 'x15万'],
])('a reward of %d reads %s', (num, count) => {
  const item = screen.show(<node RewardItem={{}}>
    <node name="icon" GameSprite={{}} />
    <node name="text" GameRichText={{}} />
  </node>, RewardItem);
  const text = item.node.find('text')!.getComponent(GameRichText)!;
  item.node.active = false;
  item.loader = thing(num);
  expect(text.string).toBe('');
  item.node.active = true;
  expect(text.string).toBe(`<color=#79CEFF> 苹果 ${count}</color>`);
});

test('an icon shows what its entity says, and nothing when it is emptied', () => {
  const item = screen.show(<Item showName />, BaseItem);
  item.loader = thing(3, { level: 12, starInfo: { starLevel: 7, gap: -6, customStarImg: ['special'], customStarEffect: [] } });
  const stars = item.starParent!.children.filter(({ active }) => active);
  expect([item.icon!.source, item.num!.string, item.level!.string, item.itemName!.string]).toEqual(['shuzhi/item_apple', 'x3', 'Lv.12', '苹果']);
  expect([stars.length, stars[1]!.x - stars[0]!.x]).toEqual([2, 38]);
  item.isShowNumLabel = item.isShowNameLabel = false;
  expect([item.num!.node.active, item.itemName!.node.active]).toEqual([false, false]);
  item.reset();
  expect([item.icon!.source, item.frame!.source, item.level!.node.active, item.starParent!.active]).toEqual(['', '', false, false]);
});

test('an icon never shows the picture of what it showed before', async () => {
  const item = screen.show(<Item />, BaseItem);
  for (const icon of ['apple', 'pear']) {
    item.loader = thing(1, { icon });
    expect(item.icon!.frame).toBeNull();
    await settled();
    expect(item.icon!.frame!.path).toBe(icon);
  }
});

test.each([
  [Kind.EEntityTypeRune, 3, 'Ⅲ'],
  [Kind.EEntityTypeRune, -1, null],
  [Kind.EEntityTypeItem, 3, null],
])('the rune mark of kind %d, grade %d', (type, runeLevel, mark) => {
  const item = screen.show(<Item />, BaseItem);
  item.loader = thing(1, { type, runeLevel });
  const label = item.runeLevel!;
  expect(label.node.active).toBe(mark !== null);
  if (mark) expect([label.string, label.color, label.outlineColor, label.outlineWidth]).toEqual([mark, '#ffffff', '#000000', 3]);
});

test('a tap opens the details beside the icon, or falls through where it does nothing', () => {
  const opened: unknown[] = [];
  const item = screen.show(<Item size={90} x={100} />, BaseItem);
  item.loader = Object.assign(thing(1), { showDetails: (_action: unknown, rect: object) => opened.push(rect) });
  expect(screen.tap(item.node)).toBe(true);
  item.touchEnable = false;
  expect(screen.tap(item.node)).toBe(false);
  expect(opened).toEqual([{ x: 100, y: 0, width: 90, height: 90 }]);
});

test('a reward that can be taken glows', () => {
  const item = screen.show(
    <node SelectFilterItemDataComponent={{}}>
      <node name="chosenImg" GameSprite={{}} />
      <node name="sp_effect" GameSpine={{}} />
      <node name="img_got" />
    </node>,
    SelectFilterItemDataComponent,
  );
  item.data = { effect: 'resources/spine/new_ui/ui_mrrw/ui_mrrw', choseSource: 'special', chosen: true, isPurchase: true };
  const spine = item.node.find('sp_effect')!.getComponent(GameSpine)!;
  const [mark, got] = [item.node.find('chosenImg')!, item.node.find('img_got')!];
  expect([spine.action, spine.enabled, mark.active, got.x, got.y]).toEqual(['ui_mrrw', true, true, 44, 43]);
  item.data = {};
  expect([spine.source, spine.enabled, mark.active, got.x]).toEqual(['', false, false, 38]);
});
