import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { jump } from '#client/extension/moments/jump';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { BALLS_OF_ONE, isFinished, type Land } from '#client/rules/snowmen';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

export type SnowPlace = { land: Land; isOpen: boolean; sell: () => void };

/** A place on the beach, and how far its snowman has got. */
@RefClass
export class SnowManComp extends BaseComponent<SnowPlace> {
  @child(GameSprite) accessor img_man!: GameSprite;
  @child(commonProgressBar) accessor bar_balls!: commonProgressBar;
  @child(Node) accessor gp_balls!: Node;
  @child(GameLabel) accessor lb_balls!: GameLabel;
  @child(Node) accessor gp_ice!: Node;
  @child(GameLabel) accessor lb_locked!: GameLabel;

  override setData(data: SnowPlace): void {
    const before = this.data?.land;
    super.setData(data);
    const { land, isOpen } = data;
    const [place, balls, sold] = land;
    const stage = isFinished(land) ? 4 : Math.ceil(balls / 4);
    this.img_man.node.active = isOpen;
    this.img_man.source = `activity/new_ui/249/snowman_${stage}_${place % 4}`;
    this.gp_balls.active = isOpen && !isFinished(land);
    this.bar_balls.curValue = balls / BALLS_OF_ONE;
    this.lb_balls.string = `${balls}/${BALLS_OF_ONE}`;
    this.gp_ice.active = isFinished(land) && !sold;
    this.lb_locked.node.active = !isOpen;
    this.lb_locked.string = i18n`第${place}级开放`;
    if (before && before[0] === place && before[1] !== balls) jump(this.img_man.node);
  }

  protected override onLoad(): void {
    onTap(this.node, () => this.data.sell(), () => this.gp_ice.active);
  }
}
