/*
 * Holds the enemy kits of ten chapters as data, written with the same builders as the heroes'
 * gifts. A skill is a name, an icon, at most one look and a list of effects; a passive puts its
 * condition, or a list of them, before these. Buffs given as extra arguments to `hit` land on
 * those who are hit, so a buff for somebody else needs a `give` of its own, as where one skill
 * bites an enemy and then gives `rage` to an ally. Wrappers such as `repeated` and `perBattle` go
 * around the finished skill and return a copy with one more field.
 */
import { EAttrType_Battle_Enum, EBuffType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import {
  allies, anyAlly, anyEnemy, backEnemy, enemies, frontEnemy, opponent, self, strongestEnemy, weakestAlly,
  weakestEnemy,
} from '#content/tables/skills/aims';
import {
  burn, calm, chance, charm, freeze, frostArmor, guard, less, more, petrify, poison, rage, rebirth, regrow, shackle,
  shield, slay, steal, stun, taunt, thorns, undying, wall,
} from '#content/tables/skills/buffs';
import {
  afterNormal, atRoundEnd, atStart, beforeActing, everyRounds, heavyBlow, kills, lifeBelow, marked, odds, onHit,
  passive, whenAllyFalls, whenFalling, whenHeld, whenHit,
} from '#content/tables/skills/conditions';
import { callImage, give, heal, hit, perBattle, repeated, skill, tear } from '#content/tables/skills/effects';
import {
  beams, bites, bonks, brings, butts, casts, charging, diving, lashes, leaping, pecks, pinches, rains, shoots, slams,
  slashes, sneaking, stabs, stomps, sweeps, throws, touches,
} from '#content/tables/skills/looks';
import { kit, WHOLE_BATTLE, type Kit } from '#content/tables/skills/sketch';

/**
 * These are the attributes that buffs change here; the numbers in `hit` and `heal` are something
 * else, namely shares of the actor's attack. So `heal(self, 500)` restores five times the attack,
 * not five times the life, while `tear(weakestEnemy(1), 30)` counts from the life that the target
 * has lost: 300 damage for one who is down by 1000. Passives act once a round unless wrapped
 * otherwise, which also slows growth: `more(Atk, 5, WHOLE_BATTLE, 5)` on `whenHit` needs at least
 * five rounds to reach its full 25, however often the bearer is struck.
 */
const { Atk, Defence, Speed, Miss, FreeHurt, SockBlood } = EAttrType_Battle_Enum;

/** Two ordinary enemies and the boss of each chapter, in the order of the chapters. */
export const EARLY_CHAPTERS: [Kit, Kit, Kit][] = [
  [
    kit(
      skill('弹一下', 'mushroom_red', leaping(slams), hit(frontEnemy(1), 100)),
      skill('孢子', 'mushroom-cloud_red', casts('poison'), hit(frontEnemy(2), 120)),
      passive('又长一个', 'mushrooms_red', atRoundEnd, heal(self, 20)),
    ),
    kit(
      skill('蠕动', 'caterpillar_green', butts, hit(frontEnemy(1), 100)),
      skill('缩成一团', 'dough-roller_green', charging(butts), give(self, shield(150, 2)), hit(frontEnemy(1), 90)),
      passive('毛毛', 'spikes_green', atStart, give(self, thorns(10, WHOLE_BATTLE))),
    ),
    kit(
      skill('南瓜头槌', 'pumpkin_orange', butts, hit(frontEnemy(1), 100)),
      skill('村长训话', 'public-speaker_orange', shoots('sound'), hit(frontEnemy(2), 140, chance(40, stun(1)))),
      passive('自己选自己', 'podium-winner_yellow', everyRounds(3), give(self, more(Atk, 10, WHOLE_BATTLE, 5))),
      passive('分发糖果', 'candy-canes_red', atStart, give(allies, more(Atk, 10, 3))),
      passive('南瓜灯', 'pumpkin-lantern_orange', [whenHit, heavyBlow(8)], give(self, shield(80, 2))),
    ),
  ],
  [
    kit(
      skill('毒刺', 'bee_yellow', stabs, hit(anyEnemy(1), 100)),
      repeated(3, skill('蜂群', 'honeycomb_yellow', throws('honeybee'), hit(anyEnemy(1), 65))),
      passive('闻到蜜了', 'honeypot_yellow', atStart, give(self, more(Speed, 20, 2))),
    ),
    kit(
      skill('咬', 'ant_purple', bites, hit(frontEnemy(1), 100)),
      skill('一起搬', 'ants_purple', leaping(bites), hit(frontEnemy(1), 170), give(anyAlly(1), rage(20))),
      passive('队形', 'team-upgrade_purple', whenAllyFalls, give(self, more(Atk, 15, WHOLE_BATTLE, 3))),
    ),
    kit(
      skill('角顶', 'scarab-beetle_green', butts, hit(frontEnemy(1), 100)),
      skill('将军令', 'flying-beetle_green', stomps, hit(enemies, 85, taunt(1))),
      passive('甲壳', 'beetle-shell_green', atStart, give(self, more(FreeHurt, 15))),
      passive('列阵', 'shield_green', everyRounds(3), give(allies, shield(60, 2))),
      passive('反击', 'shield-bash_green', [whenHit, odds(30)], butts, hit(opponent, 60)),
    ),
  ],
  [
    kit(
      skill('啃', 'rat_grey', bites, hit(weakestEnemy(1), 100)),
      skill('偷一袋', 'grain-bundle_yellow', sneaking(bonks('sheaf-of-rice')), hit(weakestEnemy(1), 190, steal(1))),
      passive('胃口好', 'eating_orange', [onHit, kills], heal(self, 80)),
    ),
    kit(
      skill('爬', 'long-antennae-bug_orange', bites, hit(frontEnemy(1), 100)),
      skill('拖鞋也没用', 'flip-flops_orange', throws('thong-sandal'), hit(frontEnemy(1), 130), give(self, regrow(40, 2))),
      passive('打不死', 'heart-plus_red', atStart, give(self, undying(WHOLE_BATTLE))),
    ),
    kit(
      skill('拧', 'goose_grey', pinches, hit(frontEnemy(1), 100)),
      repeated(3, skill('追着啄', 'canadian-goose_orange', pecks, hit(frontEnemy(1), 80))),
      passive('十里无人敢惹', 'sonic-shout_red', atStart, give(enemies, less(Atk, 10, 3))),
      passive('看谁都不顺眼', 'angry-eyes_red', afterNormal, pecks, hit(anyEnemy(1), 50)),
      passive('越吵越凶', 'enrage_red', [beforeActing, lifeBelow(50)], give(self, more(Atk, 30, 1))),
    ),
  ],
  [
    kit(
      skill('吸', 'amber-mosquito_orange', stabs, hit(backEnemy(1), 100)),
      skill('满杯', 'blood_red', diving(stabs), hit(backEnemy(1), 190)),
      passive('贪杯', 'drinking_red', atStart, give(self, more(SockBlood, 30))),
    ),
    kit(
      skill('舌头', 'lizard-tongue_green', lashes, hit(weakestEnemy(1), 100)),
      skill('甩尾', 'reptile-tail_green', lashes, hit(weakestEnemy(1), 200)),
      passive('断尾', 'lizardman_green', [whenHit, lifeBelow(40)], give(self, more(Miss, 40, 1))),
    ),
    kit(
      skill('咬合', 'fangs_green', bites, hit(frontEnemy(1), 100)),
      skill('概不退款', 'shark-jaws_green', leaping(bites), hit(weakestEnemy(1), 270, slay(15))),
      passive('微笑服务', 'pretty-fangs_yellow', everyRounds(2), give(strongestEnemy(1), less(Defence, 25, 2))),
      passive('沼泽皮', 'armor-vest_green', atStart, give(self, more(Defence, 20))),
      passive('翻滚', 'whirlwind_green', [onHit, kills], give(self, rage(60))),
    ),
  ],
  [
    kit(
      skill('撒金币', 'coins_yellow', throws('coin'), hit(anyEnemy(1), 100)),
      skill('加班费', 'pay-money_yellow', brings('money-with-wings'), heal(weakestAlly(2), 110)),
      passive('叮当响', 'receive-money_yellow', everyRounds(2), give(anyAlly(1), rage(25))),
    ),
    kit(
      skill('帽针', 'mustache_dark', stabs, hit(weakestEnemy(1), 100)),
      skill('换脸', 'duality-mask_dark', sneaking(slashes), hit(weakestEnemy(1), 180, less(Atk, 20, 2))),
      passive('认不出', 'domino-mask_dark', atStart, give(self, more(Miss, 15))),
    ),
    kit(
      skill('喷花', 'clown_red', throws('hibiscus'), hit(anyEnemy(1), 100)),
      skill('冷笑话', 'card-joker_purple', casts('ice'), hit(enemies, 80, chance(25, freeze(15, 1)))),
      passive('鼓掌', 'imp-laugh_yellow', everyRounds(2), give(anyEnemy(1), charm(1))),
      passive('气球', 'balloons_red', atStart, give(allies, shield(100, 3))),
      perBattle(1, passive('安可', 'theater-curtains_red', [whenHit, lifeBelow(50)], heal(self, 500))),
    ),
  ],
  [
    kit(
      skill('求抱', 'cactus_green', touches('love'), hit(frontEnemy(1), 100)),
      skill('用力抱', 'cactus-tap_green', leaping(touches('love')), hit(frontEnemy(1), 130, shackle(1))),
      passive('全是刺', 'spiked-shell_green', atStart, give(self, thorns(25, WHOLE_BATTLE))),
    ),
    kit(
      skill('钳', 'scorpion_orange', pinches, hit(weakestEnemy(1), 100)),
      skill('尾巴先动', 'scorpion-tail_orange', touches('poison'), hit(weakestEnemy(1), 170, poison(6, 2))),
      passive('余毒', 'poison_green', [onHit, marked(EBuffType_Battle_Enum.Posioned)], casts('poison'), hit(opponent, 35)),
    ),
    kit(
      skill('蛇吻', 'snake-bite_green', bites, hit(anyEnemy(1), 100)),
      skill('沙丘之舞', 'sandstorm_orange', sweeps('sand'), hit(enemies, 70, poison(2, 2))),
      passive('凝视', 'snake-totem_purple', everyRounds(3), beams('shadow'), give(strongestEnemy(1), petrify(30, 1))),
      passive('蜕皮', 'snake-spiral_green', atRoundEnd, heal(self, 60)),
      passive('女王', 'queen-crown_yellow', atStart, give(allies, more(Speed, 15))),
    ),
  ],
  [
    kit(
      skill('夹', 'crab-claw_red', pinches, hit(frontEnemy(1), 100)),
      skill('横扫', 'crab_red', slashes, hit(frontEnemy(2), 130)),
      passive('硬壳', 'armoured-shell_red', atStart, give(self, more(Defence, 25))),
    ),
    kit(
      skill('弹', 'shrimp_red', leaping(butts), hit(anyEnemy(1), 100)),
      skill('蓄力一弹', 'bouncing-spring_red', diving(butts), hit(anyEnemy(1), 210)),
      passive('弯腰', 'body-balance_orange', [whenHit, odds(40)], give(self, rage(15))),
    ),
    kit(
      skill('撕咬', 'shark-bite_blue', bites, hit(weakestEnemy(1), 100)),
      skill('船长的牙', 'pirate-captain_blue', leaping(bites), hit(weakestEnemy(1), 250), tear(weakestEnemy(1), 30)),
      passive('血腥味', 'shark-fin_red', [beforeActing, lifeBelow(60)], give(self, more(SockBlood, 40, 1))),
      passive('抛锚', 'anchor_grey', everyRounds(3), give(enemies, less(Speed, 20, 2))),
      passive('换一排新牙', 'shark-jaws_blue', whenAllyFalls, give(self, more(Atk, 12, WHOLE_BATTLE, 4))),
    ),
  ],
  [
    kit(
      skill('吐水', 'porcupinefish_orange', shoots('water'), hit(frontEnemy(1), 100)),
      skill('气炸了', 'spiky-explosion_orange', touches('water'), hit(frontEnemy(2), 110), give(self, shield(100, 2))),
      passive('三天不消气', 'enrage_orange', whenHit, give(self, more(Atk, 5, WHOLE_BATTLE, 5))),
    ),
    kit(
      skill('喷墨', 'squid_purple', shoots('ink'), hit(anyEnemy(1), 100)),
      skill('涂黑账本', 'ink-swirl_dark', casts('ink'), hit(anyEnemy(2), 120, less(Atk, 15, 2))),
      passive('溜走', 'squid-head_purple', [whenHit, odds(30)], give(self, more(Miss, 25, 1))),
    ),
    kit(
      skill('弯刀', 'hook-swords_grey', slashes, hit(frontEnemy(1), 100)),
      skill('全船开火', 'pirate-cannon_dark', rains('bomb', 'fire'), hit(enemies, 95, burn(20, 2))),
      passive('再值一百年', 'pirate-skull_grey', atStart, give(self, rebirth(25))),
      passive('旗语', 'pirate-flag_dark', everyRounds(3), give(allies, rage(25))),
      passive('沉船的诅咒', 'sinking-ship_blue', whenFalling, give(enemies, calm(50))),
    ),
  ],
  [
    kit(
      skill('呜——', 'ghost_grey', shoots('shadow'), hit(anyEnemy(1), 100)),
      skill('掀床单', 'floating-ghost_purple', casts('shadow'), hit(anyEnemy(2), 115, calm(15))),
      passive('半透明', 'invisible_grey', atStart, give(self, more(Miss, 15))),
    ),
    kit(
      skill('吐丝', 'hanging-spider_purple', throws('spider-web'), hit(anyEnemy(1), 100)),
      skill('合身毛衣', 'spider-web_purple', brings('yarn'), heal(weakestAlly(1), 160), give(anyEnemy(1), shackle(1))),
      passive('织网', 'cobweb_grey', everyRounds(2), give(weakestAlly(1), shield(70, 2))),
    ),
    kit(
      skill('敬一杯', 'wine-glass_red', throws('wine-glass'), hit(backEnemy(1), 100)),
      skill('夜宴', 'vampire-dracula_red', sneaking(bites), hit(backEnemy(2), 135)),
      passive('番茄汁', 'tomato_red', atStart, give(self, more(SockBlood, 20))),
      perBattle(2, passive('影子来宾', 'vampire-cape_dark', everyRounds(3), callImage(35))),
      passive('要面子', 'bow-tie_dark', whenHeld, give(self, rage(40))),
    ),
  ],
  [
    kit(
      skill('雪球', 'snowman_blue', throws('snowball', 'ice'), hit(anyEnemy(1), 100)),
      skill('大雪球', 'snowing_blue', rains('snowball', 'ice'), hit(anyEnemy(2), 125, less(Speed, 15, 2))),
      passive('胡萝卜', 'carrot_orange', atRoundEnd, heal(self, 25)),
    ),
    kit(
      skill('抖', 'thermometer-cold_blue', shoots('ice'), hit(anyEnemy(1), 100)),
      skill('雪崩怪我', 'frozen-block_blue', sweeps('ice'), hit(anyEnemy(2), 110, chance(30, freeze(15, 1)))),
      passive('冷到了', 'frozen-body_blue', [whenHit, odds(40)], give(opponent, less(Speed, 15, 2))),
    ),
    kit(
      skill('长牙', 'mammoth_blue', butts, hit(frontEnemy(1), 100)),
      skill('起床气', 'ice-golem_blue', touches('ice'), hit(frontEnemy(2), 230, chance(50, freeze(10, 1)))),
      passive('万年冰', 'ice-shield_blue', everyRounds(3), give(self, frostArmor(15, 3))),
      passive('厚毛', 'fur-boot_orange', atStart, give(self, more(FreeHurt, 12)), give(allies, wall(10, 3))),
      passive('护崽', 'ivory-tusks_grey', atStart, give(weakestAlly(2), guard(25, 4))),
    ),
  ],
];
