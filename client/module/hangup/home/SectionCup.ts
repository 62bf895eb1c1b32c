import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { SubView } from '#client/extension/ui/SubView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { HangUpModuleEventType as Event } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HangupRewardPreviewView } from '#client/module/hangup/home/HangupRewardPreviewView';
import { nextGoal, reachedGoals, takeGoal } from '#client/module/hangup/sectionGoal';
import { Node } from '#engine/Node';

/** The cup of the next section goal. It pays when the goal is reached, and shows until then what it will pay. */
export class SectionCup extends SubView {
  @child(Node) accessor img_cup!: Node;
  @child(Node) accessor img_cup_gray!: Node;
  @child(Node) accessor img_cup_red!: Node;
  @child(GameLabel) accessor lb_reward!: GameLabel;
  @child(GameLabel) accessor lb_reward_level!: GameLabel;

  override addEvents(): void {
    this.needs.tap(this.root.getComponent(GameButton)!, this.getSectionReward);
    this.needs.listen(HangUpModule.Ins, Event.ChallengeInfoUpdate, this.#update);
    this.#update();
  }

  #update(): void {
    const [goal, isDue] = [nextGoal(), reachedGoals().length > 0];
    this.img_cup.active = goal !== null && !isDue;
    this.img_cup_red.active = isDue;
    this.img_cup_gray.active = goal === null;
    this.lb_reward_level.string = goal ? i18n`第${goal.section}关` : '';
    this.lb_reward.string = isDue ? i18n('可领取') : '';
  }

  getSectionReward(): void {
    const [goal, [due]] = [nextGoal(), reachedGoals()];
    if (due) takeGoal(due);
    else if (goal) UIMgr.Ins.open(HangupRewardPreviewView, UILayerType.View, goal);
  }
}
