import { FriendCansLO } from '#client/config/lo/FriendCansLO';
import { serverTime } from '#client/core/manager/TimerManager';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child, optionalChild } from '#client/extension/prefab/child';
import { dishPicture } from '#client/module/friend/homeland/dishPicture';
import { CanBgMap } from '#client/module/friend/types/CanBgMap';
import type { CanInfo_Friend_S2C } from '#client/proxy/proto/FriendProto';
import { Node } from '#engine/Node';

/** The dish of a home, as its neighbours smell it. */
export class DishLook {
  @child(GameSprite) accessor tip_bg_01!: GameSprite;
  @child(GameLabel) accessor can_name_lb!: GameLabel;
  @child(GameSprite) accessor can_icon!: GameSprite;
  @child(GameLabel) accessor status_tip_lb!: GameLabel;
  @child(Node) accessor gp_held!: Node;
  @child(Node) accessor gp_cooking!: Node;
  /** Carries the smell. */
  @optionalChild(GameSprite) accessor aroma: GameSprite | null = null;

  constructor(readonly root: Node) {}

  show(dish: CanInfo_Friend_S2C | null | undefined): void {
    const row = dish?.level ? FriendCansLO.get(dish.level) : null;
    this.can_icon.source = row ? dishPicture(row.level) : '';
    this.can_name_lb.string = row?.name ?? i18n('暂无料理');
    this.tip_bg_01.source = CanBgMap[row?.color ?? 0]!;
    this.status(row ? dish : null);
    if (this.aroma) this.aroma.source = `friend/new_ui/neighbours/aroma${row && !this.gp_cooking.active ? row.color : 1}`;
  }

  /** The frame shows what can be had: a free dish, or one that somebody still waits for. */
  status(dish: CanInfo_Friend_S2C | null | undefined): void {
    const now = serverTime();
    const isCooking = dish != null && dish.refreshDt > now;
    const isHeld = dish != null && !isCooking && dish.playerId > 0 && dish.openDt > now;
    const isEaten = dish != null && !isCooking && dish.playerId > 0 && dish.openDt > 0 && dish.openDt <= now;
    this.tip_bg_01.node.active = dish != null && !isCooking && !isEaten;
    this.status_tip_lb.string = isHeld ? i18n('已占领') : '';
    this.gp_held.active = isHeld;
    this.gp_cooking.active = isCooking;
    this.can_icon.node.active = !isCooking;
  }

  /** Nothing is known of it, or it is nobody's business yet. */
  hide(): void {
    this.status(null);
    this.can_icon.source = '';
    this.can_name_lb.string = '';
  }
}
