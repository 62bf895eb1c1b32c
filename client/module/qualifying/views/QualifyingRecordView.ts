import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { QualifyingModule } from '#client/module/qualifying/QualifyingModule';
import type { DuelRecord_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** The player's last ranked matches, the newest first. */
@RefClass
export class QualifyingRecordView extends BasePanel {
  override skinName = 'qualifying/prefabs/qualifyingRecordView';
  @child(GameButton) accessor btn_empty!: GameButton;
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<{ record: DuelRecord_GameDef_S2C }>;

  override addEvents(): void {
    // Below it lies the street where opponents are found.
    this.needs.tap(this.btn_empty, this.close);
  }

  override updateView(): void {
    this.list.dataProvider = [...QualifyingModule.Ins.info?.battleRecordL ?? []].reverse().map((record) => ({ record }));
  }
}
