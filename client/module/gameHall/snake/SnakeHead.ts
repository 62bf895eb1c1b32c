import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { snakePicture } from '#client/module/gameHall/snake/snakePicture';
import { FIRST_SEGMENTS, MOST_SEGMENTS, SEGMENT_LENGTH, SLOWEST, SPEEDS, type Point, type Snake } from '#client/rules/runs/snake/Snake';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { tween } from '#engine/tween';
import { clone } from '#prefab/instantiate';

/** How high everybody hops, and how far behind his neighbour. */
const HOP = 9;
const BEHIND = 0.7;

/** The mask of the dragon; who walks behind it below the cloth hangs on the same parent. */
@RefClass
export class SnakeHead extends BaseComponent {
  /** To the side to which he goes; the name above it isn't. */
  @child(Node) accessor turned!: Node;
  @child(Node) accessor mask!: Node;
  @child(GameSprite) accessor back!: GameSprite;
  @child(GameSprite) accessor face!: GameSprite;
  @child(GameSprite) accessor front!: GameSprite;
  bodyPrefab!: Node;
  lightPrefab!: Node;
  /** The dragon is a lantern: he lights the stones. */
  lights!: Node;
  /** The head, and all behind him. */
  snakeArray: Node[] = [];
  readonly sectionLen = SEGMENT_LENGTH;
  readonly bodyNum = FIRST_SEGMENTS;
  readonly _maxlength = MOST_SEGMENTS;
  readonly _speedArr = SPEEDS;
  speed = SLOWEST;
  #beat = 0;

  /** He stands there as he begins, with this face in his mouth. */
  begin(game: Snake, face: string): void {
    for (const body of this.snakeArray.slice(1)) body.destroy();
    this.snakeArray = [this.node];
    this.back.source = snakePicture('tcs_img_shetou_hou');
    this.front.source = snakePicture('tcs_img_shetou_qian');
    this.face.source = face;
    for (let length = 0; length < game.segments.length; length++) this.getNewBody(length);
    this.follow(game, 0);
  }

  /** One more. `length`: while the first ones gather, close behind each other. */
  getNewBody(length?: number): void {
    if (length !== undefined && length >= this._maxlength) return;
    const { parent } = this.node;
    const body = clone(this.bodyPrefab);
    parent!.addChild(body);
    body.getComponent(GameSprite)!.source = snakePicture(parent!.children.length % 2 ? 'tcs_img_sheshen2' : 'tcs_img_sheshen1');
    body.active = true;
    this.#place(body, length === undefined ? this.sectionLen : 1);
    this.snakeArray.push(body);
    body.siblingIndex = -this.snakeArray.length;
    this.speed = this._speedArr[this.snakeArray.length - (this.bodyNum + 1)] ?? SLOWEST;
  }

  /** Behind the last one, in line with the one before him. */
  #place(body: Node, distance: number): void {
    const [before, last] = this.snakeArray.length > 1 ? this.snakeArray.slice(-2) : [null, this.node];
    const dx = before ? last!.x - before.x : -last!.x;
    const dy = before ? last!.y - before.y : -last!.y;
    const length = Math.hypot(dx, dy);
    const part = (before ? distance : this.sectionLen) / (length || 1);
    body.setPosition(last!.x + dx * part, last!.y + (length ? dy * part : -this.sectionLen));
  }

  /** Shows where everybody is by now, in step with the drums. */
  follow({ head, heading, segments }: Snake, seconds: number): void {
    while (this.snakeArray.length <= segments.length) this.getNewBody();
    if (this.snakeArray.length > segments.length + 1) this.snakeArray.splice(segments.length + 1).forEach(runOff);
    this.#beat += seconds * this.speed * 3;
    const hop = (place: number): number => Math.abs(Math.sin(this.#beat - place * BEHIND)) * HOP;
    this.node.setPosition(head.x, head.y + hop(0));
    // Straight up or down he looks on as he did.
    if (Math.abs(heading.x) > 0.15) this.turned.scaleX = heading.x > 0 ? -1 : 1;
    segments.forEach(({ x, y }, place) => this.snakeArray[place + 1]!.setPosition(x, y + hop(place + 1)));
    this.#shine([head, ...segments.filter((_, place) => place % 3 === 2)]);
  }

  #shine(places: readonly Point[]): void {
    const { lights } = this;
    while (lights.children.length < places.length) lights.addChild(clone(this.lightPrefab));
    lights.children.forEach((light, index) => {
      const place = places[index];
      light.active = place !== undefined;
      if (place) light.setPosition(place.x, place.y - 16);
    });
  }
}

/** The cloth has torn: whoever was behind the tear looks for cover. */
function runOff(body: Node, place: number): void {
  const side = place % 2 ? 1 : -1;
  tween(body).to(0.5, { x: body.x + side * 160, y: body.y + 60, opacity: 0, angle: side * -50 }, easing.quadOut).call(() => body.destroy()).start();
}
