import { PlayerModuleEventType as Event } from '#client/core/constant/moduleEvents';
import { CMD_RESULT, PerformType, UploadAvatarStatus } from '#client/core/constant/platform';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { NodeRecordEventType } from '#client/core/nodeRecord/NodeRecordEventType';
import { NodeRecordMgr } from '#client/core/nodeRecord/NodeRecordMgr';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { CmdType } from '#client/core/utils/sdks/SdkInterface';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { CommonModule } from '#client/module/common/CommonModule';
import { CommonEffectUtils } from '#client/module/common/effects/CommonEffectUtils';
import { OnRewardGetOrderType, OrderCommendType } from '#client/module/common/types';
import { HomeMoments } from '#client/module/main/HomeMoments';
import { HomeNews } from '#client/module/main/HomeNews';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { avatarNotice } from '#client/module/player/avatarNotice';
import { CardCache } from '#client/module/player/CardCache';
import { isCollectDue } from '#client/module/player/favourite';
import { opensBetween } from '#client/module/player/levelOpenings';
import { OnLineTimeRecord } from '#client/module/player/OnLineTimeRecord';
import { PhoneModule } from '#client/module/player/PhoneModule';
import { PlayerInfoProxy } from '#client/module/player/PlayerInfoProxy';
import { levelsTogether, PlayerLevelUpPanel, type Rise } from '#client/module/player/views/PlayerLevelUpPanel';
import { PlayerVipVO } from '#client/module/recharge/PlayerVipVO';
import { UnlockType_Common_Enum as Unlock } from '#client/proxy/proto/CommonProto';
import type * as Proto from '#client/proxy/proto/PlayerInfoProto';
import { FIRST_PLAYER } from '#client/rules/player';

type Info = Proto.PlayerInfo_PlayerInfo_S2C;
type Card = Proto.PublicPlayerInfo_PlayerInfo_S2C;
type DetailCard = Proto.PublicPlayerDetailInfo_PlayerInfo_S2C;

const REVIEW_SECONDS = 30;
/** As news on the home screen. */
const LEVEL_UP = 'level-up';
/** Steps of the first minutes. */
const FIRST_LEVELS = [[2, ReportType.RoleUpLevelFirst], [3, ReportType.RoleUpLevelSecond]] as const;
const LEVEL_UNLOCKS = [Unlock.Level, Unlock.LevelAndServerOpenDay, Unlock.LevelAndGuildLevelAndServerOpenDay];

/** Who is playing, and what is known of other players. */
@MVCRegister
export class PlayerModule extends PhoneModule {
  /** Under these the device keeps the addresses of the last uploaded picture, and of one that is still being checked. */
  static readonly AutoAvatar = 'AutoAvatar';
  static readonly isShenheAvatar = 'isShenheAvatar';

  static get Ins() {
    return single(this);
  }

