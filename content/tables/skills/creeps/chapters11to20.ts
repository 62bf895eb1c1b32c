/*
 * Lays out the enemies of ten chapters as plain data: nothing here runs in a fight, and the rows
 * are built once, when the module loads. Each kit is put together from small builders: a look,
 * effects that pair an aim with a number and buffs, and, for passives, the conditions that set
 * them off. The builders return plain objects, so the same numbers that the battle uses also feed
 * the text that players read, and a change here alters both. Some skills lean on one another
 * through buffs: a passive that asks for a buff kind has nothing to answer until something has
 * given that buff.
 */
import { EAttrType_Battle_Enum, EBuffType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import {
  allies, anyAlly, anyEnemy, backEnemy, enemies, frontEnemy, opponent, self, strongestEnemy, weakestAlly,
  weakestEnemy,
} from '#content/tables/skills/aims';
import {
  burn, calm, chain, chance, cleanse, detonate, dispel, doom, hide, less, mark, more, petrify, poison, prolong, rage,
  rebirth, shackle, shield, shock, silence, stun, taunt, toughSkin, wall, ward,
} from '#content/tables/skills/buffs';
import {
  afterActive, afterNormal, atRoundEnd, atStart, bearing, beforeActing, everyRounds, fromRound, heavyBlow, kills,
  lifeBelow, marked, odds, onHit, passive, targetBelow, whenAllyFalls, whenFalling, whenHeld, whenHit, whenParrying,
} from '#content/tables/skills/conditions';
import { callImage, give, heal, hit, perBattle, repeated, skill } from '#content/tables/skills/effects';
import {
  beams, bites, bonks, breathes, butts, casts, charging, leaping, pecks, pours, punches, shoots, slams, slashes, sneaking,
  stabs, sweeps, throws, touches, upwards,
} from '#content/tables/skills/looks';
import { kit, WHOLE_BATTLE, type Kit } from '#content/tables/skills/sketch';

/**
 * The attributes that `more` and `less` raise or lower in this table. `Hit` is such an attribute,
 * while the lower-case `hit` builds a damage effect, and both can stand in one line:
 * `hit(anyEnemy(3), 85, less(Hit, 12, 2))` strikes three enemies for 85% of the attack and hangs a
 * loss of `Hit` on the same targets. After the attribute come the size, the rounds and the number
 * of layers, the last two of which may be left out: `more(Atk, 6, WHOLE_BATTLE, 5)` grows by 6 at
 * a time up to 5 × 6 = 30.
 */
const { Atk, Defence, Speed, Crit, Hit, Parry, FreeHurt, BeCrue, Tenacity } = EAttrType_Battle_Enum;

/**
 * The rows carry no chapter number, so only their position says which chapter they belong to, and
 * a row put in the middle moves all later ones. The type demands three kits a row but doesn't
 * check what is in them. The pattern to keep is a plain strike of 100% first, then a stronger
 * active skill, then one passive for the first two kits and three for the last. For repeated
 * skills, weigh the sum: `repeated(6, …)` with a hit of 55 comes to 330% of the attack, and its
 * `chance(15, stun(1))` belongs to the strike that is repeated.
 */
export const LATE_CHAPTERS: [Kit, Kit, Kit][] = [
  [
    kit(
      skill('火星', 'small-fire_red', shoots('fire'), hit(anyEnemy(1), 100)),
      skill('太热情了', 'fireball_red', casts('fire'), hit(anyEnemy(2), 110, burn(25, 2))),
      passive('火上浇油', 'fire-gem_red', [onHit, marked(EBuffType_Battle_Enum.Firing)], casts('fire'), hit(opponent, 30)),
    ),
    kit(
      skill('冒汗', 'sun_orange', touches('water'), hit(frontEnemy(1), 100)),
      skill('站远一点', 'heat-haze_orange', touches('fire'), hit(frontEnemy(2), 120, burn(20, 2))),
      passive('中暑', 'melting-ice-cube_blue', atRoundEnd, give(frontEnemy(1), less(Speed, 10, 2))),
    ),
    kit(
      skill('熔岩嗝', 'lava_red', shoots('fire'), hit(anyEnemy(1), 100)),
      skill('打了个大嗝', 'volcano_red', breathes('fire'), hit(enemies, 90, burn(30, 3, 3))),
      passive('又一个嗝', 'fire-bomb_red', everyRounds(3), give(enemies, detonate(50))),
      passive('岩浆壳', 'fire-shield_orange', atStart, give(self, shield(250, 4))),
      passive('胃酸', 'acid_green', [whenHit, odds(35)], give(opponent, burn(25, 2))),
    ),
  ],
  [
    kit(
      skill('呛', 'garlic_orange', shoots('poison'), hit(anyEnemy(1), 100)),
      skill('催泪', 'tear-tracks_blue', casts('water'), hit(anyEnemy(3), 85, less(Hit, 12, 2))),
      passive('最后都哭了', 'drop_blue', whenFalling, give(enemies, less(Hit, 15, 1))),
    ),
    kit(
      skill('茄砸', 'aubergine_purple', bonks('eggplant'), hit(frontEnemy(1), 100)),
      skill('拍照喽', 'photo-camera_purple', casts('light'), hit(frontEnemy(2), 120, chance(30, stun(1)))),
      passive('喊他的名字', 'talk_purple', atStart, give(allies, more(Atk, 6))),
    ),
    kit(
      skill('大棒', 'wood-club_orange', bonks('plunger'), hit(frontEnemy(1), 100)),
      skill('第一个问题', 'troll_green', bonks('red-question-mark'), hit(frontEnemy(1), 260, silence(2)), give(enemies, taunt(1))),
      passive('桥归我管', 'stone-bridge_grey', atStart, give(self, toughSkin(8, WHOLE_BATTLE))),
      passive('第二个问题', 'help_orange', everyRounds(2), give(anyEnemy(1), calm(30))),
      passive('第三个问题', 'uncertainty_purple', [beforeActing, lifeBelow(40)], heal(self, 150)),
    ),
  ],
  [
    kit(
      skill('铁拳', 'robot-antennas_grey', punches, hit(frontEnemy(1), 100)),
      skill('开罐', 'canned-fish_grey', bonks('canned-food'), hit(frontEnemy(1), 140), give(self, wall(18, 2))),
      passive('防水涂层', 'metal-plate_grey', whenParrying, give(self, more(Parry, 8, WHOLE_BATTLE, 3))),
    ),
    kit(
      skill('滴', 'alarm-clock_red', touches('sound'), hit(weakestEnemy(1), 100)),
      skill('铃铃铃', 'ringing-alarm_red', leaping(touches('sound')), hit(weakestEnemy(1), 190, silence(1))),
      passive('再睡五分钟', 'clockwise-rotation_blue', everyRounds(2), give(self, more(Speed, 20, 1))),
    ),
    kit(
      skill('汽笛', 'steam_grey', shoots('sound'), hit(frontEnemy(1), 100)),
      skill('不停站', 'steam-locomotive_dark', charging(butts), hit(enemies, 90), give(self, more(Speed, 15, WHOLE_BATTLE, 3))),
      passive('添煤', 'coal-wagon_dark', afterNormal, give(self, rage(20))),
      passive('铁皮', 'metal-scales_grey', atStart, give(self, more(Defence, 30))),
      passive('脱轨', 'rail-road_red', [onHit, odds(25)], give(opponent, stun(1))),
    ),
  ],
  [
    kit(
      skill('瞪', 'moai_grey', beams('rock'), hit(frontEnemy(1), 100)),
      skill('不好笑', 'stone-bust_grey', casts('rock'), hit(frontEnemy(1), 130, petrify(25, 1))),
      passive('不动如山', 'stone-pile_grey', atStart, give(self, more(FreeHurt, 12))),
    ),
    kit(
      skill('滚', 'rock_grey', charging(butts), hit(frontEnemy(1), 100)),
      skill('不看路', 'rolling-energy_grey', charging(slams), hit(frontEnemy(2), 135)),
      passive('停不下来', 'falling-rocks_grey', [onHit, kills], charging(butts), hit(anyEnemy(1), 90)),
    ),
    kit(
      skill('踏', 'diplodocus_green', slams, hit(frontEnemy(1), 100)),
      skill('低头看你', 'giant_green', leaping(slams), hit(frontEnemy(2), 140, taunt(1))),
      passive('三分钟以后', 'empty-hourglass_yellow', fromRound(4), give(self, more(Atk, 12, WHOLE_BATTLE, 5))),
      passive('长寿', 'palm-tree_green', atRoundEnd, heal(self, 100)),
      passive('老祖宗保佑', 'stone-tower_grey', atStart, give(allies, wall(15, 3))),
    ),
  ],
  [
    kit(
      skill('啄一下', 'dodo_grey', pecks, hit(anyEnemy(1), 100)),
      skill('我还在', 'hummingbird_blue', leaping(pecks), hit(anyEnemy(2), 125)),
      passive('灭绝？', 'egg-clutch_orange', atStart, give(self, rebirth(20))),
    ),
    kit(
      skill('钻', 'earth-worm_red', sneaking(stabs), hit(backEnemy(1), 100)),
      skill('地下通道', 'worm-mouth_red', sneaking(touches('rock')), hit(backEnemy(1), 200)),
      passive('哪头是头', 'worms_red', [whenHit, odds(40)], give(self, hide(1))),
    ),
    kit(
      skill('咬', 'dinosaur-rex_green', bites, hit(frontEnemy(1), 100)),
      skill(
        '霸王吼', 'sonic-screech_green', leaping(bites),
        hit(frontEnemy(1), 300, less(Defence, 30, 2)), give(enemies, less(Atk, 10, 2)),
      ),
      passive('够不着', 'muscle-up_green', atStart, give(self, more(Crit, 20))),
      passive('鞋带松了', 'running-shoe_blue', whenHeld, give(self, cleanse(2), rage(30))),
      passive('补一口', 'dinosaur-bones_grey', [onHit, targetBelow(30)], bites, hit(opponent, 70)),
    ),
  ],
  [
    kit(
      skill('小雷', 'lightning-trio_yellow', casts('spark'), hit(anyEnemy(1), 100)),
      skill('停电', 'heavy-lightning_yellow', casts('spark'), hit(anyEnemy(2), 110, shock(25, 2))),
      passive('生气', 'lightning-frequency_yellow', [whenHit, odds(35)], give(opponent, shock(15, 1))),
    ),
    kit(
      skill('吹', 'wind-slap_blue', shoots('wind'), hit(anyEnemy(1), 100)),
      skill('吹回昨天', 'wind-hole_blue', heal(allies, 50), give(anyEnemy(1), dispel(2))),
      passive('顺风', 'fluffy-cloud_blue', everyRounds(2), give(anyAlly(2), more(Speed, 15, 2))),
    ),
    kit(
      skill('卷', 'tornado_grey', casts('wind'), hit(anyEnemy(1), 100)),
      repeated(6, skill('转转转', 'whirlwind_grey', casts('wind'), hit(anyEnemy(1), 55, chance(15, stun(1))))),
      passive('风眼', 'tornado-discs_blue', atStart, give(self, ward(3))),
      perBattle(2, passive('双龙卷', 'pentarrows-tornado_grey', everyRounds(3), callImage(40))),
      passive('越转越快', 'spinning-top_red', everyRounds(1), give(self, more(Speed, 5, WHOLE_BATTLE, 6))),
    ),
  ],
  [
    kit(
      skill('哔', 'alien-bug_purple', beams('shadow'), hit(anyEnemy(1), 100)),
      skill('往前一步', 'laser-blast_purple', beams('shadow'), hit(anyEnemy(3), 80)),
      passive(
        '加速', 'fast-forward-button_purple', whenAllyFalls,
        give(self, more(Speed, 20, WHOLE_BATTLE, 3), more(Atk, 10, WHOLE_BATTLE, 3)),
      ),
    ),
    kit(
      skill('问路', 'alien-stare_green', beams('leaf'), hit(anyEnemy(1), 100)),
      skill('带走一个', 'ray-gun_green', upwards(casts('light')), hit(strongestEnemy(1), 150, shackle(1))),
      passive('语气不好', 'chat-bubble_green', everyRounds(2), give(anyEnemy(1), calm(20))),
    ),
    kit(
      skill('光束', 'ufo_blue', beams('water'), hit(anyEnemy(1), 100)),
      skill('主炮', 'defense-satellite_blue', sweeps('light'), hit(enemies, 80), give(strongestEnemy(1), doom(200, 2))),
      passive('锁定', 'radar-sweep_green', everyRounds(1), give(weakestEnemy(1), mark(10, 2, 3))),
      passive('罚单', 'token_yellow', [onHit, marked(EBuffType_Battle_Enum.Sign, 2)], throws('ticket'), hit(opponent, 50)),
      passive('护罩', 'energy-shield_blue', atStart, give(self, shield(300, 4))),
    ),
  ],
  [
    kit(
      skill('戳', 'devil-mask_red', stabs, hit(frontEnemy(1), 100)),
      skill('我没说谎', 'nose-side_red', leaping(stabs), hit(frontEnemy(1), 190)),
      passive('长一寸', 'upgrade_red', afterNormal, give(self, more(Atk, 6, WHOLE_BATTLE, 5))),
    ),
    kit(
      skill('手里剑', 'shuriken_dark', throws('shuriken', 'stab'), hit(backEnemy(1), 100)),
      skill('故意的', 'ninja-heroic-stance_dark', sneaking(slashes), hit(backEnemy(1), 190)),
      passive('看不见', 'ninja-mask_dark', atStart, give(self, hide(2))),
    ),
    kit(
      skill('金棒', 'spiked-bat_orange', bonks('cricket-game'), hit(frontEnemy(1), 100)),
      skill('学费', 'ogre_red', leaping(bonks('cricket-game')), hit(frontEnemy(2), 170, calm(30))),
      passive('师父领进门', 'oni_red', atStart, give(allies, more(Crit, 12))),
      passive('教训', 'fist_red', [whenHit, heavyBlow(6)], punches, hit(opponent, 90)),
      passive('酒劲', 'beer-horn_orange', [beforeActing, lifeBelow(50)], give(self, more(Atk, 35, 1), less(Defence, 10, 1))),
    ),
  ],
  [
    kit(
      skill('恶作剧', 'imp-laugh_purple', throws('bomb'), hit(anyEnemy(1), 100)),
      skill('坏点子', 'evil-wings_purple', give(anyEnemy(2), less(BeCrue, 30, 2), less(Atk, 15, 2)), heal(weakestAlly(1), 120)),
      passive('偷笑', 'daemon-skull_purple', whenAllyFalls, give(allies, rage(15))),
    ),
    kit(
      skill('盯', 'eyeball_blue', beams('shadow'), hit(anyEnemy(1), 100)),
      skill('不眨眼', 'evil-eyes_blue', beams('shadow'), hit(strongestEnemy(1), 170, mark(15, 2))),
      passive('眼药水', 'eyedropper_blue', everyRounds(3), give(self, cleanse(3))),
    ),
    kit(
      skill('谢幕礼', 'domino-mask_purple', throws('rose'), hit(anyEnemy(1), 100)),
      skill('第三幕', 'drama-masks_purple', casts('shadow'), hit(enemies, 85, chance(30, silence(1)))),
      passive('先讲计划', 'scroll-unfurled_orange', atStart, give(enemies, chain(15, 4))),
      passive('按计划进行', 'scales_purple', afterActive, give(enemies, prolong(1))),
      passive('替身演员', 'vampire-cape_purple', [whenHit, odds(25)], give(self, more(Tenacity, 30, 2), shield(60, 1))),
    ),
  ],
  [
    kit(
      skill('挥', 'skull-crossed-bones_grey', bonks('bone'), hit(frontEnemy(1), 100)),
      skill('想起来了', 'skeletal-hand_grey', leaping(bonks('bone')), hit(frontEnemy(1), 180)),
      passive('又忘了', 'broken-skull_grey', atStart, give(self, rebirth(25))),
    ),
    kit(
      skill('熄灯', 'moon-orbit_purple', casts('shadow'), hit(anyEnemy(1), 100)),
      skill('整条街都黑了', 'night-sky_dark', pours('shadow'), hit(anyEnemy(3), 90, less(Hit, 15, 2))),
      passive('闭眼', 'semi-closed-eye_purple', everyRounds(3), give(allies, more(FreeHurt, 10, 1))),
    ),
    kit(
      skill('夜息', 'dragon-head_dark', shoots('shadow'), hit(anyEnemy(1), 100)),
      skill(
        '吞灯', 'dragon-breath_purple', breathes('shadow'),
        hit(enemies, 100, poison(3, 2)), give(strongestEnemy(1), dispel(2)),
      ),
      passive('怕黑', 'lantern-flame_orange', everyRounds(2), give(self, shield(150, 2))),
      passive(
        '护着灯', 'dragon-orb_yellow', [whenHit, bearing(EBuffType_Battle_Enum.Shield)], casts('fire'),
        hit(opponent, 60),
      ),
      passive('最后一盏', 'candle-flame_orange', fromRound(6), give(self, more(Atk, 15, WHOLE_BATTLE, 5))),
    ),
  ],
];
