import { ActivityImgLO } from '#client/config/lo/ActivityImgLO';
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActCommonListView } from '#client/module/activity/base/ActCommonListView';
import type { ActivityRow } from '#client/module/activity/base/ActivityRow';
import { cycleRows } from '#client/module/activity/base/cycleRows';
import { tellState } from '#client/module/activity/base/giftRows';
import { dueTask } from '#client/module/activity/base/notices';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { CodesOf, Errands } from '#client/rules/activityContents';

const ROUNDS = { x: 187, y: -103 };
/** Its tasks need a word of explanation. */
const EXPLAINED = 3013;

/** Tasks in rounds. */
@RefClass
export class ActView10 extends ActCommonListView<CodesOf<Errands>> {
  override skinName = 'activity/prefabs/views/ActView10';
  protected iconScale = 0.3;

  override getDataList(): ActivityRow[] {
    const { info, data } = this;
    if (!info || !data) return [];
    const { done, cycles, rows } = cycleRows(info, data, (row) => this.onBtnTap(row));
    this._sp_cost_icon.node.scale = this._sp_cost_icon0.node.scale = this.iconScale;
    this._lb_desc.node.active = ActivityImgLO.get(this.code)?.id === EXPLAINED;
    const [one, other] = (info.config[2] ?? []).flatMap(([type, code]) => EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code) ?? []);
    if (cycles > 1) this.updateRounds(done, cycles, ROUNDS.x, ROUNDS.y);
    else if (one && other) {
      this._lb_extTip.string = '';
      this.updateItemsShow(one, other);
    } else if (one) this.updateItemOneShow(one);
    return rows;
  }

  override onBtnTap(row: ActivityRow): void {
    if (row.status === Status.AVAILABLE) this.claim({ code: row.id });
    else tellState(row);
  }
}

@RegisterActConfig(Activity.FlashCapsuleHigh, Activity.FlashCapsuleHigh7010)
export class ActConfig10 implements ActConfig {
  view = ActView10;
  moduleInfo = { claims: dueTask };
}
