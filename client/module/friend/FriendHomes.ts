import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { serverTime } from '#client/core/manager/TimerManager';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { clock } from '#client/extension/time/clock';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { FriendEventType } from '#client/module/friend/FriendEventType';
import { FriendPeople } from '#client/module/friend/FriendPeople';
import { FriendProxy } from '#client/module/friend/FriendProxy';
import { DisturbInfoFriendS2CVo, messIn, type Mess } from '#client/module/friend/types/FriendViewType';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { PlayerModule } from '#client/module/player/PlayerModule';
import {
  GetPlayerCanInfo_Friend_C2S,
  type GetFriendPetCanInfoR_Friend_S2C,
  type GetPlayerCanInfoR_Friend_S2C,
  type PetCanInfo_Friend_S2C,
  type PetPlayerInfo_Friend_S2C,
  type PowerInfo_Friend_S2C,
} from '#client/proxy/proto/FriendProto';
import type { SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { HAM, powerCosts, powerOnSale } from '#client/rules/friend';

type Home = PetCanInfo_Friend_S2C;
/** Called with a home's dish, or with nothing when the server didn't tell. */
export type HomeCallback = (home: Home | undefined) => void;
type MessEvent = FriendEventType.DisturbInfoUpdate | FriendEventType.DisturbRResponse | FriendEventType.ClearHomeRResponse;

/** What cooks where, who holds it, what visitors have left behind, and the power to do something about it. */
export abstract class FriendHomes extends FriendPeople {
  /** The dishes of all friends and the own one, in an order that stays. */
  canList: List<Home> = new List();
  /** What the player holds himself. */
  selfCans: List<Home> = new List();
  powerInfo: PowerInfo_Friend_S2C | null = null;
  master: PetPlayerInfo_Friend_S2C | null = null;
  petPlayers = new List<PetPlayerInfo_Friend_S2C>();
  watchAdNum = 0;
  watchAdDt = 0;
  /** Points of power that were paid with diamonds today. */
  buyTimes = 0;
  /** When the player last made a mess, in whatever home. */
  lastDisturb = 0;
  /** Of others who are no friends; `dt` is the device's clock in seconds. */
  readonly canInfoStore = new Dictionary<number, { dt: number; petCanInfo: Home }>();
  private readonly _disturbInfoStore = new Dictionary<number, DisturbInfoFriendS2CVo>();
  private _cacheDisturbOrClientReward: SClientReward_GameDef_S2C | null = null;

  override onExitGame(): void {
    super.onExitGame();
    this.canList.clear();
    this.selfCans.clear();
    this.powerInfo = null;
    this.master = null;
    this.petPlayers.clear();
    this._disturbInfoStore.clear();
    this._cacheDisturbOrClientReward = null;
  }

  protected get ownId(): number {
    return PlayerModule.Ins.playerInfo?.playerId ?? 0;
  }

  protected get now(): number {
    return serverTime();
  }

  // --- dishes

  updateCanInfo(state: GetFriendPetCanInfoR_Friend_S2C | null): void {
    if (!state) return;
    if (state.friendInfos) this.canList = this._sortCanList(state.friendInfos);
    if (state.capCans) this.updateSelfCanList(state.capCans);
    this.buyTimes = state.buyTimes;
    this.updatePowerInfo(state.powerInfo);
    this.updateMasterId(state.master ?? null);
    this.updatePetPlayers(state.petPlayers);
    this.updateWatchedAdNum(state.watchedAdNum);
    this.updateWatchAdTime(state.watchAdTime);
    NoticeMgr.Ins.updateNotice(NoticeType.Friend_Can);
  }

  updateSelfCanList(list: List<Home>): void {
    this.selfCans = list;
    this.dispatchEvent(FriendEventType.CAN_UPDATE);
    NoticeMgr.Ins.updateNotice(NoticeType.Friend_Can);
  }

  updateFriendCanList(list?: Iterable<Home> | null): void {
    for (const home of list ?? []) this.addCanList(home);
  }

  /** Homes that aren't in the list belong to strangers: only those of friends and the own one are kept. */
  addCanList(home: Home): void {
    const place = this.canList.findIndex(({ playerId }) => playerId === home.playerId);
    if (place >= 0) this.canList[place] = home;
    else if (this.isFriend(home.playerId) || home.playerId === this.ownId) this.canList = this._sortCanList(this.canList.add(home));
    const seen = this.canInfoStore.getValue(home.playerId);
    if (seen) seen.petCanInfo = home;
    this.dispatchEvent(FriendEventType.CAN_UPDATE);
  }

  /** One walks from home to home in this order, so it depends on nothing that changes. */
  protected _sortCanList(list: List<Home>): List<Home> {
    return list.sort((a, b) => a.playerId - b.playerId) as List<Home>;
  }

  getCanByPlayerId(playerId: number): Home | null {
    return this.canList.find((home) => home.playerId === playerId) ?? null;
  }

  getMyselfCan(): Home | null {
    return this.ownId ? this.getCanByPlayerId(this.ownId) : null;
  }

  /** A dish that the player holds can be eaten. */
  hasCanReward(): boolean {
    return this.selfCans.some(({ canInfo }) => canInfo && canInfo.openDt <= this.now);
  }

  /** `cacheSeconds`: how old an answer may be. */
  getOtherCanInfo(playerId: number, cacheSeconds: number, done?: HomeCallback | null): void {
    const now = Math.floor(clock.now() / 1000);
    const known = this.canInfoStore.getValue(playerId);
    if (known && known.dt + cacheSeconds > now) return done?.(known.petCanInfo);
    const request = new GetPlayerCanInfo_Friend_C2S({ playerId });
    FriendProxy.Ins.GetPlayerCanInfoRequest(request, [request, now, done]);
  }

  GetPlayerCanInfoRResponse(reply: GetPlayerCanInfoR_Friend_S2C, [request, dt, done]: unknown[]): void {
    if (!request) return;
    const { playerId } = request as GetPlayerCanInfo_Friend_C2S;
    if (reply.err > 0) this.log('获取玩家料理数据是吧 params: ', request, reply);
    else if (reply.petCanInfo) this.canInfoStore.setValue(playerId, { dt: Number(dt), petCanInfo: reply.petCanInfo });
    (done as HomeCallback | undefined)?.(reply.petCanInfo);
    this.dispatchEvent(FriendEventType.GetPlayerCanInfo, { playerId }, reply);
  }

  updateWatchedAdNum(num: number): void {
    this.watchAdNum = num;
  }

  updateWatchAdTime(time: number): void {
    this.watchAdDt = time;
  }

  updateMasterId(master: PetPlayerInfo_Friend_S2C | null): void {
    this.master = master;
  }

  updatePetPlayers(list?: List<PetPlayerInfo_Friend_S2C> | null): void {
    if (list) this.petPlayers = list;
  }

  // --- power

  updatePowerInfo(powerInfo: PowerInfo_Friend_S2C): void {
    this.powerInfo = powerInfo;
    this.dispatchEvent(FriendEventType.POWER_INFO_UPDATE);
  }

  /** Short of it, the player is offered more unless `offer` is false. */
  isPowerEnough(cost: number, offer = true): boolean {
    if (!this.powerInfo) PopMgr.Ins.show(i18n('数据错误 powerInfo'));
    else if (this.powerInfo.power >= cost) return true;
    else if (offer) this.openBuyPowerView();
    return false;
  }

  openBuyPowerView(): void {
    const [type, code] = HAM;
    const hams = EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.hasNum ?? 0;
    openView('CommonBuyTimesPanel', UILayerType.View, {
      itemCfg: { type, code },
      maxBuyNum: powerOnSale(hams, this.buyTimes),
      bottom_tips: hams > 0 ? i18n`还有${hams}个火腿，每个恢复1点体力` : i18n`今日还可购买${powerOnSale(0, this.buyTimes)}点体力`,
      costsOf: (num: number): RewardTriple[] => powerCosts(num, hams, this.buyTimes),
      buy: (num: number) => FriendProxy.Ins.BuyPowerRequest({ num }),
    });
  }

  // --- what visitors leave behind

  updateDisturbInfo(playerId: number, mess: Mess, event: MessEvent, extra: unknown = null): void {
    let vo = this._disturbInfoStore.getValue(playerId);
    if (!vo) this._disturbInfoStore.setValue(playerId, vo = new DisturbInfoFriendS2CVo());
    vo.beDisturbFlagDic.clear();
    for (const [kind, disturber] of messIn(mess.beDisturbFlag)) vo.beDisturbFlagDic.setValue(kind, disturber);
    vo.disturbInfo = mess;
    this.dispatchEvent(event, playerId, extra as never);
  }

  getDisturbInfoByPlayerId(playerId: number): DisturbInfoFriendS2CVo | null {
    return this._disturbInfoStore.getValue(playerId) ?? null;
  }

  getMyDisturbInfo(): DisturbInfoFriendS2CVo | null {
    return this.ownId ? this.getDisturbInfoByPlayerId(this.ownId) : null;
  }

  /** A reward waits until its effect has been seen. A later one books it without a view, and so does a home that has been left. */
  handleCacheDisturbOrClientReward(show: boolean, reward?: SClientReward_GameDef_S2C | null): void {
    const held = this._cacheDisturbOrClientReward;
    this._cacheDisturbOrClientReward = reward ?? null;
    if (held) EntityDataParser.Ins.handleClientRewardAndCost(held, null, show);
    if (reward && !UIMgr.Ins.isOpen('FriendHomelandMainView')) this.handleCacheDisturbOrClientReward(false);
  }

  /** The bag has come anew, with all that was given until then. */
  onBagItemUpdate(): void {
    this._cacheDisturbOrClientReward = null;
  }
}
