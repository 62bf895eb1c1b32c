import { ZoneType } from '#client/core/zone/ZoneConfig';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { ZoneSettingItem, type ZoneSettingItemData } from '#client/module/login/items/ZoneSettingItem';

/** Moves the game to another region, and so to another language. */
@RefClass
export class ZoneSettingPanel extends BasePanel {
  override skinName = 'login/prefabs/view/login/zoneSettingPanel';
  @child(ListView) accessor content!: ListView<ZoneSettingItemData>;

  override init(): void {
    this.content.setItemComponent(ZoneSettingItem);
    this.content.dataProvider = Object.values(ZoneType).map((zone) => ({ zone }));
  }
}
