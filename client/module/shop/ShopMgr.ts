import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import type { ShopType_Shop_Enum } from '#client/proxy/proto/ShopProto';

/** The way into the shops. */
@RefClass
export class ShopMgr {
  static get Ins() {
    return single(this);
  }

  openByType(data: { shopType: ShopType_Shop_Enum }): void {
    openView('ShopRefreshView', UILayerType.View, data);
  }
}
