/*
 * Decides whether an activity's view may open, and where. It asks in turn for a config, for the
 * module's own veto and for whether the activity is open; after that the view opens inside an
 * entrance or alone.
 */
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { ClassUtils } from '#client/extension/basecore/ClassUtils';
import { named } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { logger } from '#client/extension/log/logger';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ActivityConfig, opensAlone } from '#client/module/activity/ActivityConfig';
import { HomeNews } from '#client/module/main/HomeNews';

/** The line on the home screen that says it has opened. */
export const newsOf = (code: number): string => `activity ${code}`;

/** A page that an entrance lists opens there, everything else by itself. */
export function openActivityView(code: number, data: object): void {
  const config = ActivityConfig.Ins.getConfig(code);
  if (!config) return logger.warn(`no view shows activity ${code}`);
  // Only an outright `false` stops the view, and it does so without a message; a module with no
  // `canOpenView` passes.
  if (config.moduleInfo?.canOpenView?.(code) === false) return;
  const activities = named('ActivityModule')!;
  if (!activities.isOpen(code)) return PopMgr.Ins.show(UnlockMgr.Ins.checkPass(activities.getActivityModuleId(code)).ext.tips || i18n('活动已结束'));
  HomeNews.Ins.forget(newsOf(code));
  const entrance = activities.entrances.getActEntranceByCode(code);
  // The entrance gets `data` whole as one field. A view opened alone gets its fields spread out,
  // and there an `activityCode` in `data` would win over `code`.
  if (!opensAlone(config) && entrance > 0) openView('ActEntranceView', UILayerType.View, { entrance, activityCode: code, data });
  else UIMgr.Ins.open(config.view, UILayerType.View, { activityCode: code, ...data });
  logger.log('打开活动界面', code, ClassUtils.getClassName(config.view));
}
