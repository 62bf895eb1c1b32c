import { ShopWorkLO } from '#client/config/lo/ShopWorkLO';
import type { ViewName } from '#client/extension/ui/openView';
import { whyClosed } from '#client/module/common/whyClosed';
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { ShopType_Shop_Enum as Shop } from '#client/proxy/proto/ShopProto';

/** `moduleId` opens the shop, and has the prices of its refreshes. */
export type ShopDescription = { readonly moduleId: MODULE_Common_Enum; readonly name: string };

/** The shops of the window, each with the screen that makes use of its goods. */
const WINDOW: [type: Shop, icon: string, view: ViewName][] = [
  [Shop.ShopTypeRefresh, 'shuzhi/item_crystal-ball', 'ShopRefreshView'],
  [Shop.ShopTypeToyGash, 'shuzhi/item_teddy-bear', 'ToyMakerView'],
  [Shop.ShopTypeBait, 'shuzhi/item_fishing-pole', 'FishingMainView'],
];

export class ShopConfig {
  /** By shop type. */
  static get ShopInfo(): Readonly<Record<number, ShopDescription>> {
    return Object.fromEntries(ShopWorkLO.store.getValues().map(({ shopType, moduleType, shopName }) => [shopType, { moduleId: moduleType, name: shopName }]));
  }

  /** What the player can go to by now. */
  static get openShops(): { type: Shop; icon: string; name: string }[] {
    const { ShopInfo } = this;
    return WINDOW.filter(([type, , view]) => whyClosed(ShopInfo[type]!.moduleId, view) === '')
      .map(([type, icon]) => ({ type, icon, name: ShopInfo[type]!.name }));
  }
}
