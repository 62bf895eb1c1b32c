/*
 * Builds the battle kits of twenty-one heroes as plain data, split over three records keyed by
 * hero id. A kit grows from the inside out: an aim and some buffs go into an effect such as hit,
 * heal or give; the effects go into skill or passive together with a name, an icon and mostly a
 * look; and kit takes the finished pieces. All of this runs once, while the module loads, and
 * nothing here changes the records later. The kits share a shape: first a skill that hits one
 * target for 100, then a second skill, then one or two passives.
 */
import { EAttrType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import {
  allies, anyEnemy, backAlly, backEnemy, enemies, frontEnemy, opponent, self, strongestAlly, weakestAlly,
  weakestEnemy,
} from '#content/tables/skills/aims';
import {
  calm, chance, charm, dodgeNormals, doom, guard, hide, invincible, less, more, poison, rage, regrow, shackle, shield,
  shieldBreaker, shock, silence, steal, stun, taunt, thorns, undying, wall, ward,
} from '#content/tables/skills/buffs';
import {
  afterActive, afterNormal, atRoundEnd, atStart, beforeActing, enemiesAtLeast, everyRounds, kills, lifeBelow, odds,
  onHit, passive, targetBelow, whenAllyFalls, whenHit,
} from '#content/tables/skills/conditions';
import { callImage, give, heal, hit, mend, perBattle, repeated, skill, tear } from '#content/tables/skills/effects';
import {
  bites, bonks, brings, butts, casts, charging, claws, lashes, leaping, pecks, pours, rains, shoots, sweeps, throws,
  touches,
} from '#content/tables/skills/looks';
import { kit, WHOLE_BATTLE, type Kit } from '#content/tables/skills/sketch';

/**
 * Gives the attributes short local names, so that a buff can be written as more(Atk, 25, 2). The
 * line has to stay above the records: their kits are built as the module loads, and reading one of
 * these constants before this point would throw a ReferenceError. It also needs the enum to be a
 * real object at run time, since a const enum can't be destructured. SkillHurt and BeSkillHurt are
 * separate attributes, and kit 39 uses both, so swapping them would still compile.
 */
const { Atk, Defence, Speed, Miss, Parry, Tenacity, FreeControl, SkillHurt, BeSkillHurt } = EAttrType_Battle_Enum;

/**
 * Each kit here has two skills and two passives. A buff written inside hit or heal goes with that
 * effect's aim, while give names its own: kit 40 heals weakestAlly(1) for 250, then gives rage and
 * Atk to strongestAlly(1). The wrappers repeated and perBattle go around a whole skill or passive;
 * in kit 43, three repeats at 95 come to a nominal 285. Kit 45 writes its own key again in
 * callImage(45), and that literal won't follow if the entry is renumbered.
 */
export const blueHeroes: Record<number, Kit> = {
  37: kit(
    skill('香蕉', 'banana_yellow', throws('banana'), hit(anyEnemy(1), 100)),
    skill('香蕉皮', 'banana-peel_yellow', throws('banana'), hit(anyEnemy(3), 105, less(Speed, 25, 2))),
    passive('返场', 'banjo_orange', [afterActive, odds(50)], give(self, rage(50))),
    passive('打赏', 'coins_yellow', [onHit, kills], heal(allies, 40)),
  ),
  38: kit(
    skill('牛角', 'cow_grey', butts, hit(frontEnemy(1), 100)),
    skill('全糖去冰', 'milk-carton_blue', throws('bubble-tea', 'water'), hit(frontEnemy(2), 70, taunt(1)), heal(self, 150)),
    passive('谁说少奶？', 'enrage_red', [whenHit, odds(30)], give(self, more(Parry, 15, 2))),
    passive('加料', 'jelly-beans_red', atStart, give(backAlly(2), regrow(30, 4))),
  ),
  39: kit(
    skill('水泡', 'bubbles_blue', shoots('water'), hit(anyEnemy(1), 100)),
    skill('求雨', 'raining_blue', pours('water'), hit(enemies, 75, more(BeSkillHurt, 20, 2))),
    passive('荷叶伞', 'lotus_green', atStart, give(backAlly(2), shield(90, 3))),
    passive('人多才唱', 'frog_green', [beforeActing, enemiesAtLeast(4)], give(self, more(SkillHurt, 25, 1))),
  ),
  40: kit(
    skill('汪！', 'sniffing-dog_orange', touches('sound'), hit(frontEnemy(1), 100)),
    skill(
      '一起上', 'jumping-dog_orange', brings('bone'),
      heal(weakestAlly(1), 250), give(strongestAlly(1), rage(50), more(Atk, 40, 2)),
    ),
    passive('不问为什么', 'dog-house_red', atStart, give(strongestAlly(1), guard(30, WHOLE_BATTLE))),
    passive('守家', 'dog-bowl_blue', whenAllyFalls, give(self, invincible(1))),
  ),
  41: kit(
    skill('猫爪', 'claws_orange', claws, hit(weakestEnemy(1), 100)),
    skill('推下桌子', 'coffee-cup_orange', rains('hot-beverage'), hit(weakestEnemy(1), 200, calm(30))),
    passive('有罪的杯子', 'broken-pottery_red', atStart, give(self, shieldBreaker(60, WHOLE_BATTLE))),
    passive('九条命', 'hollow-cat_purple', atStart, give(self, undying(WHOLE_BATTLE))),
  ),
  42: kit(
    skill('拱', 'boar-tusks_grey', butts, hit(frontEnemy(1), 100)),
    skill('笔直向前', 'boar_orange', charging(butts), hit(frontEnemy(1), 300), give(self, less(Defence, 20, 1))),
    passive('不会拐弯', 'road_grey', atStart, give(self, more(FreeControl, 40, 3))),
    passive('撞飞', 'shield-bash_red', [onHit, odds(25)], give(opponent, stun(1))),
  ),
  43: kit(
    skill('坚果', 'acorn_orange', throws('chestnut'), hit(anyEnemy(1), 100)),
    repeated(3, skill('坚果雨', 'chestnut-leaf_orange', rains('chestnut'), hit(anyEnemy(1), 95))),
    passive('囤货', 'knapsack_green', afterNormal, give(self, more(Atk, 8, WHOLE_BATTLE, 5))),
    passive('原来埋在这', 'squirrel_orange', [atRoundEnd, lifeBelow(50)], heal(self, 80)),
  ),
  44: kit(
    skill('缝衣针', 'sewing-needle_grey', throws('safety-pin'), hit(anyEnemy(1), 100)),
    skill('别动，量尺寸', 'triple-needle_purple', rains('safety-pin'), hit(backEnemy(2), 125, shackle(1))),
    passive('满身是针', 'porcupine_orange', atStart, give(self, thorns(30, WHOLE_BATTLE))),
    passive('缝补', 'sewing-string_red', [whenHit, lifeBelow(50)], give(self, regrow(50, 2))),
  ),
  45: kit(
    skill('借来的咒语', 'parrot-head_green', shoots('light'), hit(anyEnemy(1), 100)),
    skill('我也会', 'echo-ripples_purple', shoots('sound'), hit(anyEnemy(2), 118, steal(1))),
    perBattle(1, passive('双声道', 'speaker_blue', everyRounds(2), callImage(45))),
    passive('口音', 'talk_orange', [onHit, odds(30)], give(opponent, silence(1))),
  ),
  46: kit(
    skill('甩尾', 'dolphin_blue', lashes, hit(anyEnemy(1), 100)),
    skill('救生圈', 'life-buoy_red', brings('ring-buoy'), heal(weakestAlly(2), 205, undying(2))),
    passive('笑声', 'sound-waves_yellow', everyRounds(2), give(allies, more(Tenacity, 20, 2))),
    passive('捞起来', 'wave-surfer_blue', whenAllyFalls, mend(weakestAlly(2), 40)),
  ),
};

/**
 * These kits carry a single passive. Looks can be wrapped to change the way in: leaping(bites)
 * spreads the bites look into a new object, giving go 'leap', strike 'bite' and weight 2, while
 * bites itself keeps go 'run' and weight 1 for the next kit that uses it. The second argument of
 * throws replaces the default strike 'splat', so throws('bomb', 'fire') flies as a bomb and lands
 * as fire. Kit 50 names frontEnemy(1) twice because hit and tear each take their own aim.
 */
export const greenHeroes: Record<number, Kit> = {
  47: kit(
    skill('锅铲', 'pig_red', bonks('cooking'), hit(frontEnemy(1), 100)),
    skill('护锅', 'camp-cooking-pot_orange', bonks('pot-of-food'), hit(frontEnemy(2), 60, taunt(1)), give(self, shield(75, 2))),
    passive('红烧肉', 'meat_red', [whenHit, lifeBelow(60)], heal(self, 55)),
  ),
  48: kit(
    skill('咬一口', 'mouse_grey', bites, hit(weakestEnemy(1), 100)),
    skill('为了奶酪', 'cheese-wedge_yellow', leaping(bites), hit(weakestEnemy(1), 135), give(self, more(Miss, 12, 1))),
    passive('从门缝溜走', 'seated-mouse_dark', [whenHit, odds(30)], give(self, hide(1))),
  ),
  49: kit(
    skill('小火花', 'electric_yellow', shoots('spark'), hit(anyEnemy(1), 100)),
    skill('跑轮发电', 'cartwheel_orange', casts('spark'), hit(anyEnemy(3), 90, shock(30, 2))),
    passive('灯亮了', 'light-bulb_yellow', afterActive, give(backAlly(2), rage(15))),
  ),
  50: kit(
    skill('顶', 'goat_grey', butts, hit(frontEnemy(1), 100)),
    skill('一条路走到底', 'stone-path_orange', charging(butts), hit(frontEnemy(1), 200), tear(frontEnemy(1), 20)),
    passive('不回头', 'charging-bull_red', [beforeActing, lifeBelow(50)], give(self, more(Atk, 25, 1))),
  ),
  51: kit(
    skill('小炮仗', 'unlit-bomb_red', throws('firecracker'), hit(anyEnemy(1), 100)),
    skill('慢引信', 'time-bomb_red', throws('bomb', 'fire'), hit(anyEnemy(2), 125, doom(110, 2))),
    passive('隧道', 'cave-entrance_dark', atStart, give(self, dodgeNormals(1))),
  ),
  52: kit(
    skill('啃', 'wood-beam_orange', bites, hit(frontEnemy(1), 100)),
    skill('能修', 'hand-saw_orange', brings('hammer'), heal(allies, 65, shield(55, 2))),
    passive('补屋顶', 'claw-hammer_blue', everyRounds(2), give(weakestAlly(1), wall(12, 2))),
  ),
};

/**
 * One passive each here too. A passive that hits puts a look between its conditions and its
 * effects, as kit 55 does with shoots('water'); the ones that only heal or give go without. The
 * second skill of kit 56 has no look either, since it does nothing but give. Kit 57 shows two
 * places for luck: chance(15, charm(1)) wraps one buff, so the hit of 70 doesn't depend on it,
 * whereas odds(40) stands among the conditions and decides about the passive as a whole.
 */
export const whiteHeroes: Record<number, Kit> = {
  53: kit(
    skill('啄', 'chicken_orange', pecks, hit(frontEnemy(1), 100)),
    skill('早起的鸡', 'rooster_red', leaping(pecks), hit(frontEnemy(1), 275)),
    passive('打鸣', 'ringing-alarm_yellow', atStart, give(allies, more(Speed, 8, 2))),
  ),
  54: kit(
    skill('啾', 'bird-twitter_yellow', shoots('sound'), hit(anyEnemy(1), 100)),
    skill('加油！', 'corn_yellow', brings('ear-of-corn'), heal(weakestAlly(1), 320), give(strongestAlly(1), more(Atk, 25, 2))),
    passive('刚破壳', 'big-egg_yellow', atStart, give(self, ward(2), shield(100, 2))),
  ),
  55: kit(
    skill('滋水', 'water-gun_blue', shoots('water'), hit(anyEnemy(1), 100)),
    skill('亚军的实力', 'duck_green', throws('2nd-place-medal', 'water'), hit(anyEnemy(2), 112, less(Atk, 15, 2))),
    passive('这次一定', 'podium-second_grey', [onHit, targetBelow(40)], shoots('water'), hit(opponent, 40)),
  ),
  56: kit(
    skill('撞一下', 'snail_orange', butts, hit(frontEnemy(1), 100)),
    skill('躲进壳里', 'spiral-shell_orange', give(frontEnemy(2), taunt(1)), give(self, wall(9, 2))),
    passive('慢慢走', 'backpack_green', atRoundEnd, heal(self, 18)),
  ),
  57: kit(
    skill('扇风', 'butterfly_orange', shoots('wind'), hit(anyEnemy(1), 100)),
    skill('蝴蝶效应', 'whirlwind_green', sweeps('wind'), hit(enemies, 70, chance(15, charm(1)))),
    passive('花粉', 'pollen-dust_yellow', [whenHit, odds(40)], give(opponent, poison(3, 2))),
  ),
};
