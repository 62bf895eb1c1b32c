/*
 * Draws one day of a row of specials from the `SpecialDay` it is given. It keeps no selection of
 * its own: a tap hands the day back through `choose`, and the look follows whatever record comes
 * next.
 */
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { onTap } from '#engine/tap';

export type SpecialDay = { day: number; status: Status; isSelected: boolean; choose: (day: number) => void };

const LOOKS: Partial<Record<Status, string>> = { [Status.AVAILABLE]: 'open', [Status.RECEIVED]: 'empty' };

/** One of the steamers: closed until its day has come, empty once its special is bought. */
@RefClass
export class ActView341Component extends ListItemRenderComponent<SpecialDay> {
  img_steamer(): ChildState {
    return { source: `activity/new_ui/341/steamer_${LOOKS[this.data.status] ?? 'closed'}` };
  }

  img_chosen(): ChildState {
    return { active: this.data.isSelected };
  }

  lb_day(): ChildState {
    return { string: i18n`第${this.data.day}日`, color: this.data.isSelected ? '#FFE27A' : '#FFF3D9' };
  }

  protected override onLoad(): void {
    super.onLoad();
    // `this.data` is read at the tap and not at load, so an item that has since been given another
    // day reports that one.
    onTap(this.node, () => this.data.choose(this.data.day));
  }
}
