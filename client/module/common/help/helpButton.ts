import type { GameButton } from '#client/extension/display/GameBtn/GameButton';
import type { Needs } from '#client/extension/ui/Needs';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';

/** The "?" of a screen: the page that explains a module comes out of it. */
export function helpButton(needs: Needs, button: GameButton, module: number | (() => number)): void {
  needs.tap(button,
    () => openView('CommonRulerHelperView', UILayerType.Tooltip, { moduleId: typeof module === 'number' ? module : module(), worldPos: button.node.middle }));
}
