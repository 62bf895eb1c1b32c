import { Dictionary } from '#client/extension/basecore/Dictionary';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { SummonerDestinyItem, type DestinyNode } from '#client/module/summoner/items/SummonerDestinyItem';
import { Node, type Point } from '#engine/Node';
import { ScrollEvent, ScrollView } from '#engine/ScrollView';
import { onTap } from '#engine/tap';
import { clone } from '#prefab/instantiate';

/** From the upper end of each page of the book, its ten places in their order. */
const PATTERN: readonly (readonly [x: number, y: number])[] = [
  [-178.5, -105],
  [51.5, -129],
  [221, -230],
  [133.5, -396],
  [-88, -314],
  [-218.5, -484.5],
  [89.5, -560],
  [206, -700],
  [-55.5, -671],
  [-178.5, -827],
];
const PAGE = 900;
/** Room for the screen's title, above the first place. */
const TOP = 94;
/** Footprints from one place to the next. */
const STEPS = 7;

/** Where a place lies in the whole book, from its upper end; the pages follow each other downwards. */
export function destinyPlace(index: number): Point {
  const [x, y] = PATTERN[index % PATTERN.length]!;
  return { x, y: y - TOP - Math.floor(index / PATTERN.length) * PAGE };
}

/** The winding path through the training book. Only the places in sight have an item. */
@RefClass
export class SummonerDestinyList extends BaseComponent<readonly DestinyNode[]> {
  @child(ScrollView) accessor scrollView!: ScrollView;
  @child(Node) accessor itemContent!: Node;
  @child(Node) accessor item!: Node;
  @child(Node) accessor pointContent!: Node;
  @child(Node) accessor point!: Node;
  @child(Node) accessor pages!: Node;
  @child(Node) accessor page!: Node;
  onChoose: (node: DestinyNode) => void = () => {};
  readonly #shown = new Dictionary<number, SummonerDestinyItem>();
  readonly #pool: SummonerDestinyItem[] = [];
  readonly #steps: GameSprite[] = [];
  #isScrollDirty = false;

  override setData(nodes: readonly DestinyNode[]): void {
    super.setData(nodes);
    this.#layOut();
    const reached = nodes.filter(({ actived }) => actived).length;
    this.#steps.forEach((step, index) => (step.source = `summoner/new_ui/step${index < (reached - 1) * STEPS ? '' : '_to_come'}`));
    this.#shown.foreach((index, item) => (item.data = nodes[index]!));
    this.#show();
  }

  /** Puts a place into the middle of the sight. */
  scrollToNode(index: number, seconds = 0): void {
    this.scrollView.scrollTo(0, -destinyPlace(index).y - this.scrollView.node.height / 2, seconds);
  }

  protected override onLoad(): void {
    this.node.keepAsPatterns(this.item, this.point, this.page);
    this.scrollView.node.on(ScrollEvent.Scrolling, this._onScrolling, this);
    this.scrollView.node.on('size-changed', this._onScrolling, this);
  }

  protected override onDestroy(): void {
    for (const node of [this.item, this.point, this.page, ...this.#pool.map((item) => item.node)]) node.destroy();
  }

  protected override update(): void {
    if (!this.#isScrollDirty || !this._data) return;
    this.#isScrollDirty = false;
    this.#show();
  }

  private _onScrolling(): void {
    this.#isScrollDirty = true;
  }

  /** The pages and the footprints, once. */
  #layOut(): void {
    const count = this._data.length;
    const pages = Math.ceil(count / PATTERN.length);
    this.scrollView.content.height = pages * PAGE - this.page.y;
    for (let page = this.pages.children.length; page < pages; page++) {
      const node = clone(this.page);
      node.active = true;
      node.y -= page * PAGE;
      this.pages.addChild(node);
    }
    for (let step = this.#steps.length; step < (count - 1) * STEPS; step++) {
      const index = Math.floor(step / STEPS);
      const part = ((step % STEPS) + 0.5) / STEPS;
      const node = clone(this.point);
      node.active = true;
      const { x, y, angle } = footprint(index, part, step % 2 ? 1 : -1);
      node.setPosition(x, y);
      node.angle = angle;
      this.pointContent.addChild(node);
      this.#steps.push(node.getComponent(GameSprite)!);
    }
  }

  #show(): void {
    const { offset, node } = this.scrollView;
    const { width, height, anchorX, anchorY } = this.item;
    this._data.forEach((record, index) => {
      const place = destinyPlace(index);
      const { y } = this._caculateLeftBottiomPos(place.x, place.y, width, height, anchorX, anchorY);
      const isInSight = y < -offset.y && y + height > -offset.y - node.height;
      const item = this.#shown.getValue(index);
      if (isInSight && !item) this.#take(index, record, place);
      else if (!isInSight && item) this.#giveBack(index, item);
    });
  }

  #take(index: number, record: DestinyNode, { x, y }: Point): void {
    const item = this.#pool.pop() ?? this.#make();
    this.#shown.setValue(index, item);
    this.itemContent.addChild(item.node);
    item.node.setPosition(x, y);
    item.data = record;
  }

  #giveBack(index: number, item: SummonerDestinyItem): void {
    this.#shown.remove(index);
    item.node.removeFromParent();
    this.#pool.push(item);
  }

  #make(): SummonerDestinyItem {
    const node = clone(this.item);
    node.active = true;
    const item = this._getItemComponent(node);
    onTap(node, () => this.onChoose(item.data));
    return item;
  }

  private _getItemComponent(node: Node): SummonerDestinyItem {
    return node.getComponent(SummonerDestinyItem)!;
  }

  private _caculateLeftBottiomPos(x: number, y: number, width: number, height: number, anchorX: number, anchorY: number): Point {
    return { x: x - anchorX * width, y: y - anchorY * height };
  }
}

/** On the way from a place to the next, a little to the left or right of the line. */
function footprint(index: number, part: number, side: number): Point & { angle: number } {
  const [before, from, to, after] = [index - 1, index, index + 1, index + 2].map((each) => destinyPlace(Math.max(0, each)));
  const at = (key: 'x' | 'y', t: number): number => {
    const [a, b, c, d] = [before![key], from![key], to![key], after![key]];
    return b + 0.5 * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
  };
  const [dx, dy] = [at('x', part + 0.05) - at('x', part), at('y', part + 0.05) - at('y', part)];
  const length = Math.hypot(dx, dy) || 1;
  return {
    x: at('x', part) - (dy / length) * 9 * side,
    y: at('y', part) + (dx / length) * 9 * side,
    angle: (Math.atan2(dy, dx) * 180) / Math.PI - 90,
  };
}
