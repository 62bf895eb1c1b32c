/*
 * Draws the red mark on one node for several reasons at once. `attach` takes the mark the node
 * already has or adds one, `bind` enters a reason as off, `show` sets its value and `remove` drops
 * it; the last two redraw. `recover` readies the object for another node.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import type { Poolable } from '#client/extension/pool/PoolMgr';
import { Label } from '#engine/Label';
import { Node } from '#engine/Node';
import { Widget } from '#engine/Widget';

export enum NoticeImgTypes {
  Simple,
  HasNum,
}

/** Off, on, or on with a count. */
export type NoticeValue = boolean | number;

/** Where the mark lies on its node, by default at the upper right corner. */
export type NoticeParams = {
  x?: number;
  y?: number;
  scale?: number;
  showNum?: boolean;
  /** It waits for its turn, see `NoticeOrder`. */
  queues?: boolean;
};

const PICTURE = 'resources/ui/kit/red_dot';
const DOT_SIZE = 22;
const NUMBER_SIZE = 30;
const DIGIT_WIDTH = 14;
const OVER_THE_EDGE = -5;
const LARGEST_COUNT = 99;

/** The mark on one node. Several red points may share the node: the mark is there while one of them is on. */
@RefClass
export class NoticeImg implements Poolable {
  static readonly NodeName = 'notice_img_obj';
  static readonly NodeLabelName = 'notice_label_obj';

  /** The prefab's own mark, or else ours. */
  #node: Node | null = null;
  #ours: Node | null = null;
  /**
   * A map keeps its order of insertion, so the reason bound first wins. Binding a reason again
   * keeps its place but sets it back to off.
   */
  readonly #reasons = new Map<number, { value: NoticeValue; params: NoticeParams }>();

  init(): void {}

  impl(): void {}

  recover(): void {
    if (this.#node?.isValid) this.#node.active = false;
    // A living node of ours is kept for the next `attach`. One destroyed along with its screen is
    // forgotten, so that a new one gets drawn.
    if (this.#ours?.isValid) this.#ours.removeFromParent();
    else this.#ours = null;
    this.#node = null;
    this.#reasons.clear();
  }

  get isUsed(): boolean {
    return this.#reasons.size > 0;
  }

  attach(target: Node): void {
    this.#node = target.getChildByName(NoticeImg.NodeName);
    if (this.#node) return;
    this.#node = this.#ours ??= drawnMark();
    target.addChild(this.#node);
  }

  bind(reason: number, params: NoticeParams): void {
    this.#reasons.set(reason, { value: false, params });
  }

  show(reason: number, value: NoticeValue): void {
    // The reason must have been bound before, or this throws.
    this.#reasons.get(reason)!.value = value;
    this.#draw();
  }

  remove(reason: number): void {
    this.#reasons.delete(reason);
    this.#draw();
  }

  #draw(): void {
    const node = this.#node!;
    if (!node.isValid) return;
    // A count of 0 is off like false: with one reason at 0 and the next at 3, the mark shows 3.
    const shown = [...this.#reasons.values()].find(({ value }) => value);
    node.active = shown !== undefined;
    if (!shown) return;
    this.#place(node, shown.params);
    const { value, params } = shown;
    this.#write(node, params.showNum && typeof value === 'number' ? NoticeImgTypes.HasNum : NoticeImgTypes.Simple, Number(value));
  }

  #write(node: Node, type: NoticeImgTypes, count: number): void {
    const label = node.getChildByName(NoticeImg.NodeLabelName);
    if (label) label.active = type === NoticeImgTypes.HasNum;
    if (type === NoticeImgTypes.Simple) return this.#resize(DOT_SIZE, DOT_SIZE);
    const text = count > LARGEST_COUNT ? `${LARGEST_COUNT}+` : String(count);
    // One or two characters need at most 28 and keep the width of 30; a count of 120 becomes 99+
    // and takes 3 × 14 = 42.
    this.#resize(Math.max(NUMBER_SIZE, text.length * DIGIT_WIDTH), NUMBER_SIZE);
    (label ?? drawnLabel(node)).getComponent(Label)!.string = text;
  }

  /** The size of a prefab's mark is its designer's. */
  #resize(width: number, height: number): void {
    if (this.#node === this.#ours) this.#ours!.setSize(width, height);
  }

  #place(node: Node, { x, y, scale }: NoticeParams): void {
    // Our node may still carry the scale from its last use, hence the reset to 1; a prefab's mark
    // keeps its own.
    if (scale !== undefined || node === this.#ours) node.scale = scale ?? 1;
    if (x !== undefined) node.x = x;
    if (y !== undefined) node.y = y;
    const corner = node.getComponent(Widget);
    if (!corner || node !== this.#ours) return;
    // An axis without a coordinate is pinned to the edge: x = 10 alone gives right undefined and
    // top -5.
    corner.right = x === undefined ? OVER_THE_EDGE : undefined;
    corner.top = y === undefined ? OVER_THE_EDGE : undefined;
    corner.align();
  }
}

function drawnMark(): Node {
  const node = new Node(NoticeImg.NodeName);
  node.setSize(DOT_SIZE, DOT_SIZE);
  node.addComponent(GameSprite, { source: PICTURE });
  node.addComponent(Widget);
  return node;
}

function drawnLabel(mark: Node): Node {
  const node = new Node(NoticeImg.NodeLabelName);
  mark.addChild(node);
  node.addComponent(Label, { fontSize: 17 });
  return node;
}
