import { HangUpCreepLO } from '#client/config/lo/HangUpCreepLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { arranged, contenderOf } from '#client/rules/battle/lineup';
import { creepContender, type Contender } from '#client/rules/battle/team';
import { HABITATS } from '#content/tables/creeps/roster';
import { CAMPAIGN } from '#content/tables/curves';
import { loadContent } from '#tools/content/load';
import { playMatch } from '#tools/fight/match';

/** Everybody meets the bosses with other friends: the middle one of these counts. */
const TEAMS = [['竹圆', '赤尾', '山君', '知更', '月团'], ['霜山', '夜弦', '千瞳', '抱抱', '幽漪'], ['慢先生', '金鬃', '苍啸', '青岚', '云踏']];
const TRIES = 10;
const GROWING = [Attr.Atk, Attr.Life, Attr.Defence];
/** How closely the strength is found out: each step halves the error. */
const STEPS = 12;

/** How much stronger a team has to be for each boss than for the sections around him. */
export function drawWalls(): string {
  loadContent();
  return HABITATS.map(({ chapter, boss }) => {
    const last = chapter * CAMPAIGN.sectionsOfChapter;
    const around = [last - 1, last + 1].filter((section) => HangUpLO.get(section)).map(strengthFor);
    const wall = (strengthFor(last) * around.length) / around.reduce((sum, strength) => sum + strength);
    return `${String(last).padStart(4)} ${wall.toFixed(2)} ${'▪'.repeat(Math.round(wall * 20))} ${boss.name}`;
  }).join('\n');
}

/** For the hardest wave of a section, as a multiple of what heroes have at the first level. */
function strengthFor(section: number): number {
  return Math.max(...HangUpLO.get(section)!.round!.map((code) => TEAMS.map((team) => strengthAgainst(code, team)).sort((a, b) => a - b)[1]!));
}

function strengthAgainst(wave: number, names: readonly string[]): number {
  const { creeps, battleRound: maxRound } = HangUpCreepLO.get(wave)!;
  const enemies = Object.fromEntries(creeps.map(([place, creep, level]) => [place, creepContender(creep, level)]));
  const heroes = names.map((name) => contenderOf(name, 1));
  let [weak, strong] = [0.01, 1000];
  for (let step = 0; step < STEPS; step++) {
    const between = Math.sqrt(weak * strong);
    const { attack } = playMatch(arranged(heroes.map((hero) => strengthened(hero, between))), enemies, { times: TRIES, seed: 1, maxRound });
    if (attack > TRIES / 2) strong = between;
    else weak = between;
  }
  return strong;
}

function strengthened(hero: Contender, rate: number): Contender {
  const grown = Object.fromEntries(GROWING.map((type) => [type, Math.round(hero.attributes[type]! * rate)]));
  return { ...hero, attributes: { ...hero.attributes, ...grown } };
}
