import type { BattleBaseModel } from '#client/module/battle/scene/BattleBaseModel';
import { BattleExpressionDyingType as Exit } from '#client/rules/battle/BattleClientDef';
import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

type Leave = (node: Node, direction: number, seconds: (at: number) => number) => Tween<Node>;

/** Falls, lies there for a moment, and fades. */
const fall: Leave = (node, _direction, seconds) => tween(node).delay(seconds(0.43)).to(seconds(0.36), { opacity: 0 }, easing.quadIn);

/** Sinks into the ground, shaking. */
const sink: Leave = (node, _direction, seconds) => {
  const { x, y } = node;
  return tween(node).drive(seconds(1.1), (part) => {
    node.setPosition(x + Math.sin(part * 60) * 5 * (1 - part), y - 60 * part);
    node.opacity = 255 * (1 - part * part);
  });
};

const EXITS: Record<Exit, Leave> = {
  /** Is knocked out of the picture in a high bow. */
  [Exit.FlyExit]: (node, direction, seconds) => {
    const { x, y } = node;
    return tween(node).delay(seconds(0.1)).drive(seconds(0.6), (part) => {
      node.setPosition(x - direction * 420 * part, y + 900 * part * (1 - part));
      node.angle = direction * 540 * part;
      node.opacity = 255 * (1 - part ** 3);
    });
  },
  /** Shrinks to the crystal that it was made of. */
  [Exit.Crystal]: (node, _direction, seconds) => tween(node).delay(seconds(0.2)).to(seconds(0.35), { scale: 0.1, opacity: 0 }, easing.quadIn),
  [Exit.CrystalTower]: sink,
  [Exit.CanyonTower]: sink,
};

/** How a beaten fighter leaves the stage. Start it; it ends unseen. */
export function leaveStage(model: BattleBaseModel): Tween<Node> {
  const { exitWay } = model.getData()!;
  return (exitWay ? EXITS[exitWay] : fall)(model.node, model.direction, (at) => at / model.timeScale);
}
