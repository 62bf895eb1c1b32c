import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { RegisterActConfig, type ActConfig, type ActivityHooks } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActView400 } from '#client/module/activity/events/recruits/ActView400';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

const constantsOf = (code: Activity.OverseasRecruit) => ActivityModule.Ins.getInfo(code)?.config.t_const;

@RegisterActConfig(Activity.OverseasRecruit)
export class ActConfig400 implements ActConfig {
  view = ActView400;
  moduleInfo: ActivityHooks<Activity.OverseasRecruit> = {
    isOpen: (code) => {
      const data = ActivityModule.Ins.getData(code);
      if (!data || !ActivityModule.Ins.getInfo(code)) return false;
      // Whoever hasn't drawn yet may have no number.
      const { extractTimes = 0 } = data;
      return extractTimes < (constantsOf(code)?.max_times ?? 0) || ActivityModule.Ins.getRuntimeData(code)?.isOpted === true;
    },
    canOpenView: (code) => UnlockMgr.Ins.checkPass(ActivityModule.Ins.getActivityModuleId(code), true).allow,
    noticeFunc: (code) => {
      const cost = constantsOf(code)?.cost;
      if (!cost || !ActivityModule.Ins.getData(code) || !UnlockMgr.Ins.checkPass(ActivityModule.Ins.getActivityModuleId(code)).allow) return false;
      return EntityDataLoader.Ins.checkEnough(cost);
    },
    items: (code) => constantsOf(code)?.cost[0]?.slice(1, 2) ?? [],
  };
}
