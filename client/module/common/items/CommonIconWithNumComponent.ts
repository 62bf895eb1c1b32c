/*
 * Draws a reward triple of type, code and amount as a list item: type and code find the picture,
 * the third value becomes the number.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';

/** A picture and an amount: what something costs, brings, or what is there. */
@RefClass
export class CommonIconWithNumComponent extends ListItemRenderComponent<RewardTriple> {
  img_icon(): ChildState {
    const [type, code] = this.data;
    // The lookup may find no loader, and then the source falls back to an empty string instead of
    // failing.
    return { source: EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.icon ?? '' };
  }

  lb_num(): ChildState {
    // The amount is taken from the triple itself and not from what the player owns.
    return { string: NumberFormatUtils.formatBrief(this.data[2]) };
  }
}
