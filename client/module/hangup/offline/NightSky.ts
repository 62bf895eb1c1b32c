import { GameSprite } from '#client/extension/display/GameSprite';
import { child } from '#client/extension/prefab/child';
import { EventSubView } from '#client/extension/ui/SubView';
import { HangupPathUtils } from '#client/module/hangup/HangupPathUtils';
import { Node } from '#engine/Node';
import { clone } from '#prefab/instantiate';

const HOUR = 3600;
/** Half the way across the sky, and how high it leads. */
const [REACH, RISE] = [302, 244];

/** The moon crosses the sky once while the bowl fills; each hour that has passed is a star. */
export class NightSky extends EventSubView {
  @child(Node) accessor moon!: Node;
  @child(GameSprite) accessor hour!: GameSprite;
  readonly #stars: GameSprite[] = [];

  show(seconds: number, limit: number): void {
    const hours = Math.floor(limit / HOUR);
    while (this.#stars.length < hours) this.#stars.push(this.#newStar());
    this.#stars.forEach((star, index) => {
      star.node.active = index < hours;
      place(star.node, (index + 1) / hours);
      star.source = HangupPathUtils.getUIPath(`night/hour${(index + 1) * HOUR <= seconds ? '' : '_ahead'}`);
    });
    place(this.moon, seconds / limit);
  }

  #newStar(): GameSprite {
    const node = clone(this.hour.node);
    node.active = true;
    this.hour.node.parent!.insertChild(node, 0);
    return node.getComponent(GameSprite)!;
  }
}

function place(node: Node, share: number): void {
  node.setPosition(-REACH * Math.cos(Math.PI * share), RISE * Math.sin(Math.PI * share));
}
