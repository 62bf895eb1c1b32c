/*
 * Shows buttons on a test screen and checks what a player would see of them: text, colours,
 * grounds and the height of the caption. A made-up kind of entity stands for the currency, and its
 * loader reports whatever number a test has put in `owned`. That number must be set before the
 * cost, because setting the cost works out the colour.
 */
import { BTN_COLOR } from '#client/core/constant/screen';
import { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { BigButton, CostButton } from '#parts/Button';
import { Screen } from '#tests/Screen';
import { beforeEach, expect, test } from 'vitest';

const SHELLS = 903;
let owned = 0;
// A getter, so the loader gives the present value of `owned` at each reading.
EntityDataLoader.registerConfig(SHELLS, class extends BaseEntityDataLoader {
  override get hasNum(): number {
    return owned;
  }
});
const shells = (num: number) => ({ type: SHELLS, code: 1, num });
const ground = (name: string) => ResPathUtils.getCommonTexturePath(`btn/common_bth_${name}`);

let screen: Screen;
// A new screen for each test keeps nodes of one test out of the next.
beforeEach(() => {
  screen = new Screen();
});

// The rows cover too little, exactly enough, a large number and a price of nothing. 150000 is
// shortened to 15 times 万 (10000); a price of 0 has no text, but its node still shows.
test.each([
  [1, 0, 'x1', false],
  [1, 1, 'x1', true],
  [150000, 200000, 'x15万', true],
  [0, 0, '', true],
])('a price of %d, with %d owned', (num, has, text, enough) => {
  owned = has;
  const button = screen.show(<CostButton text="购买" />, ColorCostBtnComponent);
  button.cost = shells(num);
  const { string, color } = button.costNum!;
  expect([string, color, button.costNode!.active, button.label!.node.y]).toEqual([text, enough ? '#ffffff' : button.notEnoughColor, true, -6]);
  button.cost = null;
  expect([button.costNode!.active, button.label!.node.y]).toEqual([false, 4]);
});

// The "x" before the amount appears only next to a caption, and this tree has no label for one.
test('without a caption the price stands alone', () => {
  const button = screen.show(<node ColorCostBtnComponent={{}}>
    <node name="costNode">
      <node name="costNum" MathLabel={{}} />
    </node>
  </node>, ColorCostBtnComponent);
  button.cost = shells(20);
  expect(button.costNum!.string).toBe('20');
});

test('the ground follows the colour; red keeps the ground of the price', () => {
  const button = screen.show(<CostButton text="购买" />, ColorCostBtnComponent);
  button.color = BTN_COLOR.GREEN;
  // RED has a ground for the button but none for the price, so the price keeps the green one from
  // the line before.
  button.btnColor = BTN_COLOR.RED;
  expect([button.spriteBg!.source, button.costBg!.source]).toEqual([ground('daanhong'), ground('anlvdi')]);
  button.color = BTN_COLOR.NONE;
  expect([button.spriteBg!.source, button.label!.color, button.label!.outlineColor]).toEqual(['', '#FFFFFF', '#000000']);
});

test('a colour that the prefab gives shows at once', () => {
  const prefab = <BigButton text="好" />;
  // Puts the colour among the prefab's own values, so it is set before the button has found its
  // children and must be applied on loading.
  prefab.components = { CommonButtonComponent: { color: BTN_COLOR.GREEN } };
  expect(screen.show(prefab, CommonButtonComponent).spriteBg!.source).toBe(ground('daanlv'));
});
