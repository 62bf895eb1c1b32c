/*
 * Shows a stage with its opponents, their strength and the rewards, and offers what the caller
 * allows. The caller describes the stage in a StageInfo; initRunData keeps it, updateView draws
 * from it, and the tap handlers read its callbacks when they are needed. Optional fields decide
 * which parts are visible, so a mode changes the panel through its data and needs no code here.
 */
import { CreepLO } from '#client/config/lo/CreepLO';
import type { Entity } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { BattleFormationComponent } from '#client/module/battleFormation/items/BattleFormationComponent';
import type { RewardEntry } from '#client/module/common/entites/CommonRewardBaseItem';
import { TeamPhotoComponent, type Photographed } from '#client/module/player/items/TeamPhotoComponent';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { Node } from '#engine/Node';

/** What a mode tells of one of its stages. */
export interface StageInfo {
  /** The player's team for this mode can be changed here. */
  moduleId?: MODULE_Common_Enum;
  /** Who waits there: enemies with their levels, place by place … */
  creeps?: readonly (readonly [creep: number, level: number] | null)[];
  /** … or the heroes of another player. */
  heroes?: readonly Photographed[];
  fightCapacity: number;
  /**
   * Left out or empty, it hides the whole rewards group.
   */
  rewards?: Iterable<Entity>;
  /** The price of trying. */
  cost?: Entity | null;
  /** Without it one can only look. The panel closes first. */
  challenge?(): void;
  /**
   * Left out, the button bears the default text set in updateView.
   */
  challengeText?: string;
  /** How others did it. */
  showRecords?(): void;
}

/** Who waits in a stage, and what beating them brings. */
@RefClass
export class CommonStageInfoView extends BasePanel {
  override skinName = 'resources/prefabs/view/common/common_stage_info_view';
  @child(TeamPhotoComponent) accessor posGroup!: TeamPhotoComponent;
  @child(GameLabel) accessor fightNum!: GameLabel;
  @child(BattleFormationComponent) accessor battleFormationComponent!: BattleFormationComponent;
  @child(Node) accessor gp_rewards!: Node;
  @child(ListView) accessor rewardList!: ListView<RewardEntry>;
  @child(Node) accessor gp_deeds!: Node;
  @child(ColorCostBtnComponent) accessor challengeBtn!: ColorCostBtnComponent;
  @child(CommonButtonComponent) accessor openChalListViewBtn!: CommonButtonComponent;
  #stage: StageInfo | null = null;

  override initRunData(stage: StageInfo | null): void {
    this.#stage = stage;
  }

  override addEvents(): void {
    this.needs.tap(this.challengeBtn, this._onClickChallengeBtn);
    this.needs.tap(this.openChalListViewBtn, this._onOpenChalListViewBtnTouchEndHandler);
  }

  override updateView(): void {
    // Without a stage the empty object lets the defaults work: no opponents, a strength of 0, and
    // neither rewards nor buttons.
    const { moduleId, heroes, creeps = [], fightCapacity = 0, rewards = [], cost, challenge, challengeText, showRecords } = this.#stage ?? {};
    // Heroes win over creeps, even as an empty list. An empty place is dropped, but the others
    // keep their positions, because the index is that of the full list: creep, null, creep gives
    // positions 1 and 3.
    this.posGroup.data = heroes ?? creeps.flatMap((place, index) => (place ? [enemy(place, index + 1)] : []));
    this.fightNum.string = NumberFormatUtils.formatNumStyle1(fightCapacity);
    this.battleFormationComponent.node.active = moduleId !== undefined;
    // Data is set just when there is a module to show. The comparison with undefined, rather than
    // a test for truth, lets a module numbered 0 count.
    if (moduleId !== undefined) this.battleFormationComponent.data = moduleId;
    const loaders = EntityDataLoader.Ins.getRewardList(rewards).entites;
    // Decided by the loaders and not by the rewards handed in, so the group is visible exactly
    // when the list has entries.
    this.gp_rewards.active = loaders.length > 0;
    this.rewardList.dataProvider = loaders.map((entityLoader) => ({ entityLoader }));
    // One of the two callbacks is enough to show the group; below, each button depends on its own.
    this.gp_deeds.active = Boolean(challenge ?? showRecords);
    this.challengeBtn.node.active = challenge !== undefined;
    this.challengeBtn.string = challengeText ?? i18n('挑 战');
    this.challengeBtn.cost = cost;
    this.openChalListViewBtn.node.active = showRecords !== undefined;
  }

  _onClickChallengeBtn(): void {
    // Taken out before the panel closes, so the call doesn't depend on what closing does to the
    // stage. It also runs without the stage as its `this`, so a challenge must not rely on that.
    const { challenge } = this.#stage ?? {};
    this.close();
    challenge?.();
  }

  _onOpenChalListViewBtnTouchEndHandler(): void {
    // The panel stays open here, and showRecords is called on the stage, which is therefore its
    // `this`.
    this.#stage?.showRecords?.();
  }
}

/**
 * Turns a creep into the hero whose looks it borrows, at its own level. The creep needs a row in
 * CreepLO: without one, reading heroId throws and the view isn't drawn to its end.
 */
const enemy = ([creep, level]: readonly [number, number], pos: number): Photographed => ({ code: CreepLO.get(creep)!.heroId, level, pos });
