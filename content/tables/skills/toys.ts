/*
 * Holds one passive skill sketch for each toy, under the name of the toy's picture. `skills.ts`
 * goes through the roster of toys and fetches the sketch by that picture, while the code comes
 * from the toy's family; entries can thus be moved freely, but a key has to match its picture
 * exactly. Each sketch is added once for every level. Only shares grow on the way: chances, rounds
 * and the limits set by `perBattle` are the same at all levels, so a toy that relies on them gains
 * less from its levels.
 */
import { EAttrType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { anyEnemy, backEnemy, enemies, opponent, self, strongestEnemy, weakestAlly } from '#content/tables/skills/aims';
import {
  burn, chance, charm, cleanse, dodgeNormals, frostArmor, less, more, rage, silence, slay, steal, stun, thorns, toughSkin, wall,
} from '#content/tables/skills/buffs';
import {
  afterActive, afterNormal, atStart, everyRounds, heavyBlow, kills, lifeBelow, odds, onHit, passive, targetBelow, whenHit,
} from '#content/tables/skills/conditions';
import { give, heal, hit, perBattle } from '#content/tables/skills/effects';
import { brings, casts, rains, throws } from '#content/tables/skills/looks';
import { WHOLE_BATTLE, type Skill } from '#content/tables/skills/sketch';

/**
 * `Hit` is the attribute, `hit` with a small letter is the effect that strikes. Both occur in the
 * entry of `bow-and-arrow`, where the blow also lowers the `Hit` of its target, so mind the first
 * letter when copying an entry. The names are needed while the table is being built, hence they
 * come before it.
 */
const { Atk, CritHurt, Hit, Speed } = EAttrType_Battle_Enum;

/** What a hero can do with a toy, by the toy's picture. */
export const TOY_SKILLS: Readonly<Record<string, Skill>> = {
  'yo-yo': passive('弹回去', 'boomerang_blue', [whenHit, odds(35)], throws('yo-yo'), hit(opponent, 45)),
  balloon: passive('脚不沾地', 'balloons_red', atStart, give(self, dodgeNormals(1))),
  kite: passive('挂你头上', 'kite_green', everyRounds(3), throws('kite'), hit(backEnemy(1), 60, less(Speed, 10, 2))),
  'soccer-ball': passive('不是故意的', 'soccer-ball_green', [afterNormal, odds(35)], throws('soccer-ball'), hit(anyEnemy(1), 45, chance(20, stun(1)))),
  drum: passive('都起床', 'drum_orange', everyRounds(3), give(self, cleanse(1), rage(15))),
  abacus: passive('一笔一笔记着', 'abacus_brown', whenHit, give(self, more(Atk, 2, WHOLE_BATTLE, 6))),

  'teddy-bear': perBattle(1, passive('抱紧一点', 'paw-heart_orange', [whenHit, lifeBelow(50)], brings('teddy-bear'), heal(self, 150))),
  'roller-skate': passive('单脚起步', 'roller-skate_red', atStart, give(self, more(Speed, 14, 3))),
  'pool-8-ball': passive('再问一次', 'eight-ball_dark', [afterActive, odds(50)], throws('pool-8-ball'), hit(anyEnemy(1), 90)),
  'wind-chime': passive('听着就困', 'ringing-bell_blue', everyRounds(4), casts('sound'), give(strongestEnemy(1), silence(1))),
  'flying-disc': passive('接住！', 'frisbee_blue', [afterNormal, odds(40)], throws('flying-disc'), hit(anyEnemy(2), 40)),
  'fishing-pole': passive('又是靴子', 'fishing-pole_green', [onHit, odds(30)], hit(opponent, 20, steal(1))),
  mirror: passive('你才是', 'mirror-mirror_purple', atStart, give(self, thorns(15, 4))),

  'carousel-horse': passive('半夜跑一圈', 'carousel_purple', everyRounds(3), throws('carousel-horse'), hit(anyEnemy(3), 50)),
  'racing-car': passive('发条上满', 'race-car_red', atStart, give(self, more(Speed, 15, 3), more(CritHurt, 20, 3))),
  'crystal-ball': perBattle(2, passive('刚才看见了', 'crystal-ball_purple', [whenHit, heavyBlow(20)], give(self, wall(8, 2)))),
  'magic-wand': passive('变只兔子', 'magic-hat_dark', everyRounds(2), throws('rabbit'), give(anyEnemy(1), chance(40, charm(1)))),
  'military-helmet': passive('锅盖扣好', 'barbute_green', atStart, give(self, toughSkin(20, 3))),
  'bow-and-arrow': passive('粘住了', 'high-shot_orange', [afterNormal, odds(50)], throws('bow-and-arrow'), hit(backEnemy(1), 65, less(Hit, 12, 2))),
  trumpet: passive('全场安静', 'trumpet_yellow', everyRounds(4), casts('sound'), give(enemies, chance(25, stun(1)))),

  rocket: passive('三二一', 'rocket_red', everyRounds(3), rains('rocket'), hit(enemies, 45, burn(8, 2))),
  trophy: passive('再发一个奖', 'trophy_yellow', [onHit, kills], brings('trophy'), heal(self, 80, more(Atk, 10, WHOLE_BATTLE, 3))),
  snowman: passive('借你围巾', 'snowman_blue', everyRounds(3), brings('scarf'), give(weakestAlly(1), wall(14, 2), frostArmor(10, 2))),
  violin: passive('最后一个音', 'violin_red', [onHit, targetBelow(25)], casts('sound'), hit(opponent, 70, slay(12))),
};
