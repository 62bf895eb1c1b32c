import { PerformType } from '#client/core/constant/platform';
import { serverTime } from '#client/core/manager/TimerManager';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { eatDish } from '#client/module/friend/dishes';
import { FriendModule } from '#client/module/friend/FriendModule';
import { swapHams } from '#client/module/friend/hams';
import { signIn } from '#client/module/guild/signIn';
import { MailModule } from '#client/module/mail/MailModule';
import { MailProxy } from '#client/module/mail/MailProxy';
import { attachmentsOf, isUnread } from '#client/module/mail/mailText';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { TaskModule } from '#client/module/task/TaskModule';

type Errand = () => void;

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
  [NoticeType.Friend_Gift, () => void swapHams()],
  [NoticeType.GuildSignIn, signIn],
];

/** What the player only has to fetch, wherever it waits: nothing of it leaves him a choice. */
export const errands = (): Errand[] => [
  ...ActivityModule.Ins.claims,
  ...parcels(),
  ...dishes(),
  ...BY_NOTICE.flatMap(([notice, errand]) => (NoticeMgr.Ins.isOn(notice) ? errand : [])),
];
