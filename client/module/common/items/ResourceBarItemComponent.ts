/*
 * Draws one resource with icon, amount and add button, and draws it again whenever Holdings
 * reports a change. The row holds just type and code, and the loader is looked up from them at
 * each use, so no old loader is kept when the row's data changes.
 */
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { Holdings } from '#client/core/entity/Holdings';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { getMore } from '#client/module/common/items/ResourceBarConfig';

/** What is shown, whether more of it can be got here or what its button does, and a count in place of what the player has. */
export type ResourceRow = readonly [type: number, code: number, addButton?: boolean | (() => void), count?: number];

@RefClass
export class ResourceBarItemComponent extends ListItemRenderComponent<ResourceRow> {
  protected override onEnable(): void {
    this.needs.listen(Holdings.Ins, 'changed', this.dataChanged);
    this.dataChanged();
  }

  img_icon(): ChildState {
    return { source: this.#loader?.icon ?? '' };
  }

  lb_num(): ChildState {
    // A count in the row wins over what the player has, even a count of 0, since ?? passes over
    // null and undefined alone.
    return { string: NumberFormatUtils.formatBrief(this.data[3] ?? this.#loader?.hasNum) };
  }

  btn_add(): ChildState {
    // Both true and a function show the button; onBtnAddTap tells them apart.
    return { active: Boolean(this.data[2]) };
  }

  onBtnAddTap(): void {
    const [type, code, add] = this.data;
    // A function replaces the usual way to more, so getMore is not asked as well.
    if (typeof add === 'function') add();
    else getMore(type, code);
  }

  get #loader() {
    const [type, code] = this.data;
    return EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code);
  }
}
