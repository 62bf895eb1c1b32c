import type { FishingGroundLO } from '#client/config/lo/FishingGroundLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { FishingModule } from '#client/module/fishing/FishingModule';
import { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

/** Between these the mark of the current ground bobs. */
const [HIGH, LOW] = [42, 32];

/** The postcard of a fishing ground. */
@RefClass
export class FishingGroundDataComponent extends BaseComponent<FishingGroundLO> {
  @child(Node) accessor node_select!: Node;
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(GameSprite) accessor img_icon!: GameSprite;
  @child(GameLabel) accessor lb_progress!: GameLabel;
  @child(GameLabel) accessor lb_unlock!: GameLabel;
  @child(Node) accessor img_lock!: Node;
  @child(Node) accessor img_new!: Node;
  _selectTween: Tween<Node> | null = null;

  override setData(row: FishingGroundLO): void {
    super.setData(row);
    const fishing = FishingModule.Ins;
    const { id, name, icon, unlockLevel } = row;
    const { sceneId = 0, fishingLevel = 0 } = fishing.fishingInfo ?? {};
    this.lb_title.string = name;
    this.img_icon.source = icon;
    this.node_select.active = id === sceneId;
    this._selectTween ??= tween(this.node_select).to(0.5, { y: HIGH }).to(0.5, { y: LOW }).repeat(Infinity);
    this._selectTween.start();
    const { curValue, maxValue } = fishing.getHandBookProgressValueByChapterCode(id);
    this.lb_progress.string = i18n`收集进度: ${curValue}/${maxValue}`;
    const isLocked = unlockLevel > fishingLevel;
    this.lb_unlock.node.active = this.img_lock.active = isLocked;
    this.lb_progress.node.active = !isLocked;
    this.lb_unlock.string = i18n`渔夫${unlockLevel}级后解锁`;
    this.img_new.active = !fishing.goundEnterCache.includes(id) && !isLocked && unlockLevel > 0;
  }

  refresh(): void {
    if (this._data) this.setData(this._data);
  }
}
