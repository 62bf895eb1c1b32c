import type { Needs } from '#client/extension/ui/Needs';
import type { NoticeParams } from '#client/module/notice/NoticeImg';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import type { Node } from '#engine/Node';

/** The node bears this red point while the screen is open. */
export function redPoint(needs: Needs, notice: number, node: Node, place?: NoticeParams): void {
  NoticeMgr.Ins.addNoticeListener(notice, node, place);
  needs.add(() => NoticeMgr.Ins.removeNoticeListener(notice, node));
}
