import { named } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { BagModule } from '#client/module/bag/BagModule';
import { CommonModule } from '#client/module/common/CommonModule';
import { TipsAnswer } from '#client/module/common/types';
import { PlayerInfoProxy } from '#client/module/player/PlayerInfoProxy';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import type { Goods } from '#client/proxy/proto/HttpProto';
import { DIAMOND_PACKS, VOUCHER_PACKS } from '#client/rules/recharge';

/** Who has enough vouchers for a gift may pay with them; else, or when he'd rather not, he pays with money. */
export function payByVouchers(goods: Goods, payMoney: () => void): void {
  const { vouchersCode } = named('RechargeModule')!;
  const isGift = goods.module_id !== DIAMOND_PACKS && goods.module_id !== VOUCHER_PACKS;
  if (!isGift || BagModule.Ins.getItemNumByID(vouchersCode) < goods.price) return payMoney();
  CommonModule.Ins.showCommonTip({
    costTips: (price) => i18n`花费${price}购买「${i18n(goods.name)}」吗`,
    cost: [[EEntityType_Common_Enum.EEntityTypeItem, vouchersCode, goods.price]],
    commonTips2: i18n('选择取消，则用其他方式支付'),
    clickCB: ({ type }) => {
      if (type === TipsAnswer.Confirm) PlayerInfoProxy.Ins.PayByVouchersRequest({ goods: goods.id });
      else payMoney();
    },
  });
}
