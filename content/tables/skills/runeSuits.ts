import { EAttrType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { self } from '#content/tables/skills/aims';
import { more, regrow, toughSkin } from '#content/tables/skills/buffs';
import { atStart, everyRounds, passive } from '#content/tables/skills/conditions';
import { give } from '#content/tables/skills/effects';
import type { Skill } from '#content/tables/skills/sketch';

const { Atk, Speed } = EAttrType_Battle_Enum;

type RuneSuit = { suit: [type: number, count: number][]; skillAt(level: number): Skill };

/** Which runes belong together, and what they give; 1 is red, 2 green, 3 blue. */
export const RUNE_SUITS: RuneSuit[] = [
  { suit: [[1, 9]], skillAt: (level) => passive('燎原灯阵', 'flame_red', atStart, give(self, more(Atk, 4 * level))) },
  { suit: [[2, 9]], skillAt: (level) => passive('长明灯阵', 'hearts_green', everyRounds(3), give(self, regrow(6 * level, 2))) },
  // No blow takes a larger part of his life: the finer the runes, the smaller it is.
  { suit: [[3, 9]], skillAt: (level) => passive('不灭灯阵', 'shield_blue', atStart, give(self, toughSkin(24 - 3 * level, 4))) },
  { suit: [[1, 3], [2, 3], [3, 3]], skillAt: (level) => passive('满天灯火', 'star-swirl_purple', atStart, give(self, more(Speed, 3 * level))) },
];
