import { GameSprite } from '#client/extension/display/GameSprite';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

/** The paw comes down, presses, and lifts off. */
const [DOWN, HOLD, OFF] = [0.11, 0.06, 0.16];

interface Stamped {
  /** Sinks under the stamp. */
  paper?: Node;
  /** Is torn off and flies away. */
  stub?: Node | null;
  then?: () => void;
}

/** A paw stamps what has been received: `mark` is the stamp's print, which stands there afterwards. */
export function stamp(mark: Node, { paper, stub, then }: Stamped = {}): void {
  mark.active = true;
  if (!mark.activeInTree) return void then?.();
  mark.opacity = 0;
  const tool = new Node('stamper');
  tool.setPosition(mark.x + 40, mark.y + 130);
  tool.angle = -14;
  tool.opacity = 0;
  mark.parent!.addChild(tool);
  tool.addComponent(GameSprite, { source: 'resources/ui/props/stamper' });
  tween(tool)
    .to(DOWN, { x: mark.x, y: mark.y, angle: 0, opacity: 255 }, easing.quadIn)
    .call(() => {
      mark.opacity = 255;
      if (paper) press(paper);
    })
    .delay(HOLD)
    .call(() => stub && tearOff(stub))
    .to(OFF, { x: mark.x + 70, y: mark.y + 170, angle: -20, opacity: 0 }, easing.quadOut)
    .call(() => {
      tool.destroy();
      then?.();
    })
    .start();
}

function press(paper: Node): void {
  const { y } = paper;
  stopTweens(paper);
  tween(paper).to(0.04, { y: y - 7 }).to(0.14, { y }, easing.backOut).start();
}

/** It comes back to its place unseen: rows are used again. */
function tearOff(stub: Node): void {
  const { x, y, angle, opacity } = stub;
  tween(stub)
    .to(0.3, { x: x - 60, y: y + 70, angle: angle + 24, opacity: 0 }, easing.quadOut)
    .call(() => {
      stub.active = false;
      Object.assign(stub, { x, y, angle, opacity });
    })
    .start();
}
