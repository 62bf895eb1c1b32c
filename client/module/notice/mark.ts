import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import type { Node } from '#engine/Node';

/** A red point that a screen decides about itself. */
export function mark(node: Node, on: boolean, place?: { x: number; y: number }, scale?: number): void {
  if (on) NoticeMgr.Ins.addNoticeImg(node, place, scale);
  else NoticeMgr.Ins.removeNoticeImg(node);
}
