/*
 * Adds a price to the common button: an icon, an amount and a ground of their own, shown while a
 * cost is set. Setting the cost lays the parts out and colours the amount; after that, each change
 * of the player's holdings colours it again while the rest stays put. The children are optional,
 * so the same code serves prefabs that lack some of them.
 */
import { BTN_COLOR } from '#client/core/constant/screen';
import type { EntityReference } from '#client/core/entity/BaseEntityDataLoader';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityGetWayType } from '#client/core/entity/EntityGetWayType';
import { Holdings } from '#client/core/entity/Holdings';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { MathLabel } from '#client/extension/display/MathLabel';
import { optionalChild } from '#client/extension/prefab/child';
import { buttonPicture, CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { priceColor } from '#client/pieces/button/priceColor';
import { Label } from '#engine/Label';
import { Node } from '#engine/Node';

const COST_GROUNDS: Partial<Record<BTN_COLOR, string>> = {
  [BTN_COLOR.GREEN]: 'common_bth_anlvdi',
  [BTN_COLOR.YELLOW]: 'common_bth_anhuangdi',
  [BTN_COLOR.GRAY]: 'common_bth_anhuidi',
  [BTN_COLOR.PURPLE]: 'common_bth_anzidi',
  [BTN_COLOR.BLUE]: 'common_bth_anlandi',
};

/** A button that says what it costs; the amount turns red while the player has less. */
@RefClass
export class ColorCostBtnComponent extends CommonButtonComponent {
  @optionalChild(Node) accessor costNode: Node | null = null;
  @optionalChild(GameSprite) accessor costIcon: GameSprite | null = null;
  @optionalChild(Label) accessor costNum: Label | null = null;
  @optionalChild(GameSprite) accessor costBg: GameSprite | null = null;
  notEnoughColor = '#ff0000';
  /** How far the amount stands to the right of the middle, to leave room for the icon. */
  offsetX = 20;
  /** The caption stays where it is when the cost comes and goes. */
  fixStyle = false;
  #cost: EntityReference | null = null;

  get cost(): EntityReference | null {
    return this.#cost;
  }

  /**
   * Null and undefined both take the price away. The cost is kept before the check for its node,
   * so `canPay` answers even in a prefab that has no place to show it.
   */
  set cost(cost: EntityReference | null | undefined) {
    this.#cost = cost ?? null;
    if (!this.costNode) return;
    this.costNode.active = Boolean(cost);
    if (this.costBg) this.costBg.node.active = Boolean(cost);
    // The caption moves down to -6 with a cost and back to 4 without one; these heights replace
    // whatever the prefab gave, unless `fixStyle` is set.
    if (this.label && !this.fixStyle) this.label.node.y = cost ? -6 : 4;
    if (cost) this.#showCost(cost);
  }

  protected override onEnable(): void {
    super.onEnable();
    this.needs.listen(Holdings.Ins, 'changed', this.#colour);
    // Holdings may have changed before the listening began, so the colour is worked out once here.
    this.#colour();
  }

  /** Whoever lacks it sees where there is more. */
  canPay(): boolean {
    // No cost can be paid by anyone. The spread comes second, so the 0 counts only where the cost
    // has no `num` of its own.
    return !this.#cost || EntityDataLoader.Ins.checkEntities([{ num: 0, ...this.#cost }], true, EntityGetWayType.Panel);
  }

  protected override _onColorChange(): void {
    super._onColorChange();
    // Colours without an entry, such as RED, leave the ground of the price as it was. The setter
    // of `color` gets here only when the button has a `spriteBg`.
    const ground = COST_GROUNDS[this.color];
    if (this.costBg && ground) this.costBg.source = buttonPicture(ground);
  }

  #showCost({ type, code, num = 0 }: EntityReference): void {
    const loader = EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code);
    if (this.costIcon) this.costIcon.source = loader?.icon ?? '';
    const { costNum } = this;
    if (!costNum) return;
    const prefix = this.label ? 'x' : '';
    // An amount of 0 or less shows no text at all, not "x0"; a `MathLabel` is filled by a
    // formatter of its own.
    if (num <= 0) costNum.string = '';
    else if (costNum instanceof MathLabel) NumberFormatUtils.formatNumStyleToMathValue(num, costNum, prefix);
    else costNum.string = NumberFormatUtils.formatNumStyle1(num, prefix);
    this.#colour();
    // Comes after the text is set, because the place of the icon depends on the width of the
    // amount.
    this.#centre(num > 0);
  }

  #colour(): void {
    if (!this.#cost || !this.costNum) return;
    const { type, code, num = 0 } = this.#cost;
    this.costNum.color = priceColor(type, code, num, this.notEnoughColor);
  }

  #centre(withNum: boolean): void {
    const [icon, num] = [this.costIcon?.node, this.costNum?.node];
    if (num) num.x = this.offsetX;
    // With offsetX 20, an amount 40 wide and an icon 30 wide, the icon goes to 20 - 35 - 2 = -17.
    // If both are anchored in their middle, that leaves a gap of 2 between them. Without an amount
    // the icon stands at 0.
    if (icon) icon.x = withNum && num ? num.x - (num.width + icon.width) / 2 - 2 : 0;
  }
}
