import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { ServerArenaProxy } from '#client/module/arena/ServerArenaProxy';
import type { DuelRecord_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** Who of the two worlds has fought whom. */
@RefClass
export class ServerArenaRecordPanel extends BasePanel {
  override skinName = 'serverArena/prefabs/view/serverArenaRecordPanel';
  @child(GameButton) accessor btn_empty!: GameButton;
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<{ recordInfo: DuelRecord_GameDef_S2C }>;

  override addEvents(): void {
    this.needs.tap(this.btn_empty, this.close);
  }

  override updateView(): void {
    const show = (records: readonly DuelRecord_GameDef_S2C[]): void => {
      if (this.visible) this.list.dataProvider = records.map((recordInfo) => ({ recordInfo }));
    };
    show([]);
    ServerArenaProxy.Ins.GetBattleRecordsRequest([show]);
  }
}
