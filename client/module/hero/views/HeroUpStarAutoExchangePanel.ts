import { HeroLO } from '#client/config/lo/HeroLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameRichText } from '#client/extension/display/GameRichText';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { BagProxy } from '#client/module/bag/BagProxy';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroUtils } from '#client/module/hero/utils/HeroUtils';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { MultOptGroup } from '#client/pieces/item/MultOptGroup';
import { MultOptGroupTypes } from '#client/pieces/item/MultOptGroupTypes';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';

const ITEM = EEntityType_Common_Enum.EEntityTypeItem;

/** `targetItem`: what is needed, the first cost of the next star unless told otherwise; `tips`: what for. */
export type ChipExchange = { heroCode: number; targetItem?: RewardTriple; tips?: string };

/** Turns universal chips into those that a hero lacks. */
@RefClass
export class HeroUpStarAutoExchangePanel extends BasePanel {
  override skinName = 'hero/prefabs/heroUpStarAutoExchangePanel';
  @child(GameRichText) accessor tipsLb!: GameRichText;
  @child(BaseItem) accessor costItem!: BaseItem;
  @child(BaseItem) accessor targetItem!: BaseItem;
  @child(MultOptGroup) accessor optGroup!: MultOptGroup;
  @child(GameButton) accessor useBtn!: GameButton;
  private _costItemCode = 0;
  private _targetItemCode = 0;

  override init(): void {
    for (const item of [this.costItem, this.targetItem]) {
      item.isShowNameLabel = true;
      item.itemNameBg = 'common/common_img_heisedik';
    }
  }

  override addEvents(): void {
    this.needs.tap(this.useBtn, this._onClickUseBtn);
    this.needs.listen(this.optGroup, MultOptGroupTypes.NumberChanged, this.#showResult);
    this.needs.listen(BagModule.Ins, BagModuleEventType.UseBagItem, this._bagItemUseCallBack);
  }

  override updateView({ heroCode, targetItem, tips = '升星' }: ChipExchange): void {
    const color = HeroLO.get(heroCode)?.color ?? 0;
    const universal = HeroModule.Ins.heroColor2UpStarItemCodeMap.getValue(color);
    const target = targetItem ?? (HeroUtils.isHeroMaxStar(heroCode) ? undefined : HeroUtils.getHeroUpStarCost(heroCode)[0]);
    if (!universal || !target) return;
    this._costItemCode = universal;
    this._targetItemCode = target[1];
    const owned = BagModule.Ins.getItemNumByID(universal);
    const missing = Math.max(target[2] - BagModule.Ins.getItemNumByID(target[1]), 0);
    const nameOf = (code: number): string => EntityDataLoader.Ins.getDataLoader({ type: ITEM, code })!.name;
    this.tipsLb.string = i18n`<outline color=#000000 width=2>拥有${nameOf(universal)}<color=#3eff11>${owned}个，</color>\n${i18n(tips)}还需要${missing}个${
      nameOf(target[1])
    }</outline>`;
    this.costItem.data = { type: ITEM, code: universal, num: owned };
    Object.assign(this.optGroup, { min: 1, max: Math.max(owned, 1), num: missing });
    this.#showResult();
  }

  #showResult(): void {
    this.targetItem.data = { type: ITEM, code: this._targetItemCode, num: this.optGroup.num };
  }

  private _onClickUseBtn(): void {
    const num = this.optGroup.num;
    if (!EntityDataLoader.Ins.checkEnough([[ITEM, this._costItemCode, num]], true)) return;
    BagProxy.Ins.UsePropRequest({ code: this._costItemCode, num, choice: this._targetItemCode });
  }

  private _bagItemUseCallBack(): void {
    this.close();
  }
}
