import { QualifyingLevelLO } from '#client/config/lo/QualifyingLevelLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child, optionalChild } from '#client/extension/prefab/child';
import { QualifyingUtils } from '#client/module/qualifying/QualifyingUtils';
import { Node } from '#engine/Node';

const [LIT, DARK] = [255, 70];

/** The badge of a level: the shield of its stage, its name, and the stars of its tier. */
@RefClass
export class QualifyingStageItem extends BaseComponent<number> {
  @child(GameSprite) accessor stage_img!: GameSprite;
  @optionalChild(GameLabel) accessor stage_lb: GameLabel | null = null;
  @optionalChild(Node) accessor stars: Node | null = null;

  override setData(level: number): void {
    super.setData(level);
    const row = QualifyingLevelLO.get(level || 1);
    if (!row) return;
    this.stage_img.source = row.icon;
    if (this.stage_lb) this.stage_lb.string = row.name;
    this.stars?.children.forEach((star, index) => {
      star.active = index < QualifyingUtils.getMaxStar(row.level);
      star.opacity = index < row.star ? LIT : DARK;
    });
  }
}
