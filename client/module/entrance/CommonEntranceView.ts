import { i18n } from '#client/core/i18n/i18n';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/component/child';
import { GameLabel } from '#client/extension/components/GameLabel';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { BaseView } from '#client/extension/ui/BaseView';
import { CommonEntranceComponent } from '#client/module/entrance/CommonEntranceComponent';
import type { EntranceConfigInterface } from '#client/module/entrance/EntranceConfigInterface';
import { EntranceToConfig, offeredModes } from '#client/module/entrance/PveEntranceConfig';

/** The modes that the player can choose from. */
@RefClass
export class CommonEntranceView extends BaseView {
  override skinName = 'entrance/prefabs/view/commonEntranceView';
  override isOpaque = true;
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<EntranceConfigInterface>;

  override init(): void {
    this.list.setItemComponent(CommonEntranceComponent);
  }

  override updateView(): void {
    this.lb_title.string = i18n(EntranceToConfig.Pve.titleStr);
    this.list.hasPlayAnimation = false;
    this.list.dataProvider = offeredModes();
  }
}

declare module '#client/extension/basecore/ByName' { interface ByName { CommonEntranceView: CommonEntranceView } }
