import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { SeasonArenaModule } from '#client/module/arena/SeasonArenaModule';
import { SeasonArenaModuleEventType } from '#client/module/arena/SeasonArenaModuleEventType';
import { SeasonArenaProxy } from '#client/module/arena/SeasonArenaProxy';
import type { DuelRecord_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** Who has fought whom, and what became of it. */
@RefClass
export class SeasonArenaRecordPanel extends BasePanel {
  override skinName = 'season_arena/prefabs/view/seasonArenaRecordPanel';
  @child(GameButton) accessor btn_empty!: GameButton;
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<DuelRecord_GameDef_S2C>;

  override addEvents(): void {
    // Below it wait those whom he can challenge.
    this.needs.tap(this.btn_empty, this.close);
    this.needs.listen(SeasonArenaModule.Ins, SeasonArenaModuleEventType.RecordsUpdate, this.#draw);
  }

  override updateView(): void {
    this.#draw();
    SeasonArenaProxy.Ins.GetBattleRecordsRequest();
  }

  #draw(): void {
    this.list.dataProvider = SeasonArenaModule.Ins.records;
  }
}
