import type { AttrPair } from '#client/config/lo/shapes';
import { SummonerDestinyLO } from '#client/config/lo/SummonerDestinyLO';
import { SummonerUpGradeLO } from '#client/config/lo/SummonerUpGradeLO';
import { SummonerUpSectionLO } from '#client/config/lo/SummonerUpSectionLO';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { at, SUMMONER } from '#content/tables/curves';
import { ITEM } from '#content/tables/items/codes';
import { summonerSkillCode } from '#content/tables/skills/codes';
import { SUMMONER_SKILLS } from '#content/tables/skills/summoner';
import { item, steps } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

const { sections, levelsOfSection } = SUMMONER;
const lastLevel = sections * levelsOfSection;
const lastSection = sections - 1;

/** The path of the training book: what its nodes give in turn, and the first value. */
const DESTINY: [Attr, string, number][] = [
  [Attr.Atk, 'broadsword', 1500], [Attr.Life, 'hearts', 30000], [Attr.Defence, 'shield', 1500],
  [Attr.Atk, 'broadsword', 1500], [Attr.Crit, 'bullseye', 50],
];
const DESTINY_NODES = 60;
const NODES_OF_A_PAGE = 10;
/** The places of a page that teach a skill, as long as there are any. */
const SKILL_PLACES = [3, 6, 9];

function skillAt(id: number): number[] | null {
  const place = SKILL_PLACES.indexOf(((id - 1) % NODES_OF_A_PAGE) + 1);
  const index = Math.floor((id - 1) / NODES_OF_A_PAGE) * SKILL_PLACES.length + place;
  return place >= 0 && index < SUMMONER_SKILLS.length ? [summonerSkillCode(index)] : null;
}

export const summonerTables = [
  rowsOf(SummonerUpGradeLO, steps(lastLevel, 0).map((level) => {
    const attack = at(SUMMONER.attack, level);
    return {
      level,
      attr: [[Attr.Atk, attack], [Attr.Life, attack * 10]] as AttrPair[],
      costs: level < lastLevel ? [item(ITEM.summonerLevel, at(SUMMONER.levelNotes, level))] : [],
    };
  })),
  rowsOf(SummonerUpSectionLO, steps(lastSection, 0).map((section) => ({
    section,
    attr: (section ? [[Attr.Atk, 3000 * section], [Attr.Life, 50000 * section], [Attr.Hurt, 100 * section], [Attr.FreeHurt, 100 * section]] : []) as AttrPair[],
    maxLevel: (section + 1) * levelsOfSection,
    costs: section < lastSection ? [item(ITEM.summonerSection, at(SUMMONER.sectionMedals, section))] : [],
    skill: 0,
  }))),
  rowsOf(SummonerDestinyLO, steps(DESTINY_NODES).map((id) => {
    const [attribute, icon, first] = DESTINY[id % DESTINY.length]!;
    const round = 1 + Math.floor(id / DESTINY.length);
    return { id, desSkill: skillAt(id), baseAttr: [[attribute, first * round]] as AttrPair[], icon, costs: [item(ITEM.summonerDestiny, 5 * round)] };
  })),
];
