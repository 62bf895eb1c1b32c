import type { BaseView } from '#client/extension/ui/BaseView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';

/** Whether the view that has just opened takes the player's attention from this one. Messages and effects only pass over it. */
export function isOtherScreen(opened: string, { name }: BaseView): boolean {
  return opened !== name && !UIMgr.Ins.shownOn(UILayerType.Post).some((view) => view.name === opened);
}
