import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { i18n } from '#client/extension/i18n/i18n';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import type { RewardTriple } from '#client/config/RewardList';
import { QualifyingProxy } from '#client/proxy/proxy/QualifyingProxy';

export enum QualifyingAchieveState {
  Ahead,
  Ready,
  Got,
}
const { Ahead, Ready, Got } = QualifyingAchieveState;

/** What reaching a stage brings, once a season. */
export type StageReward = { level: number; rewards: readonly RewardTriple[]; state: QualifyingAchieveState };

@RefClass
export class QualifyingAchieveRewardViewItem extends ListItemRenderComponent<StageReward> {
  /** Its window is dark, lit, or has been emptied. */
  storey(): ChildState {
    return { source: `qualifying/new_ui/storeys/floor_${this.data.state}` };
  }

  stageNode(): ChildState {
    return { data: this.data.level };
  }

  rewards(): ChildState {
    const entities = this.data.rewards.map(([type, code, num]) => ({ type, code, num }));
    return { dataProvider: EntityDataLoader.Ins.getRewardList(entities).entites.map((entityLoader) => ({ entityLoader })) };
  }

  btn_claim(): ChildState {
    return { active: this.data.state === Ready, string: i18n('领取') };
  }

  lb_state(): ChildState {
    return { string: { [Ahead]: i18n('未达成'), [Ready]: '', [Got]: i18n('已领取') }[this.data.state] };
  }

  onBtnClaimTap(): void {
    QualifyingProxy.Ins.ReceiveHLevelRewardRequest({ level: this.data.level }, []);
  }
}
