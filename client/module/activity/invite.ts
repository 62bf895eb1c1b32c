import { shell } from '#client/core/shell/shell';
import { openView, type ViewName } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { OpeningScenes } from '#client/module/guide/OpeningScenes';
import { HomeMoments } from '#client/module/main/HomeMoments';

/** Whoever leaves out the guide wants to be left alone. */
export const isInviting = (): boolean => !shell.urlKV[OpeningScenes.SKIP_FLAG];

/** Opens what nobody has asked for, as soon as the player is at home and nothing else is to be seen. */
export function invite(view: ViewName, data?: object): void {
  if (isInviting()) HomeMoments.Ins.add(() => void openView(view, UILayerType.View, data));
}
