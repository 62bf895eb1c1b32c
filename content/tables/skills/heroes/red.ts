/*
 * Defines six hero kits, each with two skills and three passives, in a record keyed by id. Several
 * passives wait for a turning point, such as a kill, low life, an ally's fall or the hero's own,
 * and answer with effects built from the shared helpers. perRound and perBattle wrap a finished
 * passive, so the limit stands outside its conditions. Everything is put together once, on import.
 */
import { EAttrType_Battle_Enum, EBuffType_Battle_Enum as Buff } from '#client/proxy/proto/BattleProto';
import {
  allies, anyEnemy, backEnemy, enemies, frontAlly, frontEnemy, opponent, self, strongestEnemy, weakestAlly,
  weakestEnemy,
} from '#content/tables/skills/aims';
import {
  burn, chance, cleanse, detonate, freeze, frostArmor, hide, less, more, rage, rebirth, shield, shock, silence, slay,
  stun, wall, ward,
} from '#content/tables/skills/buffs';
import {
  afterActive, afterNormal, atStart, beforeActing, everyRounds, heavyBlow, kills, lifeBelow, marked, odds, onHit,
  passive, whenAllyFalls, whenFalling, whenHit,
} from '#content/tables/skills/conditions';
import { give, heal, hit, perBattle, perRound, repeated, revive, skill } from '#content/tables/skills/effects';
import { casts, claws, leaping, pinches, pours, rains, shoots, slashes, sneaking, sweeps } from '#content/tables/skills/looks';
import { kit, WHOLE_BATTLE, type Kit } from '#content/tables/skills/sketch';

/**
 * Comes before the record because its kits read these names while the module loads. The buff enum
 * is renamed Buff in the import rather than taken apart here, so Buff.Firing can't be confused
 * with the burn helper. Both Atk and SockBlood go into a single give in kit 10, which lets the two
 * share one aim and one set of conditions.
 */
const { Atk, Defence, Speed, Crit, SockBlood, SkillHurt } = EAttrType_Battle_Enum;

/**
 * Keys 3 and 10 to 14 belong to this record alone among its siblings. In kit 3 the second argument
 * of rains matters: it replaces 'splat' with 'cure', because the falling stars heal. Kit 14 fires
 * four times at 85, a nominal 340, and its burn(22, 2, 3) and marked(Buff.Firing, 3) share the
 * number 3, so weigh both when changing either.
 */
export const redHeroes: Record<number, Kit> = {
  // 星璃 keeps the team whole, and quiet whoever speaks loudest.
  3: kit(
    skill('角尖微光', 'unicorn_purple', shoots('light'), hit(anyEnemy(1), 100)),
    skill(
      '真言星雨', 'star-swirl_purple', rains('glowing-star', 'cure'),
      heal(allies, 130, cleanse(1)), give(strongestEnemy(1), silence(1)),
    ),
    passive('纯白誓约', 'angel-outfit_yellow', atStart, give(allies, ward(2))),
    passive('不许撒谎', 'silenced_purple', everyRounds(2), casts('light'), hit(strongestEnemy(1), 120, less(Atk, 10, 2))),
    perBattle(1, passive('星光召回', 'heart-wings_yellow', whenAllyFalls, revive(20))),
  ),
  // 金鬃 gets better with every opponent he beats.
  10: kit(
    skill('剪刀手', 'scissors_red', pinches, hit(frontEnemy(1), 100)),
    skill('大背头斩', 'lion_orange', leaping(slashes), hit(frontEnemy(2), 190, less(Defence, 30, 2))),
    passive('冠军气场', 'laurel-crown_yellow', atStart, give(frontAlly(2), more(Atk, 12))),
    passive('背水一战', 'enrage_red', [beforeActing, lifeBelow(50)], give(self, more(SockBlood, 20, 2), more(Atk, 15, 2))),
    perRound(2, passive('下一位', 'trophy-cup_yellow', [onHit, kills], heal(self, 140, rage(50)))),
  ),
  // 霜山 stands in the way, and everything around him slows down.
  11: kit(
    skill('熊掌', 'bear-head_blue', claws, hit(frontEnemy(1), 100)),
    skill('雪崩', 'mountains_blue', sweeps('ice'), hit(enemies, 65, chance(20, freeze(15, 1)))),
    passive('挡雪的背', 'ice-shield_blue', atStart, give(allies, wall(7, 3))),
    passive('刺骨', 'frozen-ring_blue', everyRounds(3), give(self, frostArmor(15, 2))),
    passive('不再让谁走丢', 'paw-heart_red', whenAllyFalls, give(weakestAlly(2), wall(15, 2))),
  ),
  // 夜弦 comes out of the dark, ends somebody, and is gone again.
  12: kit(
    skill('断弦', 'violin_purple', sneaking(slashes), hit(weakestEnemy(1), 100)),
    skill('安魂曲', 'musical-notes_dark', shoots('sound'), hit(weakestEnemy(1), 240, slay(15))),
    passive('灯下黑', 'night-vision_dark', atStart, give(self, hide(2), more(Crit, 15))),
    passive('琴声停了', 'cat_dark', [onHit, kills], give(self, hide(1), more(Atk, 15, WHOLE_BATTLE, 3))),
    passive('走调', 'music-spell_purple', [afterNormal, odds(50)], shoots('sound'), hit(backEnemy(1), 60, less(Speed, 20, 2))),
  ),
  // 青岚 starts with a drizzle and ends with a flood.
  13: kit(
    skill('水球', 'water-bolt_blue', shoots('water'), hit(anyEnemy(1), 100)),
    skill('倾盆大雨', 'heavy-rain_blue', pours('water'), hit(enemies, 75, shock(15, 2))),
    passive('雷声作业', 'lightning-storm_yellow', everyRounds(3), casts('spark'), hit(anyEnemy(2), 75, chance(35, stun(1)))),
    passive('越下越大', 'waves_blue', afterActive, give(self, more(SkillHurt, 15, WHOLE_BATTLE, 3))),
    passive('龙鳞伞', 'dragon-shield_green', [whenHit, heavyBlow(20)], give(self, shield(120, 2))),
  ),
  // 烬羽 sets fire to everything, herself included.
  14: kit(
    skill('火羽箭', 'flaming-arrow_red', shoots('fire'), hit(anyEnemy(1), 100)),
    repeated(4, skill('凤羽连珠', 'feathered-wing_red', shoots('fire'), hit(anyEnemy(1), 85, burn(22, 2, 3)))),
    passive('涅槃', 'fire-shrine_orange', atStart, give(self, rebirth(35))),
    perRound(2, passive('刻在弓上的名字', 'bow-arrow_orange', [onHit, marked(Buff.Firing, 3)], give(opponent, detonate(60)))),
    passive('燎原', 'fire-wave_red', whenFalling, give(enemies, burn(45, 2))),
  ),
};
