import { FriendPetWorkEndLO } from '#client/config/lo/FriendPetWorkEndLO';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { fetchPay } from '#client/module/friendPet/fetchPay';
import { FriendPetModule } from '#client/module/friendPet/FriendPetModule';
import { FriendPetModuleEventType as Event } from '#client/module/friendPet/FriendPetModuleEventType';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import type { BaseInfo_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

type Wage = { baseInfo: BaseInfo_GameDef_S2C; num: number; note: string };

/** A pet, and what stands in his jar. */
@RefClass
export class FriendPetWageItem extends BaseComponent<Wage> {
  @child(PlayerHeadDataComponent) accessor playerHead!: PlayerHeadDataComponent;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(GameLabel) accessor lb_note!: GameLabel;
  @child(GameLabel) accessor lb_num!: GameLabel;
  @child(GameSprite) accessor img_icon!: GameSprite;

  override setData(wage: Wage): void {
    super.setData(wage);
    const { baseInfo, num, note } = wage;
    const [type, code] = FriendPetModule.Ins.workReward;
    this.playerHead.data = { baseInfo };
    this.lb_name.string = baseInfo.name;
    this.lb_note.string = note;
    this.lb_num.string = `+${NumberFormatUtils.formatNumStyle1(num)}`;
    this.img_icon.source = EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.icon ?? '';
  }
}

/** What the pets have earned, and those who work no longer. */
@RefClass
export class FriendPetGetWorkRewardPanel extends BasePanel {
  override skinName = 'friendPet/prefabs/friendPetGetWorkRewardPanel';
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<Wage>;
  @child(CommonButtonComponent) accessor btn_get!: CommonButtonComponent;

  override init(): void {
    this.list.setItemComponent(FriendPetWageItem);
  }

  override addEvents(): void {
    this.needs.tap(this.btn_get, () => void fetchPay());
    for (const event of [Event.PetListUpdate, Event.WorkEndUpdate] as const) this.needs.listen(FriendPetModule.Ins, event, () => this.updateView());
    this.needs.every(10, () => this.updateView());
  }

  override updateView(): void {
    const { endWorkList, petInfos } = FriendPetModule.Ins;
    this.list.dataProvider = [
      ...[...endWorkList].map(({ baseInfo, reason, gives }) => ({ baseInfo, num: gives[0]?.num ?? 0, note: FriendPetWorkEndLO.get(reason)?.desc ?? '' })),
      ...[...petInfos].map((pet) => ({ baseInfo: pet.baseInfo, num: FriendPetModule.Ins.payOf(pet), note: i18n('正在厨房洗碗') })),
    ];
    this.btn_get.grayEffect.enabled = !this.list.dataProvider.some(({ num }) => num > 0);
  }
}
