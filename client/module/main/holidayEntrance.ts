import { ConstLO } from '#client/config/ConstLO';
import type { ACTIVITY_ENTRANCE } from '#client/core/constant/activity';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { i18n } from '#client/extension/i18n/i18n';
import { attempt } from '#client/extension/log/attempt';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { activityModule, timeUntil } from '#client/module/main/activityRules';
import type { MainBtnRow } from '#client/module/main/MainBtnRow';

const USUAL_ICON = 'hangup/ui/common_icon_geqd';

/** [icon, caption, effect, target of the daily pop-up]; whatever isn't a list counts as missing. */
function lookOf(constant: string): string[] {
  let look: unknown;
  attempt(`the constant ${constant}`, () => (look = ConstLO.json(constant)));
  return Array.isArray(look) ? look : [];
}

/** How a festival's entrance looks is decided by a constant that the makers of the game change for each festival. */
export function holidayEntrance(
  entrance: ACTIVITY_ENTRANCE,
  constant: string,
  iconPath = ResPathUtils.getShuzhiPath,
): Pick<MainBtnRow, 'iconFunc' | 'labelFunc' | 'clickFunc' | 'timerFunc' | 'showPLTView'> {
  return {
    iconFunc: () => (lookOf(constant)[0] ? iconPath(lookOf(constant)[0]!) : USUAL_ICON),
    labelFunc: () => i18n(lookOf(constant)[1] ?? '') || i18n('节日庆典'),
    clickFunc: () => void openView('ActEntranceView', UILayerType.View, { entrance }),
    timerFunc: () => timeUntil(activityModule()?.getEntranceEndDt(entrance)),
    showPLTView: () => activityModule()?.showEntranceView(entrance, constant),
  };
}
