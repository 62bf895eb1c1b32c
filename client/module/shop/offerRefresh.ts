import { ConstLO } from '#client/config/ConstLO';
import { ShopWorkLO } from '#client/config/lo/ShopWorkLO';
import { VipLO } from '#client/config/lo/VipLO';
import { ADV_FUNTION_NAME_TO_KEY, PerformType } from '#client/core/constant/platform';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { ConfigMgr } from '#client/core/manager/ConfigMgr';
import { serverTime } from '#client/core/manager/TimerManager';
import { MsgUtils } from '#client/core/utils/MsgUtils';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { i18n } from '#client/extension/i18n/i18n';
import { logger } from '#client/extension/log/logger';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { CommonModule } from '#client/module/common/CommonModule';
import { TipsAnswer } from '#client/module/common/types';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { ShopConfig } from '#client/module/shop/ShopConfig';
import { ShopModule } from '#client/module/shop/ShopModule';
import type { ShopInfo_Shop_S2C } from '#client/proxy/proto/ShopProto';

/** Other goods for diamonds, or for a watched advertisement where those are switched on. */
export function offerRefresh(info: ShopInfo_Shop_S2C): void {
  const { type, buyCount = 0 } = info;
  const { moduleId } = ShopConfig.ShopInfo[type]!;
  const price = ConfigMgr.publicBuyCostConfig(moduleId, buyCount);
  if (!price) {
    logger.warn(`t_public_buy_cost里当前兑换次数${buyCount}的${moduleId}找不到配置`);
    return PopMgr.Ins.show(i18n('暂时无法兑换'));
  }
  const cost = price.costs.triples;
  const isUsedUp = buyCount >= VipLO.get(PlayerModule.Ins.playerVip.vipLevel)!.shopRefreshTimes;
  const adConfig = adOffer(info);
  if (isUsedUp && !adConfig) return PopMgr.Ins.show(i18n('今日次数已用完'));
  CommonModule.Ins.showCommonTip({
    costTips: (price) => i18n`花费${price}，刷新一次商店吗`,
    source: 'heishishop',
    cost,
    noOKBtn: isUsedUp,
    noCancelBtn: adConfig !== undefined,
    adConfig,
    clickCB: ({ type: answer }) => {
      if (answer === TipsAnswer.Ad) watchAd(info);
      else if (answer === TipsAnswer.Confirm) {
        if (!EntityDataLoader.Ins.checkEnough(cost)) return PopMgr.Ins.show(i18n('刷新所需钻石不足'));
        ShopModule.Ins.buyRefreshCount(type, () => PopMgr.Ins.show(i18n('刷新成功')));
      }
    },
  });
}

function adOffer(info: ShopInfo_Shop_S2C) {
  const most = ShopWorkLO.get(info.type)!.maxADRefreshTimes;
  const left = most - info.adRefreshTimes;
  if (SDKMgr.Ins.getPerformConfig<number>(PerformType.AdvFunction, 0) !== 1 || left <= 0) return undefined;
  return { endTime: coolDownEnd(info), tip: i18n('免费刷新'), btn_lb: `(${left}/${most})` };
}

const coolDownEnd = ({ adRefreshDt }: ShopInfo_Shop_S2C): number => adRefreshDt + ConstLO.number('ShopADRefreshCD');

/** Several may be watched while the question stands there. */
function watchAd({ type }: ShopInfo_Shop_S2C): void {
  const info = ShopModule.Ins.infoOf(type)!;
  if (coolDownEnd(info) > serverTime()) return MsgUtils.addMidMsg(i18n('正在冷却中，请稍后'));
  if (info.adRefreshTimes >= ShopWorkLO.get(type)!.maxADRefreshTimes) return MsgUtils.addMidMsg(i18n('今日次数已用完'));
  SDKMgr.Ins.playAds({ ad_position: 'ShopRefreshCount', ad_key: ADV_FUNTION_NAME_TO_KEY.ShopRefreshCount });
}
