import { QualifyingHLevelLO } from '#client/config/lo/QualifyingHLevelLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import {
  QualifyingAchieveRewardViewItem,
  QualifyingAchieveState as State,
  type StageReward,
} from '#client/module/qualifying/items/QualifyingAchieveRewardViewItem';
import { QualifyingModuleEventType } from '#client/module/qualifying/QualifyingEnum';
import { QualifyingModule } from '#client/module/qualifying/QualifyingModule';

/** What the stages bring whoever reaches them. */
@RefClass
export class QualifyingAchieveRewardView extends BasePanel {
  override skinName = 'qualifying/prefabs/qualifyingAchieveRewardView';
  override useDefaultAnimation = false;
  override isOpaque = true;
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<StageReward>;

  override init(): void {
    this.list.setItemComponent(QualifyingAchieveRewardViewItem);
  }

  override addEvents(): void {
    this.needs.listen(QualifyingModule.Ins, QualifyingModuleEventType.InfoUpdate, this.#draw);
  }

  override updateView(): void {
    this.#draw();
  }

  #draw(): void {
    const { hLevel = 1, hLevelGot = [] } = QualifyingModule.Ins.info ?? {};
    const got = [...hLevelGot];
    this.list.dataProvider = QualifyingHLevelLO.store.getValues().map(({ level, rewards }) => ({
      level,
      rewards: rewards.triples,
      state: got.includes(level) ? State.Got : hLevel >= level ? State.Ready : State.Ahead,
    }));
  }
}
