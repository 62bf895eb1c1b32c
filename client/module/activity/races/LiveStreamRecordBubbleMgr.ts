import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { GIFT_NAMES, giftPicture } from '#client/module/activity/races/liveGifts';
import type { LiveBubble } from '#client/module/activity/races/LiveStreamBubble';
import type { LiveRecord } from '#client/rules/liveStream';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

/** So many bubbles have room, the newest below; so many gifts stay lying about. */
const [BUBBLES, LYING] = [3, 2];
const FLIGHT = 1.3;
/** Seconds between two gifts. */
const PAUSE = 0.5;
/** Where gifts fly from and how high, and where they land. */
const [START, TOP, FLOOR] = [{ x: -420, y: -60 }, 250, -206];

/** Tells who has sent something to the stage, and lets it fly over. */
@RefClass
export class LiveStreamRecordBubbleMgr extends BaseComponent<readonly LiveRecord[]> {
  @child(ListView) accessor list_bubbles!: ListView<LiveBubble>;
  /** One node for each gift that may be in the air or lie on the stage. */
  @child(Node) accessor gp_gifts!: Node;
  #seen = 0;
  #next = 0;

  /** The newest comes first. What was sent before the player came lies there already. */
  override setData(records: readonly LiveRecord[]): void {
    const known = this.#seen;
    super.setData(records);
    this.#seen = Math.max(known, ...records.map(({ at }) => at));
    this.list_bubbles.dataProvider = records.slice(0, BUBBLES).toReversed().map(({ info, gift }, index, all): LiveBubble => ({
      info,
      text: i18n(GIFT_NAMES[gift]!),
      picture: giftPicture(gift),
      isLatest: index === all.length - 1,
    }));
    if (!known) records.slice(0, LYING).forEach(({ gift }, index) => this.#lay(this.#free(gift), index));
    else records.filter(({ at }) => at > known).forEach(({ gift }, index) => this.#fly(this.#free(gift), index * PAUSE));
  }

  override reset(): void {
    this.#seen = 0;
    for (const gift of this.gp_gifts.children) {
      stopTweens(gift);
      gift.active = false;
    }
  }

  /** The one that has lain there longest makes room. */
  #free(gift: number): Node {
    const { children } = this.gp_gifts;
    const node = children[this.#next++ % children.length]!;
    stopTweens(node);
    node.active = true;
    node.getComponent(GameSprite)!.source = giftPicture(gift);
    return node;
  }

  #lay(node: Node, place: number): void {
    node.setPosition(-250 + place * 116, FLOOR);
    node.scale = 0.8;
    node.angle = place ? 8 : -6;
  }

  #fly(node: Node, delay: number): void {
    const place = this.#next % LYING;
    const land = { x: -250 + place * 116, y: FLOOR };
    node.setPosition(START.x, START.y);
    node.scale = 0.6;
    tween(node).delay(delay)
      .drive(FLIGHT, (part) => {
        // Up to the right, past the seller, and back to the floor.
        const far = Math.sin(part * Math.PI);
        node.setPosition(START.x + (land.x - START.x) * part + far * 520, START.y + (land.y - START.y) * part + far * TOP);
        node.scale = 0.6 + far * 0.7;
        node.angle = 20 - part * 40;
      }, easing.sineInOut)
      .call(() => this.#lay(node, place)).start();
  }
}
