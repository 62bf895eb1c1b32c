/*
 * Fills a list with resource rows and moves them closer together where the wished gap would make
 * them wider than the list.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ListView } from '#client/extension/list/ListView';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { ResourceBarItemComponent, type ResourceRow } from '#client/module/common/items/ResourceBarItemComponent';
import { Layout } from '#engine/Layout';

export type ResourceBarData = { data: readonly ResourceRow[]; gap?: number };

/** How much the player has of what a screen deals with. */
@RefClass
export class ResourceBarComponent extends BaseComponent<ResourceBarData> {
  @child(ListView) accessor list!: ListView<ResourceRow>;

  override setData(data: ResourceBarData): void {
    super.setData(data);
    const layout = this.list.node.getComponent(Layout);
    const { node, item } = this.list;
    // Many stand closer together.
    const room = (node.width - data.data.length * item.width) / (data.data.length - 1);
    // Room is the widest gap at which the rows still fit: four items of 100 in a list of 430 leave
    // 30 for three gaps, so a wished gap of 20 becomes 10. A single row narrower than the list
    // divides by 0 to Infinity, and the wished gap stands.
    if (layout && data.gap !== undefined) layout.gapX = Math.min(data.gap, room);
    this.list.setItemComponent(ResourceBarItemComponent);
    this.list.dataProvider = data.data;
  }
}
