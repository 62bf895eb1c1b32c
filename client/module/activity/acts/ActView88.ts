import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActCommonListView } from '#client/module/activity/base/ActCommonListView';
import { tellState } from '#client/module/activity/base/giftRows';
import { freePricedGifts } from '#client/module/activity/base/notices';
import { pricedRows, type ExchangeRowVo } from '#client/module/activity/base/pricedRows';
import { askHowMany } from '#client/module/activity/base/useDialog';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import type { CodesOf, PricedGift } from '#client/rules/activityContents';

/** The bar at the top shows these already. */
const COMMON = [Currency.EPropertyTypeDiamond, Currency.EPropertyTypeGold];

/** Gifts for diamonds and other things of the game. */
@RefClass
export class ActView88 extends ActCommonListView<CodesOf<PricedGift[]>> {
  override skinName = 'activity/prefabs/views/ActView88';

  override getDataList(): ExchangeRowVo[] {
    const { info, data } = this;
    if (!info || !data) return [];
    const { config: gifts } = info;
    const [type, code] = gifts.at(-1)?.[2][0] ?? [0, 0];
    const loader = COMMON.includes(code) ? null : EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code);
    if (loader) this.updateItemOneShow(loader);
    return pricedRows(this.code, gifts, data, (row) => this.onBtnTap(row));
  }

  override onBtnTap(row: ExchangeRowVo): void {
    const { status, id, title, rewards, ext: costs = [], key, max = 1 } = row;
    if (status === Status.HASBUY) tellState(row);
    else if (status === Status.AVAILABLE) this.operate({ id });
    else askHowMany(title, rewards, costs, max - Number(key), (num) => this.operate({ id, num }));
  }
}

@RegisterActConfig(Activity.DiamondGifts)
export class ActConfig88 implements ActConfig {
  view = ActView88;
  moduleInfo = { claims: freePricedGifts };
}
