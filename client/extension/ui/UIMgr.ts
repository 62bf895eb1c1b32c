import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { ClassUtils } from '#client/extension/basecore/ClassUtils';
import { single } from '#client/extension/basecore/Single';
import { Listener } from '#client/extension/eventListener/Listener';
import { attempt } from '#client/extension/log/attempt';
import { closePanel, slideIn, slideOut } from '#client/extension/moments/screens';
import { clock } from '#client/extension/time/clock';
import { BasePanel } from '#client/extension/ui/BasePanel';
import type { BaseView, ViewHost } from '#client/extension/ui/BaseView';
import { drawSeen } from '#client/extension/ui/drawSeen';
import { ExclusiveGroups } from '#client/extension/ui/ExclusiveGroups';
import { LayerFullScreenComponent } from '#client/extension/ui/LayerFullScreenComponent';
import { LayerMgrBaseComponent } from '#client/extension/ui/LayerMgrBaseComponent';
import { prefabs } from '#client/extension/ui/prefabs';
import { Surprises } from '#client/extension/ui/Surprises';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { type ExclusiveGroup, UILayerType } from '#client/extension/ui/UILayerType';
import { Node, type Point } from '#engine/Node';
import type { Touch } from '#engine/Touches';
import { tween } from '#engine/tween';
import { Widget } from '#engine/Widget';
import { instantiate } from '#prefab/instantiate';

export type ViewClass<T extends BaseView = BaseView> = new () => T;

/** An opening: from the moment it was asked for until the view has closed. */
type Opening = { view: BaseView; layer: UILayerType; data: unknown; stopLoad: () => void; shown: boolean; since: number; settled: boolean };

/** In ms: what has come up so recently isn't what a finger was after. */
const GLANCE = 250;
const COVERING: ReadonlySet<UILayerType> = new Set([UILayerType.View, UILayerType.Tooltip, UILayerType.ExtGame]);

/** Opens screens on their layers and closes them. */
export class UIMgr extends Listener implements ViewHost {
  static get Ins() {
    return single(this);
  }

  viewFolder = '';
  frameRate = 60;
  #root: Node | null = null;
  readonly #layers = new Map<UILayerType, Node>();
  /** By class name, the last opened last. */
  readonly #open = new Map<string, Opening>();
  /** Closed views that come back as they were. */
  readonly #hidden = new Map<string, BaseView>();
  readonly #closeExcluded = new Set<string>();
  readonly #groups = new ExclusiveGroups();
  #ends = false;
  readonly #surprises = new Surprises();

  init(root: Node, viewFolder: string, width: number, height: number, frameRate: number): void {
    this.#root = root;
    if (root.world) root.world.touches.isMeant = (node, place) => this.isMeant(node, place);
    this.viewFolder = viewFolder;
    this.frameRate = frameRate;
    for (const layer of Object.values(UILayerType).filter((value) => typeof value === 'number')) {
      const node = new Node(UILayerType[layer]);
      root.addChild(node);
      if (layer !== UILayerType.FullScreen) node.addComponent(Widget, { left: 0, right: 0, top: 0, bottom: 0 });
      // The sliding layer is moved by its component, so only its size follows the screen.
      else node.addComponent(Widget, { top: 0, bottom: 0 }).node.width = width;
      this.#layers.set(layer, node);
    }
    this.getLayer(UILayerType.FullScreen).addComponent(LayerFullScreenComponent, { manager: this });
  }

