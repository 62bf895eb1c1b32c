import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/prefab/child';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { BasePanel } from '#client/extension/ui/BasePanel';
import type { CanyonBuffItemVo } from '#client/module/canyon/items/CanyonBuffItem';

/** What went into the pot while the player let others choose. */
@RefClass
export class CanyonBuffRewardView extends BasePanel {
  override skinName = 'canyon/prefabs/canyonBuffRewardView';
  @child(GameButton) accessor btn_close!: GameButton;
  @child(CommonButtonComponent) accessor btn_ok!: CommonButtonComponent;
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<CanyonBuffItemVo>;

  override addEvents(): void {
    for (const button of [this.btn_close, this.btn_ok]) this.needs.tap(button, this.close);
  }

  override updateView({ gifts }: { gifts: readonly number[] }): void {
    this.list.dataProvider = gifts.map((id) => ({ id, isChosen: false }));
  }
}

declare module '#client/extension/basecore/ByName' {
  interface ByName {
    CanyonBuffRewardView: CanyonBuffRewardView;
  }
}
