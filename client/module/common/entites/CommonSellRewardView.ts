import type { EntityReference } from '#client/core/entity/BaseEntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameRichText } from '#client/extension/display/GameRichText';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { TipsAnswer } from '#client/module/common/types';
import { CommonTipsDialog } from '#client/module/common/views/CommonTipsDialog';
import { Toggle } from '#engine/Toggle';

/** `source` names the question for "not again today"; `tips` may hold markup. */
export type SellReward = { tips: string; rewards: readonly EntityReference[]; source: string; clickCB(answer: TipsAnswer): void };

/** Asks before something is given up, and shows what comes back for it. */
@RefClass
export class CommonSellRewardView extends BasePanel {
  override skinName = 'resources/prefabs/view/entites/commonSellRewardView';
  @child(GameRichText) accessor lb_tips!: GameRichText;
  @child(ListView) accessor rewardList!: ListView<EntityReference>;
  @child(Toggle) accessor cb_tips!: Toggle;
  @child(GameButton) accessor putDownBtn!: GameButton;
  @child(GameButton) accessor rebornBtn!: GameButton;
  #data!: SellReward;

  override addEvents(): void {
    this.needs.tap(this.putDownBtn, () => this.#answer(TipsAnswer.Cancel));
    this.needs.tap(this.rebornBtn, () => this.#answer(TipsAnswer.Confirm));
  }

  override updateView(data: SellReward): void {
    this.#data = data;
    this.lb_tips.string = data.tips;
    this.rewardList.dataProvider = data.rewards;
    this.cb_tips.isChecked = false;
  }

  #answer(answer: TipsAnswer): void {
    if (answer === TipsAnswer.Confirm && this.cb_tips.isChecked) CommonTipsDialog.silence(this.#data.source);
    this.#data.clickCB(answer);
    this.close();
  }
}
