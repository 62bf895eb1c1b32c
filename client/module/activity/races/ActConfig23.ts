/*
 * Registers two activities that share their hooks and differ in the view. The hooks get the
 * activity's code and find its energy item through energyOf, so the subclass replaces nothing but
 * the view.
 */
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RegisterActConfig, type ActConfig, type ActivityHooks } from '#client/module/activity/ActivityConfig';
import { Actview1023 } from '#client/module/activity/races/Actview1023';
import { Actview23 } from '#client/module/activity/races/Actview23';
import { energyOf } from '#client/module/activity/races/energy';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

/** Its red point is on as long as there is energy to use. */
@RegisterActConfig(Activity.ResourceRanking)
export class ActConfig23 implements ActConfig {
  view: typeof Actview23 = Actview23;
  moduleInfo: ActivityHooks = {
    noticeFunc: (code = Activity.ResourceRanking) => {
      // Without energy data both become 0, and a missing loader counts as no stock.
      const [type, item] = energyOf(code)?.triple ?? [0, 0];
      return (EntityDataLoader.Ins.getDataLoaderByTypeCode(type, item)?.hasNum ?? 0) > 0;
    },
    // Cuts the item code out of the triple as a list of one: [type, item, number] becomes [item].
    items: (code) => energyOf(code)?.triple.slice(1, 2) ?? [],
  };
}

@RegisterActConfig(Activity.ThanksgivingFeast)
export class ActConfig1023 extends ActConfig23 {
  override view = Actview1023;
}
