import { QualifyingLevelLO } from '#client/config/lo/QualifyingLevelLO';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { serverTime } from '#client/core/manager/TimerManager';
import { clockText } from '#client/core/utils/durationText';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import type { RewardEntry } from '#client/module/common/entites/CommonRewardBaseItem';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { QualifyingHangUpDetailViewItem, type StageIncome } from '#client/module/qualifying/items/QualifyingHangUpDetailViewItem';
import { QualifyingModuleEventType } from '#client/module/qualifying/QualifyingEnum';
import { QualifyingModule } from '#client/module/qualifying/QualifyingModule';
import { QualifyingProxy } from '#client/module/qualifying/QualifyingProxy';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { gatheredRewards } from '#client/rules/qualifying';
import { DAY_SECONDS } from '#client/rules/serverDate';

/** What lies in the basket, and what it would hold on other stages. */
@RefClass
export class QualifyingHangUpDetailView extends BasePanel {
  override skinName = 'qualifying/prefabs/qualifyingHangUpDetailView';
  @child(CommonButtonComponent) accessor btn_claim!: CommonButtonComponent;
  @child(GameLabel) accessor lb_time!: GameLabel;
  @child(ListView) accessor gathered!: ListView<RewardEntry>;
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<StageIncome>;
  #shown = '';

  override init(): void {
    this.list.setItemComponent(QualifyingHangUpDetailViewItem);
  }

  override addEvents(): void {
    this.needs.tap(this.btn_claim, () => QualifyingProxy.Ins.ReceiveHangUpRewardsRequest());
    this.needs.listen(QualifyingModule.Ins, QualifyingModuleEventType.InfoUpdate, this.#draw);
    this.needs.every(1, this.#draw);
  }

  override updateView(): void {
    this.#shown = '';
    const stages = QualifyingLevelLO.store.getValues().filter(({ level, stage }) => QualifyingLevelLO.get(level - 1)?.stage !== stage);
    this.list.dataProvider = stages.map(({ level }) => ({ level, rewards: gatheredRewards(level, this.#section, DAY_SECONDS) }));
    this.#draw();
  }

  get #section(): number {
    return HangUpModule.Ins.challengeInfo?.sectionId ?? 1;
  }

  #draw(): void {
    const { level = 1, hangUpDt = 0 } = QualifyingModule.Ins.info ?? {};
    const seconds = hangUpDt ? Math.min(DAY_SECONDS, serverTime() - hangUpDt) : 0;
    const rewards = gatheredRewards(level, this.#section, seconds);
    this.lb_time.string = i18n`已经攒了${clockText(Math.max(0, seconds))}`;
    this.btn_claim.node.active = rewards.length > 0;
    const text = JSON.stringify(rewards);
    if (text === this.#shown) return;
    this.#shown = text;
    const entities = rewards.map(([type, code, num]) => ({ type, code, num }));
    this.gathered.dataProvider = EntityDataLoader.Ins.getRewardList(entities).entites.map((entityLoader) => ({ entityLoader }));
  }
}
