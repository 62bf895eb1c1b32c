/*
 * Gathers the sketches of heroes, creeps, taps, the summoner, stage choices, runes, magicals,
 * suits, toys, gifts and the boss's rage, and makes the skill tables and the looks from them. All
 * of it happens once, while the module loads. Each loop works out codes and levels and calls
 * `add`, which puts rows into the shared `rows` and a tree into `skillLooks`. The tables at the
 * end are made from what has been gathered by then, so a new loop has to stand above `usedBuffs`.
 */
import type { SkillBTData } from '#client/core/behavior_tree/SkillBTDataLoader';
import { BuffLO } from '#client/config/lo/BuffLO';
import { BuffResLO } from '#client/config/lo/BuffResLO';
import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { SkillEffectLO } from '#client/config/lo/SkillEffectLO';
import { ESkillActionType_Battle_Enum as Action } from '#client/proxy/proto/BattleProto';
import { AI_TORCH_ENTITY_SKILL_ID } from '#client/rules/battle/BattleClientDef';
import { RAGE_SKILL } from '#client/rules/boss';
import { MAGICAL_STARS } from '#client/rules/magical';
import { LAST_RUNE_LEVEL } from '#client/rules/rune';
import { TOYS } from '#content/tables/collections/toyRoster';
import { HABITATS } from '#content/tables/creeps/roster';
import { SUITS } from '#content/tables/collections/suits';
import { RAGE } from '#content/tables/skills/bosses';
import { buffLook } from '#content/tables/skills/buffLooks';
import { buffWords } from '#content/tables/skills/buffWords';
import {
  creepOwner, equipSuitSkillCode, giftSkillCode, magicalSkillCode, runeSuitSkillCode, SKILL_LEVELS, skillCode, summonerSkillCode,
  toySkillCode,
} from '#content/tables/skills/codes';
import { EARLY_CHAPTERS } from '#content/tables/skills/creeps/chapters1to10';
import { LATE_CHAPTERS } from '#content/tables/skills/creeps/chapters11to20';
import { blueHeroes, greenHeroes, whiteHeroes } from '#content/tables/skills/heroes/common';
import { orangeHeroes } from '#content/tables/skills/heroes/orange';
import { purpleHeroes } from '#content/tables/skills/heroes/purple';
import { redHeroes } from '#content/tables/skills/heroes/red';
import { GIFTS } from '#content/tables/skills/gifts';
import { MAGICAL_SKILLS } from '#content/tables/skills/magicals';
import { addSkill, type Place, type SkillRows } from '#content/tables/skills/rows';
import type { Kit, Skill } from '#content/tables/skills/sketch';
import { RUNE_SUITS } from '#content/tables/skills/runeSuits';
import { TRANSFORM_BUFFS, transformBuffCode } from '#content/tables/skills/transformBuffs';
import { SUMMONER_SKILLS } from '#content/tables/skills/summoner';
import { TAP_SKILLS } from '#content/tables/skills/taps';
import { TOY_SKILLS } from '#content/tables/skills/toys';
import { tapTree, treeOf } from '#content/tables/skills/trees';
import { rowsOf } from '#content/tables/rows';

/** By family. */
export const HERO_KITS: Readonly<Record<number, Kit>> = {
  ...redHeroes, ...orangeHeroes, ...purpleHeroes, ...blueHeroes, ...greenHeroes, ...whiteHeroes,
};

/**
 * What it is worth to have learnt a skill, in hundredths of fight power: so much stronger a team without it has to be to win
 * half of its battles, on average.
 */
const WORTH = {
  // Stage 1 gives 3.2 and so 3, stage 5 gives 8.
  laundry: (stage: number) => Math.round(2 + 1.2 * stage),
  runes: (level: number) => Math.round(1.7 * level),
  // Sections count from 0, so the first suit adds nothing to fight power.
  suit: (section: number) => section,
  awakening: 12,
  magical: 8,
  toy: 3,
};

const rows: SkillRows = { skills: [], effects: [], buffs: [] };
/** How each skill looks. Many look alike, and all levels of one do. */
export const skillLooks: SkillBTData = { trees: [], skills: {} };
/**
 * From the JSON text of a tree to its index in `skillLooks.trees`, so that equal trees are stored
 * once.
 */
const lookPlaces = new Map<string, number>();

/**
 * The look is made from the sketch before it grows, hence it is the same at each level. Codes must
 * be unique: a second skill with the same code would add another row but replace the look of the
 * first.
 */
function add(sketch: Skill, place: Place, tree = treeOf(sketch, place.action)): void {
  addSkill(rows, sketch, place);
  const text = JSON.stringify(tree);
  // `push` returns the new length, so the index of the tree is one less.
  if (!lookPlaces.has(text)) lookPlaces.set(text, skillLooks.trees.push(tree) - 1);
  skillLooks.skills[place.code] = lookPlaces.get(text)!;
}

