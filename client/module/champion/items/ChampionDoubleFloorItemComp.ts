import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/prefab/child';
import { ChampionDoubleItem } from '#client/module/champion/items/ChampionDoubleItem';
import { ChampionFloorItemComp } from '#client/module/champion/items/ChampionFloorItemComp';

@RefClass
export class ChampionDoubleFloorItemComp extends ChampionDoubleItem {
  @child(ChampionFloorItemComp) accessor floor1!: ChampionFloorItemComp;
  @child(ChampionFloorItemComp) accessor floor2!: ChampionFloorItemComp;

  protected get copies(): readonly [ChampionFloorItemComp, ChampionFloorItemComp] {
    return [this.floor1, this.floor2];
  }
}
