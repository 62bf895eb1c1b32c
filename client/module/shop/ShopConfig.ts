import { ShopWorkLO } from '#client/config/lo/ShopWorkLO';
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';

/** `moduleId` opens the shop, and has the prices of its refreshes. */
export type ShopDescription = { readonly moduleId: MODULE_Common_Enum; readonly name: string };

export class ShopConfig {
  /** By shop type. */
  static get ShopInfo(): Readonly<Record<number, ShopDescription>> {
    return Object.fromEntries(ShopWorkLO.store.getValues().map(({ shopType, moduleType, shopName }) =>
      [shopType, { moduleId: moduleType, name: shopName }]));
  }
}
