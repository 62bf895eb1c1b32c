import type { List } from '#client/extension/basecore/List';
import { BagSelecter, gearOf, pictureOf } from '#client/module/bag/selecter/BagSelecter';
import { BAG_ITEM_TYPE, type BagEntry } from '#client/module/bag/types/IBagSelecter';
import { HeroArtifactModule } from '#client/module/heroArtifact/HeroArtifactModule';
import type { AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { EEntityType_Common_Enum, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { toyAttributes } from '#client/rules/heroArtifact';

/** Toys. */
export class BagArtifactSelecter extends BagSelecter {
  readonly desc = '玩具';
  readonly barSource = pictureOf('shuzhi/item_teddy-bear');
  readonly emptyText = '还没有玩具，去玩具店抓一个吧';
  override readonly source = Module.ToyMaker;
  override readonly itemType = BAG_ITEM_TYPE.ARTIFACT;

  override getAllInfo(): List<BagEntry> {
    return gearOf(EEntityType_Common_Enum.EEntityTypeHeroArtifact, HeroArtifactModule.Ins.artifactList);
  }

  override attributesOf({ originData }: BagEntry): AttrRow[] {
    return toyAttributes(originData, 0).map(([type, value]) => ({ type, value, valuePrefix: '+' }));
  }
}
