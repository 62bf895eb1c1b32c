import { shell } from '#client/core/shell/shell';
import { openView, type ViewName } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { OpeningScenes } from '#client/module/guide/OpeningScenes';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HomeMoments } from '#client/module/main/HomeMoments';

/** Sections after which a newcomer is invited to anything. */
const PEACE = 10;

/** Whoever leaves out the guide wants to be left alone, and a newcomer has enough to see. */
export const isInviting = (): boolean => !(OpeningScenes.SKIP_FLAG in shell.urlKV) && (HangUpModule.Ins.challengeInfo?.sectionId ?? 0) > PEACE;

/** Opens what nobody has asked for, as soon as the player is at home and nothing else is to be seen, the guide neither. */
export function invite(view: ViewName, data?: object): void {
  if (isInviting()) HomeMoments.Ins.ask(() => void openView(view, UILayerType.View, data));
}
