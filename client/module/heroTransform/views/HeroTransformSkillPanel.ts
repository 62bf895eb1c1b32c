import { ConstLO } from '#client/config/ConstLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityGetWayType } from '#client/core/entity/EntityGetWayType';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { CommonModule } from '#client/module/common/CommonModule';
import { TipsAnswer } from '#client/module/common/types';
import { HeroTransformEventType } from '#client/module/heroTransform/HeroTransformEventType';
import { HeroTransformModule } from '#client/module/heroTransform/HeroTransformModule';
import type { StageRow } from '#client/module/heroTransform/items/TransformStageItem';
import { TransformHeroProxy } from '#client/module/heroTransform/TransformHeroProxy';
import { transformStages } from '#client/rules/heroTransform';

const STAGES = [1, 2, 3, 4, 5];

/** The skills that a hero has learned in the cabin, and those to come. */
@RefClass
export class HeroTransformSkillPanel extends BasePanel {
  override skinName = 'heroTransform/prefabs/heroTransformSkillPanel';
  @child(ListView) accessor listStage!: ListView<StageRow>;
  #uuid = '';

  override addEvents(): void {
    this.needs.listen(HeroTransformModule.Ins, HeroTransformEventType.UpdateTransformHeroInfo, this.#show);
  }

  override updateView({ uuid }: { uuid: string }): void {
    this.#uuid = uuid;
    this.#show();
  }

  #show(): void {
    const { transformLevel, buffs } = HeroTransformModule.Ins.infoOf(this.#uuid);
    this.listStage.dataProvider = STAGES.map((stage) => ({
      stage,
      isReached: stage <= transformStages(transformLevel),
      chosen: buffs[stage - 1] ?? 0,
      act: (row) => this.#act(row),
    }));
  }

  #act({ stage, chosen }: StageRow): void {
    const choose = (): void => void openView('HeroTransformBreakView', UILayerType.View, { uuid: this.#uuid, stage });
    if (!chosen) return choose();
    const cost = ConstLO.json<RewardTriple[]>('HeroTransformResetCosts')!;
    CommonModule.Ins.showCommonTip({
      cost,
      costTips: (price) => i18n`花费${price}把这件本领还回去，重新三选一吗？`,
      clickCB: ({ type }) => {
        if (type !== TipsAnswer.Confirm || !EntityDataLoader.Ins.checkEnough(cost, true, EntityGetWayType.Panel)) return;
        TransformHeroProxy.Ins.ResetTransformHeroBuffRequest({ uuid: this.#uuid, section: stage }, [choose]);
      },
    });
  }
}
