/*
 * Finds the loader for the entity's type and code and gives it the middle and size of the node;
 * where there is no loader, nothing is shown.
 */
import type { Entity } from '#client/config/RewardList';
import { EntityActionType } from '#client/core/entity/EntityActionType';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import type { Node } from '#engine/Node';

/** What a reward is, told beside whoever shows it. */
export function showRewardDetails(node: Node, { type, code }: Entity): void {
  const { x, y } = node.middle;
  EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.showDetails(EntityActionType.Detial, { x, y, width: node.width, height: node.height });
}
