/*
 * Lists the VIP levels and shows one of them on a page beside the list. `curItemIndex` is the
 * shared state: opening sets it from the player's VIP level, and a tap on a row moves it. From
 * there everything runs through `updateVip`, which redraws list and page together, so the marked
 * row and the page can't drift apart. An index means a place in `#levels`, not a level number.
 */
import { VipUpgradeLO } from '#client/config/lo/VipUpgradeLO';
import { PlayerModuleEventType as PlayerEvent } from '#client/core/constant/moduleEvents';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { PlayerModule } from '#client/module/player/PlayerModule';
import type { Level } from '#client/module/recharge/items/PrivilegeItem';
import { VipPage } from '#client/module/recharge/items/VipPage';
import { RechargeMgr } from '#client/module/recharge/RechargeMgr';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

/** What the VIP levels give, one after the other. */
@RefClass
export class ActView94 extends ActivityBaseView {
  override skinName = 'activity/prefabs/views/ActView94';
  @child(ScrollerListComponent) accessor list_levels!: ScrollerListComponent<Level>;
  @child(VipPage) accessor vipPage!: VipPage;
  @child(GameButton) accessor btn_recharge!: GameButton;
  curItemIndex = 0;

  /**
   * Places count from 0 while levels start above 0. With levels 1 to 10, a player at level 3 gets
   * index 3, which is level 4; at level 10 the index is capped at 9, the last one.
   */
  override initRunData(params?: { activityCode?: number }): void {
    super.initRunData(params);
    // The next level is the one that lures.
    this.curItemIndex = Math.min(PlayerModule.Ins.playerVip.vipLevel, this.#levels.length - 1);
  }

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.btn_recharge, this.goRecharge);
    // New VIP points redraw at the current index, so the level the player has picked stays picked.
    this.needs.listen(PlayerModule.Ins, PlayerEvent.VipExpUpdate, () => this.updateVip(this.curItemIndex));
    this.needs.tapItem(this.list_levels, (_node, index) => this.onSorterItemTap(index, true));
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    this.updateVip(this.curItemIndex);
    // One row earlier, so that the level before stays in view; index 0 would give -1, hence the
    // floor. A tap doesn't come through here, so the list doesn't jump under the finger.
    this.list_levels.scrollToIndex(Math.max(0, this.curItemIndex - 1));
  }

  onSorterItemTap(index: number, selected: boolean): void {
    if (!selected) return;
    this.curItemIndex = index;
    this.updateVip(index);
  }

  updateVip(index: number): void {
    this.list_levels.replaceAll(this.#levels.map((level, place) => ({ level, isSelected: place === index })));
    this.vipPage.data = { level: this.#levels[index]! };
  }

  goRecharge(): void {
    this.close();
    UIMgr.Ins.close('ActEntranceView');
    RechargeMgr.Ins.openRechargeView();
  }

  /**
   * Entries of level 0 are dropped. The index arithmetic in `initRunData` rests on that: with
   * level 0 kept, each place would be one off.
   */
  get #levels(): number[] {
    return VipUpgradeLO.store.getValues().map(({ level }) => level).filter((level) => level > 0);
  }
}

@RegisterActConfig(Activity.VipPrivilege)
export class ActConfig94 implements ActConfig {
  view = ActView94;
}
