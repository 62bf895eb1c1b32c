import type { ItemDataLoader } from '#client/core/entity/loaders/ItemDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameRichText } from '#client/extension/display/GameRichText';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { BagProxy } from '#client/module/bag/BagProxy';
import { chancesOf, showChances } from '#client/module/bag/chances';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { MultOptGroup } from '#client/pieces/item/MultOptGroup';
import { piecesPerWhole } from '#client/rules/items';

/** `maxNum`: what there is room for. */
export type ItemUse = { itemInfo: ItemDataLoader; maxNum?: number };

/** Uses things, or puts pieces together, where nothing is to be chosen but how many. */
@RefClass
export class BagNonselectableItemUsePanel extends BasePanel {
  override skinName = 'bag/prefabs/view/bagNonselectableItemUsePanel';
  @child(MultOptGroup) accessor optGroup!: MultOptGroup;
  @child(CommonButtonComponent) accessor useBtn!: CommonButtonComponent;
  @child(GameRichText) accessor tipsLb!: GameRichText;
  @child(BaseItem) accessor costItem!: BaseItem;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(GameButton) accessor sp_icon_name!: GameButton;
  #item!: ItemDataLoader;

  override addEvents(): void {
    this.needs.tap(this.useBtn, this.#use);
    this.needs.tap(this.sp_icon_name, () => showChances(this.#item));
    this.needs.listen(BagModule.Ins, BagModuleEventType.UseBagItem, this.close);
    this.needs.listen(BagModule.Ins, BagModuleEventType.CompoundBagItem, this.close);
  }

  override updateView({ itemInfo, maxNum }: ItemUse): void {
    this.#item = itemInfo;
    const count = maxNum === undefined ? itemInfo.hasNum : Math.max(maxNum, 1);
    this.optGroup.maxTips = maxNum === undefined ? '' : i18n('已达到神器背包上限');
    this.tipsLb.string = itemInfo.desc;
    this.costItem.loader = itemInfo;
    this.lb_name.string = itemInfo.name;
    this.sp_icon_name.node.active = chancesOf(itemInfo) !== null;
    const pieces = piecesPerWhole(itemInfo.config);
    const most = Math.floor(count / (pieces || 1));
    Object.assign(this.optGroup, { min: Math.min(1, most), max: most, num: 1 });
    this.useBtn.string = pieces ? i18n('合成') : i18n('使 用');
    this.useBtn.grayEffect.enabled = most === 0;
  }

  #use(): void {
    const { code, name, config } = this.#item;
    const { num } = this.optGroup;
    if (!num) PopMgr.Ins.show(i18n`${name}不足`);
    else if (piecesPerWhole(config)) BagProxy.Ins.CompoundRequest({ code, num });
    else BagProxy.Ins.UsePropRequest({ code, num, choice: 0 });
  }
}
