import { GameSprite } from '#client/extension/display/GameSprite';
import { jump } from '#client/extension/moments/jump';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { easing } from '#engine/easing';
import { Node, type Point } from '#engine/Node';
import { tween } from '#engine/tween';

interface Flight {
  count?: number;
  /** Of each thing. */
  size?: number;
  /** When the first one has arrived. */
  onArrive?: () => void;
}

/** Out in a ring, then one after the other on a curve into the counter, which jumps. */
const [RING, STEP, WAY] = [0.2, 0.05, 0.34];
const RADIUS = 74;

/** Coins, or whatever `source` shows, fly from where they were won to where they count. */
export function flyTo(source: string, from: Node, to: Node, { count = 6, size = 46, onArrive }: Flight = {}): void {
  const layer = UIMgr.Ins.getLayer(UILayerType.Post);
  if (!layer || !from.activeInTree || !to.activeInTree) return void onArrive?.();
  const [start, end] = [from, to].map((node) => layer.toLocal(node.middle)) as [Point, Point];
  for (let i = 0; i < count; i++) {
    const thing = new Node('flying');
    thing.setSize(size, size);
    thing.setPosition(start.x, start.y);
    thing.scale = 0.4;
    layer.addChild(thing);
    thing.addComponent(GameSprite, { source, sizeMode: 'custom' });
    const angle = (i / count) * Math.PI * 2 + 0.6;
    const ring = { x: start.x + Math.cos(angle) * RADIUS * (0.7 + (i % 3) * 0.2), y: start.y + Math.sin(angle) * RADIUS * 0.8 + 20 };
    // The curve leaves to the side that the thing was thrown to.
    const bend = { x: (ring.x + end.x) / 2 + (ring.x - start.x) * 1.6, y: (ring.y + end.y) / 2 + 60 };
    tween(thing)
      .to(RING, { ...ring, scale: 1, angle: 40 - i * 30 }, easing.backOut)
      .delay(i * STEP)
      .drive(WAY, (part) => {
        const [a, b, c] = [(1 - part) ** 2, 2 * part * (1 - part), part ** 2];
        thing.setPosition(a * ring.x + b * bend.x + c * end.x, a * ring.y + b * bend.y + c * end.y);
        thing.scale = 1 - part * 0.35;
      }, easing.quadIn)
      .call(() => {
        thing.destroy();
        if (to.isValid) jump(to);
        if (i === 0) onArrive?.();
      })
      .start();
  }
}
