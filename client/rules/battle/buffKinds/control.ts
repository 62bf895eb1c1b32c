import { EBuffType_Battle_Enum as Kind } from '#client/proxy/proto/BattleProto';
import { BattleAIEntityStatusFlag, PETRIFIED } from '#client/rules/battle/BattleClientDef';
import type { BuffKinds } from '#client/rules/battle/BuffKind';

const { DIZZINESS, SILENCE, FROZEN, IMPRISONED } = BattleAIEntityStatusFlag;

/** Buffs that keep a fighter from doing what it wants. */
export const controlBuffs: BuffKinds = {
  [Kind.Benumb]: { harmful: true, status: DIZZINESS },
  [Kind.Silence]: { harmful: true, status: SILENCE },
  [Kind.GoldLock]: { harmful: true, status: IMPRISONED },
  [Kind.Frozen]: { harmful: true, status: FROZEN, defending: (buff, blow) => (blow.amount *= 1 + buff.share) },
  [Kind.Petrified]: { harmful: true, status: PETRIFIED, defending: (buff, blow) => (blow.amount *= 1 - buff.share) },
  [Kind.Taunt]: { harmful: true, taunts: true },
  /** Its skills know friend from foe; its normal attack doesn't. */
  [Kind.Charm]: { harmful: true, status: SILENCE, charms: true },
};
