/*
 * Offers three passive skills for each of five stages and gives the code for any of them. The
 * outer position is the stage, the inner one the choice, and `transformBuffCode` turns both into a
 * code, so moving an entry changes which skill a code means. `skills.ts` adds them all at level 1,
 * which leaves the shares as written here.
 */
import { EAttrType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { allies, anyEnemy, backEnemy, enemies, opponent, self, weakestAlly } from '#content/tables/skills/aims';
import { chance, hide, less, more, rage, rebirth, shield, stun, thorns, ward } from '#content/tables/skills/buffs';
import {
  afterActive, afterNormal, atStart, everyRounds, kills, lifeBelow, odds, onHit, passive, whenFalling, whenHit,
} from '#content/tables/skills/conditions';
import { skillCode } from '#content/tables/skills/codes';
import { give, heal, hit, mend, perBattle } from '#content/tables/skills/effects';
import { throws } from '#content/tables/skills/looks';
import { WHOLE_BATTLE, type Skill } from '#content/tables/skills/sketch';

/**
 * Each stage is treated as an owner of skills: the five stages take 4501 to 4505. No other owner
 * passed to `skillCode` may have these numbers, or their codes would clash.
 */
const OWNER = 4500;

/** Stages count from 1 on. */
export function transformBuffCode(stage: number, choice: number): number {
  // Passive skills of a kit begin at position 2, and the choices are numbered in the same way.
  // Stage 3 with choice 1 is owner 4503, position 3, level 1.
  return skillCode(OWNER + stage, 2 + choice, 1);
}

/**
 * These have to be there before the list, which reads them while the module loads.
 */
const { Atk, BeCrue, Speed } = EAttrType_Battle_Enum;

/**
 * What a hero chooses from after each stage: one that strikes, one that lasts, one that helps or bothers others. None is
 * the best for everybody.
 */
export const TRANSFORM_BUFFS: readonly (readonly [Skill, Skill, Skill])[] = [
  [
    passive('灵光灯泡', 'idea_yellow', everyRounds(2), give(self, rage(22))),
    passive('防晕头盔', 'brodie-helmet_green', atStart, give(self, ward(2))),
    passive('吵闹天线', 'radar-dish_purple', everyRounds(3), give(anyEnemy(2), less(Atk, 12, 2))),
  ],
  [
    passive('仙人掌背心', 'cactus_green', atStart, give(self, thorns(12, WHOLE_BATTLE))),
    perBattle(1, passive('应急暖炉', 'heat-haze_red', [whenHit, lifeBelow(40)], mend(self, 22))),
    passive('保温汤壶', 'teapot-leaves_orange', everyRounds(3), heal(weakestAlly(2), 30)),
  ],
  [
    passive('第三只手', 'hand_orange', [afterNormal, odds(70)], hit(anyEnemy(1), 50)),
    passive('火箭靴', 'rocket-thruster_red', atStart, give(self, more(Speed, 15), hide(1))),
    passive('橡皮胳膊', 'lasso_brown', afterActive, throws('knot', 'daze'), hit(backEnemy(1), 40, chance(25, stun(1)))),
  ],
  [
    passive('静电尾巴', 'lightning-trio_yellow', [onHit, odds(14)], give(opponent, stun(1))),
    passive('锅盖尾巴', 'round-shield_blue', everyRounds(3), give(self, shield(80, 2))),
    passive('螺旋桨尾巴', 'spinning-blades_purple', atStart, give(enemies, less(BeCrue, 25, 4), less(Speed, 6, 4))),
  ],
  [
    passive('恐龙基因', 'dinosaur-rex_red', [onHit, kills], give(self, more(Atk, 30, WHOLE_BATTLE, 3), rage(40))),
    passive('壁虎基因', 'gecko_green', atStart, give(self, rebirth(14))),
    passive('蒲公英基因', 'dandelion-flower_yellow', whenFalling, mend(allies, 15), give(allies, more(Atk, 8, 3))),
  ],
];
