/*
 * Draws one cell of a board: a plain bud, the dog's cell or a reward, each with a background,
 * optional connecting lines and a one-shot effect. Data enters through `setData`, which hides the
 * optional parts and then hands the state to the method for the cell's type. Those methods read
 * the look from `_itemConfig`, so it has to be stored before they run. Tapping a cell that carries
 * a reward opens the reward's details.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityLO } from '#client/core/entity/EntityLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine, MODEL_QUALITY } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { showRewardDetails } from '#client/module/activity/base/showRewardDetails';
import { ACT_356_BOTTOM, ACT_356_LEFT_BOTTOM, ACT_356_RIGHT, ACT_356_RIGHT_BOTTOM } from '#client/rules/flowers';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

export enum Act365ItemType {
  Normal,
  Dog,
  Reward,
}
/**
 * The values index the pair in `NormalItemBg`, so Dark has to stay 0 and Light 1.
 */
export enum Act365ItemNormalState {
  Dark,
  Light,
}
export enum Act365ItemDogState {
  Dog,
  Empty,
}
export enum Act365ItemRewardState {
  Reward,
  Received,
}

type ItemLook = {
  NormalItemBg: readonly [dark: string, light: string];
  DogItemBg: string;
  RewardItemBg: string;
  DogItemSpine: string;
  DogItemSpineAnim: string;
  spineScale?: number;
  qualityLevel?: MODEL_QUALITY;
  showLine: boolean;
  lineSource: string;
};
export type Act356Cell = { type: Act365ItemType; state: number; lines: number; look: ItemLook; itemSpineOffsetY: number; reward?: RewardTriple };

/** A place in the bouquet: a bud, the one on which the gardener sits, or a gift. */
@RefClass
export class ActView356Item extends BaseComponent<Act356Cell> {
  @child(GameSprite) accessor itemBg!: GameSprite;
  @child(GameSprite) accessor itemIcon!: GameSprite;
  @child(GameSpine) accessor itemSpine!: GameSpine;
  @child(GameSpine) accessor itemEffect!: GameSpine;
  @child(GameLabel) accessor itemRewardNum!: GameLabel;
  @child(GameLabel) accessor itemRewardReceivedTips!: GameLabel;
  @child(Node) accessor itemLightDecorate!: Node;
  @child(Node) accessor lineGp!: Node;
  @child(GameSprite) accessor itemBottomLine!: GameSprite;
  @child(GameSprite) accessor itemRightLine!: GameSprite;
  @child(GameSprite) accessor itemLeftBottomLine!: GameSprite;
  @child(GameSprite) accessor itemRightBottomLine!: GameSprite;
  private _itemConfig!: ItemLook;

  override setData(data: Act356Cell): void {
    super.setData(data);
    this._itemConfig = data.look;
    // A later call may bring another type or state, so what the last one turned on is hidden
    // first. The branches below only turn parts on.
    for (const part of [this.itemIcon, this.itemSpine, this.itemRewardNum, this.itemRewardReceivedTips]) part.node.active = false;
    this.itemLightDecorate.active = data.type === Act365ItemType.Normal && data.state === Act365ItemNormalState.Light;
    // Only a received reward greys the background; a cell that leaves that state gets its colour
    // back here.
    UIUtils.setGrey(this.itemBg.node, false);
    this._updateLine(data.lines);
    if (data.type === Act365ItemType.Dog) this._updateDog(data.state);
    else if (data.type === Act365ItemType.Reward) this._updateReward(data.state);
    else this.itemBg.source = data.look.NormalItemBg[data.state]!;
  }

  _updateDog(state: Act365ItemDogState): void {
    this.itemBg.source = this._itemConfig.DogItemBg;
    if (state === Act365ItemDogState.Dog) this.#showDog();
  }

  _updateReward(state: Act365ItemRewardState): void {
    this.itemBg.source = this._itemConfig.RewardItemBg;
    // A received reward shows the tips and the dog on a grey background. It returns before the
    // icon and the number are turned on, so both stay hidden as `setData` left them.
    if (state === Act365ItemRewardState.Received) {
      this.itemRewardReceivedTips.node.active = true;
      this.#showDog();
      UIUtils.setGrey(this.itemBg.node, true);
      return;
    }
    const { reward } = this.data;
    if (!reward) return;
    const [type, code, num] = reward;
    this.itemIcon.node.active = this.itemRewardNum.node.active = true;
    this.itemIcon.source = EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.icon ?? '';
    this.itemRewardNum.string = `x${num}`;
  }

  /**
   * `lines` is a bit set, and a sprite shows when its own bit is in it. With 0 the group stays
   * active but all four sprites are off.
   */
  _updateLine(lines: number): void {
    const { showLine, lineSource } = this._itemConfig;
    this.lineGp.active = showLine;
    if (!showLine) return;
    const sprites = [[this.itemBottomLine, ACT_356_BOTTOM], [this.itemRightLine, ACT_356_RIGHT], [this.itemLeftBottomLine, ACT_356_LEFT_BOTTOM], [
      this.itemRightBottomLine,
      ACT_356_RIGHT_BOTTOM,
    ]] as const;
    for (const [sprite, bit] of sprites) {
      sprite.node.active = (lines & bit) > 0;
      sprite.source = lineSource;
    }
  }

  playEffect(source: string, action: string): void {
    // The node is active just for the run of the animation; the callback hides it again.
    this.itemEffect.node.active = true;
    this.itemEffect.source = source;
    this.itemEffect.playThen(action, () => (this.itemEffect.node.active = false));
  }

  protected override onLoad(): void {
    // The data is read at the moment of the tap, so the listener needn't be set again when the
    // cell changes. The last function guards the `!` on `reward`, which may be absent.
    onTap(this.node, () => showRewardDetails(this.node, new EntityLO(...this.data.reward!)), () => this.data?.reward !== undefined);
  }

  #showDog(): void {
    // A look without a scale or quality gets 1 and NORMAL. Both are written on each call, so
    // nothing lingers from a look shown before.
    const { DogItemSpine, DogItemSpineAnim, spineScale = 1, qualityLevel = MODEL_QUALITY.NORMAL } = this._itemConfig;
    const { node } = this.itemSpine;
    node.active = true;
    node.scale = spineScale;
    node.y = this.data.itemSpineOffsetY;
    this.itemSpine.qualityLevel = qualityLevel;
    this.itemSpine.source = DogItemSpine;
    this.itemSpine.play(DogItemSpineAnim, true);
  }
}
