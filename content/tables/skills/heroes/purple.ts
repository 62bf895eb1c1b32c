/*
 * Defines thirteen hero kits, ids 24 to 36 without a gap, in one record. Each pairs two skills
 * with two passives, and several passives ask about the one being hit: which buff he carries, his
 * profession or his race. That is why this module takes buff, profession and race enums besides
 * the attributes, and hands their members to marked, against and againstRace. As in the sibling
 * records, helpers build the entries at load time and the result is then only read. An id must
 * stay unique across the sibling records too, which the compiler checks only within a single
 * object literal.
 */
import { EAttrType_Battle_Enum, EBuffType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { HeroProfessionType_Hero_Enum as Profession, HeroRaceType_Hero_Enum } from '#client/proxy/proto/HeroProto';
import {
  allies, anyEnemy, backEnemy, enemies, frontAlly, frontEnemy, opponent, self, strongestEnemy, weakestAlly,
  weakestEnemy,
} from '#content/tables/skills/aims';
import {
  burn, calm, chance, charm, cleanse, dispel, dodgeNormals, firstAid, freeze, less, mark, more, poison, prolong, rage,
  shield, steal, stun, taunt, thorns, toughSkin, wall,
} from '#content/tables/skills/buffs';
import {
  afterActive, afterNormal, against, againstRace, angerAbove, atStart, beforeActing, everyRounds, fromRound, kills,
  lifeBelow, marked, odds, onHit, passive, whenHit,
} from '#content/tables/skills/conditions';
import { give, heal, hit, perBattle, perRound, repeated, skill } from '#content/tables/skills/effects';
import {
  bites, bonks, brings, butts, casts, charging, diving, grows, lashes, punches, shoots, slams, sneaking, throws, touches,
} from '#content/tables/skills/looks';
import { kit, WHOLE_BATTLE, type Kit } from '#content/tables/skills/sketch';

/**
 * Destructuring goes by name, so the order is free but the spelling must match the enum exactly,
 * SockBlood included. Only the attributes get short names this way. Buff types stay qualified,
 * which keeps EBuffType_Battle_Enum.Frozen, the value marked tests for, apart from freeze, the
 * function that makes a buff. Profession is shortened in its import instead. Hit and hit differ
 * only by a capital: kit 34 lowers the attribute with less(Hit, 20, 1) and deals its blows with
 * hit. The constants must be set before the record, because its kits use them during loading.
 */
const { Atk, Speed, Crit, Hit, FreeHurt, SockBlood } = EAttrType_Battle_Enum;

/**
 * Reordering entries has no effect on iteration, since whole-number keys are visited in ascending
 * order. An id that isn't listed yields undefined, though the Record type promises a Kit unless
 * noUncheckedIndexedAccess is on. Repeated skills keep each hit small: three at 62 in kit 30 make
 * a nominal 186, eight at 45 in kit 34 make 360, and four at 80 in kit 36 make 320, so changing a
 * count moves the total as much as changing the power. Names given to throws and bonks are plain
 * strings, so the compiler won't notice a typo; touches and shoots check theirs against
 * ElementName.
 */
export const purpleHeroes: Record<number, Kit> = {
  // 蜜罐 makes everything sticky, and gets cross when it spills.
  24: kit(
    skill('拍一掌', 'bear-face_orange', slams, hit(frontEnemy(1), 100)),
    skill('蜂蜜拍击', 'dripping-honey_yellow', touches('sweet'), hit(frontEnemy(2), 145, less(Speed, 30, 2))),
    passive('舔一口', 'honeypot_yellow', atStart, give(self, firstAid(250, WHOLE_BATTLE))),
    passive('洒了！', 'honey-jar_red', whenHit, give(self, more(Atk, 5, WHOLE_BATTLE, 6))),
  ),
  // 瞌睡桉 puts people to sleep, friends gently, enemies too.
  25: kit(
    skill('树叶', 'solid-leaf_green', shoots('leaf'), hit(anyEnemy(1), 100)),
    skill('安神汤', 'teapot-leaves_green', brings('teacup-without-handle'), heal(weakestAlly(2), 130), give(anyEnemy(1), stun(1))),
    passive('哈欠', 'sleepy_blue', everyRounds(2), give(strongestEnemy(1), calm(25))),
    passive('抱树', 'koala_green', atStart, give(allies, more(FreeHurt, 6))),
  ),
  // 冰糖 freezes first and breaks later.
  26: kit(
    skill('冰锥', 'ice-spear_blue', shoots('ice'), hit(anyEnemy(1), 100)),
    skill('冰雕展', 'ice-cubes_blue', casts('ice'), hit(anyEnemy(3), 100, chance(35, freeze(20, 1)))),
    perRound(2, passive(
      '敲碎', 'hammer-break_blue', [onHit, marked(EBuffType_Battle_Enum.Frozen)], bonks('hammer'),
      hit(opponent, 70),
    )),
    passive('夏季限定', 'ice-pop_red', atStart, give(frontAlly(2), shield(120, 3))),
  ),
  // 三只手 tidies up what others carry.
  27: kit(
    skill('顺手一掏', 'raccoon-head_grey', sneaking(lashes), hit(weakestEnemy(1), 100)),
    skill('清空口袋', 'assassin-pocket_dark', sneaking(bonks('money-bag')), hit(weakestEnemy(1), 195, dispel(2))),
    passive('夜里整理', 'trash-can_grey', [onHit, odds(35)], give(opponent, steal(1))),
    passive('蒙面', 'robber-mask_dark', atStart, give(self, dodgeNormals(2))),
  ),
  // 踏雪 delivers, whoever stands in the way.
  28: kit(
    skill('马蹄', 'horseshoe_grey', slams, hit(frontEnemy(1), 100)),
    skill('急件', 'mailbox_blue', charging(butts), hit(backEnemy(1), 260), give(self, more(Speed, 20, 2))),
    passive('先到先得', 'horse-head_blue', atStart, throws('package'), hit(anyEnemy(2), 70)),
    passive(
      '挡路的门', 'broken-wall_orange', [onHit, against(Profession.Enchanter, Profession.Warrior)], bonks('door'),
      hit(opponent, 45),
    ),
  ),
  // 老树角 holds his antlers over the whole team.
  29: kit(
    skill('顶角', 'deer-head_green', butts, hit(frontEnemy(1), 100)),
    skill('树荫', 'oak_green', touches('leaf'), hit(frontEnemy(1), 110), give(allies, shield(125, 2))),
    passive('麻雀窝', 'crow-nest_orange', atStart, give(self, thorns(20, WHOLE_BATTLE))),
    perBattle(1, passive('千年木', 'tree-roots_orange', [whenHit, lifeBelow(40)], give(self, wall(30, 3)))),
  ),
  // 点墨 paints a target, then the picture.
  30: kit(
    skill('落笔', 'paint-brush_red', touches('ink'), hit(weakestEnemy(1), 100)),
    repeated(3, skill('三笔成画', 'large-paint-brush_orange', touches('ink'), hit(weakestEnemy(1), 62))),
    passive('试笔', 'ink-swirl_dark', afterNormal, give(weakestEnemy(1), mark(9, 2, 3))),
    passive('签名', 'quill-ink_red', [onHit, kills], give(self, rage(50))),
  ),
  // 白练 makes it look easy.
  31: kit(
    skill('水花', 'water-splash_blue', shoots('water'), hit(anyEnemy(1), 100)),
    skill('水面之舞', 'swan_blue', grows('lotus'), heal(allies, 55, more(Atk, 18, 2))),
    passive('水面之下', 'swan-breeze_blue', everyRounds(2), give(weakestAlly(1), cleanse(2), shield(70, 2))),
    passive('第一课', 'teacher_yellow', [beforeActing, angerAbove(100)], give(allies, rage(10))),
  ),
  // 慢先生 can wait.
  32: kit(
    skill('慢拳', 'turtle_green', punches, hit(frontEnemy(1), 100)),
    skill('缩', 'turtle-shell_green', give(enemies, taunt(1)), give(self, wall(14, 2))),
    passive('老壳', 'armoured-shell_orange', atStart, give(self, toughSkin(18, WHOLE_BATTLE))),
    perRound(3, passive('不急', 'hourglass_yellow', whenHit, give(opponent, less(Speed, 10, 2, 3)))),
  ),
  // 倒挂 turns heads, and drinks.
  33: kit(
    skill('尖牙', 'bat_dark', bites, hit(backEnemy(1), 100)),
    skill('夜袭', 'moon-bats_purple', diving(bites), hit(backEnemy(1), 180, chance(30, charm(1)))),
    passive('换个角度', 'bat-wing_dark', atStart, give(self, more(SockBlood, 20))),
    passive('越夜越精神', 'evil-moon_purple', fromRound(3), give(self, more(Crit, 10, WHOLE_BATTLE, 4))),
  ),
  // 八面手 throws eight bottles; nobody knows what is in them.
  34: kit(
    skill('烧瓶', 'bubbling-flask_green', throws('test-tube'), hit(anyEnemy(1), 100)),
    repeated(8, skill(
      '第九个实验', 'octopus_orange', throws('test-tube', 'poison'),
      hit(anyEnemy(1), 45, chance(25, poison(4, 2))),
    )),
    passive('催化', 'fizzing-flask_purple', afterActive, give(enemies, prolong(1))),
    passive('墨汁', 'squid_dark', [whenHit, odds(40)], give(opponent, less(Hit, 20, 1))),
  ),
  // 绯腿 plays over the heads of the first row.
  35: kit(
    skill('发球', 'shuttlecock_red', throws('badminton'), hit(backEnemy(1), 100)),
    skill('扣杀', 'flamingo_red', throws('badminton', 'fire'), hit(backEnemy(2), 140, burn(25, 2))),
    passive('连续对打', 'tennis-racket_orange', [afterNormal, odds(65)], throws('badminton'), hit(backEnemy(1), 60)),
    passive(
      '顺风球', 'wind-slap_green', [onHit, againstRace(HeroRaceType_Hero_Enum.Wind)], throws('badminton', 'wind'),
      hit(opponent, 45),
    ),
  ),
  // 口袋拳 has something in his pocket for every occasion.
  36: kit(
    skill('快球', 'baseball-glove_orange', throws('baseball'), hit(frontEnemy(1), 100)),
    repeated(4, skill('四十颗球', 'striking-balls_orange', throws('baseball'), hit(anyEnemy(1), 80, chance(15, stun(1))))),
    passive('午饭', 'sandwich_yellow', everyRounds(3), heal(self, 150, rage(20))),
    passive('掏错了', 'kangaroo_orange', [afterNormal, odds(40)], give(anyEnemy(1), calm(20))),
  ),
};
