import { GoodsLO } from '#client/config/lo/GoodsLO';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { DIAMOND_PACKS, VOUCHER_PACKS } from '#client/rules/recharge';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, item } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

/** In 元. */
const PRICES = [6, 30, 68, 128, 328, 648];
/** 点券 for one 元. */
const RATE = 10;
const FIRST_VOUCHER = 11;

/** Whoever buys a pack for the first time gets it twice; vouchers pay for other gifts, and some always come on top. */
export const packs = rowsOf(GoodsLO, [
  ...PRICES.map((price, index) => ({
    id: index + 1, name: `${price * RATE}点券`, price, moduleId: DIAMOND_PACKS, activity: 0, gift: 0, rewards: [diamonds(price * RATE)],
    bonus: [[Entity.EEntityTypeMoney, Currency.EPropertyTypeDiamond2, price * RATE] as const],
  })),
  ...PRICES.map((price, index) => ({
    id: index + FIRST_VOUCHER, name: `${price}金券`, price, moduleId: VOUCHER_PACKS, activity: 0, gift: 0, rewards: [item(ITEM.voucher, price)],
    bonus: [item(ITEM.voucher, Math.ceil(price / 10))],
  })),
]);
