import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import type { FloorData } from '#client/module/champion/items/ChampionFloorItemComp';
import { Node } from '#engine/Node';

/** What of a storey lies before the climber: his ladder. */
@RefClass
export class ChampionShowItemComp extends BaseComponent<FloorData> {
  @child(Node) accessor topFloor!: Node;
  @child(Node) accessor normalFloor!: Node;
  @child(Node) accessor bottomFloor!: Node;

  override setData(data: FloorData | null): void {
    if (!data) return;
    super.setData(data);
    this.topFloor.active = data.isTop === true;
    this.bottomFloor.active = !data.isTop && data.isBottom === true;
    this.normalFloor.active = !data.isTop && !data.isBottom;
  }
}
