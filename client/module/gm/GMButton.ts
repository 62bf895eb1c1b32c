import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { GMToolsView } from '#client/module/gm/GMToolsView';

/** The way to the testers' tools, over everything else. */
@RefClass
export class GMButton extends BaseView {
  override skinName = 'gm/prefabs/gm_button';
  override isBlockInputEvents = false;
  @child(GameButton) accessor btn_gm!: GameButton;

  override addEvents(): void {
    this.needs.tap(this.btn_gm, () => UIMgr.Ins.open(GMToolsView, UILayerType.GM));
  }
}
