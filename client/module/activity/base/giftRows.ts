/*
 * Turns the configured gifts and the player's purchases into sorted list rows. Gifts whose
 * conditions aren't met are left out first, unless the caller waives the check. Each remaining
 * gift gets state and label from its count and price, then passes through `rowOf`, where a caller
 * can adapt it before the sorting. `tellState` is the answer for taps on rows that give nothing.
 */
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { UnlockMgr, UnlockResult } from '#client/core/manager/UnlockMgr';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import type { ActivityData, ActivityInfo } from '#client/module/activity/ActivityModuleEventType';
import type { ActivityRow } from '#client/module/activity/base/ActivityRow';
import { priceOf } from '#client/module/activity/base/buyGift';
import { listOf } from '#client/module/activity/base/listOf';
import type { CodesOf, LimitedGift } from '#client/rules/activityContents';

type Code = CodesOf<LimitedGift[]>;
export type GiftRow = ActivityRow<number>;

/** Rows of gifts that one can have so many times; those that can be had come first. */
export function giftRows(
  { code: activityCode, config }: ActivityInfo<Code>,
  data: ActivityData<Code>,
  btnFunc: (row: GiftRow) => void,
  { checksConditions = true, rowOf = (row) => row }: { checksConditions?: boolean; rowOf?: (row: GiftRow, gift: LimitedGift, times: number) => GiftRow } = {},
): GiftRow[] {
  const bought = listOf(data.giftL);
  const rows = config.filter((gift) => !checksConditions || isOffered(gift)).map((gift): GiftRow => {
    const [code, goods, rewards, limit, , title] = gift;
    // A gift without a record hasn't been bought yet.
    const times = bought.find((each) => each.code === code)?.times ?? 0;
    const price = goods ? priceOf(goods) : null;
    // The limit is checked first: 3 of 3 is `HASBUY` whatever the price, while 2 of 3 with a price
    // is `CANBUY`.
    const status = times >= limit ? Status.HASBUY : price === null ? Status.AVAILABLE : Status.CANBUY;
    // `CANBUY` is set just where the price isn't null, so the assertion holds.
    const btnLabel = status === Status.CANBUY ? price! : i18n(status === Status.AVAILABLE ? '领 取' : '已领取');
    return rowOf({
      activityCode,
      id: goods,
      title: title ? i18n(title) : i18n('配置无标题'),
      status,
      rewards,
      btnFunc,
      key: i18n`限购：${times}`,
      max: limit,
      btnLabel,
      ext: code,
    }, gift, times);
  });
  // Works on the rows as `rowOf` returned them, so a changed status moves a row. `ext` must stay
  // the gift's code, which breaks ties.
  return rows.sort((one, other) => one.status - other.status || one.ext! - other.ext!);
}

/**
 * Without conditions a gift is offered to everyone; otherwise the check writes its verdict into
 * `result`.
 */
function isOffered([, , , , , , conditions]: LimitedGift): boolean {
  if (!conditions?.length) return true;
  const result = new UnlockResult();
  UnlockMgr.Ins.checkPassForInfo(conditions, result);
  return result.allow;
}

/** What a tap on a row says where there is nothing to be had. */
export function tellState({ status }: ActivityRow): void {
  if (status === Status.HASBUY || status === Status.RECEIVED) PopMgr.Ins.show(i18n('已领取'));
  else PopMgr.Ins.show(i18n('未完成'));
}
