import { AgentMgr } from '#client/core/agent/AgentMgr';
import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import { PerformType, type ADV_FUNTION_NAME } from '#client/core/constant/platform';
import { BottomMenuEnum } from '#client/core/constant/screen';
import type { IconRect } from '#client/core/entity/BaseEntityDataLoader';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { TimerManager } from '#client/core/manager/TimerManager';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { SDKMgrEvents } from '#client/core/utils/SDKMgrEvents';
import { CmdType, type AdParams } from '#client/core/utils/sdks/SdkInterface';
import type { List } from '#client/extension/basecore/List';
import { named, withClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import type { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { ExclusiveGroup, UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BattleMgr } from '#client/module/battle/BattleMgr';
import { BattleModule } from '#client/module/battle/BattleModule';
import { replayConfig } from '#client/module/battle/views/BattleReplayView';
import type { BattleStatisticsItemVo } from '#client/module/battle/views/battleStatistics';
import type { AnnouncementPanelType } from '#client/module/common/announcement/AnnouncementPanelType';
import type { Announcement } from '#client/module/common/announcement/Announcements';
import { Background } from '#client/module/common/Background';
import { openCommunityWeb } from '#client/module/common/communityWeb';
import { addDebug, openDebugRegistry } from '#client/module/common/debugRegistry';
import type { SellReward } from '#client/module/common/entites/CommonSellRewardView';
import { offerInstall } from '#client/module/common/installPrompt';
import { MainScreens } from '#client/module/common/MainScreens';
import { foundAt, NewModules, type NewModule } from '#client/module/common/NewModules';
import { OrderCommends, type OrderCommend } from '#client/module/common/OrderCommends';
import { reportAd } from '#client/module/common/reportAd';
import { TouchBlock } from '#client/module/common/TouchBlock';
import { MutuallyExclusiveViewOrder, OrderCommendType, TipsAnswer } from '#client/module/common/types';
import { CommonTipsDialog, type TipsDialogData } from '#client/module/common/views/CommonTipsDialog';
import { ModuleOpenView } from '#client/module/common/views/ModuleOpenView';
import { HangUpModuleEventType } from '#client/module/hangup/HangUpEnum';
import { HomeMoments } from '#client/module/main/HomeMoments';
import { HomeNews } from '#client/module/main/HomeNews';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { UnlockType_Common_Enum } from '#client/proxy/proto/CommonProto';
import type { GetCommonInfoR_LoginGame_S2C } from '#client/proxy/proto/LoginGameProto';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { screen } from '#engine/screen';

const { EBattleTypeBattleBack } = EBattleType_Battle_Enum;
const REWARD_VIEWS = ['CommonRewardView', 'HangupBattleOfflineRewardView'];

/** News that it has opened. */
const doorOf = (module: number): string => `door ${module}`;

type WatchedAd = [ad?: Partial<AdParams> | null];

type Events = {
  [CommonModuleEventType.AnnouncementEmpty]: [type: AnnouncementPanelType];
  [CommonModuleEventType.CloseCommonRewardView]: [];
  [CommonModuleEventType.CommonRewardViewRefreshAdvState]: [];
  [CommonModuleEventType.OndCommonRewardItemAdd]: [];
  [CommonModuleEventType.OnClickBattleStatisticItem]: [fighter: BattleStatisticsItemVo, place: IconRect];
  [CommonModuleEventType.UnlockTypeUpdate]: [types: readonly UnlockType_Common_Enum[]];
  [CommonModuleEventType.ItemAccessJump]: [];
  [CommonModuleEventType.BlockTouchEvent]: [isBlocked: boolean, reason?: string];
  [CommonModuleEventType.BeforeRestart]: [];
};

/** What all features share while the player is in the game. */
@MVCRegister
export class CommonModule extends BaseModule<Events> {
  static get Ins() {
    return single(this);
  }

  readonly #screens = new MainScreens();
  readonly #background = new Background();
  readonly #touchBlock = new TouchBlock();
  private readonly _orderCommendDic = new OrderCommends();
  readonly #newModules = new NewModules((module) => this.isStateValid(module));

  override onEnterGame(): void {
    const campaign = named('HangUpModule');
    if (campaign) this.needs.listen(campaign, HangUpModuleEventType.ChallengeInfoUpdate, this.#lookForNewModules);
    this.#newModules.clear();
    this.needs.add(UIMgr.Ins.addMutuallyExclusive(ExclusiveGroup.Group1, [ModuleOpenView], MutuallyExclusiveViewOrder.ModuleOpenView));
    withClass<BaseView>('AnnouncementPanel',
      (panel) => this.needs.add(UIMgr.Ins.addMutuallyExclusive(ExclusiveGroup.Group1, [panel], MutuallyExclusiveViewOrder.Announcement)));
    this.needs.add(BattleModule.Ins.setConfig(EBattleTypeBattleBack, replayConfig()));
    this.needs.listen(BattleMgr.Ins, EBattleTypeBattleBack, this.battleStar);
    const { CampaignMenu, ArenaMain, Champion, trailBoss, DailyFortress } = NoticeType;
    NoticeMgr.Ins.setChildType(CampaignMenu, [ArenaMain, Champion, trailBoss, DailyFortress]);
    if (named('QualifyingModule')?.isShowEntrance) NoticeMgr.Ins.setChildType(CampaignMenu, NoticeType.Qualifying);
    this.needs.listen(UIMgr.Ins, UIEventType.Open, (_type, [view]) => this.#beenAt(foundAt(view)));
    this.needs.listen(this, CommonModuleEventType.CloseCommonRewardView, this.#rewardSeen);
    this.needs.listen(this, CommonModuleEventType.BlockTouchEvent, this.#blockTouches);
    this.switchMainState(BottomMenuEnum.Risk, true);
    this.#screens.start(this.needs);
    this.#background.start();
    const { Ins: platform } = SDKMgr;
    if (platform.getPerformConfig<number>(PerformType.AdvFunction, 0) === 1) platform.sdk.cmd({ type: CmdType.CreatorAndLoadAdvertisement });
    // The shell keeps the token that it gets for messages while the game is closed.
    platform.sdk.cmd({ type: CmdType.FirebaseToken });
    this.needs.listen(platform, SDKMgrEvents.AdWatchDone, this.onAdCBOK);
    this.needs.listen(platform, SDKMgrEvents.AdWatchFaild, this.onAdCBFaild);
  }

  override onExitGame(): void {
    NoticeMgr.Ins.forgetChecks();
    HomeMoments.Ins.clear();
    HomeNews.Ins.clear();
    this.#touchBlock.end();
    this.#background.stop();
  }

  /** The home screen has been on its way since the modules entered the game. */
  startGame(): void {
    withClass<BaseView>('MainView', (view) => UIMgr.Ins.addCloseExclude(view));
    openView('MainView', UILayerType.Menu);
  }

  // --- main screens

  /** The id of the main screen that the player has chosen. */
  get state(): number {
    return this.#screens.chosen;
  }

  /** Goes to a main screen of the bottom menu, with `force` also to one that is locked. */
  switchMainState(id: number, force = false): void {
    this.#screens.goTo(id, force);
    if (this.state === id) this.#beenAt(id);
  }

  isStateValid(id: number): boolean {
    return this.#screens.get(id)?.isLock() === false;
  }

  /** Why a main screen can't be entered yet; empty when it can. */
  lockReason(id: number): string {
    return this.#screens.get(id)?.lockReason ?? '';
  }

  /** A battle of the past is shown again, on the ground of the mode that fought it. */
  battleStar(_type: unknown, [uuid]: string[]): void {
    const battle = BattleModule.Ins.getBattleByUUID(uuid!);
    const { battleType: mode, isForStatistics } = BattleModule.Ins.getCustomParamsByBattleUUID(uuid!) ?? {};
    if (battle && isForStatistics) return void openView('BattleStatisticsView', UILayerType.View, { battleVo: battle });
    const config = mode && BattleModule.Ins.getConfig(mode);
    if (battle && config) battle.bgPath = config.bgPath;
    BattleMgr.Ins.startBattle(EBattleTypeBattleBack);
  }

  /** When the game went to the background, in ms; 0 in the foreground. */
  get loseFocusDt(): number {
    return this.#background.since;
  }

  // --- after a reward

  addOrderCommend(moment: OrderCommendType, commend: OrderCommend): void {
    this._orderCommendDic.add(moment, commend);
  }

  removeOrderCommend(moment: OrderCommendType, commend: OrderCommend): void {
    this._orderCommendDic.remove(moment, commend);
  }

  /** For whoever comes with news outside any reward: they wait while the player looks at one. */
  runOrderCommend(moment: OrderCommendType): void {
    if (!REWARD_VIEWS.some((view) => UIMgr.Ins.isOpen(view))) this._orderCommendDic.run(moment);
  }

  #rewardSeen(): void {
    this._orderCommendDic.run(OrderCommendType.OnRewardGet);
  }

  #blockTouches(_type: unknown, [isBlocked, reason]: [isBlocked: boolean, reason?: string]): void {
    this.#touchBlock.set(isBlocked, reason);
  }

  // --- announcements

  get channelAnnouncement(): Announcement | null {
    return named('Announcements')?.channelAnnouncement ?? null;
  }

  get gameAnnouncement(): Announcement | null {
    return named('Announcements')?.gameAnnouncement ?? null;
  }

  /** With `auto` the player sees it only if he still wants to. */
  getAnnouncementAndOpen(type: AnnouncementPanelType, auto = false): void {
    named('Announcements')?.getAnnouncementAndOpen(type, auto);
  }

  // --- questions

  /** Asks the player. A question that he doesn't want to hear again today is answered with yes. */
  showCommonTip(data: TipsDialogData): void {
    if (CommonTipsDialog.isSilenced(data)) data.clickCB?.({ type: TipsAnswer.Confirm });
    else UIMgr.Ins.open(CommonTipsDialog, UILayerType.Tooltip, data);
  }

  /** Asks before something is given up for `rewards`. */
  showSellReward(data: SellReward): void {
    if (CommonTipsDialog.isSilenced({ cb: true, source: data.source })) data.clickCB(TipsAnswer.Confirm);
    else openView('CommonSellRewardView', UILayerType.Tooltip, data);
  }

  // --- features that have just opened

  /** Conditions of these kinds may be met now. */
  updateWaitShowModuleByType(types: readonly UnlockType_Common_Enum[]): void {
    NoticeMgr.Ins.updateLocked();
    this.dispatchEvent(CommonModuleEventType.UnlockTypeUpdate, types);
    if (named('HangUpModule')?.challengeInfo) this.#lookForNewModules();
  }

  getNextModuleIds(viewName: string): List<NewModule> | null {
    return this.#newModules.getNextModuleIds(viewName);
  }

  addHasShowModule(id: number): void {
    this.#newModules.addHasShowModule(id);
  }

  /** Nobody needs to hear of a door through which he has gone. */
  #beenAt(module: number | undefined): void {
    if (module === undefined) return;
    this.#newModules.found(module);
    HomeNews.Ins.forget(doorOf(module));
  }

  #lookForNewModules(): void {
    const waited = this.getNextModuleIds('HangUpView') !== null;
    this.#newModules.look();
    for (const { id, moduleId, name, pic } of this.getNextModuleIds('') ?? []) {
      HomeNews.Ins.tell(doorOf(moduleId), { text: i18n`「${name}」开张了`, picture: pic, open: () => void JumpMgr.Ins.jumpTo(moduleId) });
      this.addHasShowModule(id);
    }
    const modules = this.getNextModuleIds('HangUpView');
    if (waited || !modules) return;
    ResourceManager.sInstance.preload([...modules].map(({ pic }) => pic), SpriteFrame, () => {});
    HomeMoments.Ins.add(() => void (this.getNextModuleIds('HangUpView') && UIMgr.Ins.open(ModuleOpenView, UILayerType.View, { viewName: 'HangUpView' })));
  }

  // --- the platform

  onAdCBOK(_type: unknown, [ad]: WatchedAd): void {
    if (ad?.ad_position) this.reportAdToPHP(ad.ad_position, '1');
  }

  onAdCBFaild(_type: unknown, [ad]: WatchedAd): void {
    if (ad?.ad_position) this.reportAdToPHP(ad.ad_position, '0');
  }

  reportAdToPHP(position: ADV_FUNTION_NAME, type: '0' | '1'): void {
    reportAd(position, type);
  }

  goToCommunityWeb(): void {
    openCommunityWeb();
  }

  H5CallInstall(): void {
    offerInstall();
  }

  /** Every module takes what it needs of the login data by itself. */
  updateModuleData({ guideInfo }: GetCommonInfoR_LoginGame_S2C): void {
    this.#newModules.updateKnown(guideInfo.features);
  }

  initDebug(): void {
    openDebugRegistry();
  }

  addDebug(name: string, thing: unknown): void {
    addDebug(name, thing);
  }

  /** In the console: `debug.CommonModule.setDebugDisplayStats(true)`. */
  setDebugDisplayStats(shows: boolean): void {
    screen.showsStatistics = shows;
  }

  /** Is it the player's `n`th day after the one on which he came to this server? */
  checkIsNDayAfterLoginByCur(n: number): boolean {
    const created = AgentMgr.Ins.loginR?.role?.createDt ?? 0;
    return TimerManager.Ins.getHowManyDayAtoB(created, TimerManager.Ins.getServerTime(false)) === n;
  }
}
