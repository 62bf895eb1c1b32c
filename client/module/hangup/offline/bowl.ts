import { ConstLO } from '#client/config/ConstLO';
import type { RewardTriple } from '#client/config/RewardList';
import { serverTime } from '#client/core/manager/TimerManager';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { idleBoost } from '#client/module/hangup/offline/idleBoost';
import { gathered } from '#client/rules/idleIncome';

/** For how long income has gathered, and for how long it can, in seconds. */
export function fillingTime(): { seconds: number; limit: number } {
  const { hangUpLGDt = 0, hangUpLimit: limit = 0 } = HangUpModule.Ins.hangupInfo ?? {};
  return { seconds: Math.max(0, Math.min(serverTime() - hangUpLGDt, limit)), limit };
}

/** The server gives nothing for less. */
export function isWorthTaking(): boolean {
  return fillingTime().seconds >= ConstLO.number('HangUpSystemCD');
}

/** What the player would get now. */
export function bowlContents(): RewardTriple[] {
  const { challengeInfo, hangupInfo } = HangUpModule.Ins;
  if (!challengeInfo || !hangupInfo) return [];
  return gathered(challengeInfo.sectionId, fillingTime().seconds, hangupInfo.seed, idleBoost());
}
