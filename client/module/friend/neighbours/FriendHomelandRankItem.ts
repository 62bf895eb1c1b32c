import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/prefab/child';
import { FriendEventType, type FriendEvents } from '#client/module/friend/FriendEventType';
import { FriendModule } from '#client/module/friend/FriendModule';
import { DishLook } from '#client/module/friend/neighbours/DishLook';
import { hasHome, visitHome } from '#client/module/friend/neighbours/visitHome';
import { FriendHomelandListViewType } from '#client/module/friend/types/FriendViewType';
import { RnakSubViewItem, type RankRow } from '#client/module/ranking/items/RnakSubViewItem';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import type { PetCanInfo_Friend_S2C } from '#client/proxy/proto/FriendProto';

const FRESH = 10;

export type HomeRankRow = RankRow & { canAndFrindInfo?: PetCanInfo_Friend_S2C | null };

/** One of the strongest players, and what he has on the stove. */
@RefClass
export class FriendHomelandRankItem extends RnakSubViewItem {
  @child(CommonButtonComponent) accessor go_home_btn!: CommonButtonComponent;
  declare protected _data: HomeRankRow;
  #dish!: DishLook;

  override setData(row: HomeRankRow): void {
    super.setData(row);
    if (!this.#hasHome) return this.#dish.hide();
    if (row.canAndFrindInfo?.canInfo) return this.#dish.show(row.canAndFrindInfo.canInfo);
    this.#dish.show(null);
    const { playerId } = this.#player!;
    FriendModule.Ins.getOtherCanInfo(playerId, FRESH, (home) => {
      if (home && playerId === this.#player?.playerId) this.#take(home);
    });
  }

  protected override onLoad(): void {
    super.onLoad();
    this.#dish = new DishLook(this.node);
    this.go_home_btn.onTap(this.#go, this);
  }

  protected override onEnable(): void {
    this.needs.listen(FriendModule.Ins, FriendEventType.GetPlayerCanInfo, this.#arrived);
  }

  get #player() {
    return this._data?.rankData.playerBaseInfo;
  }

  get #hasHome(): boolean {
    return hasHome(this.#player?.riskLayer);
  }

  #arrived(_type: unknown, [, { petCanInfo }]: FriendEvents[FriendEventType.GetPlayerCanInfo]): void {
    if (petCanInfo && petCanInfo.playerId === this.#player?.playerId) this.#take(petCanInfo);
  }

  #take(home: PetCanInfo_Friend_S2C): void {
    this._data.canAndFrindInfo = home;
    if (this.#hasHome) this.#dish.show(home.canInfo);
    else this.#dish.hide();
  }

  #go(): void {
    if (!this.#hasHome || this._data.canAndFrindInfo) visitHome(this.#player!, FriendHomelandListViewType.Rank);
  }
}
