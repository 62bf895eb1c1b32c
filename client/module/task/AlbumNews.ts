import { openView } from '#client/extension/ui/openView';
import { SubView } from '#client/extension/ui/SubView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { HomeMoments } from '#client/module/main/HomeMoments';
import { HomeNews } from '#client/module/main/HomeNews';
import { summedUp } from '#client/module/task/achievementNews';
import { TaskModule } from '#client/module/task/TaskModule';
import { TaskPopMsgSubView } from '#client/module/task/views/TaskPopMsgSubView';
import { TaskViewType } from '#client/module/task/views/TaskView';
import type { Node } from '#engine/Node';

/** In seconds. */
const GLANCE = 0.2;

/** Achievements are told where the town's chat stands, once nothing lies over the home screen and all other news have been said. */
export class AlbumNews extends SubView {
  readonly #toast = new TaskPopMsgSubView();
  /** In seconds: until it has been there long enough to be read. */
  #left = 0;

  override init(node: Node): void {
    super.init(node);
    this.#toast.init(this.ResBase.getNode('toast'));
    this.#toast.onTapped = () => {
      openView('TaskView', UILayerType.View, { tab: TaskViewType.Achievement });
      this.#leave();
    };
    node.active = false;
  }

  override addEvents(): void {
    this.needs.every(GLANCE, () => {
      if (!HomeMoments.Ins.isHomeFree) return;
      if (!this.root.active) this.#showNext();
      else if (this.#left > 0 && (this.#left -= GLANCE) <= 0) this.#leave();
    });
  }

  #showNext(): void {
    if (HomeNews.Ins.next) return;
    const info = summedUp(TaskModule.Ins.news.splice(0));
    if (!info) return;
    this.root.active = true;
    UIMgr.Ins.stirs(this.root);
    this.#toast.updateInfo(info);
    this.#toast.root.y = this.#toast.height;
    this.#toast.toY(0, () => (this.#left = TaskPopMsgSubView.MoveStayTime));
  }

  #leave(): void {
    this.#left = 0;
    this.#toast.toTopY(() => {
      UIMgr.Ins.stirs(this.root);
      this.root.active = false;
    });
  }
}
