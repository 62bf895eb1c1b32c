import { PerformType } from '#client/core/constant/platform';
import { serverTime } from '#client/core/manager/TimerManager';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ChampionModule } from '#client/module/champion/ChampionModule';
import { takeSignIns } from '#client/module/community/communityData';
import { CrystalTowerModule } from '#client/module/crystalTower/CrystalTowerModule';
import { eatDish } from '#client/module/friend/dishes';
import { FriendModule } from '#client/module/friend/FriendModule';
import { swapHams } from '#client/module/friend/hams';
import { fetchPay } from '#client/module/friendPet/fetchPay';
import { signIn } from '#client/module/guild/signIn';
import { HandBookModule } from '#client/module/handBook/HandBookModule';
import { HangUpModuleEventType } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HangUpSystemProxy } from '#client/module/hangup/HangUpSystemProxy';
import { isWorthTaking } from '#client/module/hangup/offline/bowl';
import { reachedGoals, takeGoal } from '#client/module/hangup/sectionGoal';
import { MailModule } from '#client/module/mail/MailModule';
import { MailProxy } from '#client/module/mail/MailProxy';
import { attachmentsOf, isUnread } from '#client/module/mail/mailText';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { QualifyingModule } from '#client/module/qualifying/QualifyingModule';
import { QualifyingProxy } from '#client/module/qualifying/QualifyingProxy';
import { TaskModule } from '#client/module/task/TaskModule';

type Errand = () => void;

/** So often it looks whether more waits by now, after so many seconds; else what the host refuses would go on for ever. */
const [ROUNDS, PAUSE] = [6, 0.3];

/** Letters that hold nothing stay for the player to read. */
const parcels = (): Errand[] =>
  [...MailModule.Ins.getMailList()].filter((mail) => isUnread(mail) && attachmentsOf(mail).length)
    .map(({ uuid }) => () => MailProxy.Ins.ReadMailRequest({ uuid }));

/** Where an advertisement would double a dish, he eats it himself. */
const dishes = (): Errand[] => {
  if (SDKMgr.Ins.getPerformConfig<number>(PerformType.AdvFunction, 0) === 1) return [];
  const now = serverTime();
  return FriendModule.Ins.selfCans.flatMap(({ canInfo }) => (canInfo && canInfo.openDt <= now ? () => eatDish(canInfo) : []));
};

const BY_NOTICE: readonly [notice: number, errand: Errand][] = [
  [NoticeType.Task_Main, () => TaskModule.Ins.takeAll()],
  [NoticeType.FishingDailyTask, () => TaskModule.Ins.takeOrders()],
  [NoticeType.Friend_Gift, () => void swapHams()],
  [NoticeType.FriendPetWorkReward, () => void fetchPay()],
  [NoticeType.GuildSignIn, signIn],
  [NoticeType.handBookEntryRedpoint, () => HandBookModule.Ins.takeAll()],
  [NoticeType.COMMUNITY_WELFARE_SIGN, takeSignIns],
  [NoticeType.ChampionChallengeTimes, () => ChampionModule.Ins.openBox()],
  [NoticeType.CrystalTower, () => CrystalTowerModule.Ins.claim()],
  [NoticeType.QualifyingHLevelReward, () => QualifyingModule.Ins.takeLevelRewards()],
  [NoticeType.QualifyingRewardEntrance, () => QualifyingModule.Ins.takeTimesRewards()],
  [NoticeType.QualifyingHangUpRewardReward, () => QualifyingProxy.Ins.ReceiveHangUpRewardsRequest()],
];

/** What the player only has to fetch, wherever it waits: nothing of it leaves him a choice. */
export const errands = (): Errand[] => [
  ...ActivityModule.Ins.claims,
  ...parcels(),
  ...dishes(),
  ...reachedGoals().map((goal) => () => takeGoal(goal)),
  ...BY_NOTICE.flatMap(([notice, errand]) => (NoticeMgr.Ins.isOn(notice) ? errand : [])),
];

/** All of them, and what they complete. The bowl comes along, though it alone is no reason to go: it is never empty. */
export function runErrands(): void {
  if (isWorthTaking()) HangUpSystemProxy.Ins.GetHangUpRewardsRequest([]);
  goOn(ROUNDS);
}

function goOn(rounds: number): void {
  const due = errands();
  // The button, too, looks anew.
  if (!due.length || !rounds) return HangUpModule.Ins.dispatchEvent(HangUpModuleEventType.UpdateBtns);
  SocketMgr.Ins.once(errands, () => due.forEach((run) => run()));
  TimeMgr.Ins.callLater(PAUSE, () => goOn(rounds - 1));
}
