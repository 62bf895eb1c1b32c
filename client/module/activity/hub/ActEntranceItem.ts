import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/component/child';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import type { ActivityImgLO } from '#client/config/lo/ActivityImgLO';
import { Node } from '#engine/Node';

declare module '#prefab/vocabulary' {
  interface PrefabComponents {
    ActEntranceItem: ActEntranceItem;
  }
}

export type Ride = { look: ActivityImgLO; isSelected: boolean };

/** How far from the middle somebody looks smallest, and how far he rises until then. */
const [REACH, RISE] = [330, 66];
const [NEAR, FAR] = [1.24, 0.74];

/** An activity on the merry-go-round: whoever is in the middle is near. */
@RefClass
export class ActEntranceItem extends ListItemRenderComponent<Ride> {
  @child(Node) accessor gp_ride!: Node;
  @child(Node) accessor noticeParent!: Node;
  #notice = 0;

  img_rider(): ChildState {
    return { source: ResPathUtils.getShuzhiPath(this.data.look.img_item) };
  }

  img_good(): ChildState {
    return { source: ResPathUtils.getShuzhiPath(`item_${this.data.look.img_icon}`) };
  }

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
    this.#forget();
    this.#notice = NoticeType.makeActivityType(this.data.look.id);
    NoticeMgr.Ins.addNoticeListener(this.#notice, this.noticeParent);
  }

  override recover(): void {
    super.recover();
    this.#forget();
  }

  protected override update(): void {
    const list = this.node.parent?.parent;
    if (!list) return;
    const far = Math.min(Math.abs(list.toLocal(this.node.middle).x) / REACH, 1);
    this.gp_ride.scale = NEAR + (FAR - NEAR) * far;
    this.gp_ride.y = RISE * far;
  }

  #forget(): void {
    if (this.#notice) NoticeMgr.Ins.removeNoticeListener(this.#notice, this.noticeParent);
    this.#notice = 0;
  }
}
