import { CreepLO } from '#client/config/lo/CreepLO';
import { HangUpCreepLO } from '#client/config/lo/HangUpCreepLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { EBattleResult_Battle_Enum, EBattleSide_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { BattleVo } from '#client/rules/battle/BattleVo';
import { fight } from '#client/rules/battle/fight';
import { battleTeam, heroSkillIds, type Contender } from '#client/rules/battle/team';
import { creepAttributes } from '#client/rules/creep';
import { heroAttributes } from '#client/rules/hero';
import { FRIENDS } from '#content/tables/campaign/sections';
import { HERO } from '#content/tables/curves';
import { heroCode } from '#content/tables/heroes/codes';
import type { Content } from '#tools/content/check/Content';
import { campaignLife, type Moment } from '#tools/content/economy';
import { loadContent } from '#tools/content/load';

type Team = Record<number, Contender>;

const TEAM_SIZE = 5;
/** Draws bring second heroes; without equipment, toys and runes this is all that a lazy player has besides levels. */
const SECTIONS_OF_A_STAR = 25;
const TRIES = 20;
const ALL_SECTIONS = 99;

/** The best five of those who have joined on the way. */
function lazyTeam({ section, level }: Moment): Team {
  const sectionLevel = Math.floor((level - 1) / HERO.levelsOfSection);
  const star = Math.min(1 + Math.floor(section / SECTIONS_OF_A_STAR), HERO.stars);
  const joined = Object.entries(FRIENDS).filter(([after]) => Number(after) < section).flatMap(([, families]) => families);
  const heroes = joined.map((family) => HeroLO.get(heroCode(family, star))!);
  const best = heroes.sort((a, b) => b.color - a.color).slice(0, TEAM_SIZE);
  return Object.fromEntries(best.map(({ code }, index) => {
    const growth = { code, level, sectionLevel };
    return [index + 1, { ...growth, attributes: heroAttributes(growth), skillIds: heroSkillIds(growth) }];
  }));
}

function wave(code: number): Team {
  return Object.fromEntries(HangUpCreepLO.get(code)!.creeps.map(([position, creep, level]) => {
    const { heroId, type } = CreepLO.get(creep)!;
    const skillIds = heroSkillIds({ code: heroId, sectionLevel: ALL_SECTIONS });
    return [position, { code: heroId, level, type, attributes: creepAttributes(creep, level), skillIds }];
  }));
}

function winsOf(team: Team, waveCode: number): { wins: number; rounds: number } {
  let wins = 0;
  let rounds = 0;
  for (let seed = 1; seed <= TRIES; seed++) {
    const battle = Object.assign(new BattleVo(), { seed, maxRound: HangUpCreepLO.get(waveCode)!.battleRound });
    battle.teams.add(battleTeam(EBattleSide_Battle_Enum.EBattleSideAttack, team));
    battle.teams.add(battleTeam(EBattleSide_Battle_Enum.EBattleSideDefence, wave(waveCode)));
    fight(battle);
    if (battle.result === EBattleResult_Battle_Enum.EBattleResultWin) wins++;
    rounds += battle.rounds.length;
  }
  return { wins, rounds: rounds / TRIES };
}

/** How somebody who only fights the campaign fares at every n-th section: battles won and rounds they took, wave by wave. */
export function drawTrials(content: Content, every: number): string {
  loadContent();
  return campaignLife(content, HangUpLO.store.length)
    .filter(({ section }) => section > 1 && section % every === 0)
    .map((moment) => {
      const team = lazyTeam(moment);
      const results = [...HangUpLO.get(moment.section)!.round!].map((code) => {
        const { wins, rounds } = winsOf(team, code);
        return `${Math.round((wins / TRIES) * 100)} % in ${rounds.toFixed(1)}`.padStart(14);
      });
      return `section ${moment.section}, level ${moment.level}: ${results.join('')}`;
    })
    .join('\n');
}