  playerVip = new PlayerVipVO();
  /** The held reward may be shown now. */
  allowShowLevelUpPanel = false;
  private _playerInfo: Info | null = null;
  private readonly _publicPlayerData = new CardCache<Card>();
  private readonly _publicPlayerDtailData = new CardCache<DetailCard>();
  private _temLevelUpReward: Rise | null = null;
  private _uploadPhotoStatus = UploadAvatarStatus.None;
  private readonly isShenheTimer = this.needs.timer();
  readonly #onLineTime = new OnLineTimeRecord();
  readonly #levelUp = {
    order: OnRewardGetOrderType.LevelUp,
    judgeFunc: this.needShowLevelUpPanel,
    judgeFuncThisObj: this,
    commendFunc: this.showLevelUpPanel,
    commendFuncThisObj: this,
  };

  override onEnterGame(): void {
    this.needs.listen(this, Event.LevelUpRewardPush, this.onLevelUpRewardPush);
    CommonModule.Ins.addOrderCommend(OrderCommendType.OnRewardGet, this.#levelUp);
    NoticeMgr.Ins.registerCB(NoticeType.BindPhone1, this._checkBindPhoneQulificationRedNode, this);
    NoticeMgr.Ins.registerCB(NoticeType.TouTiaoCollect, isCollectDue, this);
    avatarNotice.start(this.needs);
    this.#onLineTime.start();
    this.checkPhone();
  }

  override onExitGame(): void {
    this._publicPlayerData.clear();
    this._playerInfo = null;
    this.playerVip.clear();
    CommonModule.Ins.removeOrderCommend(OrderCommendType.OnRewardGet, this.#levelUp);
    this.forgetPhoneQualification();
    this._uploadPhotoStatus = UploadAvatarStatus.None;
    this.#onLineTime.stop();
    this.#onLineTime.count = 0;
  }

  // --- the player himself

  get playerInfo(): Info | null {
    return this._playerInfo;
  }

  /** The record that came with the login. */
  onRequestPlayerInfo(info: Info): void {
    this.onPlayerInfoPush(info);
  }

  /** A new record replaces the old one, but for level and experience: these have a message of their own. */
  onPlayerInfoPush(info: Info): void {
    this.#onLineTime.count ||= info.onLineTime ?? 0;
    const held = this._playerInfo;
    if (held) Object.assign(info, { level: held.level, exp: held.exp });
    this._playerInfo = info;
    this.dispatchEvent(Event.PlayerInfoUpdate);
    NodeRecordMgr.Ins.dispatchEvent(NodeRecordEventType.NdRetained);
    if (held) this.#tellChanges(held, info);
  }

  /** Absolute values. */
  updateLevel(level: number, exp: number): void {
    const info = this._playerInfo;
    if (!info) return;
    const before = info.level;
    Object.assign(info, { level, exp });
    this.dispatchEvent(Event.ExpUpdate);
    if (level <= before) return;
    SDKMgr.Ins.nodeRecord(ReportType.RoleUpLevel);
    for (const [first, step] of FIRST_LEVELS) if (before < first && first <= level) SDKMgr.Ins.nodeRecord(step);
    this.dispatchEvent(Event.LevelUp);
    CommonModule.Ins.updateWaitShowModuleByType(LEVEL_UNLOCKS);
  }

  updateVipInfo(vip: Proto.PlayerVip_PlayerInfo_S2C): void {
    const { vipLevel } = this.playerVip;
    this.playerVip.update(vip);
    this.dispatchEvent(Event.VipExpUpdate);
    if (this.playerVip.vipLevel === vipLevel) return;
    this.dispatchEvent(Event.VipLevelUpdate);
    NodeRecordMgr.Ins.dispatchEvent(NodeRecordEventType.Vip);
  }

  getSelfFashionModel(): string {
    return 'hero_113_01';
  }

  #tellChanges(old: Info, { fightCap, name }: Info): void {
    const hasNewPower = old.fightCap > 0 && old.fightCap !== fightCap;
    const hasNewName = Boolean(old.name) && old.name !== name;
    if (hasNewPower) {
      CommonEffectUtils.playFightUpEffect(fightCap - old.fightCap, fightCap);
      this.dispatchEvent(Event.PlayerFightUpdate);
      NodeRecordMgr.Ins.dispatchEvent(NodeRecordEventType.CombatEffectiveness, fightCap, old.fightCap);
    }
    if (hasNewName) SDKMgr.Ins.nodeRecord(ReportType.RoleRename, old.name);
    if (hasNewPower || hasNewName) SDKMgr.Ins.SaveOpenContextData(old.name);
  }

  // --- level-up rewards

  /** What rises come with is told on the home screen. Only one that opens something is worth a window. */
  onLevelUpRewardPush(_type: Event, [reward]: Proto.LevelUpRewardP_PlayerInfo_S2C[]): void {
    const held = HomeNews.Ins.has(LEVEL_UP) ? this._temLevelUpReward : null;
    const rise = this._temLevelUpReward = held ? levelsTogether(held, reward!) : reward!;
    this.allowShowLevelUpPanel = false;
    // The rewards that have raised the level come in the same moment: whoever has claimed them sees the panel after them.
    TimeMgr.Ins.callFew(() => (this.allowShowLevelUpPanel = opensBetween(rise.oldLevel, rise.newLevel)));
    const [gift] = rise.clientReward?.items ?? [];
    const picture = gift && EntityDataLoader.Ins.getDataLoaderByTypeCode(gift.type!, gift.code!)?.icon;
    const text = `${i18n`你升到了${rise.newLevel}级！`}${gift ? ` +${gift.num}` : ''}`;
    HomeNews.Ins.tell(LEVEL_UP, { text, picture, open: () => this.#openLevelUpPanel() }, true);
  }

  needShowLevelUpPanel(): boolean {
    return this._temLevelUpReward !== null && this.allowShowLevelUpPanel;
  }

  /** It follows small rewards, which close by themselves: whoever touches something then doesn't mean the panel. */
  showLevelUpPanel(): void {
    HomeMoments.Ins.open(() => this.#openLevelUpPanel());
  }

  #openLevelUpPanel(): void {
    const reward = this._temLevelUpReward;
    this._temLevelUpReward = null;
    HomeNews.Ins.forget(LEVEL_UP);
    if (reward) UIMgr.Ins.open(PlayerLevelUpPanel, UILayerType.View, reward);
  }

  // --- other players

  get publicPlayerData(): CardCache<Card> {
    return this._publicPlayerData;
  }

  getPlayerDataKey(playerId: number, moduleId = 0): string {
    return `${playerId}_${moduleId}`;
  }

  isRobot(playerId: number): boolean {
    return playerId < FIRST_PLAYER;
  }

  /** The card as far as it is known. One that is missing or too old is asked for, and announced with `context` when it comes. */
  getPublicPlayerData(playerId: number, moduleId = 0, cacheSeconds = Infinity, context?: unknown, requesterId?: unknown): Card | null {
    const key = this.getPlayerDataKey(playerId, moduleId);
    if (!this._publicPlayerData.isFresh(key, cacheSeconds)) {
      PlayerInfoProxy.Ins.GetPublicPlayerRequest({ playerId, moduleId }, [moduleId, context, requesterId]);
    }
    return this._publicPlayerData.getValue(key)?.info ?? null;
  }

  onPublicPlayer(card: Card, [moduleId, ...context]: unknown[]): void {
    this._publicPlayerData.keep(this.getPlayerDataKey(card.baseInfo.playerId, Number(moduleId)), card);
    this.dispatchEvent(Event.onPublicPlayerInfoR, card, ...context);
  }

  /** Announces the card with all that its player's heroes wear, in any case after this call. */
  getPublicPlayerDetailData(playerId: number, moduleId: number, cacheSeconds: number, ...context: unknown[]): void {
    const key = this.getPlayerDataKey(playerId, moduleId);
    if (this._publicPlayerDtailData.isFresh(key, cacheSeconds)) {
      const { info } = this._publicPlayerDtailData.getValue(key)!;
      TimeMgr.Ins.callFew(() => this.dispatchEvent(Event.onGetPublicPlayerDetailInfoR, info, ...context));
    } else PlayerInfoProxy.Ins.GetPublicPlayerDetailInfoRequest({ playerId, moduleId }, [moduleId, ...context]);
  }

  onPublicPlayerDetail(card: DetailCard, [moduleId, ...context]: unknown[]): void {
    this._publicPlayerDtailData.keep(this.getPlayerDataKey(card.baseInfo.playerId, Number(moduleId)), card);
    this.dispatchEvent(Event.onGetPublicPlayerDetailInfoR, card, ...context);
  }

  // --- what the platform does for the player

  /** Goes on only with a text that the platform accepts. `key` is the remote switch that asks for the check. */
  checkTextVaild(text: string, onAccepted: () => void, key: PerformType): void {
    if (!SDKMgr.Ins.getPerformConfig(key)) return onAccepted();
    SDKMgr.Ins.sdk.cmd({ type: CmdType.CheckText, data: { text } }, ({ result }) => {
      if (result === CMD_RESULT.Success) onAccepted();
      else PopMgr.Ins.show(i18n('存在敏感词汇'));
    });
  }

  get uploadPhotoStatus(): UploadAvatarStatus {
    return this._uploadPhotoStatus;
  }

  set uploadPhotoStatus(status: UploadAvatarStatus) {
    this._uploadPhotoStatus = status;
    if (status === UploadAvatarStatus.isShenhe) this.#askForReview();
    this.dispatchEvent(Event.uploadPhotoStatusUpdate, status);
  }

  #askForReview(): void {
    const { imageUrl } = UserCacheMgr.Ins.getData<{ imageUrl: string }>(PlayerModule.isShenheAvatar) ?? { imageUrl: '' };
    if (!imageUrl) return;
    this.isShenheTimer.later(REVIEW_SECONDS, () => SDKMgr.Ins.sdk.cmd({ type: CmdType.checkImage, data: { uploadDoneUrl: imageUrl } }));
  }
}
