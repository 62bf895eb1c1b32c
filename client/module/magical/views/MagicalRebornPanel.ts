import type { Entity } from '#client/config/RewardList';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { MagicalRebornPanelItem } from '#client/module/magical/items/MagicalRebornPanelItem';
import { MagicalProxy } from '#client/module/magical/MagicalProxy';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import type { RollbackMagicalPreviewR_Magical_S2C } from '#client/proxy/proto/MagicalProto';

/** A magical begins anew; the panel shows what it gives back. */
@RefClass
export class MagicalRebornPanel extends BasePanel {
  override skinName = 'magical/prefabs/magicalRebornView';
  @child(ListView) accessor rewardList!: ListView<{ itemData: Entity }>;
  @child(CommonButtonComponent) accessor cancelBtn!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor confirmBtn!: CommonButtonComponent;
  #uuid = '';

  override init(): void {
    this.rewardList.setItemComponent(MagicalRebornPanelItem);
  }

  override addEvents(): void {
    this.needs.tap(this.cancelBtn, this.close);
    this.needs.tap(this.confirmBtn, this.#begin);
  }

  override updateView({ uuid }: { uuid: string }): void {
    this.#uuid = uuid;
    this.rewardList.dataProvider = [];
    MagicalProxy.Ins.RollbackMagicalPreviewRequest({ uuid }, [(reply: RollbackMagicalPreviewR_Magical_S2C) => {
      if (this.visible && this.#uuid === uuid) this._updateRewrdList(reply);
    }]);
  }

  private _updateRewrdList({ clientRewardPreview }: RollbackMagicalPreviewR_Magical_S2C): void {
    const rewards = clientRewardPreview?.rewards ?? [];
    this.rewardList.dataProvider = rewards.map(({ type, code, num }) => ({ itemData: { type, code, num } }));
  }

  #begin(): void {
    if (this.#uuid) MagicalProxy.Ins.RollbackMagicalRequest({ uuid: this.#uuid });
    this.close();
  }
}
