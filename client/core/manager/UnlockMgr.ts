import { UnlockLO } from '#client/config/lo/UnlockLO';
import { TimerManager } from '#client/core/manager/TimerManager';
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import type { UnlockType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { serverDayStart } from '#client/rules/serverDate';
import { missingNeeds, needsOf, type Condition, type Need, type Requirement } from '#client/rules/unlock';

export class UnlockResult {
  condition: Condition | null = null;
  allow = true;
  /** It opens at the very level that the player has. */
  isCurLevelUnlock = false;
  ext: {
    /** Why it is closed, for the player. */
    tips?: string;
    requestLevel?: number;
    viplevel?: number;
    /** In seconds of the server's clock. */
    openDt?: number;
    lockType?: UnlockType_Common_Enum;
    /** What the player hasn't reached yet. */
    needOpen?: Need[];
  } = {};

  constructor(public id = 0) {}
}

/** Another player's progress in place of the own. */
export type UnlockContext = { sectionId: number };

const REACHED: Record<Requirement, () => number> = {
  section: () => (named('HangUpModule')?.challengeInfo?.sectionId ?? 1) - 1,
  level: () => named('PlayerModule')?.playerInfo?.level ?? 0,
  vip: () => named('PlayerModule')?.playerVip.vipLevel ?? 0,
  guildLevel: () => named('GuildModule')?.playerGuildDetail?.guild.level ?? 0,
  openDay: () => TimerManager.Ins.getServerOpenDays() + 1,
  roleSection: () => named('PlayerModule')?.playerInfo?.roleSecLevel ?? 0,
};

const REASONS: Record<Requirement, (value: number) => string> = {
  section: (value) => i18n`通关第${value}关`,
  level: (value) => i18n`等级达到${value}级`,
  vip: (value) => i18n`VIP等级达到${value}`,
  guildLevel: (value) => i18n`联盟等级达到${value}级`,
  openDay: (value) => i18n`开服第${value}天`,
  roleSection: (value) => i18n`小队长达到${value}阶`,
};

/** Tells whether a feature is open for the player, and if not, why. */
@RefClass
export class UnlockMgr {
  static get Ins() {
    return single(this);
  }

  /** `id` is that of a module, or an activity's code + 100000. An id without row in the table is open. */
  checkPass(id: number, showTip = false, context?: UnlockContext): UnlockResult {
    const result = new UnlockResult(id);
    const row = UnlockLO.get(id);
    if (row) this.#check(row.condition, result, context);
    if (showTip && !result.allow) PopMgr.Ins.show(result.ext.tips!);
    return result;
  }

  /** For rows of tables that carry a condition of their own. */
  checkPassForInfo(condition: Condition, result: UnlockResult): void {
    this.#check(condition, result);
  }

  /** Every answer is computed anew, so there is nothing to forget. */
  clearCacheByType(_types: readonly UnlockType_Common_Enum[]): void {}

  #check(condition: Condition, result: UnlockResult, context?: UnlockContext): void {
    const reached = (requirement: Requirement): number => context && requirement === 'section' ? context.sectionId - 1 : REACHED[requirement]();
    const missing = missingNeeds(condition, reached);
    const valueOf = new Map(needsOf(condition).map(({ requirement, value }) => [requirement, value]));
    const openDay = valueOf.get('openDay');
    result.condition = condition;
    result.allow = missing.length === 0;
    result.isCurLevelUnlock = result.allow && valueOf.get('level') === REACHED.level();
    result.ext = {
      tips: missing.length ? reasonOf(missing) : '',
      requestLevel: valueOf.get('level'),
      viplevel: valueOf.get('vip'),
      openDt: openDay && serverDayStart(TimerManager.Ins.getTimeInDaysAfterServerOpen(openDay - 1)),
      lockType: condition[0],
      needOpen: missing,
    };
  }
}

function reasonOf(missing: readonly Need[]): string {
  const reasons = missing.map(({ requirement, value }) => REASONS[requirement](value));
  return i18n`${reasons.join(i18n('，'))}解锁`;
}
