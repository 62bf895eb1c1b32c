import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { child } from '#client/extension/prefab/child';
import { TaskItem } from '#client/module/task/items/TaskItem';
import type { TaskItemVo } from '#client/module/task/TaskVo';
import { serverDay } from '#client/rules/serverDate';
import { Node } from '#engine/Node';

const TAPES = 3;
/** Of a photo that nothing has been done for yet. */
const DARKEST = 225;

/** An achievement is a photo in the album. It develops while the player gets closer, and keeps its day when he has stuck it in. */
@RefClass
export class AlbumPhoto extends TaskItem {
  @child(GameSprite) accessor photo!: GameSprite;
  @child(Node) accessor undeveloped!: Node;
  @child(GameSprite) accessor tape!: GameSprite;
  @child(GameLabel) accessor lb_date!: GameLabel;

  protected override readonly grounds = ['task/new_ui/album/print_1', 'task/new_ui/album/print_2'] as const;

  protected override draw(data: TaskItemVo): void {
    super.draw(data);
    const { code, config, key, target, isTarget, dt } = data.taskVo;
    this.photo.source = `task/new_ui/album/${config.icon}`;
    this.photo.isFlipX = code % 2 === 0;
    this.undeveloped.opacity = DARKEST * (1 - key / target);
    this.tape.source = `task/new_ui/album/tape_${code % TAPES}`;
    this.root_noode.angle = (code % 3) - 1;
    this.item_bg.node.opacity = 255;
    this.progress_bar.node.active = !isTarget;
    this.lb_progress!.node.active = !isTarget;
    this.lb_date.string = isTarget ? serverDay(dt).replaceAll('-', '.') : '';
    this.base_item_node.node.active = !isTarget;
  }
}
