/*
 * Registers the overseas recruit event with its view and the hooks that decide whether it is open,
 * whether the view may be opened, when it shows a notice and which item codes belong to it. Price
 * and limit come from the event's config through constantsOf, which passes undefined on while
 * there is no info.
 */
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { RegisterActConfig, type ActConfig, type ActivityHooks } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActView400 } from '#client/module/activity/events/recruits/ActView400';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { recruitConstants } from '#client/rules/events/recruits';

const constantsOf = (code: Activity.OverseasRecruit) => recruitConstants(ActivityModule.Ins.getInfo(code)?.config);

@RegisterActConfig(Activity.OverseasRecruit)
export class ActConfig400 implements ActConfig {
  view = ActView400;
  moduleInfo: ActivityHooks<Activity.OverseasRecruit> = {
    isOpen: (code) => {
      const data = ActivityModule.Ins.getData(code);
      if (!data || !ActivityModule.Ins.getInfo(code)) return false;
      const { extractTimes = 0 } = data;
      const { max_times = 0 } = constantsOf(code);
      // With a max_times of 10 the tenth draw closes the event, unless isOpted is set in the
      // runtime data; ActView400 sets that mark when it sends a draw.
      return extractTimes < max_times || ActivityModule.Ins.getRuntimeData(code)?.isOpted === true;
    },
    canOpenView: (code) => UnlockMgr.Ins.checkPass(ActivityModule.Ins.getActivityModuleId(code), true).allow,
    noticeFunc: (code = Activity.OverseasRecruit) => {
      const { cost } = constantsOf(code);
      if (!cost || !ActivityModule.Ins.getData(code) || !UnlockMgr.Ins.checkPass(ActivityModule.Ins.getActivityModuleId(code)).allow) return false;
      return EntityDataLoader.Ins.checkEnough(cost);
    },
    items: (code) => constantsOf(code).cost?.[0]?.slice(1, 2) ?? [],
  };
}
