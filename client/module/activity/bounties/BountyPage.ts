import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { EntityLO } from '#client/core/entity/EntityLO';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { showRewardDetails } from '#client/module/activity/base/showRewardDetails';
import { isDue, milestonesOf, progressText, targetsOf, type BountyCode, type Target } from '#client/module/activity/bounties/bountyState';
import { MilestoneTrackComponent } from '#client/pieces/item/MilestoneTrackComponent';
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';

/** What the pages of both bounties have in common: how far the player has come, and what the next target brings. */
export abstract class BountyPage extends ActivityBaseView<BountyCode> {
  @child(GameLabel) accessor _lb_time!: GameLabel;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(GameLabel) accessor lb_tips!: GameLabel;
  @child(GameLabel) accessor lb_progress!: GameLabel;
  @child(ListView) accessor list_reward!: ListView;
  @child(MilestoneTrackComponent) accessor track!: MilestoneTrackComponent;
  @child(GameButton) accessor btn_help!: GameButton;

  /** The kind that shows, from 0 on. */
  protected abstract get kind(): number;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.btn_help, this.showHelp);
    this.track.onChoose = (index) => {
      const target = this.targets[index];
      if (target) showRewardDetails(this.track.node.find(`stop${index + 1}`)!, new EntityLO(...target.task[2][0]!));
    };
  }

  protected get targets(): Target[] {
    return targetsOf(this.code, this.kind);
  }

  /** The one that can be taken, else the next one. */
  protected get nextTarget(): Target | undefined {
    return this.targets.find(isDue) ?? this.targets.find(({ isReached }) => !isReached);
  }

  updateProgress(): void {
    const { nextTarget: next, targets } = this;
    this.lb_progress.string = progressText(next);
    this.list_reward.dataProvider = GeneralConfig.convertRewardList((next ?? targets.at(-1))?.task[2] ?? []);
    this.track.data = milestonesOf(targets);
  }

  /** There the player can spend. */
  protected go(module: MODULE_Common_Enum): void {
    if (UnlockMgr.Ins.checkPass(module, true).allow) JumpMgr.Ins.jumpTo(module);
  }
}
