import { ItemLO } from '#client/config/lo/ItemLO';
import { ITEM_COLOR_2_FRAME } from '#client/core/constant/quality';
import { BTN_COLOR } from '#client/core/constant/screen';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { openView } from '#client/extension/ui/openView';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { FishingEventType } from '#client/module/fishing/FishingEnum';
import { FishingModule } from '#client/module/fishing/FishingModule';
import { FishingProxy } from '#client/module/fishing/FishingProxy';
import { EPropType_Prop_Enum as Kind } from '#client/proxy/proto/PropProto';

/** A tin of bait. */
@RefClass
export class FishingBaitItem extends ListItemRenderComponent<ItemLO> {
  img_frame(): ChildState {
    return { source: ITEM_COLOR_2_FRAME[this.data.color] };
  }

  img_bait(): ChildState {
    return { source: ResPathUtils.getShuzhiPath(this.data.icon) };
  }

  lb_name(): ChildState {
    return { string: this.data.name };
  }

  lb_desc(): ChildState {
    return { string: this.data.desc };
  }

  lb_num(): ChildState {
    return { string: this.#isNormal ? i18n('无限') : `x${this.#num}` };
  }

  btn_use(): ChildState {
    const isUsed = FishingModule.Ins.fishingInfo?.bait === this.data.id;
    if (isUsed) return { string: i18n('使用中'), color: BTN_COLOR.GRAY };
    return this.#isThere ? { string: i18n('换 上'), color: BTN_COLOR.YELLOW } : { string: i18n('购 买'), color: BTN_COLOR.BLUE };
  }

  onBtnUseTap(): void {
    if (FishingModule.Ins.fishingInfo?.bait === this.data.id) return;
    if (this.#isThere) FishingProxy.Ins.ChangeBaitRequest({ bait: this.data.id });
    else openView('FishingBaitShopView');
  }

  get #isNormal(): boolean {
    return this.data.id === FishingModule.Ins.normalBait;
  }

  get #num(): number {
    return BagModule.Ins.getItemNumByID(this.data.id);
  }

  get #isThere(): boolean {
    return this.#isNormal || this.#num > 0;
  }
}

/** What hangs on the hook to be eaten. */
@RefClass
export class FishingBaitView extends BasePanel {
  override skinName = 'fishing/prefabs/fishingBaitView';
  @child(ListView) accessor list_bait!: ListView<ItemLO>;

  override init(): void {
    this.list_bait.setItemComponent(FishingBaitItem);
  }

  override addEvents(): void {
    this.needs.listen(FishingModule.Ins, FishingEventType.FishingInfoUpdate, this.updateView);
    this.needs.listen(BagModule.Ins, BagModuleEventType.Update, this.updateView);
  }

  override updateView(): void {
    FishingModule.Ins.baitArrived(false);
    this.list_bait.dataProvider = ItemLO.store.getValues().filter(({ type }) => type === Kind.EPropTypeFishBait);
  }
}
