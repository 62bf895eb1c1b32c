/*
 * Gives pop-ups the shared activity behavior and reads info and data afresh from the module on
 * each access, so nothing here goes stale.
 */
import { BasePanel } from '#client/extension/ui/BasePanel';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import type { ActivityData, ActivityInfo } from '#client/module/activity/ActivityModuleEventType';
import { ForActivity } from '#client/module/activity/base/activityScreen';

/** The pop-up of an activity; see `ActivityBaseView`. */
export abstract class ActivityBasePanel<Code extends number = number> extends ForActivity(BasePanel) {
  /**
   * Narrows the type without creating a field that could overwrite the inherited one.
   */
  declare code: Code;

  get info(): ActivityInfo<Code> | null {
    return ActivityModule.Ins.getInfo(this.code);
  }

  get data(): ActivityData<Code> | null {
    return ActivityModule.Ins.getData(this.code);
  }
}
