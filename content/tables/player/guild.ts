/*
 * Makes the tables of guilds: levels, flags, daily activity, the skills with their costs, and the
 * bolts of the guild war. Most ids are places in the lists, so entries are best added at the end,
 * where they leave the other ids alone. The skills are multiplied out: `skills` makes the rows of
 * one profession, and `guildTables` joins those of all professions.
 */
import { GuildAvatarLO } from '#client/config/lo/GuildAvatarLO';
import { GuildDailyActNumRewardLO } from '#client/config/lo/GuildDailyActNumRewardLO';
import { GuildIconLO } from '#client/config/lo/GuildIconLO';
import { GuildLevelUpgradeLO } from '#client/config/lo/GuildLevelUpgradeLO';
import { GuildSkillLO } from '#client/config/lo/GuildSkillLO';
import { GuildSkillResetLO } from '#client/config/lo/GuildSkillResetLO';
import { GuildWarBreakBloodLO } from '#client/config/lo/GuildWarBreakBloodLO';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { EEntityType_Common_Enum as Entity, UnlockType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { at, GUILD } from '#content/tables/curves';
import { goldBags } from '#content/tables/income';
import { diamonds, steps } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

/**
 * An amount of the guild's own currency as a triple of kind, currency and number. `as const` keeps
 * it a tuple, where a plain array would lose its fixed length.
 */
const devote = (num: number) => [Entity.EEntityTypeMoney, Currency.EPropertyTypeDevote, num] as const;

/** Signs and colours of the flags. What a guild has to be for a sign stands behind it. */
const SIGNS: [sign: string, name: string, guildLevel?: number][] = [
  ['paw', '爪印'], ['fox-head', '狐狸'], ['wolf-head', '狼'], ['cat', '猫'], ['bear-head', '熊'], ['lantern-flame', '灯火'], ['fish-bone', '小鱼干', 2],
  ['crescent-moon', '月牙', 3], ['lion', '狮子', 4], ['crown', '王冠', 5], ['dragon-head', '龙', 6], ['star-formation', '星辰', 8],
];
/**
 * The place in the list, counted from 1, is the flag's id.
 */
const COLORS = [['red', '红旗'], ['orange', '橙旗'], ['yellow', '黄旗'], ['green', '绿旗'], ['blue', '蓝旗'], ['purple', '紫旗'], ['brown', '棕旗']] as const;

/** What the posts in the pond teach: attributes of which all heroes of a profession get more. */
const JUNIOR: [name: string, sign: string, attribute: Attr, value: number][] = [
  ['强身', 'hearts_red', Attr.Life, 30000], ['利爪', 'crossed-swords_orange', Attr.Atk, 3000], ['铁布衫', 'shield_blue', Attr.Defence, 1500],
  ['蓄气', 'heart-plus_red', Attr.Life, 45000], ['磨牙', 'fangs_orange', Attr.Atk, 4500], ['龟甲', 'turtle-shell_blue', Attr.Defence, 2200],
  ['会心', 'bullseye_purple', Attr.Crit, 30], ['坚韧', 'brick-wall_green', Attr.Tough, 30],
  ['长跑', 'heart-beats_red', Attr.Life, 70000], ['重拳', 'punch_orange', Attr.Atk, 7000], ['不动如山', 'mountains_blue', Attr.Defence, 3400],
  ['鹰眼', 'eagle-head_purple', Attr.Hit, 40], ['踏水', 'running-ninja_green', Attr.Miss, 40], ['破甲', 'cracked-shield_purple', Attr.ArmorBreak, 40],
];
/**
 * These follow the fourteen junior skills in one common count, so the first of them has place 14
 * and type 15. One more junior skill would move the types, ids and costs of all of these.
 */
const SUPERIOR: typeof JUNIOR = [
  ['宗师之体', 'muscle-up_red', Attr.Life, 120000], ['宗师之力', 'fist_orange', Attr.Atk, 12000], ['宗师之守', 'templar-shield_blue', Attr.Defence, 6000],
  ['一击必中', 'target-arrows_purple', Attr.CritHurt, 80], ['以柔克刚', 'aura_green', Attr.FreeHurt, 40], ['气吞山河', 'wave-strike_orange', Attr.Hurt, 40],
];
/**
 * Each of them gets the complete set of skills, with the same values and costs.
 */
const PROFESSIONS = steps(6);

/**
 * Returns a row for every level of every skill. The id is put together from profession, type and
 * level: profession 2, 破甲 with type 14, level 5 gives 20000 + 1400 + 5 = 21405. Types and levels
 * have to stay below 100, or ids would run into each other.
 */
function skills(professionType: number) {
  // `place` runs on through both lists and also sets price and guild level. Each skill starts
  // three steps further up the cost curve than the one before: place 2 at level 1 pays for step 7.
  // Junior skills open three to a guild level, from 1 to 5; superior ones open in pairs at 5, 6
  // and 7. The attribute grows evenly, so 强身 gives 90000 at level 3.
  return [...JUNIOR.map((skill) => ({ skill, superior: 0 })), ...SUPERIOR.map((skill) => ({ skill, superior: 1 }))].flatMap(({ skill: [name, sign, attribute, value], superior }, place) =>
    steps(GUILD.skillLevels).map((level) => ({
      id: professionType * 10000 + (place + 1) * 100 + level,
      type: place + 1,
      condition: superior ? 'Superior' : 'Junior',
      guildLevel: superior ? 5 + Math.floor((place - JUNIOR.length) / 2) : 1 + Math.floor(place / 3),
      level,
      desc: '',
      costs: [devote(at(GUILD.skillCost, level + place * 3))],
      attrAdd: JSON.stringify([[attribute, value * level]]),
      icon: `skill_${sign}`,
      name,
      professionType,
      zoneBossUnlock: 0,
    })));
}

/**
 * The number of rows for lightning is also the number of bolts a day that the help page names.
 * Members are limited to 10 + 2 * level, which makes 12 at level 1, and level 1 reads the start of
 * the experience curve at 0. A flag sign without a guild level gets no condition and is open to
 * everyone. Each further reset of skills costs 50 diamonds more, up to 250 for the fifth.
 */
export const guildTables = [
  // What lightning takes from a tower's teams, in per cent of their life: the first bolt most.
  rowsOf(GuildWarBreakBloodLO, [10, 7, 5].map((blood, place) => ({ id: place + 1, blood }))),
  rowsOf(GuildLevelUpgradeLO, steps(GUILD.levels).map((level) => ({ level, exp: at(GUILD.exp, level - 1), mLimit: 10 + 2 * level }))),
  rowsOf(GuildAvatarLO, SIGNS.map(([sign, avatar_name, guildLevel], place) => ({
    id: place + 1, avatar: `sign_${sign}`, avatar_name, condition: guildLevel ? [Kind.GuildLevel, guildLevel] : null,
    desc: guildLevel ? `联盟达到${guildLevel}级` : '人人可用',
  }))),
  rowsOf(GuildIconLO, COLORS.map(([color, icon_name], place) => ({ id: place + 1, icon: `flag_${color}`, icon_name }))),
  // Most of the diamonds that a guild may bring are for the evenings that it wins: see `GuildWarWinRewards`.
  rowsOf(GuildDailyActNumRewardLO, [
    { num: 200, rewards: [devote(50), diamonds(3)] }, { num: 500, rewards: [devote(100), diamonds(3)] }, { num: 1000, rewards: [devote(150), ...goldBags(1)] },
  ]),
  rowsOf(GuildSkillLO, PROFESSIONS.flatMap(skills)),
  rowsOf(GuildSkillResetLO, steps(5).map((times) => ({ times, costs: [diamonds(50 * times)] }))),
];
