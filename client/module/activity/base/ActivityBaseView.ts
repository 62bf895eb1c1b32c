/*
 * Gives pages the shared activity behavior, typed reads of info and data by `code`, and a fixed
 * place for the title. When its events are added, a page also tells the surroundings which
 * background color and costs belong to it.
 */
import type { GameLabel } from '#client/extension/display/GameLabel';
import { BaseView } from '#client/extension/ui/BaseView';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActEntranceBgColor, ActivityModuleEventType as Event, type ActivityData, type ActivityInfo } from '#client/module/activity/ActivityModuleEventType';
import { ForActivity } from '#client/module/activity/base/activityScreen';

/** Where a page has its title. */
const TITLE = { x: 129, y: 20 };

/** The page of an activity, in the hub or by itself. `Code` says what it reads: `ActivityBaseView<Activity.SmallGift>`. */
export abstract class ActivityBaseView<Code extends number = number> extends ForActivity(BaseView) {
  declare code: Code;

  get info(): ActivityInfo<Code> | null {
    return ActivityModule.Ins.getInfo(this.code);
  }

  get data(): ActivityData<Code> | null {
    return ActivityModule.Ins.getData(this.code);
  }

  /**
   * `code` has to be set by now, since `CHANGECOST` carries it. A subclass that overrides this
   * must call it, or the listeners of the base are lost too.
   */
  override addEvents(): void {
    super.addEvents();
    ActivityModule.Ins.dispatchEvent(Event.CHANGE_ENTR_BG_COLOR, ActEntranceBgColor.LightBrown);
    ActivityModule.Ins.dispatchEvent(Event.CHANGECOST, this.code);
  }

  /**
   * The base sets the text, this adds the place; titles set through `decorateBanner` aren't moved.
   */
  override decorateTitle(label: GameLabel): void {
    super.decorateTitle(label);
    label.node.setPosition(TITLE.x, TITLE.y);
  }
}
