import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { child } from '#client/extension/prefab/child';
import { HubName } from '#client/module/activity/hub/HubName';
import { Node } from '#engine/Node';

/** How far from the middle somebody looks smallest, and how far he rises until then. */
const [REACH, RISE] = [330, 66];
const [NEAR, FAR] = [1.24, 0.74];

/** An activity on the merry-go-round: whoever is in the middle is near. */
@RefClass
export class ActEntranceItem extends HubName {
  @child(Node) accessor gp_ride!: Node;

  img_rider(): ChildState {
    return { source: ResPathUtils.getShuzhiPath(this.data.look.img_item) };
  }

  img_good(): ChildState {
    return { source: ResPathUtils.getShuzhiPath(`item_${this.data.look.img_icon}`) };
  }

  protected override update(): void {
    const list = this.node.parent?.parent;
    if (!list) return;
    const far = Math.min(Math.abs(list.toLocal(this.node.middle).x) / REACH, 1);
    this.gp_ride.scale = NEAR + (FAR - NEAR) * far;
    this.gp_ride.y = RISE * far;
  }
}
