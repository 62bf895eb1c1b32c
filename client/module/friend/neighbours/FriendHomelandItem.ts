import { PlayerModuleEventType } from '#client/core/constant/moduleEvents';
import { CAN_LEVEL_TO_MODULEID } from '#client/core/constant/social';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { FriendModule } from '#client/module/friend/FriendModule';
import { DishLook } from '#client/module/friend/neighbours/DishLook';
import { visitHome } from '#client/module/friend/neighbours/visitHome';
import { FriendHomelandListViewType } from '#client/module/friend/types/FriendViewType';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import type { PetCanInfo_Friend_S2C } from '#client/proxy/proto/FriendProto';
import type { BaseInfo_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type { PublicPlayerInfo_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';

const ART = 'friend/new_ui/neighbours';
const [POTS, HILLS] = [5, 5];
/** Seconds: a holder's guard may change at any time, an owner's look seldom does. */
const [GUARD_FRESH, OWNER_FRESH] = [10, 180];

/** `place`: the how-manieth hill it is. */
export type NeighbourRow = { canAndFrindInfo: PetCanInfo_Friend_S2C; place: number };

/** A neighbour in his pot, and what one smells of his kitchen. */
@RefClass
export class FriendHomelandItem extends BaseComponent<NeighbourRow> {
  @child(PlayerHeadDataComponent) accessor playerHead_node!: PlayerHeadDataComponent;
  @child(GameLabel) accessor player_name_lb!: GameLabel;
  @child(GameLabel) accessor fightcap_lb!: GameLabel;
  @child(CommonButtonComponent) accessor go_home_btn!: CommonButtonComponent;
  @child(GameSprite) accessor hill!: GameSprite;
  @child(GameSprite) accessor pot!: GameSprite;
  @child(GameSprite) accessor lid!: GameSprite;
  #dish!: DishLook;
  #owner: BaseInfo_GameDef_S2C | null = null;

  override setData(row: NeighbourRow): void {
    super.setData(row);
    const { playerId, canInfo } = row.canAndFrindInfo;
    const pot = playerId % POTS;
    this.hill.source = `${ART}/hill${row.place % HILLS}`;
    this.pot.source = `${ART}/pot${pot}`;
    this.lid.source = `${ART}/lid${pot}`;
    this.#owner = null;
    this.player_name_lb.string = this.fightcap_lb.string = '';
    if (canInfo?.level) this.#dish.show(canInfo);
    else this.#dish.hide();
    const owner = this.#find(playerId);
    if (owner) this.#showOwner(owner);
  }

  protected override onLoad(): void {
    this.#dish = new DishLook(this.node);
    this.go_home_btn.onTap(() => this.#owner && visitHome(this.#owner, FriendHomelandListViewType.Homeland));
  }

  protected override onEnable(): void {
    this.needs.listen(PlayerModule.Ins, PlayerModuleEventType.onPublicPlayerInfoR, this.#arrived);
  }

  #find(playerId: number): BaseInfo_GameDef_S2C | null {
    const { canInfo } = this._data.canAndFrindInfo;
    const friend = FriendModule.Ins.getFriend(playerId)?.baseInfo ?? null;
    if (canInfo?.level && canInfo.playerId) {
      const moduleId = CAN_LEVEL_TO_MODULEID[canInfo.level]!;
      return PlayerModule.Ins.getPublicPlayerData(playerId, moduleId, GUARD_FRESH, { id: canInfo.playerId, moduleId }, this)?.baseInfo ?? friend;
    }
    return friend ?? PlayerModule.Ins.getPublicPlayerData(playerId, 0, OWNER_FRESH, { id: playerId, moduleId: 0 }, this)?.baseInfo ?? null;
  }

  #arrived(_type: unknown, [card]: unknown[]): void {
    const { baseInfo } = card as PublicPlayerInfo_PlayerInfo_S2C;
    if (baseInfo.playerId !== this._data?.canAndFrindInfo.playerId) return;
    this.#showOwner(baseInfo);
    this.#dish.status(this._data.canAndFrindInfo.canInfo);
  }

  #showOwner(baseInfo: BaseInfo_GameDef_S2C): void {
    this.#owner = baseInfo;
    this.playerHead_node.data = { baseInfo };
    this.player_name_lb.string = baseInfo.name;
    this.fightcap_lb.string = i18n`战力：${NumberFormatUtils.formatNumStyle1(baseInfo.fightCap)}`;
  }
}
