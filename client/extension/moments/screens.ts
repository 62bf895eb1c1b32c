import { jump } from '#client/extension/moments/jump';
import { camera } from '#engine/camera';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { DESIGN_WIDTH } from '#engine/screen';
import { Sprite } from '#engine/Sprite';
import { tween } from '#engine/tween';

const SLIDE = 0.18;
/** A closing panel shrinks first, then it is gone into the button. */
const SHRINK = 0.2;
/** Titles, rims and whoever looks over them reach beyond a panel. */
const BEYOND = 260;

/** A screen comes in from the right. */
export function slideIn(screen: Node, done = (): void => {}): void {
  const { x } = screen;
  screen.x = x + DESIGN_WIDTH;
  tween(screen).to(SLIDE, { x }, easing.cubicOut).call(done).start();
}

/** Goes out the way it came. The screen itself closes meanwhile: this is only its picture. */
export function slideOut(screen: Node, layer: Node): void {
  const leaving = pictureOf(screen, layer, 0);
  if (leaving) tween(leaving.picture).to(SLIDE, { x: leaving.picture.x + DESIGN_WIDTH }, easing.quadIn).call(leaving.end).start();
}

/** A panel goes back into the button that opened it, else it shrinks where it is. */
export function closePanel(panel: Node, layer: Node, home: Node | null): void {
  const goal = home?.isValid && home.activeInTree && !home.liesIn(panel) ? home : null;
  const leaving = pictureOf(panel, layer, BEYOND);
  if (!leaving) return;
  const { picture, end } = leaving;
  const place = goal ? layer.toLocal(goal.middle) : { x: picture.x, y: picture.y };
  const last = goal ? { ...place, scale: 0.08, angle: place.x < 0 ? 14 : -14, opacity: 120 } : { scale: 0.8, opacity: 0 };
  const arrive = (): void => {
    end();
    if (goal?.isValid) jump(goal, 1.18);
  };
  tween(picture).to(goal ? SHRINK : SHRINK * 0.6, last, easing.quadIn).call(arrive).start();
}

/** What a node shows right now, at its place on the layer; null where nothing is drawn. */
function pictureOf(node: Node, layer: Node, beyond: number): { picture: Node; end: () => void } | null {
  if (!camera.renderer || !node.activeInTree) return null;
  const lens = new Node('lens');
  lens.setSize(node.width + beyond, node.height + beyond);
  lens.setPosition((node.left + node.right) / 2, (node.bottom + node.top) / 2);
  node.addChild(lens);
  const frame = camera.take(node, lens);
  lens.destroy();
  const picture = new Node('leaving');
  const { x, y } = layer.toLocal(node.middle);
  picture.setSize(frame.width, frame.height);
  picture.setPosition(x, y);
  layer.addChild(picture);
  picture.addComponent(Sprite, { sizeMode: 'custom' }).frame = frame;
  const end = (): void => {
    picture.destroy();
    frame.destroy();
  };
  return { picture, end };
}
