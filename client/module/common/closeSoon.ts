import type { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import type { BaseView } from '#client/extension/ui/BaseView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';

/** A window that needs no answer closes after so many seconds. While the player looks at something above it, it stays. */
export function closeSoon(view: BaseView, label: GameLabel, seconds: number): void {
  let left = seconds;
  const show = (): void => void (label.string = i18n`${left}秒后自动关闭`);
  show();
  view.needs.every(1, () => {
    if (UIMgr.Ins.shownOn(UILayerType.View).at(-1) !== view) return;
    if (--left > 0) show();
    else view.close();
  });
}
