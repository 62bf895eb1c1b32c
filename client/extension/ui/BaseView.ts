import { ClassUtils } from '#client/extension/basecore/ClassUtils';
import { CloseButton } from '#client/extension/display/GameBtn/CloseButton';
import { attempt } from '#client/extension/log/attempt';
import { BaseLog } from '#client/extension/log/BaseLog';
import { Needs } from '#client/extension/ui/Needs';
import { ResBase } from '#client/extension/ui/ResBase';
import type { EventSubView } from '#client/extension/ui/SubView';
import { Node } from '#engine/Node';
import { screen } from '#engine/screen';
import { Sprite } from '#engine/Sprite';
import { TouchType, type Touch } from '#engine/Touches';
import { Widget } from '#engine/Widget';

/** However long a screen forgets about it, the player can touch again after this time. */
const LONGEST_TOUCH_BLOCK = 30;

/** Who shows a view: `UIMgr`, or a view stack inside another view. */
export interface ViewHost {
  closeView(view: BaseView, destroy: boolean): void;
}

/**
 * A screen. The constructor names the prefab and sets flags; children are there from `init` on.
 * Whatever a view asks of `needs` ends with the opening.
 */
export abstract class BaseView extends BaseLog {
  /** Bundle, folder and name of the prefab, without extension. */
  skinName = '';
  useDefaultAnimation = true;
  isPlayDefaultCloseSound = true;
  ignoreWidgetTopAdjust = false;
  ignoreWidgetBottomAdjust = false;
  /** Touches don't reach what lies beneath. */
  isBlockInputEvents = true;
  /** Nor while it is still being loaded: what it shows has begun. */
  isBlockInputBefore = false;
  /** Covers the whole screen: it slides in and out unless it has an entrance of its own. */
  isOpaque = false;
  /** Is only hidden when it closes, and comes back as it was. */
  alwaysCache = false;

  readonly name = ClassUtils.getClassName(this.constructor as new () => unknown);
  readonly needs = new Needs(this);
  root!: Node;
  ResBase!: ResBase;
  host: ViewHost | null = null;
  /** What the player tapped to open it. */
  home: Node | null = null;
  readonly #parts: { part: EventSubView; place?: string }[] = [];
  /** What it has made room for. */
  #covered = { top: 0, bottom: 0 };
  #presented = false;

  /** Once, when the prefab is there. */
  init(_value?: unknown): void {}
  /** At every opening, with the data given to `open`. */
  initRunData(_data?: any): void {}
  addEvents(): void {}
  updateView(_data?: any): void {}
  removeEvents(): void {}
  onClose(): void {}
  /** The player has tapped the prefab's `CloseButton`. */
  onCloseTap(): void {
    this.close();
  }

  /** The view is asked for while it is open or still on its way: what it is to show now. By default the newest data alone. */
  join(_former: any, data: any): unknown {
    return data;
  }

  /** Makes a part that begins and ends with each opening. `place`: the child on which it is built, if not the whole screen. */
  protected part<T extends EventSubView>(type: new () => T, place?: string): T {
    const part = new type();
    this.#parts.push({ part, place });
    return part;
  }

  get visible(): boolean {
    return this.root?.isValid === true && this.root.activeInTree;
  }

  /** Its pictures have come: before that one sees through it, also where it covers all. */
  get isPainted(): boolean {
    return this.layerNode.getComponentsInChildren(Sprite).every(({ source, frame }) => !source || frame);
  }

  /** What lies on the layer: the prefab, or what surrounds it. */
  get layerNode(): Node {
    return this.root;
  }

  /** Serves as a handler too, so only a real `true` means: for good. */
  close(flag?: unknown): void {
    this.host?.closeView(this, flag === true);
  }

  /** Takes all touches of the screen until `unblockTouches`, or until the view closes. */
  blockTouches(): void {
    this.root.world?.touches.block(this);
    this.needs.add(() => this.unblockTouches());
    this.needs.later(LONGEST_TOUCH_BLOCK, () => this.unblockTouches());
  }

  unblockTouches(): void {
    this.root.world?.touches.unblock(this);
  }

  // --- called by who shows the view

  attach(root: Node, parent: Node): void {
    this.root = root;
    this.ResBase = new ResBase(root, this.name);
    this.adjustToScreen();
    parent.addChild(this.layerNode);
    this.layerNode.on(TouchType.Start, (touch: Touch) => {
      if (this.isBlockInputEvents) touch.keep();
    });
    for (const button of root.getComponentsInChildren(CloseButton)) button.onTap(() => this.onCloseTap());
    for (const { part, place } of this.#parts) part.init(place ? this.ResBase.getNode(place) : root);
    this.init();
  }

  /** Begins an opening. The view may be open already: what it listened to for its former data ends. */
  present(data: unknown): void {
    if (this.#presented) {
      this.#end();
      this.needs.release();
    }
    this.#presented = true;
    this.layerNode.active = true;
    this.#tell('initRunData', data);
    this.#tell('addEvents');
    for (const { part } of this.#parts) if (this.#presented) attempt(`a part of ${this.name}`, () => part.begin(data));
    this.#tell('updateView', data);
  }

  dismiss(): void {
    this.#presented = false;
    this.#end();
    attempt(`onClose of ${this.name}`, () => this.onClose());
    this.needs.release();
  }

  /** For good, also when it never came to be shown. */
  discard(): void {
    this.needs.release();
    for (const { part } of this.#parts) part.dispose();
    (this.layerNode as Node | undefined)?.destroy();
  }

  #end(): void {
    attempt(`removeEvents of ${this.name}`, () => this.removeEvents());
    for (const { part } of this.#parts) part.end();
  }

  /** When one of them fails the others still run, so that the view can at least be closed; when one closes it they don't. */
  #tell(hook: 'initRunData' | 'addEvents' | 'updateView', data?: unknown): void {
    if (this.#presented) attempt(`${hook} of ${this.name}`, () => this[hook](data));
  }

  /** Where the device covers an edge, what is pinned there moves inwards, also when somebody turns it later. */
  adjustToScreen(): void {
    const widget = this.root.getComponent(Widget);
    if (!widget) return;
    const { safeTop, safeBottom } = screen;
    if (!this.ignoreWidgetTopAdjust && widget.top !== undefined) widget.top += safeTop - this.#covered.top;
    if (!this.ignoreWidgetBottomAdjust && widget.bottom !== undefined) widget.bottom += safeBottom - this.#covered.bottom;
    this.#covered = { top: safeTop, bottom: safeBottom };
    widget.align();
  }
}
