import { AvatarLO } from '#client/config/lo/AvatarLO';
import { EquipUpsectionCostsLO } from '#client/config/lo/EquipUpsectionCostsLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { HeroHandbookLO } from '#client/config/lo/HeroHandbookLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { HeroSectionLO } from '#client/config/lo/HeroSectionLO';
import type { AttrPair } from '#client/config/lo/shapes';
import { FORMATION_PLACES } from '#client/rules/battleFormation';
import { equippedPower, fightPower, worthOf } from '#client/rules/fightPower';
import { heroAttributes, withPairs } from '#client/rules/hero';
import { EQUIP_SLOTS, equipAttributes, equipsOf, equipSkills } from '#client/rules/heroEquip';
import { awakeningStar, nextStar } from '#client/rules/heroGrowth';
import { heroSkillIds } from '#client/rules/heroSkill';
import { drawn, seeded } from '#client/rules/random';
import type { Player } from '#host/game/Player';
import { heroesOf, rosterOf, uuidOfHero, type HeroState } from '#host/module/hero/heroes';
import { gearAttributes, gearOfRobot, gearSkills, type RobotGear } from '#host/module/hero/robotGear';
import { setPieces } from '#host/module/heroEquip/Equip';
import { chooseBuff } from '#host/module/heroTransform/cabin';
import { setRunes } from '#host/module/rune/Rune';
import { growthOfRobot, rankBonus } from '#host/module/summoner/rank';

const LEVELS_OF_SECTION = 20;
const AWAKENINGS = 4;
/** From a hero who has just joined, who stands at 0, to one who has all that there is. */
const LAST_STAGE = 300;
/** How much less each next one of his heroes has than the one before. */
const FAVOUR = 0.02;
/** What the laziest has of the power that his section asks for, and the keenest: on the way most players are stronger than they have to be. */
const [LEAST, MOST] = [1.1, 1.6];

type Piece = { level: number; sectionLevel: number };
type Raised = { hero: Omit<HeroState, 'uuid' | 'transformLevel'>; pieces: Piece[]; power: number };

/** A player whom nobody plays leads a team as strong as his section asks for, and gets no further than his heroes can grow. */
export function growTeam(robot: Player): void {
  const { state } = robot;
  const families = favourites(robot.id);
  if (!families.length) return;
  const gear = gearOfRobot(robot.id, state.riskLayer);
  const rank = rankBonus(growthOfRobot(state.riskLayer).sectionLevel);
  const strongest = powerOf(teamAt(families, LAST_STAGE), gear, rank);
  const asked = (): number => HangUpLO.get(state.riskLayer)?.fightCapacity ?? 0;
  while (state.riskLayer > 1 && asked() * LEAST > strongest) state.riskLayer--;
  const fightCapacity = asked();
  if (!fightCapacity) return;
  const wanted = fightCapacity * (LEAST + (MOST - LEAST) * seeded(robot.id)());
  const members = companions(families, wanted);
  let [low, high] = [0, LAST_STAGE];
  while (high - low > 1) {
    const middle = (low + high) >> 1;
    if (powerOf(teamAt(members, middle), gear, rank) < wanted) low = middle;
    else high = middle;
  }
  const team = teamAt(members, low);
  for (const { hero, pieces } of team) {
    const uuid = uuidOfHero(robot, hero.code);
    heroesOf(robot).set(uuid, { ...hero, uuid, transformLevel: gear.transformLevel });
    setPieces(robot, uuid, pieces);
    setRunes(robot, uuid, gear.runes);
    gear.buffs.forEach((buff, index) => chooseBuff(robot, uuid, index + 1, buff));
  }
  rosterOf(robot).formation = Array.from({ length: FORMATION_PLACES }, (_, place) => (team[place] ? uuidOfHero(robot, team[place].hero.code) : ''));
  robot.state.avatar = AvatarLO.get(HeroLO.get(team[0]!.hero.code)!.avatarCode)?.avatar2 ?? '';
}

/** The heroes whom he likes best, the dearest first. Fine ones are dear to many. */
function favourites(playerId: number): number[] {
  const heroes = HeroHandbookLO.store.getValues().map(({ code }) => HeroLO.get(code)!);
  const random = seeded(playerId * 31);
  return Array.from({ length: Math.min(FORMATION_PLACES, heroes.length) }, () => {
    const hero = drawn(heroes, ({ color }) => 1.7 ** color, random)!;
    heroes.splice(heroes.indexOf(hero), 1);
    return hero.code;
  });
}

/** As many as are together no stronger than that when they join: in the beginning one or two are enough. */
function companions(families: readonly number[], wanted: number): readonly number[] {
  let left = wanted;
  return families.filter((code, place) => (left -= raised(code, 0).power) >= 0 || place === 0);
}

/** He raises one after the other, his favourite first. */
const teamAt = (members: readonly number[], stage: number): Raised[] => members.map((code, place) => raised(code, Math.floor(stage * (1 - place * FAVOUR))));

/** With what everybody in the team wears besides, and what his captain's rank adds. */
function powerOf(team: readonly Raised[], gear: RobotGear, rank: readonly AttrPair[]): number {
  const attributes = withPairs({}, [...gearAttributes(gear), ...rank]);
  const worn = fightPower(attributes);
  return team.reduce((sum, { power }) => sum + power + worn, 0) * worthOf(attributes, gearSkills(gear));
}

/** Thousands of players raise the same heroes. */
const known = new Map<string, Raised>();

function raised(first: number, stage: number): Raised {
  const key = `${first} ${stage}`;
  const hero = known.get(key) ?? heroAt(first, stage / LAST_STAGE);
  known.set(key, hero);
  return hero;
}

function heroAt(first: number, growth: number): Raised {
  let code = first;
  for (let star = Math.floor(growth * 15); star > 0; star--) code = nextStar(code) ?? code;
  const { initStar, maxLevel } = HeroLO.get(code)!;
  const level = 1 + Math.floor(growth * (maxLevel - 1));
  const sectionLevel = HeroSectionLO.store.find((row) => row.maxLevel >= level)?.section ?? 0;
  const awakeLevel = Array.from({ length: AWAKENINGS }, (_, step) => step + 1).filter((step) => initStar >= awakeningStar(step)).length;
  const equipLevel = Math.min(level, EquipUpsectionCostsLO.store.getValues().at(-1)!.maxLevel);
  const piece = { level: equipLevel, sectionLevel: Math.floor((equipLevel - 1) / LEVELS_OF_SECTION) };
  const pieces = Array.from({ length: EQUIP_SLOTS }, () => ({ ...piece }));
  const equips = equipsOf('', pieces);
  const power = equippedPower(heroAttributes({ code, level, sectionLevel, awakeLevel }), withPairs({}, equipAttributes(equips)), [
    ...heroSkillIds({ code, sectionLevel, awakeLevel }),
    ...equipSkills(equips),
  ]);
  return { hero: { code, dermaCode: 0, level, sectionLevel, awakeLevel }, pieces, power };
}
