import { Graphics } from 'pixi.js';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { screen } from '#engine/screen';
import { TouchType, type Touch } from '#engine/Touches';
import { tween, type Tween } from '#engine/tween';
import { Widget } from '#engine/Widget';
import { clock } from '#client/extension/time/clock';
import { BaseView } from '#client/extension/ui/BaseView';

const SHADE = 0.62;
const OPENING = 0.18;
/** In ms: so long a panel stays, whatever the player was tapping when it came. */
const GLANCE = 500;

/** A panel over a shaded screen. */
export abstract class BasePanel extends BaseView {
  /** A tap beside the panel closes it; read at that moment. */
  isClickMaskerToClose = true;
  /** Panels that only point at something leave the screen bright. */
  hasShade = true;
  readonly #masker = new Node('masker');
  #opening: Tween<Node> | null = null;
  #arrival = 0;

  /** False for a moment: a tap can't mean this panel yet. */
  get isSeen(): boolean {
    return clock.now() - this.#arrival >= GLANCE;
  }

  override present(data: unknown): void {
    this.#arrival = clock.now();
    super.present(data);
  }

  onOpenAnimationCompleted(): void {}

  override get layerNode(): Node {
    return this.#masker;
  }

  override attach(root: Node, parent: Node): void {
    this.#masker.addComponent(Widget, { left: 0, right: 0, top: 0, bottom: 0 });
    if (this.hasShade) this.#masker.addPicture(new Graphics());
    this.#masker.on('size-changed', this.#drawShade, this);
    this.#masker.on(TouchType.End, this.#tapBesidePanel, this);
    this.#masker.addChild(root);
    super.attach(root, parent);
  }

  playOpening(done: () => void): void {
    const { root } = this;
    root.scale = 0.8;
    root.opacity = 0;
    this.#opening?.stop();
    this.#opening = tween(root).to(OPENING, { scale: 1, opacity: 255 }, easing.backOut).call(done).start();
  }

  #drawShade(): void {
    const shade = this.#masker.view.children[0];
    if (!(shade instanceof Graphics)) return;
    const { height } = this.#masker;
    const width = Math.max(screen.visibleWidth, this.#masker.width);
    shade.clear().rect(-width / 2, -height / 2, width, height).fill({ color: 0x10182c, alpha: SHADE });
  }

  #tapBesidePanel(touch: Touch): void {
    if (this.isClickMaskerToClose && this.isSeen && !this.root.contains(touch.start) && !this.root.contains(touch)) this.close();
  }
}
