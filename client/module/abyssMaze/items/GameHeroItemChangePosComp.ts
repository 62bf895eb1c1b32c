import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { AbyssMazeHeroProxy } from '#client/module/abyssMaze/AbyssMazeHeroProxy';
import { GameHeroItemComp, type GameHeroItemVo } from '#client/module/abyssMaze/items/GameHeroItemComp';
import { FORMATION_PLACES } from '#client/rules/battleFormation';
import type { Node, Point } from '#engine/Node';
import { TouchType, type Touch } from '#engine/Touches';

/** A finger that moves this far carries the hero; less is a tap. */
const CARRY = 14;

/** The slots of those who go through the maze: one is carried to another slot, a tap tells about him, or wakes him. */
@RefClass
export class GameHeroItemChangePosComp extends BaseComponent<readonly GameHeroItemVo[]> {
  posNodes: Node[] = [];
  /** Shows whom the finger carries. */
  moveModelNode!: Node;
  useClickNode!: Node;
  private _touchStartItemIndex = -1;
  private _spanX = 0;
  private _spanY = 0;

  override setData(heroes: readonly GameHeroItemVo[]): void {
    super.setData(heroes);
    this.backPos();
    this.posNodes.forEach((node, index) => (itemOf(node).data = heroes[index] ?? { hero: null }));
  }

  /** The point less the way between the finger and the one it carries: he keeps his place under it. */
  getReallyPos({ x, y }: Point): Point {
    return { x: x - this._spanX, y: y - this._spanY };
  }

  openSkillSelectView(): void {
    const hero = this.#touched?.hero;
    if (!hero) return;
    if (!hero.isAlive) return void openView('RiseView');
    const { equipList, heroArtifactList, runeList = [], magicalList = [] } = hero;
    openView('CommonHeroInfoDetailView', UILayerType.View, { hero: hero.hero, equipList, runeList, heroArtifactList, magicalList });
  }

  /** Whom the finger has carried stands in his slot again. */
  backPos(): void {
    this.moveModelNode.active = false;
    for (const node of this.posNodes) node.opacity = 255;
  }

  protected override onLoad(): void {
    this.posNodes = Array.from({ length: FORMATION_PLACES }, (_, index) => this.node.find(`pos${index + 1}`)!);
    this.moveModelNode = this.node.find('move')!;
    this.useClickNode = this.node;
    this.useClickNode.on(TouchType.Start, this.#onTouchStart, this);
    this.useClickNode.on(TouchType.Move, this.#onTouchMove, this);
    this.useClickNode.on(TouchType.End, this.#onTouchEnd, this);
    this.useClickNode.on(TouchType.Cancel, this._onTouchCancel, this);
    this.backPos();
  }

  _onTouchCancel(): void {
    this.backPos();
  }

  get #touched(): GameHeroItemVo | undefined {
    return this._data?.[this._touchStartItemIndex];
  }

  #slotAt(touch: Touch): number {
    return this.posNodes.findIndex((node) => node.reaches(touch));
  }

  #onTouchStart(touch: Touch): void {
    this._touchStartItemIndex = this.#slotAt(touch);
    if (this._touchStartItemIndex >= 0) touch.keep();
  }

  #onTouchMove(touch: Touch): void {
    const slot = this.posNodes[this._touchStartItemIndex];
    if (!slot || !this.#touched?.hero) return;
    if (!this.moveModelNode.active) {
      if (Math.hypot(touch.x - touch.start.x, touch.y - touch.start.y) < CARRY) return;
      const start = this.node.toLocal(touch.start);
      [this._spanX, this._spanY] = [start.x - slot.x, start.y - slot.y];
      this.moveModelNode.active = true;
      itemOf(this.moveModelNode).data = this.#touched;
      slot.opacity = 60;
    }
    const { x, y } = this.getReallyPos(this.node.toLocal(touch));
    this.moveModelNode.setPosition(x, y);
  }

  #onTouchEnd(touch: Touch): void {
    const isCarried = this.moveModelNode.active;
    const [from, to] = [this._touchStartItemIndex, this.#slotAt(touch)];
    this.backPos();
    if (!isCarried) return void (from === to && this.openSkillSelectView());
    if (to < 0 || to === from) return;
    const places = this._data.map(({ hero }) => (hero?.isAlive ? hero.uuid : ''));
    [places[from], places[to]] = [places[to] ?? '', places[from] ?? ''];
    AbyssMazeHeroProxy.Ins.ChangePlacesRequest({ places });
  }
}

const itemOf = (node: Node): GameHeroItemComp => node.getComponent(GameHeroItemComp)!;
