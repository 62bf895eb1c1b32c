import { ItemLO } from '#client/config/lo/ItemLO';
import type { RewardTriple } from '#client/config/RewardList';
import { BagModule } from '#client/module/bag/BagModule';
import { HeroDermaModule } from '#client/module/heroDerma/HeroDermaModule';
import { SummonerSkinModule } from '#client/module/summoner/SummonerSkinModule';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { dressIn } from '#client/rules/items';

/** Whether the thing is a dress that hangs in the wardrobe already, or waits in the bag. */
export function hasDress([type, code]: RewardTriple): boolean {
  const dress = type === Entity.EEntityTypeItem ? dressIn(ItemLO.get(code)) : null;
  if (!dress) return false;
  const [kind, look] = dress;
  const isUnpacked = kind === Entity.EEntityTypeDerma ? HeroDermaModule.Ins.checkHasGetSkin(look) !== null : SummonerSkinModule.Ins.checkSkinHasGet(look);
  return isUnpacked || BagModule.Ins.getItemNumByID(code) > 0;
}
