/*
 * Lets heroes run in from the sides before a battle, while everyone else stands at his place from
 * the start. The kind of entrance decides which sides run. One tween moves all the runners
 * together, and its end sets them idle before it calls `done`.
 */
import type { BattleBlackboard } from '#client/module/battle/scene/BattleBlackboard';
import { BattleCampPosType, BattleEnterSceneType, BattleEntityType } from '#client/rules/battle/BattleClientDef';
import type { BattleEntityData } from '#client/rules/battle/BattleEntityData';
import { easing } from '#engine/easing';
import { tween } from '#engine/tween';

const RUN = 'paobu';
const IDLE = 'daiji';
/** How far outside the screen they begin, and how long their way takes. */
const OUTSIDE = 480;
const RUN_SECONDS = 0.85;
const STAGGER = 0.05;

const { Left, Right } = BattleCampPosType;
const MOVERS: Record<BattleEnterSceneType, readonly BattleCampPosType[]> = {
  [BattleEnterSceneType.Normal]: [],
  [BattleEnterSceneType.LeftStand_RightMove]: [Right],
  [BattleEnterSceneType.LeftMove_RightMove]: [Left, Right],
};

/** Brings the fighters to their places and calls `done` once. What is given back breaks it off. */
export function enterStage(
  board: BattleBlackboard,
  entities: readonly BattleEntityData[],
  how: BattleEnterSceneType,
  done: () => void,
): () => void {
  const runs = entities.filter(({ entityType, campPosType, active, visible }) =>
    entityType === BattleEntityType.HERO && active && visible && MOVERS[how].includes(campPosType)
  );
  // The tween below moves only the runners, so the others need their place here.
  for (const entity of entities) if (!runs.includes(entity)) putHome(board, entity);
  for (const { entityId } of runs) board.playAction(entityId, RUN, 1, true, 0);
  // Ten runners take 0.85 + 10 * 0.05 = 1.35 seconds at time scale 1, and half of that at 2.
  // Without runners the tween still lasts 0.2, and `done` follows it.
  const whole = (runs.length ? RUN_SECONDS + STAGGER * runs.length : 0.2) / board.getTimeScale();
  const entrance = tween(board).drive(whole, (part) => {
    runs.forEach((entity, index) => {
      // A share of the whole time: the last of ten sets out at 0.45 / 1.35, a third of the way
      // through, and is home at five sixths.
      const lead = (STAGGER * index) / (RUN_SECONDS + STAGGER * runs.length);
      const way = easing.quadOut(Math.min(1, Math.max(0, (part - lead) / (1 - STAGGER * runs.length))));
      const outside = entity.campPosType === Left ? -OUTSIDE : OUTSIDE;
      board.setEntityPos(entity.entityId, entity.initPos.x + outside * (1 - way), entity.initPos.y);
    });
    if (part < 1) return;
    for (const { entityId } of runs) board.playAction(entityId, IDLE, 1, true, 0.1);
  }).call(done).start();
  return () => entrance.stop();
}

function putHome(board: BattleBlackboard, { entityId, initPos }: BattleEntityData): void {
  board.setEntityPos(entityId, initPos.x, initPos.y);
}
