import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import type { CanyonBuffItemVo } from '#client/module/canyon/items/CanyonBuffItem';
import { closeSoon } from '#client/module/common/closeSoon';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';

/** Seconds for the gifts. */
const READING = 5;

/** What went into the pot while the player let others choose. */
@RefClass
export class CanyonBuffRewardView extends BasePanel {
  override skinName = 'canyon/prefabs/canyonBuffRewardView';
  @child(CommonButtonComponent) accessor btn_ok!: CommonButtonComponent;
  @child(GameLabel) accessor lb_cd!: GameLabel;
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<CanyonBuffItemVo>;

  override addEvents(): void {
    this.needs.tap(this.btn_ok, this.close);
  }

  override updateView({ gifts }: { gifts: readonly number[] }): void {
    this.list.dataProvider = gifts.map((id) => ({ id, isChosen: false }));
    closeSoon(this, this.lb_cd, READING);
  }
}
