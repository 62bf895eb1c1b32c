import type { BattleBaseModel } from '#client/module/battle/scene/BattleBaseModel';
import { BattleEntityType } from '#client/rules/battle/BattleClientDef';
import { tween } from '#engine/tween';

/** Each begins a little after his neighbour. */
const NEXT = 0.04;
const MIX = 0.06;

/** Whoever still stands on the winners' side is glad of it. */
export function cheerAll(models: readonly BattleBaseModel[], camp: number): void {
  const winners = models.filter((model) => {
    const data = model.getData();
    return data && data.camp === camp && !data.isDead && data.visible && data.entityType !== BattleEntityType.TORCH;
  });
  winners.forEach((model, index) => {
    tween(model.node).delay(index * NEXT).call(() => model.playAction('cheer', 1, true, MIX)).start();
  });
}
