import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { child } from '#client/extension/prefab/child';
import { EventSubView } from '#client/extension/ui/SubView';
import type { TaskAchievePopInfoVo } from '#client/module/task/achievementNews';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { Layout } from '#engine/Layout';
import type { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { tween, type Tween } from '#engine/tween';

const ART = 'task/new_ui/ui';

/** A toast that slides into the window that it lies in. */
export class TaskPopMsgSubView extends EventSubView {
  /** In seconds. */
  static readonly MoveStayTime = 3;
  /** In pixels a second. */
  static readonly MoveSpeed = 700;

  @child(GameLabel) accessor title_lb!: GameLabel;
  @child(GameLabel) accessor desc_lb!: GameLabel;
  @child(commonProgressBar) accessor progress_bar!: commonProgressBar;
  @child(GameSprite) accessor icon_img!: GameSprite;
  info: TaskAchievePopInfoVo | null = null;
  onTapped = (): void => {};
  #moving: Tween<Node> | null = null;

  override init(node: Node): void {
    super.init(node);
    onTap(node, () => this.onTapped());
  }

  get height(): number {
    return this.root.height;
  }

  updateInfo(info: TaskAchievePopInfoVo): void {
    const isOnTheWay = info.curValue < info.maxValue;
    this.info = info;
    this.title_lb.string = info.titleStr;
    this.desc_lb.string = info.descStr;
    this.root.getComponent(GameSprite)!.source = `${ART}/${isOnTheWay ? 'cjrw_img_landi' : 'cjrw_img_huangdi'}`;
    this.icon_img.source = `${ART}/${isOnTheWay ? 'cjrw_icon_lihe' : 'cjrw_icon_gou'}`;
    this.progress_bar.node.active = false;
    this.progress_bar.node.parent!.getComponent(Layout)!.gapY = 5;
  }

  /** Slides down to its place. */
  toY(y: number, done: () => void): void {
    this.#slide(y, done);
  }

  /** Slides out over its upper edge. */
  toTopY(done: () => void): void {
    this.#slide(this.height, done);
  }

  #slide(y: number, done: () => void): void {
    this.#moving?.stop();
    this.#moving = tween(this.root).to(Math.abs(y - this.root.y) / TaskPopMsgSubView.MoveSpeed, { y }).call(done).start();
  }
}
