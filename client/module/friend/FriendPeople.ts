import { List } from '#client/extension/basecore/List';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseModule } from '#client/extension/module/BaseModule';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { FriendEventType, type FriendEvents } from '#client/module/friend/FriendEventType';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import type {
  FriendGoodsDetailInfo_Friend_S2C,
  FriendGoodsInfo_Friend_S2C,
  FriendInfo_Friend_S2C,
  GetByPlayerIdInfoR_Friend_S2C,
} from '#client/proxy/proto/FriendProto';

type People = List<FriendInfo_Friend_S2C>;

/** Whom the player knows: friends, who wants to be one, who may become one, and whom he doesn't want to hear of. */
export abstract class FriendPeople extends BaseModule<FriendEvents> {
  friendList: People = new List();
  requestList: People = new List();
  recommendList: People = new List();
  searchList: People = new List();
  blackList: People = new List();
  /** What goes to and fro between the player and each friend. */
  goodList = new List<FriendGoodsInfo_Friend_S2C>();
  /** When the recommendations were last changed for nothing. */
  lFreeDt = 0;
  /** Whose answer the player waits for. */
  #asked = new Set<number>();

  override onExitGame(): void {
    this.#asked.clear();
    for (const list of [this.friendList, this.requestList, this.recommendList, this.blackList, this.goodList, this.searchList]) list.clear();
  }

  getFriend(playerId: number): FriendInfo_Friend_S2C | null {
    return this.friendList.find(({ baseInfo }) => baseInfo.playerId === playerId) ?? null;
  }

  isFriend(playerId: number): boolean {
    return this.getFriend(playerId) !== null;
  }

  isInBlackList(playerId: number): boolean {
    return this.blackList.some(({ baseInfo }) => baseInfo.playerId === playerId);
  }

  hasAsked(playerId: number): boolean {
    return this.#asked.has(playerId);
  }

  markAsked(playerId: number): void {
    this.#asked.add(playerId);
    this.dispatchEvent(FriendEventType.RECOMMEND_UPDATE);
  }

  /** `asked`: those who have neither agreed nor refused. */
  updateFriendList(list: People, asked: Iterable<number>): void {
    this.friendList = list;
    this.#asked = new Set(asked);
    this.dispatchEvent(FriendEventType.INFO_UPDATE);
  }

  /** New ones, or news of those who are there. */
  addFriends(friends: Iterable<FriendInfo_Friend_S2C>): void {
    for (const friend of friends) {
      put(this.friendList, friend);
      this.#asked.delete(friend.baseInfo.playerId);
    }
    this.dispatchEvent(FriendEventType.INFO_UPDATE);
  }

  updateRequestList(list: People): void {
    this.requestList = list;
    this.#requestsChanged();
  }

  addRequest(friend: FriendInfo_Friend_S2C): void {
    put(this.requestList, friend);
    this.#requestsChanged();
  }

  /** They have been answered; 0 for all of them. */
  removeRequest(playerId: number): void {
    this.updateRequestList(List.fromValues(this.requestList.filter(({ baseInfo }) => playerId !== 0 && baseInfo.playerId !== playerId)));
  }

  hasRequestNotAgree(): boolean {
    return this.requestList.length > 0;
  }

  updateRecommendList(list: People, lFreeDt: number): void {
    this.recommendList = list;
    this.lFreeDt = lFreeDt;
    this.dispatchEvent(FriendEventType.RECOMMEND_UPDATE);
  }

  updateSearchList(reply: GetByPlayerIdInfoR_Friend_S2C | null): void {
    if (!reply) return;
    this.searchList = (reply.friendList as People | undefined) ?? new List();
    if (!this.searchList.length) PopMgr.Ins.show(i18n('该玩家不存在，请重新输入'));
    this.dispatchEvent(FriendEventType.SEARCH_UPDATE);
  }

  updateBlackList(list: People): void {
    this.blackList = list;
    this.dispatchEvent(FriendEventType.BLACK_UPDATE);
  }

  /** Those that are given replace what was known of the same friends. */
  updateGoods(goods: Iterable<FriendGoodsInfo_Friend_S2C>): void {
    for (const entry of goods) {
      const place = this.goodList.findIndex(({ playerId }) => playerId === entry.playerId);
      if (place < 0) this.goodList.push(entry);
      else this.goodList[place] = entry;
    }
    this.dispatchEvent(FriendEventType.GIFT_UPDATE);
    NoticeMgr.Ins.updateNotice(NoticeType.Friend_Gift);
  }

  /** How it stands with the day's ham; null before the server has told. */
  getGift(playerId: number): FriendGoodsDetailInfo_Friend_S2C | null {
    return this.goodList.find((entry) => entry.playerId === playerId)?.details[0] ?? null;
  }

  /** A friend's ham waits. */
  hasGift(): boolean {
    return this.goodList.some(({ playerId, details }) => this.isFriend(playerId) && details.some(({ canTake }) => canTake));
  }

  #requestsChanged(): void {
    this.dispatchEvent(FriendEventType.REQUEST_UPDATE);
    NoticeMgr.Ins.updateNotice(NoticeType.Friend_Request);
  }
}

function put(list: People, friend: FriendInfo_Friend_S2C): void {
  const place = list.findIndex(({ baseInfo }) => baseInfo.playerId === friend.baseInfo.playerId);
  if (place < 0) list.push(friend);
  else list[place] = friend;
}
