import { ClassUtils } from '#client/extension/basecore/ClassUtils';
import { named } from '#client/extension/basecore/RefDecorator';
import { shell } from '#client/extension/shell/shell';
import { openView, type ViewName } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { ActivityConfig } from '#client/module/activity/ActivityConfig';
import { openActivityView } from '#client/module/activity/openActivityView';
import { OpeningScenes } from '#client/module/guide/OpeningScenes';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HomeMoments } from '#client/module/main/HomeMoments';

/** Whoever leaves out the guide wants to be left alone. */
const isLeftAlone = (): boolean => OpeningScenes.SKIP_FLAG in shell.urlKV;

/** Of the campaign: until then newcomers have enough to see. */
const FIRST_CHAPTERS = 30;

/** `after`: the section behind which the player may be asked. */
export const isInviting = (after = FIRST_CHAPTERS): boolean => !isLeftAlone() && (HangUpModule.Ins.challengeInfo?.sectionId ?? 0) > after;

/** Opens what nobody has asked for, as soon as the player is at home and nothing else is to be seen, the guide neither. */
export function invite(view: ViewName, data?: object, after?: number): void {
  if (isInviting(after)) HomeMoments.Ins.ask({ view, show: () => void openView(view, UILayerType.View, data) });
}

/** The host has found the right moment for a gift. It hears when the player has seen it, and never shows it again. */
export function showOffer(code: number, giftCode: number): void {
  if (!isInviting()) return;
  const activities = named('ActivityModule')!;
  const seen = (): void => activities.doCommonOperation({ code, jsonArgs: JSON.stringify({ seen: giftCode }) });
  const view = ActivityConfig.Ins.getConfig(code)?.view;
  HomeMoments.Ins.ask({
    view: view && ClassUtils.getClassName(view),
    costs: true,
    seen,
    show() {
      if (activities.getData(code)?.offer !== giftCode || !activities.isOpen(code)) return;
      seen();
      openActivityView(code, { giftCode });
    },
  });
}
