import type { AttrPair } from '#client/config/lo/shapes';
import { SummonerDermaLO } from '#client/config/lo/SummonerDermaLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/prefab/child';
import { BookWardrobe } from '#client/module/handBook/views/BookWardrobe';
import { SummonerSkinItem, SummonerSkinState, type SummonerSkinCard } from '#client/module/summoner/items/SummonerSkinItem';
import { Node } from '#engine/Node';
import { ScrollEvent } from '#engine/ScrollView';

/** So many cards are in sight at a time. */
const CARDS_IN_SIGHT = 4;

/** All skins of the summoner. */
@RefClass
export class HandBookSummonerSkinDetailView extends BookWardrobe<SummonerSkinCard> {
  override skinName = 'handBook/prefabs/handBookSummonerSkinDetailView';
  @child(Node) accessor tips_1!: Node;

  override init(): void {
    super.init();
    this.content.setItemComponent(SummonerSkinItem);
    this.qualityBg.node.active = false;
  }

  override initRunData({ skinCode }: { skinCode: number }): void {
    this.tips_1.scale = 0.8;
    this.updateSkinList(skinCode);
  }

  override addEvents(): void {
    super.addEvents();
    for (const event of Object.values(ScrollEvent)) this.needs.on(this.content.node, event, this.updateRedpoint);
  }

  override updateView(): void {
    super.updateView();
    this.updateRedpoint();
  }

  updateSkinList(skinCode: number): void {
    this.looks = [...SummonerDermaLO.store.getKeys()];
    this.chosen = Math.max(0, this.looks.indexOf(skinCode));
  }

  /** More cards lie to the right. */
  updateRedpoint(): void {
    const { length } = this.looks;
    this.tips_1.opacity = length > CARDS_IN_SIGHT && this.content.endShowIndex < length ? 255 : 0;
  }

  protected cardOf(code: number, isSelected: boolean): SummonerSkinCard {
    const itemData = SummonerDermaLO.get(code)!;
    return { itemData, itemState: SummonerSkinState.actived, isDefault: itemData.startDerma === 1, isSelected };
  }

  protected attributesOf(code: number): readonly AttrPair[] {
    return SummonerDermaLO.get(code)!.attr;
  }
}
