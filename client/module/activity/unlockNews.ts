import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { i18n } from '#client/extension/i18n/i18n';
import { ActivityConfig } from '#client/module/activity/ActivityConfig';
import { isInviting } from '#client/module/activity/invite';
import { newsOf, openActivityView } from '#client/module/activity/openActivityView';
import { HomeNews } from '#client/module/main/HomeNews';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

/** Under this the device keeps the activities whose opening the player has been told. */
const TOLD = 'ActivityUnlockShowed';
const WORTH_TELLING = [Activity.Newfirstrecharge];

/** Once for each player and activity, as soon as its button is there: later on he knows it. */
export function tellUnlocked(isOpen: (code: number) => boolean): void {
  const told = UserCacheMgr.Ins.getData<number[]>(TOLD) ?? [];
  const code = isInviting(0) ? WORTH_TELLING.find((each) => !told.includes(each) && isOpen(each)) : undefined;
  if (!code) return;
  UserCacheMgr.Ins.saveData(TOLD, [...told, code]);
  tellOpening(code, () => openActivityView(code, {}));
}

/** A tap on the line leads there. */
export function tellOpening(code: number, open: () => void): void {
  HomeNews.Ins.tell(newsOf(code), { text: i18n`「${ActivityConfig.Ins.getActivityImg(code)?.des_title ?? ''}」开张了`, open });
}
