import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { FighterDeeds_HangUpSystem_C2S, FighterOrder_HangUpSystem_C2S } from '#client/proxy/proto/HangUpSystemProto';
import type { BattleOrder } from '#client/rules/battle/BattleAIWorldData';
import { AI_TORCH_ENTITY_ID } from '#client/rules/battle/BattleClientDef';
import type { BattleVo } from '#client/rules/battle/BattleVo';

const BLOW = 0;
const TURRET_SKILL = 1;
const HERE = { x: 0, y: 0, z: 0 };

/** What the player did in a battle that was fought to its end, so that others can repeat it. */
export function writeDeeds({ aiEntitys, orders }: BattleVo): FighterDeeds_HangUpSystem_C2S {
  const attacker = aiEntitys[0];
  return new FighterDeeds_HangUpSystem_C2S({
    attack: attacker?.attr[Attr.Atk] ?? 0,
    turret: attacker?.code ?? 0,
    orders: orders.map(({ step, taps = [], attribute }) => new FighterOrder_HangUpSystem_C2S({
      step,
      strikes: taps.map(({ pos }) => (pos ? BLOW : TURRET_SKILL)),
      ...(attribute && { attack: attribute[2] }),
    })),
  });
}

/** As `fight` takes them. Where somebody has struck doesn't matter to the outcome. */
export function readOrders(deeds?: FighterDeeds_HangUpSystem_C2S): BattleOrder[] {
  return [...(deeds?.orders ?? [])].map(({ step, strikes, attack }) => ({
    step,
    ...(strikes?.length && { taps: [...strikes].map((kind) => (kind === BLOW ? { pos: HERE } : {})) }),
    ...(attack && { attribute: [AI_TORCH_ENTITY_ID, Attr.Atk, attack] as const }),
  }));
}
