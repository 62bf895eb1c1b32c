import { FriendCansLO } from '#client/config/lo/FriendCansLO';
import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { dishPicture, isJapan, sparkle } from '#client/module/friend/homeland/dishPicture';
import { calm, wobble } from '#client/module/friend/homeland/wobble';
import { CanBgMap } from '#client/module/friend/types/CanBgMap';
import type { CanInfo_Friend_S2C } from '#client/proxy/proto/FriendProto';
import { Node } from '#engine/Node';

const [TIME, NAME] = ['#60EA50', '#FFFFFF'];
const DARK = 'resources/new_ui/common/common_frame/common_img_zlheidi';

/** What simmers in the middle of a home. */
export class HomePot {
  @child(Node) accessor light!: Node;
  @child(GameSprite) accessor dish!: GameSprite;
  @child(Node) accessor decoration!: Node;
  @child(GameSpine) accessor dishSpine!: GameSpine;
  @child(Node) accessor cooking!: Node;
  @child(Node) accessor extra!: Node;
  @child(GameSprite) accessor frame!: GameSprite;
  @child(GameLabel) accessor status!: GameLabel;
  @child(Node) accessor tips!: Node;
  @child(GameLabel) accessor lb_tips!: GameLabel;
  #until = 0;

  constructor(readonly root: Node) {}

  /** `ownId`: who looks at it; `isOwn`: in his own home. `canTake`: he could have it. */
  show(dish: CanInfo_Friend_S2C | null, { ownId, isOwn, canTake }: { ownId: number; isOwn: boolean; canTake: boolean }): void {
    const now = serverTime();
    const isThere = (dish?.level ?? 0) > 0;
    const isCooking = isThere && dish!.refreshDt > now;
    const isFree = isThere && !isCooking && !dish!.playerId;
    const isMine = isThere && !isCooking && dish!.playerId === ownId;
    calm(this.dish.node);
    this.dish.node.active = isThere;
    this.cooking.active = isCooking;
    this.light.active = isFree;
    this.extra.active = isThere && !(isMine && isOwn);
    this.#until = isCooking ? dish!.refreshDt : isThere && dish!.playerId ? dish!.openDt : 0;
    this.#tip(isFree ? i18n('可享用') : isThere && !isCooking && !isMine && !isOwn ? i18n('可抢夺') : '', canTake);
    if (!isThere) return;

    this.dish.source = dishPicture(dish!.level);
    this.decoration.active = !isJapan();
    this.dishSpine.node.active = isJapan();
    if (isJapan()) sparkle(this.dishSpine, isCooking ? 'ui_shousi_hanqi' : 'ui_shousi_xingxing');
    if (isFree) wobble(this.dish.node, 4);
    const { name, color } = FriendCansLO.get(dish!.level)!;
    this.frame.source = isFree ? CanBgMap[color]! : DARK;
    this.status.color = isFree ? NAME : TIME;
    this.status.string = isFree ? name : '';
    this.tick();
  }

  /** Every second: until it is cooked, or until its holder may eat it. True at that moment. */
  tick(): boolean {
    if (!this.#until) return false;
    const left = this.#until - serverTime();
    this.status.string = left > 0 ? TimerManager.Ins.getFormatBySecond1(left) : '';
    this.extra.active &&= left > 0;
    if (left > 0) return false;
    this.#until = 0;
    return true;
  }

  rest(): void {
    calm(this.dish.node);
    calm(this.tips);
  }

  #tip(text: string, canTake: boolean): void {
    this.tips.active = text !== '' && canTake;
    this.lb_tips.string = text;
    if (this.tips.active) wobble(this.tips, 3);
    else calm(this.tips);
  }
}
