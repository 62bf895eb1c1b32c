import { AvatarLO } from '#client/config/lo/AvatarLO';
import { SummonerDermaLO } from '#client/config/lo/SummonerDermaLO';
import type { RewardTriple } from '#client/config/RewardList';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import type { HandBookEntry } from '#client/module/handBook/HandBookEntry';
import { HandBookModule } from '#client/module/handBook/HandBookModule';
import { isPayable } from '#client/module/hero/utils/nextSteps';
import { isSkinOffer } from '#client/module/heroDerma/skinOffers';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { SummonerDermaProxy } from '#client/module/summoner/SummonerDermaProxy';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { SummonerModuleEventType as Event } from '#client/module/summoner/SummonerModuleEventType';
import { EEntityType_Common_Enum, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

/** Under this key the player's device keeps how many heads he has looked at. */
const HEADS_SEEN = 'PlayerAvatarSummonerHash';
const FROM_THE_START = 1;

type SkinEvents = { [Event.SummonerSkinActive]: [code: number]; [Event.SummonerSkinPutOn]: [] };

/** The skins that the player owns for his own character. */
@MVCRegister
export class SummonerSkinModule extends BaseModule<SkinEvents> {
  static get Ins() {
    return single(this);
  }

  private readonly historyList = new Dictionary<number, true>();
  private readonly _curHaveSkinDic = new Dictionary<number, { code: number }>();
  private readonly _skinCostDic = new Dictionary<number, readonly RewardTriple[]>();

  override onLoad(): void {
    HandBookModule.Ins.addChapter(EEntityType_Common_Enum.EEntityTypeSummonerDerma, {
      claim: (claim) => SummonerDermaProxy.Ins.ActivateSummonerDermaHandbookRequest(claim),
    });
  }

  override onEnterGame(): void {
    for (const { code, costs } of SummonerDermaLO.store.getValues()) if (costs.length) this._skinCostDic.setValue(code, costs);
    SummonerDermaProxy.Ins.GetSummonerDermasRequest();
    NoticeMgr.Ins.registerCB(NoticeType.PLAYER_AVATAR_SUMMONERSKIN, this.#hasNewHead, this, Module.SummonerDerma);
    NoticeMgr.Ins.registerCB(NoticeType.Summoner_Skin, () => this.skinCanActRedPoint, this, Module.SummonerDerma);
  }

  override onExitGame(): void {
    this.historyList.clear();
    this._curHaveSkinDic.clear();
  }

  initSkins(codes: Iterable<number>): void {
    for (const code of codes) this.#keep(code);
    this.#updateNotices();
  }

  addSkin(code: number): void {
    this.#keep(code);
    this.#updateNotices();
    this.dispatchEvent(Event.SummonerSkinActive, code);
  }

  announcePutOn(): void {
    this.dispatchEvent(Event.SummonerSkinPutOn);
  }

  #updateNotices(): void {
    for (const id of [NoticeType.Summoner_Skin, NoticeType.PLAYER_AVATAR_SUMMONERSKIN]) NoticeMgr.Ins.updateNotice(id);
  }

  /** The heads of skins can be the player's own; he has looked at those that there are. */
  rememberHeads(): void {
    UserCacheMgr.Ins.saveData(HEADS_SEEN, SummonerModule.Ins.curAvatarHash);
    NoticeMgr.Ins.updateNotice(NoticeType.PLAYER_AVATAR_SUMMONERSKIN);
  }

  #hasNewHead(): boolean {
    return SummonerModule.Ins.curAvatarHash > (UserCacheMgr.Ins.getData<number>(HEADS_SEEN) ?? FROM_THE_START);
  }

  #keep(code: number): void {
    this.historyList.setValue(code, true);
    this._curHaveSkinDic.setValue(code, { code });
  }

  get getHisToryList(): Dictionary<number, true> {
    return this.historyList;
  }

  checkSkinHasGet(code: number): boolean {
    return this.historyList.contains(code);
  }

  get getHandBookConfig(): HandBookEntry[] {
    return HandBookModule.Ins.entriesOf(EEntityType_Common_Enum.EEntityTypeSummonerDerma);
  }

  checkSkinHasReceive(code: number): boolean {
    return HandBookModule.Ins.pageOf(EEntityType_Common_Enum.EEntityTypeSummonerDerma, code).claimed > 0;
  }

  getSkin(code: number): { code: number } | null {
    return this._curHaveSkinDic.getValue(code) ?? null;
  }

  /** What each skin costs that isn't there from the start. */
  get getSkinCostDic(): Dictionary<number, readonly RewardTriple[]> {
    return this._skinCostDic;
  }

  /** The portrait of a skin; 0 stands for the look that everybody starts with. */
  getSummonerHTAvatarByCode(code: number): string | undefined {
    const skin = code ? SummonerDermaLO.get(code) : SummonerDermaLO.store.find(({ startDerma }) => startDerma === 1);
    return AvatarLO.get(skin?.code ?? 0)?.avatar;
  }

  getSummonCurAvatar(): string | undefined {
    return this.getSummonerHTAvatarByCode(SummonerModule.Ins.info?.dermaCode ?? 0);
  }

  get skinCanActRedPoint(): boolean {
    return this._skinCostDic.getKeys().some((code) => this.isOffer(code));
  }

  /** He can have it, and hasn't seen it yet. */
  isOffer(code: number): boolean {
    return !this.getSkin(code) && isSkinOffer(Module.SummonerDerma, { code, costs: this._skinCostDic.getValue(code) ?? [] });
  }

  canActivate(code: number): boolean {
    return !this.getSkin(code) && isPayable(Module.SummonerDerma, this._skinCostDic.getValue(code) ?? []);
  }
}
