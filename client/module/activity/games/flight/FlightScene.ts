/*
 * Draws the state of a flight and holds no rules of its own. Each frame goes out through onFrame,
 * and whoever listens advances the game and calls show with it. The balloon keeps its x, while the
 * clouds, the floating things and the tail are placed anew from the numbers given. The tail also
 * needs the recent heights, so begin must clear them before another flight is shown.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { BALLOON_X, type Flight, type Point } from '#client/rules/runs/flight/Flight';
import { Node } from '#engine/Node';
import { clone } from '#prefab/instantiate';

const ART = 'activity/new_ui/flight';
/** What was gathered hangs behind: so many at most, each so many frames later than the one before. */
const [TAIL, LATE] = [10, 5];

/** The balloon over the river, and all that floats towards it. */
@RefClass
export class FlightScene extends BaseComponent {
  @child(Node) accessor balloon!: Node;
  @child(Node) accessor things!: Node;
  @child(Node) accessor tail!: Node;
  @child(Node) accessor thing!: Node;
  @child(Node) accessor clouds!: Node;
  /**
   * Does nothing until a listener is set, so update may call it without a check.
   */
  onFrame = (_seconds: number): void => {};
  #heights: number[] = [];

  begin(game: Flight): void {
    this.things.destroyAllChildren();
    this.#heights = [];
    this.show(game);
  }

  show({ y, speedY, lamps, troubles, melons, score, way }: Flight): void {
    this.balloon.setPosition(BALLOON_X, y);
    // Tilt against the vertical speed, held within 10 degrees: a speed of 5 gives -7, a speed of
    // 10 would give -14 and stops at -10.
    this.balloon.angle = Math.max(-10, Math.min(10, speedY * -1.4));
    // Wraps after 720: a way of 3000 puts the clouds at -360, and 6000 brings them back to the
    // start.
    this.clouds.x = -((way * 0.12) % 720);
    this.#heights.unshift(y);
    // Newest first. The tenth lantern reads index 50, hence 51 entries; while the list is still
    // shorter, a lantern takes the present height.
    this.#heights.length = Math.min(this.#heights.length, TAIL * LATE + 1);
    this.#put(this.tail, Array.from({ length: Math.min(TAIL, score) }, (_, place) => ({
      x: BALLOON_X - 46 - place * 34,
      y: (this.#heights[(place + 1) * LATE] ?? y) - 64 - place * 3,
      source: `lantern_${place % 4}`,
      size: 56,
    })));
    this.#put(this.things, [
      ...lamps.map((lamp) => ({ ...lamp, source: `lantern_${lamp.kind}`, size: 84 })),
      ...troubles.map((trouble) => ({ ...trouble, source: `trouble_${trouble.kind}`, size: 190 })),
      ...melons.map((melon) => ({ ...melon, source: '', size: 58 })),
    ]);
  }

  protected override update(seconds: number): void {
    this.onFrame(seconds);
  }

  /** As many nodes as there are things; those left over wait. */
  #put(layer: Node, shown: readonly (Point & { readonly source: string; readonly size: number })[]): void {
    while (layer.children.length < shown.length) layer.addChild(clone(this.thing));
    // Nodes are matched by index, so one node may stand for another thing in the next frame.
    // Position, size and picture are therefore all set each time.
    layer.children.forEach((node, index) => {
      const thing = shown[index];
      node.active = thing !== undefined;
      if (!thing) return;
      node.setPosition(thing.x, thing.y);
      node.setSize(thing.size, thing.size);
      node.getComponent(GameSprite)!.source = thing.source ? `${ART}/${thing.source}` : 'shuzhi/item_watermelon';
    });
  }
}
