import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { Node } from '#engine/Node';
import { TouchType } from '#engine/Touches';

/** What lies on the others lets touches through, such as floating messages. */
const { FullScreen, Menu, View, Tooltip, ExtGame } = UILayerType;
const SOLID = [FullScreen, Menu, View, Tooltip, ExtGame];

/**
 * Whether the player sees this node and can touch it: it is on screen, and nothing but the guide lies over its middle, or
 * is about to.
 */
export function isReachable(target: unknown): target is Node {
  if (!(target instanceof Node) || !target.activeInTree || UIMgr.Ins.isOpening(View)) return false;
  const { world, middle } = target;
  if (!world!.root.contains(middle)) return false;
  const layers = SOLID.map((layer) => UIMgr.Ins.getLayer(layer));
  const guide = UIMgr.Ins.getLayer(ExtGame).getChildByName('guide_view');
  const isSolid = (node: Node): boolean => layers.some((layer) => node.liesIn(layer)) && !(guide && node.liesIn(guide));
  const top = world!.touches.under(middle, TouchType.Start).find(isSolid);
  return top !== undefined && (top.liesIn(target) || target.liesIn(top));
}
