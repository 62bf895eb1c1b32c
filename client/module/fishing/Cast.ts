import { ErrorCodeLO } from '#client/config/ErrorCodeLO';
import { serverTime } from '#client/core/manager/TimerManager';
import { MsgUtils } from '#client/core/utils/MsgUtils';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { Timer } from '#client/extension/time/Timer';
import { openView } from '#client/extension/ui/openView';
import { BagModule } from '#client/module/bag/BagModule';
import { CastPace } from '#client/module/fishing/CastPace';
import { FishingEventType as Event, FishingStatusType as Status } from '#client/module/fishing/FishingEnum';
import type { FishingModule } from '#client/module/fishing/FishingModule';
import { FishingProxy } from '#client/module/fishing/FishingProxy';
import { EFishingResult_Fishing_Enum as Result, type FishingInfo_Fishing_S2C, type FishingR_Fishing_S2C } from '#client/proxy/proto/FishingProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { biteTimes } from '#client/rules/fishing';

/** Seconds without an answer, after which a cast is sent again, and for which it counts as under way. */
const [RETRY, LONGEST_WAIT] = [3, 10];

/** A cast, from the throw to its outcome. The host knows at once how it ends, the player sees it step by step. */
export class Cast {
  /** How it ends, as long as the player doesn't know it. */
  reply: FishingR_Fishing_S2C | null = null;
  /** The server time until which it counts as under way. */
  endDt = 0;
  readonly #retry = new Timer(this);
  readonly #pace = new CastPace(() => this.doDelayFishing());

  constructor(private readonly fishing: FishingModule) {}

  /** Answers whether it was sent. */
  start(): boolean {
    const { fishingInfo, normalBait } = this.fishing;
    const { power = 0, bait = 0 } = fishingInfo ?? {};
    if (power <= 0) return this.#refuse(i18n('体力不足'));
    if (bait !== normalBait && BagModule.Ins.getItemNumByID(bait) <= 0) return this.#refuse(i18n('当前鱼饵不足'));
    this.#stopTimers();
    this.#retry.later(RETRY, this.start);
    FishingProxy.Ins.FishingRequest({ times: fishingInfo!.fishTimes });
    this.endDt = serverTime() + LONGEST_WAIT;
    return true;
  }

  #refuse(why: string): false {
    MsgUtils.addMidMsg(why);
    this.fishing.hostFishing = false;
    return false;
  }

  answered(reply: FishingR_Fishing_S2C): void {
    const { fishing } = this;
    this.#retry.stop();
    if (reply.err) return this.#fail(reply.err);
    // The answer to a repeated request tells nothing new, unless somebody has cast anew meanwhile.
    if (!reply.fishingInfo || this.#pace.isRunning || this.isKnown(reply.fishingInfo)) return;
    if (reply.newHistoryInfo) fishing.updateFishingHistoryInfo(reply.newHistoryInfo);
    const { waitTime, pullTime } = this.calFishingWaitTime(reply);
    fishing.updatePowerInfo(reply.fishingInfo.power, reply.fishingInfo.recoverDt);
    this.endDt = serverTime() + waitTime + pullTime;
    this.reply = reply;
    this.#pace.begin(waitTime, pullTime);
    fishing.note(reply, `${waitTime}s + ${pullTime}s`);
    fishing.dispatchEvent(Event.FishingStatueUpdate, Status.Start);
  }

  /** The state after a cast of which the player has heard already. */
  isKnown({ fishTimes }: FishingInfo_Fishing_S2C): boolean {
    return fishTimes > 0 && fishTimes === this.fishing.fishingInfo?.fishTimes;
  }

  #fail(code: number): void {
    const { fishing } = this;
    const row = ErrorCodeLO.get(code);
    if (row && row.showServerMsg > 0) PopMgr.Ins.show(row.errorStr);
    if (code === ErrorCode.Changed) {
      if (this.reply) this._doResult();
      else fishing._initFishingInfo();
    } else if (code === ErrorCode.LimitReached && fishing.currentfish) {
      this.endDt = 0;
      fishing.hostFishing = false;
      openView('FishingBoxChangeView');
    }
  }

  /** Seconds until the bite, and from there to the end. */
  calFishingWaitTime({ fishingInfo }: FishingR_Fishing_S2C): { waitTime: number; pullTime: number } {
    return biteTimes(fishingInfo?.fish ?? { code: 0, size: 0 }, !this.fishing.hostFishing);
  }

  /** Each turn of the reel brings the fish in a little sooner. */
  reelIn(): void {
    if (this.isPulling) this.endDt -= this.#pace.reelIn();
  }

  /** A fish is on the hook, and nobody knows yet how it ends. */
  get isPulling(): boolean {
    return this.reply !== null && this.#pace.isPulling;
  }

  /** What is left of the pull, from 1 to 0. */
  get pullLeft(): number {
    return this.#pace.pullLeft;
  }

  get isUnderWay(): boolean {
    return this.reply !== null || this.endDt >= serverTime();
  }

  /** The server time of the bite. */
  get biteDt(): number {
    return this.endDt - this.#pace.pullTime;
  }

  /** The moment has come: whoever looks sees the outcome. */
  doDelayFishing(): void {
    this.fishing.dispatchEvent(Event.FishingStatueUpdate, Status.Result);
    this.#pace.showOutcome(() => this._doResult());
  }

  /** From now on the state is that after the cast. */
  _doResult(): void {
    const { reply, fishing } = this;
    if (!reply?.fishingInfo) return;
    const isLanded = reply.result === Result.Success;
    const known = fishing.fishingInfo!;
    // What the host has told since, when the player changed his bait, say, is newer.
    const latest = known.fishTimes === reply.fishingInfo.fishTimes ? known : { ...reply.fishingInfo, power: known.power, recoverDt: known.recoverDt };
    this.clear();
    fishing.updateInfo({ ...latest, fish: isLanded ? reply.fishingInfo.fish : undefined });
    if (fishing.hostFishing) fishing.host.next(isLanded ? fishing.currentfish : null);
    else if (isLanded) fishing.notices.landed();
  }

  clear(): void {
    this.reply = null;
    this.#pace.clear();
    this.endDt = 0;
    this.fishing.dispatchEvent(Event.FishingStatueUpdate, Status.Normal);
  }

  /** The player leaves the game. */
  stop(): void {
    this.#stopTimers();
    this.reply = null;
    this.endDt = 0;
  }

  #stopTimers(): void {
    this.#pace.stop();
    this.#retry.stop();
  }
}
