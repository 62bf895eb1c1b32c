import { RewardList } from '#client/config/RewardList';
import { AgentEventType } from '#client/core/agent/AgentEventType';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { CommonModuleEventType, PlayerModuleEventType } from '#client/core/constant/moduleEvents';
import { ADV_FUNTION_NAME } from '#client/core/constant/platform';
import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { serverTime } from '#client/core/manager/TimerManager';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { SDKMgrEvents } from '#client/core/utils/SDKMgrEvents';
import type { AdParams } from '#client/core/utils/sdks/SdkInterface';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { Json } from '#client/extension/stream/Json';
import { ActivityCacheVo } from '#client/module/activity/ActivityCacheVo';
import { ActivityConfig, type ActivityHooks, type Claim } from '#client/module/activity/ActivityConfig';
import {
  ActivityModuleEventType as Event,
  type ActivityData,
  type ActivityEvents,
  type ActivityInfo,
  type ActivityReply,
  type ActivityRequest,
} from '#client/module/activity/ActivityModuleEventType';
import { ActivityProxy } from '#client/module/activity/ActivityProxy';
import { bindPhoneOffer } from '#client/module/activity/bindPhoneOffer';
import { Entrances } from '#client/module/activity/hub/Entrances';
import { showOffer } from '#client/module/activity/invite';
import { keepPopUpsApart } from '#client/module/activity/keepPopUpsApart';
import { openActivityView } from '#client/module/activity/openActivityView';
import { showEarned } from '#client/module/activity/showEarned';
import { tellUnlocked } from '#client/module/activity/unlockNews';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { CommonModule } from '#client/module/common/CommonModule';
import { HangUpModuleEventType } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { PlayerModule } from '#client/module/player/PlayerModule';
import type { ShownReward } from '#client/module/ranking/RankConfig';
import { EActivityType_Activity_Enum as Activity, type Activity_Activity_S2C, type ActivityBaseInfo_Activity_S2C } from '#client/proxy/proto/ActivityProto';
import type { SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { EMailType_Mail_Enum } from '#client/proxy/proto/MailProto';
import type { CodesOf } from '#client/rules/activityContents';
import type { StageConfig } from '#client/rules/stages';
import { moduleOfActivity } from '#client/rules/unlock';

/** Seconds in which the view of rewards has opened that come with the same deed. */
const REWARDS_OPEN = 0.3;

/** Seconds that a player takes at least to share something. */
const SHARING = 10;
/** Their red points depend on how far the campaign has come. */
const BY_SECTION = [Activity.HangUpSystemWarOrder, Activity.HundredDaysLogin];
/** They show what others do, which is kept for nobody whose connection is cut. */
const OF_THE_TOWN = [Activity.GroupBuying, Activity.LiveRefreshShop, Activity.ValentineSendFlowers];

/** All activities that run for the player, and how he stands with each. */
@MVCRegister
export class ActivityModule extends BaseModule<ActivityEvents> {
  static get Ins() {
    return single(this);
  }

  /** Whose gift an advertisement pays that is being watched. */
  dailyAdvActCode = 0;
  dailyAdvActGiftCode = 0;
  /** What the player has chosen for a rune swap. */
  actOriginRuneUuid = '';
  actTargetRuneCode = 0;
  readonly entrances = new Entrances(this);
  readonly #infos = new Map<number, ActivityInfo>();
  readonly #data = new Map<number, ActivityData>();
  readonly #runtimeData = new Map<number, Record<string, unknown>>();
  readonly #taken = new WeakSet<ActivityReply>();
  #cache = new ActivityCacheVo();
  readonly #sharing = this.needs.timer();

  override onLoad(): void {
    this.#cache = UserCacheMgr.Ins.getData<ActivityCacheVo>(this.moduleName) ?? new ActivityCacheVo();
    this.entrances.load();
  }

  override onEnterGame(): void {
    this.needs.listen(PlayerModule.Ins, PlayerModuleEventType.LevelUp, this.#changed);
    this.needs.listen(PlayerModule.Ins, PlayerModuleEventType.VipLevelUpdate, this.#changed);
    this.needs.listen(CommonModule.Ins, CommonModuleEventType.UnlockTypeUpdate, this.#changed);
    this.needs.listen(HangUpModule.Ins, HangUpModuleEventType.ChallengeInfoUpdate, this.onHangUpInfoUpdate);
    this.needs.listen(SDKMgr.Ins, SDKMgrEvents.AdWatchDone, this.#adWatched);
    this.needs.listen(BagModule.Ins, BagModuleEventType.Add, (_type, [item]) => this.#itemsChanged(item));
    this.needs.listen(BagModule.Ins, BagModuleEventType.Remove, (_type, [item]) => this.#itemsChanged(item));
    this.needs.listen(BagModule.Ins, BagModuleEventType.Refresh, () => this.#itemsChanged());
    this.needs.listen(AgentMgr.Ins, AgentEventType.LoginGameSuccess, (_type, [resumed]) => {
      if (resumed) ActivityProxy.Ins.GetCommonActivityInfoListRequest({ codes: OF_THE_TOWN });
    });
    keepPopUpsApart(this.needs);
    this.needs.every(1, this.#dropEnded);
    ActivityProxy.Ins.GetActivityListRequest();
  }

  override onExitGame(): void {
    bindPhoneOffer.stop();
    this.#infos.clear();
    this.#data.clear();
    this.#runtimeData.clear();
    this.dailyAdvActCode = this.dailyAdvActGiftCode = 0;
    this.actOriginRuneUuid = '';
    this.actTargetRuneCode = 0;
  }

  override onUpdateData(): void {
    for (const code of ActivityConfig.Ins.codes) this.#hooksOf(code).onPassDay?.();
    ActivityProxy.Ins.GetActivityListRequest();
  }

  // --- what the server tells

  onActivities(list: Iterable<Activity_Activity_S2C>): void {
    const known = new Set(this.#infos.keys());
    this.#infos.clear();
    for (const activity of list) {
      this.#infos.set(activity.code, { ...activity, config: Json.parse(activity.content) });
      this.#registerNotice(activity.code);
      known.delete(activity.code);
    }
    for (const code of known) {
      this.#data.delete(code);
      NoticeMgr.Ins.removeCB(NoticeType.makeActivityType(code));
    }
    ActivityProxy.Ins.GetCommonActivityInfoListRequest({});
    this.dispatchEvent(Event.INFOS_UPDATE);
    this.#changed();
  }

  onData({ code, info }: ActivityBaseInfo_Activity_S2C): void {
    this.#setData(code, Json.parse<ActivityData>(info) ?? {});
  }

  /** What the whole town is told alike: the player's own part stays. */
  onTownData({ code, info }: ActivityBaseInfo_Activity_S2C): void {
    const data = this.getData(code);
    if (data) this.#setData(code, { ...data, ...Json.parse<ActivityData>(info) });
  }

  #setData(code: number, data: ActivityData): void {
    const hooks = this.#hooksOf(code);
    const old = this.getData(code);
    const kept = hooks.onDataUpdate?.(code, old, data) ?? data;
    this.#data.set(code, kept);
    if (kept.offer && kept.offer !== old?.offer) showOffer(code, kept.offer);
    hooks.afterDataUpdate?.(code);
    NoticeMgr.Ins.updateNotice(NoticeType.makeActivityType(code), code);
    this.dispatchEvent(Event.DATA_UPDATE, code);
    this.#changed();
  }

  onReply(asked: [ActivityRequest], reply: ActivityReply): void {
    this.dispatchEvent(Event.ON_OPE_CB, asked, reply);
    if (this.takeReply(reply)) EntityDataParser.Ins.handleClientRewardAndCost(reply.clientReward, reply.clientCost, true);
  }

  /** Money of an event came along with what the player has just done. */
  onEarned(reward: SClientReward_GameDef_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(reward, null, false);
    // The rewards of what he has done open in a moment: there it joins them.
    this.needs.later(REWARDS_OPEN, () => showEarned(reward));
  }

  /** Several screens hear of a reply: true for the first, who books it. When nobody does, it's booked all the same. */
  takeReply(reply: ActivityReply): boolean {
    if (this.#taken.has(reply)) return false;
    this.#taken.add(reply);
    return true;
  }

  // --- what screens ask

  getInfo<Code extends number>(code: Code): ActivityInfo<Code> | null {
    return (this.#infos.get(code) as ActivityInfo<Code> | undefined) ?? null;
  }

  getData<Code extends number>(code: Code): ActivityData<Code> | null {
    return (this.#data.get(code) as ActivityData<Code> | undefined) ?? null;
  }

  get codes(): number[] {
    return [...this.#infos.keys()];
  }

  isOpen(code: number): boolean {
    const info = this.getInfo(code);
    if (!info || !this.getData(code) || hasEnded(info) || !UnlockMgr.Ins.checkPass(this.getActivityModuleId(code)).allow) return false;
    const config = ActivityConfig.Ins.getConfig(code);
    return config?.moduleInfo?.isOpen?.(code) ?? config?.isOpen?.(code) ?? true;
  }

  openViewByCode(code: number, data: object = {}): void {
    openActivityView(code, data);
  }

  /** 0 for one without end. */
  getActivityEndDt(code: number): number {
    return this.getInfo(code)?.endDt ?? 0;
  }

  getEntranceEndDt(entrance: number): number {
    return Math.max(0, ...this.getActivityImgByEntrance(entrance).map(({ id }) => this.getActivityEndDt(id)));
  }

  getActivityImgByEntrance(entrance: number) {
    return this.entrances.activitiesOf(entrance);
  }

  showEntranceView(entrance: number, constant: string): void {
    this.entrances.showPoster(entrance, constant);
  }

  /** Of its unlock row, and of its help text. */
  getActivityModuleId(code: number): number {
    return moduleOfActivity(code);
  }

  getRuntimeData(code: number): Record<string, unknown> | null {
    return this.#runtimeData.get(code) ?? null;
  }

  setRuntimeData(code: number, value: Record<string, unknown>): void {
    this.#runtimeData.set(code, value);
  }

  /** The rewards that the rank panel shows stage by stage. */
  getShowRewardList(code: CodesOf<StageConfig>): readonly ShownReward[] {
    return (this.getInfo(code)?.config.t_rewards ?? []).map(({ title, rewards }) => ({ title, rewards: RewardList.of(rewards) }));
  }

  getTaskCurProgress(taskType: number, _ignored: unknown, tasks: readonly { taskType: number; key: number }[]): number | undefined {
    return tasks.find((task) => task.taskType === taskType)?.key;
  }

  // --- what the player does

  getCommonReward(request: ActivityRequest, _context?: unknown): void {
    ActivityProxy.Ins.GetCommonRewardRequest(request, [request]);
  }

  doCommonOperation(request: ActivityRequest): void {
    ActivityProxy.Ins.DoCommonOperationRequest(request, [request]);
  }

  /** Each fetches something that waits in an activity. */
  get claims(): (() => void)[] {
    const fetch = (code: number, { values, operates }: Claim) => (): void => {
      const request = { code, jsonArgs: JSON.stringify(values) };
      if (operates) this.doCommonOperation(request);
      else this.getCommonReward(request);
    };
    return this.codes.filter((code) => this.isOpen(code)).flatMap((code) => (this.#hooksOf(code).claims?.(code) ?? []).map((claim) => fetch(code, claim)));
  }

  /** What a player has done in the community: pairs of task sub-type and count. */
  updateGameClubData(progress: readonly (readonly [subType: number, num: number])[]): void {
    this.doCommonOperation({ code: Activity.GameCommunityTask, jsonArgs: JSON.stringify({ progress }) });
  }

  /** The reward for sharing comes by mail, once he may have shared something. */
  startSharePolitelyTimer(): void {
    this.#sharing.later(SHARING, () => {
      const jsonArgs = JSON.stringify({ mail: EMailType_Mail_Enum.EMailTypeCommunityWelfare3 });
      this.doCommonOperation({ code: Activity.GameCommunityTask, jsonArgs });
    });
  }

  /** True while no timer runs. */
  isSharePolitelyGetting(): boolean {
    return !this.#sharing.isSet;
  }

  #hooksOf(code: number): ActivityHooks {
    return ActivityConfig.Ins.getConfig(code)?.moduleInfo ?? {};
  }

  #registerNotice(code: number): void {
    const notice = NoticeType.makeActivityType(code);
    NoticeMgr.Ins.registerCB(notice, () => this.isOpen(code) && this.#isDue(code), this, this.getActivityModuleId(code));
    this.entrances.setNoticeTree(code, notice);
    ActivityConfig.Ins.getConfig(code)?.setNoticeTree?.(code);
  }

  /** Without `changed` all of them may have. */
  #itemsChanged(changed?: number): void {
    for (const code of this.codes) {
      const items = this.#hooksOf(code).items?.(code) ?? [];
      if (changed ? items.includes(changed) : items.length) NoticeMgr.Ins.updateNotice(NoticeType.makeActivityType(code), code);
    }
  }

  #isDue(code: number): boolean {
    const { noticeFunc, claims } = this.#hooksOf(code);
    return noticeFunc ? noticeFunc(code) : (claims?.(code).length ?? 0) > 0;
  }

  /** Buttons on the home screen may come or go. */
  #changed(): void {
    HangUpModule.Ins.dispatchEvent(HangUpModuleEventType.UpdateBtns);
    tellUnlocked((code) => this.isOpen(code));
  }

  onHangUpInfoUpdate(): void {
    for (const code of BY_SECTION) NoticeMgr.Ins.updateNotice(NoticeType.makeActivityType(code), code);
    bindPhoneOffer.act21Event(this.#cache, this.moduleName);
  }

  /** Whatever has ended is gone at once; what begins in its place the server tells. */
  #dropEnded(): void {
    const ended = [...this.#infos.values()].filter(hasEnded);
    if (!ended.length) return;
    for (const { code } of ended) {
      this.#infos.delete(code);
      this.#data.delete(code);
      NoticeMgr.Ins.removeCB(NoticeType.makeActivityType(code));
    }
    this.dispatchEvent(Event.INFO_UPDATE);
    this.#changed();
    ActivityProxy.Ins.GetActivityListRequest();
  }

  #adWatched(_type: unknown, [ad]: [ad?: Partial<AdParams> | null]): void {
    const { dailyAdvActCode: code, dailyAdvActGiftCode: gift } = this;
    if (ad?.ad_position !== ADV_FUNTION_NAME.DailyGiftActivityReward || !code) return;
    this.dailyAdvActCode = this.dailyAdvActGiftCode = 0;
    this.getCommonReward({ code, jsonArgs: JSON.stringify({ code: gift }) });
  }
}

const hasEnded = ({ endDt }: ActivityInfo): boolean => endDt > 0 && serverTime() >= endDt;