function addKit(owner: number, { normal, active, passives }: Kit, levels: number): void {
  [normal, active, ...passives].forEach((skill, position) => {
    // Positions 0 and 1 are the normal and the active skill; from 2 on the list has nothing and
    // the skill is passive. With `??` an action whose number is 0 would still be kept.
    const action = [Action.Normal, Action.Action][position] ?? Action.Passive;
    for (let level = 1; level <= levels; level++) {
      const code = skillCode(owner, position, level);
      const isAwakened = level === SKILL_LEVELS && action === Action.Action;
      // The next level is found by adding one, which needs `skillCode` to number levels without
      // gaps; the last level points to 0. Of a kit only the active skill at the highest level has
      // a worth.
      add(skill, { code, action, level, nextCode: level < levels ? code + 1 : 0, worth: isAwakened ? WORTH.awakening : 0 });
    }
  });
}

for (const [family, kit] of Object.entries(HERO_KITS)) addKit(Number(family), kit, SKILL_LEVELS);
// Chapters are matched with habitats, and kits with creeps, by position alone: the kit of the boss
// has to be the last of its chapter.
[...EARLY_CHAPTERS, ...LATE_CHAPTERS].forEach((kits, chapter) => {
  const { creeps, boss } = HABITATS[chapter]!;
  [...creeps, boss].forEach(({ code }, index) => addKit(creepOwner(code), kits[index]!, 1));
});

TAP_SKILLS.forEach((skill, index) => {
  const code = AI_TORCH_ENTITY_SKILL_ID + index;
  // The effect takes the code of the skill itself instead of ten times as much. These codes follow
  // one another, so a tap skill can have just one effect: a second would take the code of the next
  // skill's.
  add(skill, { code, action: Action.Normal, level: 1, firstEffect: code }, tapTree(skill));
});

SUMMONER_SKILLS.forEach((skill, index) => add(skill, { code: summonerSkillCode(index), action: Action.Action, level: 1 }));

// Stages count from 1 for both the code and the worth, choices from 0.
TRANSFORM_BUFFS.forEach((choices, index) => choices.forEach((skill, choice) =>
  add(skill, { code: transformBuffCode(index + 1, choice), action: Action.Passive, level: 1, worth: WORTH.laundry(index + 1) })));

RUNE_SUITS.forEach(({ skillAt }, index) => {
  for (let level = 1; level <= LAST_RUNE_LEVEL; level++) {
    // The level of the runes is already in the numbers that `skillAt` returns. The place stays at
    // level 1, or `GROWTH` would raise them a second time.
    add(skillAt(level), { code: runeSuitSkillCode(index, level), action: Action.Passive, level: 1, worth: WORTH.runes(level) });
  }
});

Object.values(MAGICAL_SKILLS).forEach((skill, index) => {
  // There is one level more than there are stars, and the last one has no next code.
  for (let level = 1; level <= MAGICAL_STARS + 1; level++) {
    add(skill, { code: magicalSkillCode(index, level), action: Action.Passive, level, nextCode: level <= MAGICAL_STARS ? magicalSkillCode(index, level + 1) : 0, worth: WORTH.magical });
  }
});

// A section without a skill is skipped but keeps its number, so the codes of the others stay where
// they are.
SUITS.forEach(({ skill }, section) => {
  if (skill) add(skill, { code: equipSuitSkillCode(section), action: Action.Passive, level: 1, worth: WORTH.suit(section) });
});

for (const { family, picture } of TOYS) {
  // Toys are looked up by picture, so the order of `TOY_SKILLS` is free; a toy whose picture is
  // missing there stops the loading with an error.
  for (let level = 1; level <= SKILL_LEVELS; level++) add(TOY_SKILLS[picture]!, { code: toySkillCode(family, level), action: Action.Passive, level, worth: WORTH.toy });
}

GIFTS.forEach(({ skill }, index) => add(skill, { code: giftSkillCode(index + 1), action: Action.Passive, level: 1 }));

add(RAGE, { code: RAGE_SKILL, action: Action.Passive, level: 1 });

/**
 * Many buffs share a type, but the table of their looks needs one row for each type in use.
 */
const usedBuffs = [...new Set(rows.buffs.map((buff) => buff.type))];

export const skillTables = [
  rowsOf(SkillBaseLO, rows.skills),
  rowsOf(SkillEffectLO, rows.effects),
  rowsOf(BuffLO, rows.buffs),
  rowsOf(BuffResLO, usedBuffs.map((type) => {
    const { name, icon } = buffWords(type);
    // The look is spread last, so a field of the same name in it would win over those before it.
    return { type, icon: `buff_${icon}`, jumpName: name, ...buffLook(type) };
  })),
];
