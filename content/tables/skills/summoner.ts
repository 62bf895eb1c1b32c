/*
 * Lists the summoner's active skills, each with a name, an icon, a look and what it gives to
 * allies or enemies. `skills.ts` derives each code from the position in the list, so a changed
 * order would hand the codes to other skills. All are added at level 1, where shares stay as they
 * are written, and as active skills they cost anger.
 */
import { EAttrType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { allies, anyEnemy, frontEnemy, strongestAlly, strongestEnemy, weakestAlly } from '#content/tables/skills/aims';
import { calm, chance, cleanse, less, more, rage, stun, toughSkin, undying } from '#content/tables/skills/buffs';
import { give, skill } from '#content/tables/skills/effects';
import { brings, casts, throws } from '#content/tables/skills/looks';
import type { Skill } from '#content/tables/skills/sketch';

/**
 * The list uses these as soon as the module loads, so they have to be taken from the enum before
 * it.
 */
const { Atk, Crit, Defence, Speed } = EAttrType_Battle_Enum;

/** What the summoner learns from his training book, in this order. He helps; the blows are the pets' business. */
export const SUMMONER_SKILLS: Skill[] = [
  skill('集合哨', 'whistle_yellow', casts('sound'), give(allies, more(Atk, 10, 2), more(Speed, 10, 2))),
  skill('抱成一团', 'hearts_red', casts('love'), give(allies, toughSkin(12, 2))),
  skill('饭点到了', 'shouting_purple', brings('meat-on-bone', 'boost'), give(allies, rage(25))),
  skill('泼冷水', 'drop_blue', throws('bucket', 'water'), give(anyEnemy(2), calm(30))),
  skill('擦破皮而已', 'health-normal_green', brings('adhesive-bandage'), give(allies, cleanse(2), more(Defence, 15, 2))),
  skill('绊脚绳', 'rope-coil_brown', throws('knot', 'daze'), give(frontEnemy(2), chance(60, stun(1)))),
  skill('就靠你了', 'strong_orange', brings('flexed-biceps', 'boost'), give(strongestAlly(1), more(Atk, 30, 2), more(Crit, 15, 2))),
  skill('鬼脸', 'mad-scientist_purple', throws('winking-face-with-tongue', 'weaken'), give(strongestEnemy(1), less(Atk, 30, 2))),
  skill('不许倒下', 'heart-wings_yellow', brings('sparkling-heart', 'shield'), give(weakestAlly(1), undying(1))),
];
