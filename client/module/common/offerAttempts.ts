import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import type { BuyTimes } from '#client/module/common/views/CommonBuyTimesPanel';
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { attemptCosts } from '#client/rules/attempts';

/** Sells further attempts of a mode, as many as the day still allows. `itemCfg`: the ticket that stands for one. */
export function offerAttempts(module: MODULE_Common_Enum, bought: number, most: number, buy: (num: number) => void, itemCfg?: BuyTimes['itemCfg']): void {
  const left = most - bought;
  if (left <= 0) return PopMgr.Ins.show(i18n('今日购买次数已用完'));
  openView('CommonBuyTimesPanel', UILayerType.View, {
    itemCfg,
    module,
    maxBuyNum: left,
    bottom_tips: i18n`今日还可购买${left}次`,
    costsOf: (num: number) => attemptCosts(module, bought, num),
    buy,
  });
}
