import { ConstLO } from '#client/config/ConstLO';
import type { RewardTriple } from '#client/config/RewardList';
import { REWARD_STATUS } from '#client/core/constant/reward';
import { serverTime } from '#client/core/manager/TimerManager';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { listOf } from '#client/module/activity/base/listOf';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EMailType_Mail_Enum as Mail } from '#client/proxy/proto/MailProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { DAY_SECONDS, serverDayStart, serverWeekday } from '#client/rules/serverDate';

export const COMMUNITY = Activity.GameCommunityTask;
const SIGN_IN = Deed.ActivityGameCommunitySignIn;

/** A thing that a cell shows, and whether the player has it already. */
export type CommunityWelfareRewardVo = { rewardData: { type: number; code: number; num: number }; status: REWARD_STATUS };
/** One number of sign-in days, and the first thing that it brings. */
export type CommunityWelfareSignVo = CommunityWelfareRewardVo & { code: number; day: number };

const entity = ([type, code, num]: RewardTriple) => ({ type, code, num });

export const rewardRecords = (rewards: readonly RewardTriple[], status: REWARD_STATUS): CommunityWelfareRewardVo[] =>
  rewards.map((reward) => ({ rewardData: entity(reward), status }));

/** As long as one of them hasn't come, the community has nothing to show. */
export const isThere = (): boolean => Boolean(ActivityModule.Ins.getInfo(COMMUNITY) && ActivityModule.Ins.getData(COMMUNITY));
const data = () => ActivityModule.Ins.getData(COMMUNITY);

// --- what comes by letter

const VISITS: Partial<Record<Mail, [place: number, without: RewardTriple[]]>> = {
  [Mail.EMailTypeCommunityWelfare1]: [0, [[1, 1, 1]]],
  [Mail.EMailTypeCommunityWelfare2]: [1, [[1, 1, 2]]],
};

export function visitRewards(mail: Mail): RewardTriple[] {
  const [place, without] = VISITS[mail]!;
  return ConstLO.json<RewardTriple[][]>('CommunityWelfare')?.[place] ?? without;
}

export const isSent = (mail: Mail): boolean => listOf(data()?.mails).includes(mail);

export const askForLetter = (mail: Mail): void => ActivityModule.Ins.doCommonOperation({ code: COMMUNITY, jsonArgs: JSON.stringify({ mail }) });

// --- sign-ins

export const signInDays = (): number => listOf(data()?.tasks).findLast(({ taskSubType }) => taskSubType === SIGN_IN)?.key ?? 0;

export function signInRows(): CommunityWelfareSignVo[] {
  const days = signInDays();
  const rows = ActivityModule.Ins.getInfo(COMMUNITY)?.config[1] ?? [];
  return rows.filter(([, , , subType]) => subType === SIGN_IN).map(([code, [day = 0], rewards]) => {
    const isTaken = listOf(data()?.tasks).some((task) => task.taskSubType === SIGN_IN && task.code === code && task.targeted);
    const status = isTaken ? REWARD_STATUS.RECEIVED : days >= day ? REWARD_STATUS.AVAILABLE : REWARD_STATUS.UNAVAILABLE;
    return { code, day, rewardData: entity(rewards[0] ?? [1, 1, 0]), status };
  });
}

export const claimSignIn = (code: number): void => ActivityModule.Ins.getCommonReward({ code: COMMUNITY, jsonArgs: JSON.stringify({ code }) });
/** All cups that are full. */
export const takeSignIns = (): void => signInRows().filter(({ status }) => status === REWARD_STATUS.AVAILABLE).forEach(({ code }) => claimSignIn(code));
export const reportSignIn = (): void => ActivityModule.Ins.updateGameClubData([[SIGN_IN, 1]]);

// --- sharing, paid once a week

const weekOf = (time: number): number => serverDayStart(time) - (serverWeekday(time) - 1) * DAY_SECONDS;

/** When he was last paid for it; 0 when never. */
export const sharedAt = (): number => data()?.eventDt ?? 0;
export const isShared = (): boolean => sharedAt() > 0 && weekOf(sharedAt()) === weekOf(serverTime());
