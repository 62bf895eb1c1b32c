import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameRichText } from '#client/extension/display/GameRichText';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { CommonModule } from '#client/module/common/CommonModule';
import { ResourceBarComponent } from '#client/module/common/items/ResourceBarComponent';
import { TipsAnswer } from '#client/module/common/types';
import { ReplacementProxy } from '#client/module/hero/ReplacementProxy';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { MultOptGroup } from '#client/pieces/item/MultOptGroup';
import { MultOptGroupTypes } from '#client/pieces/item/MultOptGroupTypes';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { chipReplacement } from '#client/rules/heroGrowth';

const ITEM = EEntityType_Common_Enum.EEntityTypeItem;
const nameOf = (code: number): string => EntityDataLoader.Ins.getDataLoader({ type: ITEM, code })!.name;

/** Turns the chips of a hero who has all his stars into universal red ones. */
@RefClass
export class HeroChipExchangePanel extends BasePanel {
  override skinName = 'hero/prefabs/heroChipExchangePanel';
  @child(BaseItem) accessor costItem!: BaseItem;
  @child(BaseItem) accessor targetItem!: BaseItem;
  @child(GameRichText) accessor tipsLb!: GameRichText;
  @child(MultOptGroup) accessor optGroup!: MultOptGroup;
  @child(ColorCostBtnComponent) accessor exchangeBtn!: ColorCostBtnComponent;
  @child(ResourceBarComponent) accessor resourceBar!: ResourceBarComponent;
  #heroCode = 0;

  override initRunData({ heroCode }: { heroCode: number }): void {
    this.#heroCode = heroCode;
  }

  override addEvents(): void {
    this.needs.tap(this.exchangeBtn, this.#ask);
    this.needs.listen(BagModule.Ins, BagModuleEventType.Update, this.updateView);
    this.needs.listen(this.optGroup, MultOptGroupTypes.NumberChanged, this.#showNumbers);
  }

  override updateView(): void {
    const { from, to, rate } = this.#replacement;
    const owned = BagModule.Ins.getItemNumByID(from);
    const most = Math.floor(owned / rate);
    this.tipsLb.string = i18n`拥有<color=#ee473d>${owned}</color>个${nameOf(from)}，\n可转换<color=#ee473d>${most}</color>个${nameOf(to)}`;
    this.resourceBar.data = { data: [[ITEM, from], [ITEM, to]] };
    Object.assign(this.optGroup, { min: 1, max: Math.max(most, 1), num: most });
    this.#showNumbers();
  }

  #showNumbers(): void {
    const { from, to, rate } = this.#replacement;
    const cost = { type: ITEM, code: from, num: rate * this.optGroup.num };
    this.costItem.data = cost;
    this.exchangeBtn.cost = cost;
    this.targetItem.data = { type: ITEM, code: to, num: this.optGroup.num };
  }

  /** There is no way back. */
  #ask(): void {
    const { from, to, rate } = this.#replacement;
    const { num } = this.optGroup;
    if (!EntityDataLoader.Ins.checkEnough([[ITEM, from, rate * num]], true)) return;
    CommonModule.Ins.showCommonTip({
      commonTips: i18n`用${rate * num}个${nameOf(from)}转换${num}个${nameOf(to)}？`,
      clickCB: ({ type }) => {
        if (type === TipsAnswer.Confirm) ReplacementProxy.Ins.ReplaceHeroChipRequest({ heroCode: this.#heroCode, num });
      },
    });
  }

  get #replacement(): NonNullable<ReturnType<typeof chipReplacement>> {
    return chipReplacement(this.#heroCode)!;
  }
}
