import type { Dictionary } from '#client/extension/basecore/Dictionary';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { HeroAttrItemComponent, type AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

/** All attributes of somebody or something. A tap closes it. */
@RefClass
export class SummonerDestinyAttrPanel extends BasePanel {
  override skinName = 'summoner/prefabs/summonerDestinyAttrPanel';
  @child(ListView) accessor basicAttrList!: ListView<AttrRow>;
  @child(Node) accessor touchNode!: Node;

  override init(): void {
    this.basicAttrList.setItemComponent(HeroAttrItemComponent);
    onTap(this.touchNode, () => this.close());
  }

  override updateView({ attrDic }: { attrDic: Dictionary<number, number> }): void {
    this.basicAttrList.dataProvider = attrDic.getKeys().map((type) => ({ type, value: attrDic.getValue(type), toFixed: 2, isExact: true }));
  }
}
