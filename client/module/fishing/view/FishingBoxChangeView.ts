import { ConstLO } from '#client/config/ConstLO';
import { i18n } from '#client/core/i18n/i18n';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/component/child';
import { GameButton } from '#client/extension/components/GameBtn/GameButton';
import { GameLabel } from '#client/extension/components/GameLabel';
import { ListView } from '#client/extension/list/ListView';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { FishIconItemComponent } from '#client/module/fishing/component/FishIconItemComponent';
import { FishingBoxChangeFishItemRenderComponent, type FishRow } from '#client/module/fishing/component/FishingBoxChangeFishItemRenderComponent';
import { FishingEventType } from '#client/module/fishing/FishingEnum';
import { FishingModule } from '#client/module/fishing/FishingModule';
import { freeFish } from '#client/module/fishing/freeFish';
import { byWorth, fishVoOf } from '#client/module/fishing/records';
import { FishingProxy } from '#client/proxy/proxy/FishingProxy';

/** The box is full: somebody has to leave it for the new one, those who would be missed least first. */
@RefClass
export class FishingBoxChangeView extends BasePanel {
  override skinName = 'fishing/prefabs/fishingBoxChangeView';
  @child(ListView) accessor list_fish!: ListView<FishRow>;
  @child(FishIconItemComponent) accessor new_fish!: FishIconItemComponent;
  @child(GameLabel) accessor lb_full!: GameLabel;
  @child(GameButton) accessor btn_close!: GameButton;

  override init(): void {
    this.list_fish.setItemComponent(FishingBoxChangeFishItemRenderComponent);
  }

  override addEvents(): void {
    this.needs.tap(this.btn_close, this.close);
    // Somebody has left, and the new one is in.
    this.needs.listen(FishingModule.Ins, FishingEventType.FishListUpdate, this.close);
  }

  override updateView(): void {
    const { currentfish } = FishingModule.Ins;
    this.new_fish.data = currentfish && fishVoOf(currentfish);
    this.lb_full.string = i18n`鱼箱装满了${ConstLO.number('FishingBoxCapacity')}条，送走谁？`;
    this.list_fish.dataProvider = freeFish().sort(byWorth).reverse().map((fish) => ({
      fish, text: i18n('换 它'), press: () => FishingProxy.Ins.KeepFishRequest({ swap: fish.uuid }, []),
    }));
  }
}

declare module '#client/extension/basecore/ByName' { interface ByName { FishingBoxChangeView: FishingBoxChangeView } }
