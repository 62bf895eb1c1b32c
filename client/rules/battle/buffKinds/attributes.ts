/*
 * Builds a table of buff kinds in pairs, keyed 1000 + attribute for a raise and 2000 + attribute
 * for a cut, whose hooks add a bonus to the bearer and take it back.
 */
import { EAttrType_Battle_Enum, EBuffType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { BuffKind, BuffKinds } from '#client/rules/battle/BuffKind';

const INCREASE = 1000;
const DECREASE = 2000;
const { Life, Anger, BeSkillHurt } = EAttrType_Battle_Enum;

/** An increase and a decrease for each attribute that has buffs of its own. */
export const attributeBuffs: BuffKinds = Object.fromEntries(
  Object.values(EAttrType_Battle_Enum)
    .filter((type): type is EAttrType_Battle_Enum => INCREASE + Number(type) in EBuffType_Battle_Enum)
    .filter((type) => type !== Life && type !== Anger)
    .flatMap((type) => [
      [INCREASE + type, attributeBuff(type, 1)],
      [DECREASE + type, attributeBuff(type, -1)],
    ]),
);

/**
 * A cut is harmful and a raise is not, except for `BeSkillHurt`, where it is the other way round.
 */
function attributeBuff(type: EAttrType_Battle_Enum, sign: 1 | -1): BuffKind {
  return {
    harmful: sign < 0 !== (type === BeSkillHurt),
    begin: ({ bearer, row }) => bearer.attributes.addBonus(type, row.value * sign),
    // `begin` adds one layer at a time but `end` comes once, so it removes all layers: 3 of 0.1
    // lose 0.3.
    end: ({ bearer, row, overlay }) => bearer.attributes.addBonus(type, -row.value * sign * overlay),
  };
}
