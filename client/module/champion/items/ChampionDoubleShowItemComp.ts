import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/prefab/child';
import { ChampionDoubleItem } from '#client/module/champion/items/ChampionDoubleItem';
import { ChampionShowItemComp } from '#client/module/champion/items/ChampionShowItemComp';

@RefClass
export class ChampionDoubleShowItemComp extends ChampionDoubleItem {
  @child(ChampionShowItemComp) accessor floor1!: ChampionShowItemComp;
  @child(ChampionShowItemComp) accessor floor2!: ChampionShowItemComp;

  protected get copies(): readonly [ChampionShowItemComp, ChampionShowItemComp] {
    return [this.floor1, this.floor2];
  }
}
