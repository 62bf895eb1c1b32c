/*
 * Gives battle replays a view with its own skin, while the behaviour comes from BattleShellView.
 * The configuration below ties that view to the battle module, which opens and closes it through
 * the two callbacks.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import type { BattleModuleConfig } from '#client/module/battle/BattleModuleConfig';
import { BattleShellView } from '#client/module/battle/views/BattleShellView';

/** A battle of the past. The player can leave it at any time. */
@RefClass
export class BattleReplayView extends BattleShellView {
  override skinName = 'battle/prefabs/view/battle_replay_view';
}

/**
 * A function, so the name is translated at each call and not once when the module loads.
 */
export const replayConfig = (): Partial<BattleModuleConfig> => ({
  name: i18n('战斗录像'),
  isModal: true,
  // Of what it receives, just the battle type reaches the view.
  openView: ({ battleType }) => UIMgr.Ins.open(BattleReplayView, UILayerType.View, { battleType }),
  closeView: () => UIMgr.Ins.close(BattleReplayView),
});
