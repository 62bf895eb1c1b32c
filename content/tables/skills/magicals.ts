/*
 * Builds a fixed table of passive skill sketches, one for each magical. An entry joins a name, an
 * icon, the conditions that set it off, at times a look, and its effects; `perBattle` wraps those
 * that are limited in a whole battle. `skills.ts` walks the values in the order in which they
 * stand here and makes the skill codes from that position, not from the key. A new entry therefore
 * belongs at the end, since one put in between would move the codes of all that follow.
 */
import { EAttrType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { allies, anyEnemy, opponent, self, strongestEnemy, weakestAlly } from '#content/tables/skills/aims';
import {
  calm, cleanse, dispel, less, more, rage, regrow, shield, thorns, toughSkin, undying, ward,
} from '#content/tables/skills/buffs';
import {
  afterActive, afterNormal, atStart, everyRounds, heavyBlow, lifeBelow, odds, passive, whenAllyFalls, whenHit,
} from '#content/tables/skills/conditions';
import { give, heal, hit, mend, perBattle, revive } from '#content/tables/skills/effects';
import { brings, casts, rains, throws } from '#content/tables/skills/looks';
import type { Skill } from '#content/tables/skills/sketch';

/**
 * The table below is built while the module loads, so these have to stand above it. The enum is
 * read at run time here, which is why it is no mere type import.
 */
const { Atk, Defence, Speed, Crit } = EAttrType_Battle_Enum;

/** What each magical does in a battle beside its attributes, by its picture. */
export const MAGICAL_SKILLS: Readonly<Record<string, Skill>> = {
  candle: passive('再亮一会儿', 'candle-flame_yellow', [whenHit, lifeBelow(50)], give(self, regrow(12, 2))),
  bell: passive('开饭啦', 'ringing-bell_yellow', atStart, casts('sound'), give(allies, rage(12))),
  teapot: passive('先喝口热茶', 'teapot_brown', everyRounds(3), brings('teapot'), heal(weakestAlly(1), 80, cleanse(1))),
  compass: passive('抄近路', 'compass_blue', atStart, give(self, more(Speed, 12, 4))),
  umbrella: passive('今天心情不错', 'umbrella_blue', [whenHit, odds(35)], give(self, shield(70, 1))),
  'hourglass-done': passive('还给你', 'hourglass_purple', [whenHit, heavyBlow(20)], throws('hourglass-done'), hit(opponent, 95)),
  'old-key': passive('没有打不开的壳', 'key_yellow', everyRounds(2), throws('old-key'), give(strongestEnemy(1), dispel(1), less(Defence, 20, 2))),
  scroll: passive('第八层：红烧排骨', 'scroll-unfurled_orange', afterActive, give(self, more(Atk, 10, 3, 2), more(Crit, 8, 3, 2))),
  'diya-lamp': perBattle(1, passive('剩下的一半愿望', 'magic-lamp_orange', whenAllyFalls, revive(30))),
  'ringed-planet': passive('引力', 'ringed-planet_purple', everyRounds(3), casts('shadow'), give(anyEnemy(2), calm(10), less(Speed, 12, 2))),
  anchor: passive('站住了', 'anchor_blue', atStart, give(self, toughSkin(12, 4), ward(2), thorns(10, 4))),
  crown: perBattle(1, passive('最后一个离开', 'crown_yellow', [whenHit, lifeBelow(25)], mend(self, 20), give(self, undying(2), more(Atk, 30, 2)))),
  comet: passive('愿望成真', 'comet-spark_blue', [afterNormal, odds(55)], rains('glowing-star'), hit(anyEnemy(2), 70)),
};
