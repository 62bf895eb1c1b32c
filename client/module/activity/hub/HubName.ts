/*
 * Shows the title of an activity as one row of the hub and ties a notice listener to a node in
 * that row. The notice number lives in a field, so a new row or a recovery can first drop the
 * registration made for the old one.
 */
import type { ActivityImgLO } from '#client/config/lo/ActivityImgLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { child } from '#client/extension/prefab/child';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { Node } from '#engine/Node';

export type Ride = { look: ActivityImgLO; isSelected: boolean };

/** The name of an activity in the hub, with its red point. */
@RefClass
export class HubName extends ListItemRenderComponent<Ride> {
  @child(Node) accessor noticeParent!: Node;
  #notice = 0;

  lb_name(): ChildState {
    return { string: this.data.look.des_title, active: !this.data.isSelected };
  }

  gp_selected(): ChildState {
    return { active: this.data.isSelected };
  }

  lb_selected(): ChildState {
    return { string: this.data.look.des_title };
  }

  override onUpdateComponentDone(): void {
    // The old number has to go before it is overwritten, or its listener could no longer be
    // removed.
    this.#forget();
    this.#notice = NoticeType.makeActivityType(this.data.look.id);
    NoticeMgr.Ins.addNoticeListener(this.#notice, this.noticeParent);
  }

  override recover(): void {
    super.recover();
    this.#forget();
  }

  /**
   * Zero means that nothing is registered, so calling this twice in a row does no harm.
   */
  #forget(): void {
    if (this.#notice) NoticeMgr.Ins.removeNoticeListener(this.#notice, this.noticeParent);
    this.#notice = 0;
  }
}
