import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { MsgUtils } from '#client/core/utils/MsgUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { ShopModule } from '#client/module/shop/ShopModule';
import { ShopDefine } from '#client/proxy/define/ShopDefine';
import type * as Proto from '#client/proxy/proto/ShopProto';

/** What the caller gave along: whose state it is, and who wants to hear of it. */
type Asked = [type: Proto.ShopType_Shop_Enum, callback?: () => void];

/** The shops. Every answer tells how the player stands with one, and what changed hands. */
@RefClass
export class ShopProxy extends BaseProxy(ShopDefine) {
  static get Ins() {
    return single(this);
  }

  GetShopInfoRResponse(reply: Proto.GetShopInfoR_Shop_S2C, args: Asked): void {
    take(reply, args);
  }

  BuyGoodsRResponse(reply: Proto.BuyGoodsR_Shop_S2C, args: Asked): void {
    take(reply, args);
  }

  BuyGoodsBatchRResponse(reply: Proto.BuyGoodsBatchR_Shop_S2C, args: Asked): void {
    take(reply, args);
  }

  RefreshGoodsRResponse(reply: Proto.RefreshGoodsR_Shop_S2C, args: Asked): void {
    take(reply, args);
  }

  SetAutoBuyGoodsRResponse(reply: Proto.SetAutoBuyGoodsR_Shop_S2C, args: Asked): void {
    take(reply, args);
  }

  SetAutoSwitchRResponse(reply: Proto.SetAutoSwitchR_Shop_S2C, args: Asked): void {
    take(reply, args);
  }

  RefreshGoodsByADRResponse(reply: Proto.RefreshGoodsByADR_Shop_S2C, args: Asked): void {
    MsgUtils.addMidMsg(i18n('刷新成功'));
    take(reply, args);
  }
}

function take({ shopInfo, clientReward, clientCost }: Proto.BuyGoodsR_Shop_S2C, [type, callback]: Asked): void {
  EntityDataParser.Ins.handleClientRewardAndCost(clientReward, clientCost);
  ShopModule.Ins.updateShopInfo({ info: shopInfo, type });
  callback?.();
}
