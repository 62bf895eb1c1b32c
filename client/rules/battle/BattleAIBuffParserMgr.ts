import { EBuffType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { BuffKind, BuffKinds } from '#client/rules/battle/BuffKind';
import { attributeBuffs } from '#client/rules/battle/buffKinds/attributes';
import { bladeBuffs } from '#client/rules/battle/buffKinds/blades';
import { controlBuffs } from '#client/rules/battle/buffKinds/control';
import { guardBuffs } from '#client/rules/battle/buffKinds/guards';
import { instantBuffs } from '#client/rules/battle/buffKinds/instant';
import { woundBuffs } from '#client/rules/battle/buffKinds/wounds';

const KINDS: BuffKinds = { ...attributeBuffs, ...bladeBuffs, ...controlBuffs, ...guardBuffs, ...instantBuffs, ...woundBuffs };

export class BattleAIBuffParserMgr {
  /** Throws when no such kind of buff exists. */
  static get(type: EBuffType_Battle_Enum): BuffKind {
    const kind = KINDS[type];
    if (!kind) throw new Error(`buff kind ${EBuffType_Battle_Enum[type] ?? ''} (${type}) has no behaviour`);
    return kind;
  }
}
