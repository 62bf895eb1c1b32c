import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RegisterActConfig, type ActConfig, type ActivityHooks } from '#client/module/activity/ActivityConfig';
import { Actview1023 } from '#client/module/activity/races/Actview1023';
import { Actview23 } from '#client/module/activity/races/Actview23';
import { energyOf } from '#client/module/activity/races/energy';
import { BagModule } from '#client/module/bag/BagModule';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

/** Its red point is on as long as there is energy to use. */
@RegisterActConfig(Activity.ResourceRanking)
export class ActConfig23 implements ActConfig {
  code: number = Activity.ResourceRanking;
  view: typeof Actview23 = Actview23;
  moduleInfo: ActivityHooks = {
    noticeFunc: () => {
      const [type, code] = energyOf(this.code)?.triple ?? [0, 0];
      return (EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.hasNum ?? 0) > 0;
    },
    onDataUpdate: (_code, old, data) => {
      if (!old) this.#listen(true);
      return data;
    },
    onPassDay: () => this.#listen(false),
  };

  updateRedPoint(): void {
    NoticeMgr.Ins.updateNotice(NoticeType.makeActivityType(this.code), this.code);
  }

  #listen(begins: boolean): void {
    const energy = energyOf(this.code)?.triple[1];
    if (!energy) return;
    // Whoever comes in anew on the same day listens already.
    BagModule.Ins.removeItemListen(energy, this.updateRedPoint, this);
    if (begins) BagModule.Ins.addItemListen(energy, this.updateRedPoint, this);
  }
}

@RegisterActConfig(Activity.ThanksgivingFeast)
export class ActConfig1023 extends ActConfig23 {
  override code = Activity.ThanksgivingFeast;
  override view = Actview1023;
}
