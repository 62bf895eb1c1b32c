import { serverTime } from '#client/core/manager/TimerManager';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { PowerPurse } from '#client/module/friend/PowerPurse';
import { FriendPetModule } from '#client/module/friendPet/FriendPetModule';
import { FriendPetProxy } from '#client/module/friendPet/FriendPetProxy';
import { FriendPetArrestPanelItem, type Prey } from '#client/module/friendPet/items/FriendPetArrestPanelItem';
import type { SelectPet_FriendPet_S2C } from '#client/proxy/proto/FriendPetProto';

/** Who could wash the dishes: first those with whom the player has a score to settle. */
@RefClass
export class FriendPetArrestPanel extends BasePanel {
  override skinName = 'friendPet/prefabs/friendPetArrestPanel';
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<Prey>;
  #purse!: PowerPurse;
  #rivals: Prey[] = [];
  #others: Prey[] = [];

  override init(): void {
    this.#purse = new PowerPurse(this.root);
    this.list.setItemComponent(FriendPetArrestPanelItem);
  }

  override addEvents(): void {
    this.#purse.watch(this.needs);
  }

  override updateView(): void {
    this.#rivals = this.#others = [];
    const preyOf = (pets: Iterable<SelectPet_FriendPet_S2C>, isRival: boolean): Prey[] => [...pets].map((pet) => ({ pet, isRival }));
    FriendPetProxy.Ins.GetRevengeListRequest([(pets: Iterable<SelectPet_FriendPet_S2C>) => this.#show(preyOf(pets, true), this.#others)]);
    FriendPetProxy.Ins.SelectPetListRequest([(pets: Iterable<SelectPet_FriendPet_S2C>) => this.#show(this.#rivals, preyOf(pets, false))]);
    FriendPetModule.Ins.selectPetListPullTime = serverTime();
  }

  #show(rivals: Prey[], others: Prey[]): void {
    if (!this.visible) return;
    [this.#rivals, this.#others] = [rivals, others];
    this.list.dataProvider = [...rivals, ...others];
  }
}
