import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import type { ViewClass } from '#client/extension/ui/UIMgr';
import type { ActConfig, ActivityHooks } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import type { ActivityData } from '#client/module/activity/ActivityModuleEventType';
import type { ContentOf } from '#client/rules/activityContents';

/** An event that takes a thing of its own: its red point shows while he has enough of them, or something waits to be claimed. */
export abstract class EventConfig<Code extends number> implements ActConfig<Code> {
  abstract readonly view: ViewClass;
  fillsScreen = false;

  /** What one go costs. */
  protected abstract costOf(config: ContentOf<Code>): RewardTriple | undefined;

  /** What is paid for has been had already. */
  protected isDone(_config: ContentOf<Code>, _data: ActivityData<Code>): boolean {
    return false;
  }

  protected isDue(_config: ContentOf<Code>, _data: ActivityData<Code>): boolean {
    return false;
  }

  moduleInfo: ActivityHooks<Code> = {
    noticeFunc: (code) => {
      const [info, data] = [ActivityModule.Ins.getInfo(code), ActivityModule.Ins.getData(code)];
      if (!info || !data) return false;
      const cost = this.costOf(info.config);
      return this.isDue(info.config, data) || (!this.isDone(info.config, data) && cost !== undefined && EntityDataLoader.Ins.checkEnough([cost]));
    },
    items: (code) => {
      const info = ActivityModule.Ins.getInfo(code);
      return (info && this.costOf(info.config)?.slice(1, 2)) ?? [];
    },
  };
}
