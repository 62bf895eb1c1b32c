import { ConstLO } from '#client/config/ConstLO';
import { serverTime } from '#client/core/manager/TimerManager';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { findClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { eatDish, takeDish, whyFull } from '#client/module/friend/dishes';
import { FriendModule } from '#client/module/friend/FriendModule';
import { HomeDishSlot } from '#client/module/friend/homeland/HomeDishSlot';
import { HomePot } from '#client/module/friend/homeland/HomePot';
import type { FriendHomelandListViewType, FriendHomelandMainViewOpenWay } from '#client/module/friend/types/FriendViewType';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { CanInfo_Friend_S2C, PetCanInfo_Friend_S2C } from '#client/proxy/proto/FriendProto';
import type { BaseInfo_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type { PublicPlayerInfo_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { Node } from '#engine/Node';

/** Whose home is shown, how it came into sight, and along which list one goes on from here. */
export type HomelandVisit = { playerId: number; openWay: FriendHomelandMainViewOpenWay; selectListType?: FriendHomelandListViewType };
/** Given along when a public record is asked for: whose figure shall sit at the table. */
type Occupant = { id: number; canInfo: CanInfo_Friend_S2C; moduleId: number };

/** Seconds for which the record of somebody at a table is taken for new. */
const FRESH = 180;

/** The dishes of a home: what simmers there, who waits for it, and the player's own places on the counter. */
export abstract class FriendHomelandDishes extends BaseView {
  static readonly CanNum = 3;

  @child(GameButton) accessor gp_can0!: GameButton;
  @child(GameButton) accessor gp_can1!: GameButton;
  @child(GameButton) accessor gp_can2!: GameButton;
  @child(GameButton) accessor left_can!: GameButton;
  @child(RoleSpine) accessor occupant_model!: RoleSpine;
  @child(Node) accessor gp_occupant!: Node;
  @child(GameLabel) accessor occupant_name_lb!: GameLabel;
  @child(PlayerHeadDataComponent) accessor own_playerHead!: PlayerHeadDataComponent;
  @child(GameLabel) accessor own_name_lb!: GameLabel;
  params!: HomelandVisit;
  /** Of a home that is no friend's. */
  protected _otherCanInfo: PetCanInfo_Friend_S2C | null = null;
  protected _isPopWelcome = false;
  #slots: HomeDishSlot[] = [];
  #pot!: HomePot;

  override init(): void {
    this.#slots = this.#places.map(({ node }) => new HomeDishSlot(node));
    this.#pot = new HomePot(this.left_can.node);
  }

  get #places(): GameButton[] {
    return [this.gp_can0, this.gp_can1, this.gp_can2];
  }

  protected get ownId(): number {
    return PlayerModule.Ins.playerInfo?.playerId ?? 0;
  }

  protected get isOwnHome(): boolean {
    return this.params.playerId === this.ownId;
  }

  protected watchDishes(): void {
    this.#places.forEach((place, index) => this.needs.tap(place, () => this.openCan(index)));
    this.needs.tap(this.left_can, this.openLeftCan);
    this.needs.every(1, () => this.countDown());
  }

  protected restDishes(): void {
    for (const place of [...this.#slots, this.#pot]) place.rest();
    this._otherCanInfo = null;
    this._isPopWelcome = false;
  }

  // --- drawing

  /** The own counter, and what cooks at home. */
  updateMyCans(): void {
    this.#slots.forEach((slot, index) => slot.show(FriendModule.Ins.selfCans[index]?.canInfo ?? null));
    this.#drawPot(FriendModule.Ins.getMyselfCan()?.canInfo ?? null);
  }

  updateOtherCans(home: PetCanInfo_Friend_S2C | null | undefined): void {
    this.#drawPot(home?.canInfo ?? null);
  }

  #drawPot(dish: CanInfo_Friend_S2C | null): void {
    this.#pot.show(dish, { ownId: this.ownId, isOwn: this.isOwnHome, canTake: this.checkCan() });
    this.occupant_model.node.opacity = 0;
    this.gp_occupant.active = false;
    const isCooked = dish && dish.level > 0 && dish.refreshDt <= serverTime();
    if (!isCooked || !dish.playerId) return;
    const wanted: Occupant = { id: dish.playerId, canInfo: dish, moduleId: 0 };
    const known = PlayerModule.Ins.getPublicPlayerData(dish.playerId, 0, FRESH, wanted, this);
    if (known) this.#seat(known.baseInfo);
  }

  /** Who holds the dish sits behind it. */
  #seat({ dermaCode, name }: BaseInfo_GameDef_S2C): void {
    this.occupant_model.source = SummonerUtils.getSummonerSkinPath(dermaCode || undefined);
    this.occupant_model.node.opacity = 255;
    this.gp_occupant.active = true;
    this.occupant_name_lb.string = name;
  }

  /** The first time in another home the player is welcomed. */
  _updateOwnInfo(): void {
    const { playerId } = this.params;
    const friend = FriendModule.Ins.getFriend(playerId)?.baseInfo;
    const known = friend ?? PlayerModule.Ins.getPublicPlayerData(playerId, Module.Friend, FRESH, null, this)?.baseInfo;
    if (known) this.#showOwner(known);
  }

  #showOwner(baseInfo: BaseInfo_GameDef_S2C): void {
    this.own_playerHead.data = { baseInfo };
    this.own_name_lb.string = baseInfo.name;
    if (this.isOwnHome || this._isPopWelcome) return;
    this._isPopWelcome = true;
    PopMgr.Ins.show(i18n`欢迎进入${baseInfo.name}的家园`);
  }

  onPublicPlayerInfoR(_type: unknown, [card, wanted]: unknown[]): void {
    const { baseInfo } = card as PublicPlayerInfo_PlayerInfo_S2C;
    if (baseInfo.playerId === this.params.playerId) this.#showOwner(baseInfo);
    const holder = this.#dish?.playerId;
    if ((wanted as Occupant | null)?.canInfo?.playerId === baseInfo.playerId && holder === baseInfo.playerId) this.#seat(baseInfo);
  }

  /** Every second. */
  countDown(): void {
    if (this.isOwnHome && this.#slots.some((slot) => slot.tick())) this.updateMyCans();
    if (this.#pot.tick()) this.#drawPot(this.#dish);
  }

  // --- touching

  get #home(): PetCanInfo_Friend_S2C | null {
    return FriendModule.Ins.getCanByPlayerId(this.params.playerId) ?? this._otherCanInfo;
  }

  get #dish(): CanInfo_Friend_S2C | null {
    const dish = this.#home?.canInfo;
    return dish && dish.level > 0 ? dish : null;
  }

  /** Whether the player could do something with the dish in the middle. */
  checkCan(): boolean {
    const dish = this.#dish;
    if (!dish || dish.refreshDt > serverTime()) return false;
    if (!FriendModule.Ins.powerInfo || !FriendModule.Ins.isPowerEnough(ConstLO.number('FriendRobCansPower'), false)) return false;
    return dish.playerId === this.ownId || whyFull(dish) === '';
  }

  /** A place of the own counter: the way to a dish, or the dish itself. */
  openCan(index: number): void {
    if (!this.isOwnHome) return;
    const dish = FriendModule.Ins.selfCans[index]?.canInfo;
    if (!dish) return void openView('FriendHomelandListView');
    if (dish.openDt > serverTime()) return this.#inspect(dish, this.ownId);
    eatDish(dish);
  }

  /** A free dish is taken at once; of one that somebody holds, the player first sees who guards it. */
  openLeftCan(): void {
    const dish = this.#dish;
    if (!dish) return PopMgr.Ins.show(i18n('没有可以占领的料理'));
    if (dish.refreshDt > serverTime()) return PopMgr.Ins.show(i18n('制作中'));
    const { playerId } = this.params;
    if (!dish.playerId) return takeDish(playerId, dish);
    if (!FriendModule.Ins.isPowerEnough(ConstLO.number('FriendRobCansPower'))) return;
    const why = dish.playerId === this.ownId ? '' : whyFull(dish);
    if (why) PopMgr.Ins.show(why);
    else this.#inspect(dish, playerId);
  }

  #inspect(canInfo: CanInfo_Friend_S2C, ownerId: number): void {
    openView('FriendCanInfoPanel', UILayerType.View, { canInfo, ownerId });
  }

  /** The hall of mini games is a feature of its own. */
  protected get hasGameHall(): boolean {
    return findClass('GameHallMainView') !== null;
  }

  protected openGameHall(): void {
    if (UnlockMgr.Ins.checkPass(Module.MiniGameMgr, true).allow) openView('GameHallMainView');
  }
}
