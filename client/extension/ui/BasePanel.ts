import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseView } from '#client/extension/ui/BaseView';
import { easing } from '#engine/easing';
import { Node, type Point } from '#engine/Node';
import { screen } from '#engine/screen';
import { TouchType, type Touch } from '#engine/Touches';
import { tween, type Tween } from '#engine/tween';
import { Widget } from '#engine/Widget';
import { Graphics } from 'pixi.js';

const OPENING = 0.18;
/** So many seconds a panel stays, whatever the player was tapping when it came. On a slow phone they last longer. */
const GLANCE = 0.5;

/** A panel over a shaded screen. */
export abstract class BasePanel extends BaseView {
  /** A tap beside the panel closes it; read at that moment. */
  isClickMaskerToClose = true;
  /** How dark the screen behind it gets; panels that only point at something leave it bright. */
  darkAlpha = 0.62;
  readonly #masker = new Node('masker');
  #opening: Tween<Node> | null = null;
  #glance: Tween<Node> | null = null;
  #isSeen = false;
  #stay = Infinity;

  /** False for a moment: a tap can't mean this panel yet. */
  get isSeen(): boolean {
    return this.#isSeen;
  }

  override present(data: unknown): void {
    this.#isSeen = false;
    this.#stay = Infinity;
    this.#glance?.stop();
    this.#glance = tween(this.#masker).delay(GLANCE).call(() => this.#seen()).start();
    super.present(data);
  }

  override dismiss(): void {
    this.#glance?.stop();
    super.dismiss();
  }

  /** For what comes while the player does something else: called at the opening, it closes the panel once he has seen it for so many seconds. */
  protected closeAfter(seconds: number): void {
    this.#stay = seconds;
  }

  onOpenAnimationCompleted(): void {}

  override get layerNode(): Node {
    return this.#masker;
  }

  override attach(root: Node, parent: Node): void {
    this.#masker.addComponent(Widget, { left: 0, right: 0, top: 0, bottom: 0 });
    if (this.darkAlpha) this.#masker.addPicture(new Graphics());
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

  #seen(): void {
    this.#isSeen = true;
    if (this.#stay < Infinity) this.needs.later(this.#stay, () => this.close());
  }

  #drawShade(): void {
    const shade = this.#masker.view.children[0];
    if (!(shade instanceof Graphics)) return;
    const { height } = this.#masker;
    const width = Math.max(screen.visibleWidth, this.#masker.width);
    shade.clear().rect(-width / 2, -height / 2, width, height).fill({ color: 0x10182c, alpha: this.darkAlpha });
  }

  #tapBesidePanel(touch: Touch): void {
    if (this.isClickMaskerToClose && this.isSeen && !this.#covers(touch.start) && !this.#covers(touch)) this.close();
  }

  /** Where the panel is only words or air, the player sees what lies behind, and means that. */
  #covers(point: Point): boolean {
    return this.root.contains(point) && isPainted(this.root, point);
  }
}

function isPainted(node: Node, point: Point): boolean {
  if (!node.activeInTree) return false;
  return (node.getComponent(GameSprite) !== null && node.contains(point)) || node.children.some((child) => isPainted(child, point));
}
