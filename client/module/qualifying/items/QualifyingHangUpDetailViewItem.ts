import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { QualifyingModule } from '#client/module/qualifying/QualifyingModule';
import { QualifyingUtils } from '#client/module/qualifying/QualifyingUtils';

/** What a day brings at the first level of a stage. */
export type StageIncome = { level: number; rewards: readonly RewardTriple[] };

@RefClass
export class QualifyingHangUpDetailViewItem extends ListItemRenderComponent<StageIncome> {
  bg(): ChildState {
    const isHere = QualifyingUtils.getStage(QualifyingModule.Ins.info?.level ?? 1) === QualifyingUtils.getStage(this.data.level);
    return { source: `resources/ui/themes/night/${isHere ? 'card_own' : 'card'}` };
  }

  stageNode(): ChildState {
    return { data: this.data.level };
  }

  rewards(): ChildState {
    const entities = this.data.rewards.map(([type, code, num]) => ({ type, code, num }));
    return { dataProvider: EntityDataLoader.Ins.getRewardList(entities).entites.map((entityLoader) => ({ entityLoader })) };
  }
}
