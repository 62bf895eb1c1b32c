import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { dishPicture, sparkle } from '#client/module/friend/homeland/dishPicture';
import { calm, wobble } from '#client/module/friend/homeland/wobble';
import type { CanInfo_Friend_S2C } from '#client/proxy/proto/FriendProto';
import { Node } from '#engine/Node';

const HOME = 'friend/new_ui/home';

/** One of the player's own places on the counter: served, still under glass, or free. */
export class HomeDishSlot {
  @child(Node) accessor plate!: Node;
  @child(Node) accessor empty1!: Node;
  @child(Node) accessor empty2!: Node;
  @child(Node) accessor shine!: Node;
  @child(GameSprite) accessor dish!: GameSprite;
  @child(GameSpine) accessor dishSpine!: GameSpine;
  @child(GameSprite) accessor frame!: GameSprite;
  @child(Node) accessor gp_state!: Node;
  @child(GameLabel) accessor state!: GameLabel;
  #openDt = 0;
  #isReady = false;

  constructor(readonly root: Node) {}

  show(dish: CanInfo_Friend_S2C | null): void {
    this.#openDt = dish?.openDt ?? 0;
    this.#isReady = dish !== null && this.left === 0;
    calm(this.dish.node);
    for (const node of [this.empty1, this.empty2]) node.active = dish === null;
    for (const node of [this.dish.node, this.frame.node, this.gp_state]) node.active = dish !== null;
    this.shine.active = this.#isReady;
    if (!dish) return wobble(this.empty2);
    calm(this.empty2);
    this.dish.source = dishPicture(dish.level);
    sparkle(this.dishSpine);
    this.frame.source = `${HOME}/${this.#isReady ? 'lid_off' : 'glass'}`;
    if (this.#isReady) wobble(this.dish.node);
    this.tick();
  }

  /** Every second. True when the dish has just become ready. */
  tick(): boolean {
    if (!this.gp_state.active) return false;
    const { left } = this;
    this.state.string = left > 0 ? TimerManager.Ins.getFormatBySecond1(left) : i18n('可领取');
    return left === 0 && !this.#isReady;
  }

  rest(): void {
    calm(this.dish.node);
    calm(this.empty2);
  }

  private get left(): number {
    return Math.max(this.#openDt - serverTime(), 0);
  }
}
