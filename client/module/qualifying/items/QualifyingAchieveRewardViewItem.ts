import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { QualifyingProxy } from '#client/module/qualifying/QualifyingProxy';

export enum QualifyingAchieveState {
  Ahead,
  Ready,
  Got,
}
const { Ahead, Ready, Got } = QualifyingAchieveState;

/** What reaching a stage brings, once a season. */
export type StageReward = { level: number; rewards: readonly RewardTriple[]; state: QualifyingAchieveState };

/** Who lives on which floor, and looks over his sill. */
const TENANTS = [
  'resources/ui/onlookers/hero_43',
  'resources/ui/onlookers/hero_28',
  'resources/ui/onlookers/hero_16',
  'resources/ui/onlookers/hero_13',
  'resources/ui/onlookers/hero_54',
  'resources/ui/onlookers/hero_52',
];

@RefClass
export class QualifyingAchieveRewardViewItem extends ListItemRenderComponent<StageReward> {
  /** Its window is dark, lit, or has been emptied. */
  storey(): ChildState {
    return { source: `qualifying/new_ui/storeys/floor_${this.data.state}` };
  }

  /** As long as his window is dark, he is a shadow. */
  tenant(): ChildState {
    return { source: TENANTS[this.index % TENANTS.length]!, setBlack: this.data.state === Ahead };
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
    QualifyingProxy.Ins.ReceiveHLevelRewardRequest({ level: this.data.level });
  }
}
