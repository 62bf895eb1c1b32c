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

const OWNER = 4500;

/** Stages count from 1 on. */
export function transformBuffCode(stage: number, choice: number): number {
  return skillCode(OWNER + stage, 2 + choice, 1);
}

const { Atk, BeCrue, Speed } = EAttrType_Battle_Enum;

/**
 * What a hero chooses from after each stage: one that strikes, one that lasts, one that helps or bothers others. None is
 * the best for everybody.
 */
export const TRANSFORM_BUFFS: readonly (readonly [Skill, Skill, Skill])[] = [
  [
    passive('灵光灯泡', 'idea_yellow', everyRounds(2), give(self, rage(45))),
    passive('防晕头盔', 'brodie-helmet_green', atStart, give(self, ward(3))),
    passive('吵闹天线', 'radar-dish_purple', everyRounds(3), give(anyEnemy(2), less(Atk, 20, 2))),
  ],
  [
    passive('仙人掌背心', 'cactus_green', atStart, give(self, thorns(25, WHOLE_BATTLE))),
    perBattle(1, passive('应急暖炉', 'heat-haze_red', [whenHit, lifeBelow(40)], mend(self, 45))),
    passive('保温汤壶', 'teapot-leaves_orange', everyRounds(3), heal(weakestAlly(2), 60)),
  ],
  [
    passive('第三只手', 'hand_orange', [afterNormal, odds(70)], hit(anyEnemy(1), 110)),
    passive('火箭靴', 'rocket-thruster_red', atStart, give(self, more(Speed, 30), hide(2))),
    passive('橡皮胳膊', 'lasso_brown', afterActive, throws('knot', 'daze'), hit(backEnemy(1), 60, chance(50, stun(1)))),
  ],
  [
    passive('静电尾巴', 'lightning-trio_yellow', [onHit, odds(30)], give(opponent, stun(1))),
    passive('锅盖尾巴', 'round-shield_blue', everyRounds(3), give(self, shield(160, 2))),
    passive('螺旋桨尾巴', 'spinning-blades_purple', atStart, give(enemies, less(BeCrue, 35, 4), less(Speed, 8, 4))),
  ],
  [
    passive('恐龙基因', 'dinosaur-rex_red', [onHit, kills], give(self, more(Atk, 45, WHOLE_BATTLE, 3), rage(60))),
    passive('壁虎基因', 'gecko_green', atStart, give(self, rebirth(35))),
    passive('蒲公英基因', 'dandelion-flower_yellow', whenFalling, mend(allies, 35), give(allies, more(Atk, 15, 3))),
  ],
];
