/*
 * Draws one notice from its BountyItem and hands taps back through clickCb. setData ends the old
 * bounce, sets icon, lock, darkness and size, and starts an endless bounce for the framed notice
 * alone. #stop serves setData and onDisable alike, so the tween doesn't outlive the state that
 * started it.
 */
import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { BOUNTY_KINDS } from '#client/module/activity/bounties/kinds';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { tween, type Tween } from '#engine/tween';

export interface BountyItem {
  loader_1: BaseEntityDataLoader | null;
  isShowLock: boolean;
  isShowChooseFrame: boolean;
  /** The kind. */
  index: number;
  clickCb: (item: BountyItem) => void;
}

const [BOUNCE, SECONDS] = [15, 0.5];
const DARK = 0.4;
const SMALL = 0.9;

/** One of the notices: the chosen one is larger and can't hang still. */
@RefClass
export class ActView352ItemComp extends BaseComponent<BountyItem> {
  /** Where it hangs. */
  originY = 0;
  @child(GameLabel) accessor name_1!: GameLabel;
  @child(Node) accessor lockIcon!: Node;
  @child(Node) accessor chooseFrame!: Node;
  @child(GameSprite) accessor bg!: GameSprite;
  @child(GameSprite) accessor item_Icon!: GameSprite;
  #bounce: Tween<Node> | null = null;

  override setData(item: BountyItem): void {
    super.setData(item);
    const { loader_1: loader, isShowLock, isShowChooseFrame, index } = item;
    // New data may arrive in mid-bounce. Stopping also puts y back to originY, so the next bounce
    // begins from rest.
    this.#stop();
    this.item_Icon.source = loader?.icon ?? '';
    // Opacity hides the lock here, while its node stays active.
    this.lockIcon.opacity = isShowLock ? 255 : 0;
    for (const { node } of [this.bg, this.item_Icon]) UIUtils.setBlack(node, isShowLock, DARK);
    this.name_1.string = i18n(BOUNTY_KINDS[index]!.caption);
    this.bg.source = BOUNTY_KINDS[index]!.ground;
    this.chooseFrame.opacity = isShowChooseFrame ? 255 : 0;
    this.node.scale = isShowChooseFrame ? 1 : SMALL;
    if (!isShowChooseFrame) return;
    // One round takes a second: with originY 0 the notice rises to 15 in half a second and sinks
    // back to 0 in the other half.
    const up = { y: this.originY + BOUNCE };
    this.#bounce = tween(this.node).to(SECONDS, up).to(SECONDS, { y: this.originY }).repeat(Infinity).start();
  }

  protected override onLoad(): void {
    // The item is read at the tap and not when loading, so the latest data counts, and a tap
    // without data does nothing.
    onTap(this.node, () => this._data?.clickCb(this._data));
  }

  protected override onDisable(): void {
    this.#stop();
  }

  #stop(): void {
    this.#bounce?.stop();
    this.#bounce = null;
    this.node.y = this.originY;
  }
}
