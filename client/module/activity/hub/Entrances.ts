/*
 * Ties activities to the entrance named in their image config, for the hub's list and for the
 * notices alike, and sends out posters. The activities object supplies codes and open state, while
 * the day's cache remembers which entrances have had their poster. showPoster loads that cache
 * itself before it decides.
 */
import { ConstLO } from '#client/config/ConstLO';
import type { ActivityImgLO } from '#client/config/lo/ActivityImgLO';
import { UnlockLO } from '#client/config/lo/UnlockLO';
import { ACTIVITY_ENTRANCE } from '#client/core/constant/activity';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { attempt } from '#client/extension/log/attempt';
import { ActivityDailyCacheVo } from '#client/module/activity/ActivityCacheVo';
import { ActivityConfig } from '#client/module/activity/ActivityConfig';
import { invite, isInviting } from '#client/module/activity/invite';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';

const DAILY = 'ActivityDailyCacheVo';

interface Activities {
  readonly codes: readonly number[];
  isOpen(code: number): boolean;
  getActivityModuleId(code: number): number;
}

/** Which activities are entered where, and the posters that invite to them. */
export class Entrances {
  #shown = new ActivityDailyCacheVo();

  constructor(private readonly activities: Activities) {}

  load(): void {
    this.#shown = UserCacheMgr.Ins.getTodayData<ActivityDailyCacheVo>(DAILY) ?? new ActivityDailyCacheVo();
  }

  /** -1 for one that is entered nowhere. */
  getActEntranceByCode(code: number): number {
    // A missing config and an entrance of 0 both end as -1, which setNoticeTree then ignores.
    return ActivityConfig.Ins.getActivityImg(code)?.entrance || -1;
  }

  /** One that is locked is listed, too, when its unlock says so. */
  activitiesOf(entrance: number): ActivityImgLO[] {
    return this.activities.codes.flatMap((code) => {
      const isListed = this.getActEntranceByCode(code) === entrance && (this.activities.isOpen(code) || this.#isAnnounced(code));
      // An empty array vanishes in flatMap, so activities that aren't listed or have no image
      // config leave no gap.
      return (isListed && ActivityConfig.Ins.getActivityImg(code)) || [];
    });
  }

  setNoticeTree(code: number, notice: number): void {
    const entrance = this.getActEntranceByCode(code);
    if (entrance <= 0) return;
    NoticeMgr.Ins.setChildType(NoticeType.ACTIVITY_ERANCE[entrance]!, notice);
    if (entrance === ACTIVITY_ENTRANCE.CYCLE) NoticeMgr.Ins.setChildType(NoticeType.Limit_Activities, notice);
  }

  /** Once a day, after the home screen has first asked. The constant holds icon, label, effect and target. */
  showPoster(entrance: number, constant: string): void {
    // Read afresh each time, so a day without saved data starts with an empty record.
    this.load();
    if (!constant || !isInviting() || this.#shown.hasEnteranceShowed.includes(entrance)) return;
    let row: unknown;
    // If reading fails, row stays undefined, no effect is found and nothing is recorded, so the
    // poster can still come later that day.
    attempt(`the constant ${constant}`, () => (row = ConstLO.json(constant)));
    const [, , effect, jumpCode] = Array.isArray(row) ? (row as [string, string, string, number]) : [];
    if (!effect) return;
    // Recorded and saved before the invitation goes out, so a second call on the same day stops at
    // the check above.
    this.#shown.hasEnteranceShowed.push(entrance);
    UserCacheMgr.Ins.saveTodayData(DAILY, this.#shown);
    invite('ActPLTView', { entrance, effect, jumpCode: jumpCode ?? 0 });
  }

  #isAnnounced(code: number): boolean {
    return Boolean(UnlockLO.get(this.activities.getActivityModuleId(code))?.lockType);
  }
}
