import { Dictionary } from '#client/extension/basecore/Dictionary';
import type { BaseView } from '#client/extension/ui/BaseView';
import { LayerMgrBaseComponent } from '#client/extension/ui/LayerMgrBaseComponent';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UILayerType } from '#client/extension/ui/UILayerType';
import type { UIMgr } from '#client/extension/ui/UIMgr';
import type { Node } from '#engine/Node';
import { DESIGN_WIDTH } from '#engine/screen';
import { tween, type Tween } from '#engine/tween';
import { Widget } from '#engine/Widget';

/** The main screens in the order in which they lie side by side. */
const FULL_SCREEN_VIEWS = [
  'HangUpView',
  'HeroMainView',
  'HeroEquipMainView',
  'CrystalTurntableMainView',
  'BagView',
  'CommonEntranceView',
  'ChampionView',
  'SeasonArenaMainView',
  'TrialBossMainView',
  'DailyFortressMainView',
  'CanyonMainView',
  'CanyonBattleView',
  'MinePreView',
  'MineClearanceView',
  'QualifyingMainView',
  'QualifyHonourRankView',
];

/** Slides the main screens: the new one comes in from its side, and what was pushed off the screen closes. */
export class LayerFullScreenComponent extends LayerMgrBaseComponent {
  readonly _layer = UILayerType.FullScreen;
  manager!: UIMgr;
  _curViewName = '';
  readonly _closeTime = 0.2;
  _curViewStack: { name: string; node: Node }[] = [];
  readonly _nameToIndexDic = new Dictionary<string, number>();
  _tween: Tween<Node> | null = null;
  #endSlide: ((next?: string) => void) | null = null;

  constructor() {
    super();
    FULL_SCREEN_VIEWS.forEach((name, index) => this._nameToIndexDic.add(name, index));
  }

  override addView(view: BaseView): number {
    const { layerNode: node, name } = view;
    const widget = node.getComponent(Widget);
    // Its place across is the layer's business; when the window changes, only the height follows.
    if (widget) widget.left = widget.right = widget.centerX = undefined;
    const front = this._curViewStack.find((entry) => entry.name === this._curViewName);
    const side = front && this.#index(name) < this.#index(front.name) ? -DESIGN_WIDTH : DESIGN_WIDTH;
    if (!front) node.x = -this.node.x;
    else if (front.node !== node) node.x = front.node.x + side;
    this._curViewStack = [...this._curViewStack.filter((entry) => entry.node !== node), { name, node }];
    this._curViewName = name;
    return node.x;
  }

  override startTween(view: BaseView): void {
    // A player in a hurry may call back the very screen that is just being pushed off.
    this.#endSlide?.(view.name);
    this.addView(view);
    this.#slideTo(view.name, view.layerNode.x);
  }

  /** One that leaves before it has come in full gives way to the screen it was about to replace. */
  override onViewCloseDone(_key: number, [name]: string[]): void {
    this._curViewStack = this._curViewStack.filter((entry) => entry.name !== name);
    if (name !== this._curViewName) return;
    const former = this._curViewStack.at(-1);
    this._curViewName = former?.name ?? '';
    if (former) this.#slideTo(former.name, former.node.x);
  }

  override onBeforeRestart(): void {
    this._tween?.stop();
    this.#endSlide = this._tween = null;
    this._curViewName = '';
    this.node.x = 0;
  }

  #slideTo(name: string, offset: number): void {
    const end = (next = ''): void => {
      this._tween?.stop();
      this.#endSlide = this._tween = null;
      this.node.x = -offset;
      this.#closePushedOff(next);
      this.manager.dispatchEvent(UIEventType.TweenPlayDone, name);
    };
    this._tween?.stop();
    this.#endSlide = end;
    this._tween = tween(this.node).to(this._closeTime, { x: -offset }).call(() => end()).start();
  }

  #closePushedOff(next: string): void {
    for (const { name, node } of [...this._curViewStack]) {
      if (name !== next && Math.abs(node.x + this.node.x) >= DESIGN_WIDTH) this.manager.close(name, false);
    }
  }

  #index(name: string): number {
    return this._nameToIndexDic.getValue(name) ?? FULL_SCREEN_VIEWS.length;
  }
}
