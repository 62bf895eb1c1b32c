import { CreepLO } from '#client/config/lo/CreepLO';
import type { DailyFortressStageLO } from '#client/config/lo/DailyFortressStageLO';
import type { Entity } from '#client/config/RewardList';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { ListView } from '#client/extension/list/ListView';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import type { DailyFortressRewardCompVo } from '#client/module/dailyFortress/items/DailyFortressRewardComp';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { Node } from '#engine/Node';

export interface DailyFortressStageCompVo {
  stage: DailyFortressStageLO;
  depth: number;
  rewards: readonly Entity[];
  isPassed: boolean;
  isRecommended: boolean;
  /** What is missing before one can dig here. */
  condition: string;
  challenge(): void;
  look(): void;
}

const EARTH = 'daily_fortress/new_ui/earth_';
const KINDS_OF_EARTH = 4;
const CAVE = 132;

/** A layer of the ground with its cave. */
@RefClass
export class DailyFortressStageComp extends BaseComponent<DailyFortressStageCompVo> {
  @child(GameSprite) accessor bg!: GameSprite;
  @child(RoleSpine) accessor stage_icon!: RoleSpine;
  @child(GameLabel) accessor stage_name_lb!: GameLabel;
  @child(CommonButtonComponent) accessor stage_help_btn!: CommonButtonComponent;
  @child(ListView) accessor reward_list!: ListView<DailyFortressRewardCompVo>;
  @child(Node) accessor recommend_img!: Node;
  @child(CommonButtonComponent) accessor go_btn!: CommonButtonComponent;
  @child(Node) accessor first_pass_img!: Node;
  @child(Node) accessor lock!: Node;
  @child(GameLabel) accessor cond_tip_lb!: GameLabel;
  #isDirty = false;

  override setData(data: DailyFortressStageCompVo): void {
    super.setData(data);
    this.#isDirty = true;
  }

  protected override onLoad(): void {
    // Nobody is taller than his cave.
    this.stage_icon.setLoadCompletedHandle(() => (this.stage_icon.scale = Math.min(1, CAVE / this.stage_icon.getTopPosition().y)));
    this.go_btn.onTap(() => this._data.challenge());
    this.stage_help_btn.onTap(() => this._data.look());
  }

  protected override update(): void {
    if (!this.#isDirty) return;
    this.#isDirty = false;
    const { stage, depth, rewards, isPassed, isRecommended, condition } = this._data;
    this.bg.source = EARTH + Math.min(KINDS_OF_EARTH - 1, Math.floor(depth / 3));
    const [creep] = JSON.parse(stage.creep1) as [number];
    this.stage_icon.source = HeroDataLoader.of({ code: CreepLO.get(creep)!.heroId }).model;
    this.stage_name_lb.string = stage.stageName;
    this.reward_list.dataProvider = rewards;
    this.recommend_img.active = isRecommended;
    this.first_pass_img.active = isPassed;
    this.go_btn.node.active = !condition;
    this.lock.active = Boolean(condition);
    this.cond_tip_lb.string = condition;
  }
}