  /** Follows the window. */
  get canvasSize(): { x: number; y: number } {
    return { x: this.#root?.width ?? 0, y: this.#root?.height ?? 0 };
  }

  open(type: ViewClass, layer: UILayerType = UILayerType.View, data?: unknown): void {
    if (this.#ends) return;
    const name = ClassUtils.getClassName(type);
    if (this.#groups.hold(name, this.#open.keys(), () => this.open(type, layer, data))) return;
    const present = this.#open.get(name);
    if (present) {
      Object.assign(present, { layer, data: present.view.join(present.data, data) });
      this.bringToFront(name);
      if (present.shown) this.#show(present);
      return;
    }
    const hidden = this.#hidden.get(name);
    this.#hidden.delete(name);
    const opening: Opening = { view: hidden ?? new type(), layer, data, stopLoad: () => {}, shown: false, since: 0, settled: false };
    opening.view.host = this;
    opening.view.home = this.#touch?.keeper ?? null;
    this.#open.set(name, opening);
    if (hidden) this.#show(opening);
    else this.#load(opening);
  }

  /** Of its layer. A view that isn't there yet will come up there. */
  bringToFront(name: string): void {
    const opening = this.#open.get(name);
    if (!opening) return;
    this.#open.delete(name);
    this.#open.set(name, opening);
    if (opening.shown) this.#stack(opening);
  }

  close(view: ViewClass | string, destroy = false): void {
    const name = typeof view === 'string' ? view : ClassUtils.getClassName(view);
    this.#groups.forget(name);
    const opening = this.#open.get(name);
    if (!opening) return;
    this.#open.delete(name);
    opening.stopLoad();
    this.#drawSeen();
    if (opening.shown) {
      if (opening.view.isBlockInputEvents && COVERING.has(opening.layer)) this.#surprises.add(this.#touch, (node) => this.#liesUpTo(opening.layer, node));
      this.#component(opening.layer)?.onViewCloseAnimationStart();
      if (!this.#ends) this.#leave(opening);
      opening.view.dismiss();
      if (opening.view.isPlayDefaultCloseSound) AudioMgr.Ins.playSound(AudioConfig.Close_View);
      this.#putAway(opening.view, destroy);
      this.#component(opening.layer)?.onViewCloseDone(UIEventType.Close, [name]);
    }
    this.#closed(name);
  }

  closeView(view: BaseView, destroy: boolean): void {
    if (this.#open.get(view.name)?.view === view) this.close(view.name, destroy);
  }

  closeByLayerType(layer: UILayerType): void {
    this.closeThose((view, its) => its === layer && !this.#closeExcluded.has(view.name));
  }

  /** Also those that are still being loaded. */
  closeThose(isMeant: (view: BaseView, layer: UILayerType) => boolean): void {
    for (const [name, { view, layer }] of [...this.#open]) if (isMeant(view, layer)) this.close(name);
  }

  isOpen(view: ViewClass | string): boolean {
    return this.#open.has(typeof view === 'string' ? view : ClassUtils.getClassName(view));
  }

  /** The player has tapped something that leads there. */
  isAskedFor(name: string): boolean {
    return Boolean(this.#open.get(name)?.view.home);
  }

  isOpenAndShowed(name: string): boolean {
    const opening = this.#open.get(name);
    return opening?.shown === true && opening.view.visible;
  }

  /** A view has been asked for there, and isn't on screen yet. */
  isOpening(where: UILayerType): boolean {
    return [...this.#open.values()].some(({ shown, layer }) => !shown && layer === where);
  }

  getView<T extends BaseView>(type: ViewClass<T>): T | null {
    const opening = this.#open.get(ClassUtils.getClassName(type));
    return opening?.shown ? (opening.view as T) : null;
  }

  getTopView(layer: UILayerType): BaseView | null {
    return this.shownOn(layer).at(-1) ?? null;
  }

  /** The uppermost last. */
  shownOn(where: UILayerType): BaseView[] {
    return [...this.#open.values()].flatMap(({ shown, layer, view }) => (shown && layer === where ? view : []));
  }

  /** Something that takes touches lies over an open view. */
  isCovered(view: BaseView): boolean {
    const openings = [...this.#open.values()];
    const above = openings.slice(openings.findIndex((opening) => opening.view === view) + 1);
    return above.some(({ view: other, shown, layer }) => shown && other.isBlockInputEvents && COVERING.has(layer));
  }

  /** A phone that is turned covers other edges. */
  adjustToScreen(): void {
    for (const { shown, view } of this.#open.values()) if (shown) view.adjustToScreen();
    for (const view of this.#hidden.values()) view.adjustToScreen();
  }

  /** Also while its views are still being loaded. */
  isLayerFree(layer: UILayerType): boolean {
    return [...this.#open.values()].every((opening) => opening.layer !== layer);
  }

  /** Whether a finger that comes down there can mean this node: the player may have aimed at what was there before. */
  isMeant(node: Node, place: Point): boolean {
    const now = clock.now();
    for (const { view, shown, since, layer } of this.#open.values()) {
      if (shown ? now - since < GLANCE && node.liesIn(view.layerNode) : view.isBlockInputBefore && this.#liesUpTo(layer, node)) return false;
    }
    return !this.#surprises.concern(node, place);
  }

  /** To be called when buttons come, go or change places: what lies there now is soon something else. */
  stirs(area: Node): void {
    const [one, other] = [area.toWorld({ x: area.left, y: area.bottom }), area.toWorld({ x: area.right, y: area.top })];
    const isThere = ({ x, y }: Point): boolean => (x - one.x) * (x - other.x) <= 0 && (y - one.y) * (y - other.y) <= 0;
    this.#surprises.add(this.#touch, (node, place) => node.liesIn(area) || isThere(place));
  }

  getLayer(layer: UILayerType): Node {
    return this.#layers.get(layer)!;
  }

  addCloseExclude(view: ViewClass): void {
    this.#closeExcluded.add(ClassUtils.getClassName(view));
  }

  removeCloseExcude(view: ViewClass): void {
    this.#closeExcluded.delete(ClassUtils.getClassName(view));
  }

  /** Gives back what ends it. */
  addMutuallyExclusive(group: ExclusiveGroup, views: Iterable<ViewClass>, order: number): () => void {
    this.#groups.add(group, [...views].map(ClassUtils.getClassName), order);
    return () => this.removeMutuallyExclusive(group, views);
  }

  removeMutuallyExclusive(group: ExclusiveGroup, views: Iterable<ViewClass>): void {
    this.#groups.remove(group, [...views].map(ClassUtils.getClassName));
  }

  /** The game is about to start anew: no view stays, hidden ones neither, and none opens any more. */
  beforeRestart(): void {
    this.#ends = true;
    for (const name of [...this.#open.keys()]) this.close(name, true);
    for (const view of this.#hidden.values()) view.discard();
    this.#hidden.clear();
    for (const layer of this.#layers.keys()) this.#component(layer)?.onBeforeRestart();
  }

  /** The one that is ending right now. */
  get #touch(): Touch | null {
    return this.#root?.world?.touches.ending ?? null;
  }

  #liesUpTo(top: UILayerType, node: Node): boolean {
    return [...this.#layers].some(([layer, lies]) => layer <= top && node.liesIn(lies));
  }

  #load(opening: Opening): void {
    const { view } = opening;
    opening.stopLoad = prefabs.load(view.skinName, (error, prefab) => {
      // Closed meanwhile, or all that was on screen is gone: a world that ends tells no view.
      if (this.#open.get(view.name) !== opening || !this.#root?.isValid) return;
      try {
        if (error || !prefab) throw error ?? new Error(`no prefab "${view.skinName}"`);
        view.attach(instantiate(prefab), this.getLayer(opening.layer));
      } catch (cause) {
        this.logError(`${view.name} could not open`, cause);
        this.dispatchEvent(UIEventType.Failed, view.name);
        this.#open.delete(view.name);
        view.discard();
        this.#closed(view.name);
        return;
      }
      this.#show(opening);
    });
  }

  /** Whoever waits for its end hears of it, also when the view never came to be shown. */
  #closed(name: string): void {
    this.dispatchEvent(UIEventType.Close, name);
    this.#groups.next(name);
  }

  /** Whoever hears of the opening, the view itself too, may close it at once. */
  #show(opening: Opening): void {
    const { view, layer, data, shown } = opening;
    const isOpen = (): boolean => this.#open.get(view.name) === opening;
    if (!shown) opening.since = clock.now();
    opening.shown = true;
    this.#stack(opening);
    view.present(data);
    if (isOpen()) this.#component(layer)?.startTween(view, data);
    if (isOpen()) this.dispatchEvent(UIEventType.Open, view.name);
    const done = (): void => {
      if (isOpen()) this.#openingDone(opening);
    };
    const enters = isOpen() && !shown && view.useDefaultAnimation;
    if (enters && view.isOpaque && layer === UILayerType.View) slideIn(view.layerNode, done);
    else if (enters && view instanceof BasePanel) view.playOpening(done);
    else done();
  }

  #openingDone(opening: Opening): void {
    const { view, layer } = opening;
    if (view.isOpaque) this.#settle(opening);
    if (view instanceof BasePanel) attempt(`onOpenAnimationCompleted of ${view.name}`, () => view.onOpenAnimationCompleted());
    this.#component(layer)?.onViewOpenDone();
    this.dispatchEvent(UIEventType.OpenAnimationDone, view.name);
  }

  /** A panel goes back to where it came from, a screen that covers all slides out. */
  #leave({ view, layer }: Opening): void {
    if (!view.useDefaultAnimation || layer !== UILayerType.View) return;
    if (view.isOpaque) slideOut(view.root, this.getLayer(layer));
    else if (view instanceof BasePanel) closePanel(view.root, this.getLayer(layer), view.home);
  }

  /** Views lie in the order in which they were asked for, however long each took to load. */
  #stack(opening: Opening): void {
    const node = this.getLayer(opening.layer);
    if (opening.view.layerNode.parent !== node) node.addChild(opening.view.layerNode);
    const openings = [...this.#open.values()];
    for (const { view, layer, shown } of openings.slice(openings.indexOf(opening))) {
      if (shown && layer === opening.layer) view.layerNode.siblingIndex = -1;
    }
    this.#drawSeen();
  }

  #settle(opening: Opening): void {
    if (this.#open.get(opening.view.name) !== opening) return;
    opening.settled = opening.view.isPainted;
    if (opening.settled) this.#drawSeen();
    else tween(opening.view.layerNode).delay(GLANCE / 1000).call(() => this.#settle(opening)).start();
  }

  #drawSeen(): void {
    drawSeen([...this.#open.values()].filter(({ shown }) => shown));
  }

  #putAway(view: BaseView, destroy: boolean): void {
    // Its last hook may have opened it anew.
    if (view.alwaysCache && !destroy && !this.#open.has(view.name)) {
      view.layerNode.active = false;
      this.#hidden.set(view.name, view);
    } else view.discard();
  }

  #component(layer: UILayerType): LayerMgrBaseComponent | null {
    return this.#layers.get(layer)?.getComponent(LayerMgrBaseComponent) ?? null;
  }
}
