/*
 * Defines the kits of thirteen heroes in one record keyed by hero id, each with two skills and
 * three passives. The skills state what a hero does on his turn, and the passives tie further
 * effects to moments such as the start, a round's end or a hit. Aims, buffs, conditions, effects
 * and looks come from their own modules and are only combined here, so changing a helper there
 * touches every kit that calls it. The record is filled once at load, after the attribute names
 * have been taken from their enum, and holds no battle state of its own.
 */
import { EAttrType_Battle_Enum, EBuffType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import {
  allies, anyEnemy, backAlly, backEnemy, enemies, frontEnemy, opponent, self, strongestAlly, strongestEnemy,
  weakestAlly, weakestEnemy,
} from '#content/tables/skills/aims';
import {
  calm, chain, chance, cleanse, doom, guard, hide, hunter, less, mark, more, opener, poison, rage, regrow, shackle,
  shield, shieldBreaker, shock, silence, steal, stun, taunt, toughSkin, ward,
} from '#content/tables/skills/buffs';
import {
  afterActive, afterNormal, atRoundEnd, atStart, beforeActing, everyRounds, fromRound, heavyBlow, heldEnemies, lifeAbove,
  lifeBelow, marked, odds, onHit, passive, standingAtMost, targetBelow, whenAllyFalls, whenHealed, whenHealing,
  whenHit, whenParrying,
} from '#content/tables/skills/conditions';
import { give, heal, hit, mend, perBattle, perRound, repeated, skill } from '#content/tables/skills/effects';
import {
  beams, bites, bonks, brings, butts, casts, charging, claws, diving, grows, leaping, punches, rains, shoots, slams,
  sneaking, stabs, stomps, sweeps, throws, upwards,
} from '#content/tables/skills/looks';
import { kit, WHOLE_BATTLE, type Kit } from '#content/tables/skills/sketch';

/**
 * Must run before the record below, whose kits read these constants as soon as the module loads.
 * Mind the capitals: Hit is an attribute, used in less(Hit, 10, 3), while hit is the effect
 * imported above. Arguments of more and less go by position. Some calls stop after the amount, as
 * more(Miss, 12) does; others add a third value, and a few a fourth, as in more(Atk, 6,
 * WHOLE_BATTLE, 5). Leaving out WHOLE_BATTLE there would slide the 5 into the third place and
 * still pass as a number.
 */
const {
  Atk, Defence, Speed, Crit, Miss, Hit, Precise, FreeHurt, FreeControl, Tenacity, SkillHurt, BeCrue,
} = EAttrType_Battle_Enum;

/**
 * The aim opponent appears only in passives triggered by onHit, whenHit or whenParrying, where a
 * blow supplies the other party; those tied to atStart or a round choose an aim such as
 * strongestEnemy(1). When conditions form an array, the moment comes first and the tests follow.
 * Looks nest: sneaking changes only go, so sneaking(bonks('old-key')) keeps weight 2, while
 * upwards(punches) still runs but gains up and goes from weight 1 to 2. In kit 20, mark(6, 2, 5)
 * in the volley and marked(Sign, 3) in the passive are best tuned together, as are the five
 * repeats at 62, nominally 310.
 */
export const orangeHeroes: Record<number, Kit> = {
  // 赤尾 opens whatever the enemy has locked away.
  1: kit(
    skill('撬锁', 'lockpicks_orange', stabs, hit(weakestEnemy(1), 100)),
    skill('开门见山', 'unlocking_orange', sneaking(bonks('old-key')), hit(weakestEnemy(1), 175, steal(1))),
    passive('锁不住', 'padlock-open_yellow', atStart, give(self, more(Miss, 12), shieldBreaker(40, WHOLE_BATTLE))),
    passive('顺走', 'robber-hand_purple', [onHit, odds(40)], give(opponent, calm(15)), give(self, rage(10))),
    perBattle(1, passive('溜了', 'fox-tail_orange', [whenHit, lifeBelow(40)], give(self, hide(2), more(Speed, 30, 2)))),
  ),
  // 竹圆 sits down, and the battle happens around him.
  2: kit(
    skill('竹竿', 'bamboo_green', bonks('tanabata-tree'), hit(frontEnemy(1), 100)),
    skill('坐稳', 'panda_green', stomps, hit(enemies, 40, taunt(1)), give(self, toughSkin(12, 1))),
    passive('再吃一根', 'sugar-cane_green', atRoundEnd, heal(self, 25)),
    passive('推不动', 'weight_grey', atStart, give(self, more(Tenacity, 30))),
    passive('滚回去', 'rolling-energy_orange', whenParrying, charging(butts), hit(opponent, 70, chance(25, stun(1)))),
  ),
  // 山君 scares them first and outlasts them later.
  4: kit(
    skill('虎爪', 'tiger-head_orange', claws, hit(frontEnemy(1), 100)),
    skill('下山', 'triple-claws_red', leaping(claws), hit(frontEnemy(1), 260, less(BeCrue, 50, 2))),
    passive('虎威', 'sonic-shout_orange', atStart, give(enemies, less(Atk, 12, 2))),
    passive('守山人', 'mountaintop_green', [whenHit, odds(35)], claws, hit(opponent, 80)),
    passive('越战越勇', 'muscle-up_red', everyRounds(1), give(self, more(Atk, 6, WHOLE_BATTLE, 5))),
  ),
  // 月团 brings everybody what he needs, on time.
  5: kit(
    skill('兔子跳', 'rabbit_yellow', leaping(slams), hit(anyEnemy(1), 100)),
    skill('月亮糕', 'moon_yellow', brings('moon-cake'), heal(weakestAlly(3), 195, regrow(40, 2))),
    passive('准时送达', 'wingfoot_yellow', atStart, give(allies, more(Speed, 12, 3))),
    passive('加一份糖', 'cupcake_red', everyRounds(2), give(strongestAlly(1), rage(30), more(Atk, 15, 2))),
    passive('灯笼引路', 'paper-lantern_red', [whenHealing, odds(60)], give(weakestAlly(1), shield(80, 2))),
  ),
  // 苍啸 fights best when nobody is left beside him.
  15: kit(
    skill('狼牙', 'wolf-head_grey', bites, hit(backEnemy(1), 100)),
    skill('回旋镖', 'boomerang_orange', throws('boomerang'), hit(backEnemy(2), 130, poison(6, 2))),
    passive('独狼', 'wolf-howl_dark', [beforeActing, standingAtMost(2)], give(self, more(Atk, 40, 1))),
    passive('追猎', 'hunter-eyes_red', atStart, give(self, hunter(40, WHOLE_BATTLE))),
    passive('飞回来的饭盒', 'return-arrow_orange', afterNormal, throws('bento-box'), hit(anyEnemy(1), 55)),
  ),
  // 知更 closes the library, and gives the loudest reader a bad dream.
  16: kit(
    skill('飞书', 'book-aura_purple', throws('closed-book'), hit(anyEnemy(1), 100)),
    skill('闭馆时间', 'book-storm_purple', rains('books'), hit(backEnemy(3), 110, chance(30, silence(1)))),
    passive('考试梦', 'dream-catcher_dark', everyRounds(3), give(strongestEnemy(1), doom(160, 2))),
    passive('守夜', 'owl_dark', [afterActive, heldEnemies(1)], give(self, more(SkillHurt, 40, 2))),
    perRound(2, passive('折角罚款', 'bookmark_red', [onHit, marked(EBuffType_Battle_Enum.Silence)], give(opponent, calm(20)))),
  ),
  // 铁臂 has two arms.
  17: kit(
    skill('直拳', 'punch_orange', punches, hit(frontEnemy(1), 100)),
    skill('上勾拳', 'high-punch_red', upwards(punches), hit(frontEnemy(1), 215, chance(50, stun(1)))),
    passive('左右开弓', 'boxing-glove_red', [afterNormal, odds(60)], punches, hit(frontEnemy(1), 75)),
    passive('害羞', 'gorilla_grey', atStart, give(self, more(FreeControl, 25))),
    passive('护具', 'gloves_blue', [whenHit, heavyBlow(15)], give(self, shield(90, 2))),
  ),
  // 云踏 leaves flowers where the team stands.
  18: kit(
    skill('鹿角', 'deer_orange', butts, hit(frontEnemy(1), 100)),
    skill('遍地开花', 'flowers_green', grows('tulip'), heal(allies, 95, more(Defence, 30, 2))),
    passive('步步生花', 'lotus-flower_red', atRoundEnd, grows('hibiscus'), heal(weakestAlly(1), 70)),
    passive('铃声', 'ringing-bell_yellow', everyRounds(2), give(allies, cleanse(1))),
    passive('花不会白开', 'vine-flower_green', whenAllyFalls, heal(allies, 60)),
  ),
  // 独角爵 is polite to a fault, and stands before the weak.
  19: kit(
    skill('请让一让', 'rhinoceros-horn_grey', butts, hit(frontEnemy(1), 100)),
    skill('失礼了', 'bull-horns_orange', charging(butts), hit(frontEnemy(2), 135, shackle(1))),
    passive('骑士精神', 'guards_yellow', atStart, give(backAlly(2), guard(30, 4))),
    passive('先行一礼', 'medallist_yellow', atStart, charging(butts), hit(strongestEnemy(1), 100, chance(60, stun(1)))),
    passive('又一枚勋章', 'medal_yellow', whenParrying, give(self, more(Defence, 10, WHOLE_BATTLE, 4))),
  ),
  // 千瞳 marks everybody he looks at, and then he looks again.
  20: kit(
    skill('一瞥', 'eye-target_green', beams('light'), hit(anyEnemy(1), 100)),
    repeated(5, skill('百眼齐射', 'six-eyes_green', beams('light'), hit(anyEnemy(1), 62, mark(6, 2, 5)))),
    perRound(2, passive(
      '凝视', 'all-seeing-eye_purple', [onHit, marked(EBuffType_Battle_Enum.Sign, 3)], beams('shadow'),
      hit(opponent, 60),
    )),
    passive('开屏', 'sun-radiations_yellow', atStart, give(enemies, less(Hit, 10, 3))),
    passive('自恋', 'mirror-mirror_purple', [beforeActing, lifeAbove(70)], give(self, more(Crit, 25, 1))),
  ),
  // 抱抱 lets nobody drift away.
  21: kit(
    skill('贝壳', 'triple-shells_blue', throws('spiral-shell'), hit(frontEnemy(1), 100)),
    skill('牵手治疗', 'shaking-hands_red', casts('love'), heal(weakestAlly(1), 400, cleanse(2))),
    passive('别漂走', 'linked-rings_blue', atStart, give(strongestAlly(1), guard(35, WHOLE_BATTLE))),
    passive('也抱抱你', 'glowing-hands_yellow', whenHealed, casts('love'), heal(weakestAlly(1), 60)),
    passive('午睡', 'night-sleep_blue', everyRounds(3), mend(allies, 25)),
  ),
  // 穹顶 opens from three miles away and finishes what is left.
  22: kit(
    skill('鹰羽', 'feather_orange', throws('feather'), hit(backEnemy(1), 100)),
    skill('俯冲', 'eagle-head_orange', diving(claws), hit(strongestEnemy(1), 235, less(FreeHurt, 20, 2))),
    passive('三里之外', 'telescope_blue', atStart, give(self, opener(45, WHOLE_BATTLE), more(Precise, 20))),
    passive('护目镜找到了', 'steampunk-goggles_orange', fromRound(4), give(self, more(Atk, 10, WHOLE_BATTLE, 5))),
    passive('补一箭', 'target-shot_red', [onHit, targetBelow(25)], throws('feather'), hit(opponent, 70)),
  ),
  // 幽漪 stings whoever touches her, and ties the rest together.
  23: kit(
    skill('蜇', 'jellyfish_blue', shoots('spark'), hit(anyEnemy(1), 100)),
    skill('暗流', 'big-wave_blue', sweeps('water'), hit(enemies, 75, poison(4, 2))),
    passive('触手', 'tentacles-barrier_purple', [whenHit, odds(50)], give(opponent, shock(25, 2))),
    passive('没有心', 'broken-heart-zone_blue', atStart, give(self, ward(3))),
    passive('缠绕', 'interlaced-tentacles_purple', everyRounds(3), give(anyEnemy(3), chain(25, 2), less(BeCrue, 30, 2))),
  ),
};
