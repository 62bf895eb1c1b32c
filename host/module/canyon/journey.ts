import { CanyonBuffPoolLO } from '#client/config/lo/CanyonBuffPoolLO';
import { CanyonLO } from '#client/config/lo/CanyonLO';
import { CanyonStatusType_Canyon_Enum as Status } from '#client/proxy/proto/CanyonProto';
import { EBattleResult_Battle_Enum, EBattleSide_Battle_Enum as Side, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { BattleVo } from '#client/rules/battle/BattleVo';
import { battleTeam, creepContender, type Contender } from '#client/rules/battle/team';
import { canBear, CANYON, enemiesFor, isBossStage } from '#client/rules/canyon';
import { heroAttributes } from '#client/rules/hero';
import { heroSkillIds } from '#client/rules/heroSkills';
import { incomeOf } from '#client/rules/income';
import { drawn, type Random } from '#client/rules/random';
import { summonerContender } from '#client/rules/summoner';
import { listed } from '#client/rules/tower';
import type { Entry } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { fightOut } from '#host/module/battle/battles';
import { heroInBattle, heroPower, heroesOf, ownedHero, type HeroState } from '#host/module/hero/heroes';
import { infoOf } from '#host/module/player/cards';
import { summonerOf } from '#host/module/summoner/Summoner';

/** `life` from 0 to 1. `heirOf`: whose level and equipment he has. */
export type Traveller = { uuid: string; life: number; heirOf?: string };
export type Journey = {
  status: Status;
  stageId: number;
  /** Where the player stood in the campaign when he set out: enemies keep to it. */
  section: number;
  heroes: Traveller[];
  places: string[];
  gifts: number[];
  offer: number[];
  /** How many gifts are still to be chosen. */
  choices: number;
  prizes: Entry[];
};

/** Stages of a usual day: each pays its part. */
const STAGES_A_DAY = 14;
const STAGES = (): number => CanyonLO.store.length;

/** The strongest, who go along unless the player says otherwise. */
export function strongest(player: Player): string[] {
  const ranked = heroesOf(player).all.map((hero): [string, number] => [hero.uuid, heroPower(player, hero)]);
  return ranked.sort((a, b) => b[1] - a[1]).slice(0, CANYON.heroes).map(([uuid]) => uuid);
}

export function setOut(section: number, uuids: readonly string[], formation: readonly string[]): Journey {
  const heroes = uuids.map((uuid) => ({ uuid, life: 1 }));
  const places = Array.from({ length: CANYON.places }, (_, index) => (uuids.includes(formation[index] ?? '') ? formation[index]! : ''));
  const journey: Journey = { status: Status.Challenging, stageId: 1, section, heroes, places, gifts: [], offer: [], choices: 0, prizes: [] };
  fillPlaces(journey);
  return journey;
}

export const isFit = ({ heroes }: Journey, uuid: string): boolean => heroes.some((hero) => hero.uuid === uuid && hero.life > 0);

/** Who has fallen leaves his place to somebody who is fit. */
export function fillPlaces(journey: Journey): void {
  const { places, heroes } = journey;
  places.forEach((uuid, index) => {
    if (!isFit(journey, uuid)) places[index] = '';
  });
  const free = heroes.filter(({ uuid, life }) => life > 0 && !places.includes(uuid)).sort((a, b) => b.life - a.life);
  for (let index = 0; index < places.length; index++) if (!places[index]) places[index] = free.shift()?.uuid ?? '';
}

/** Fights the stage. Wounds stay, and who falls is out; after a boss everybody has a rest. */
export function fightStage(player: Player, journey: Journey, random: Random): BattleVo {
  const { stageId, section, heroes, places, gifts } = journey;
  const stage = CanyonLO.get(stageId)!;
  const battle = Object.assign(new BattleVo(), { battleType: EBattleType_Battle_Enum.EBattleTypeCanyon, maxRound: stage.battleRound });
  const team = places.flatMap((uuid, index): [number, Contender][] => {
    const traveller = heroes.find((hero) => hero.uuid === uuid);
    return traveller ? [[index + 1, armed(contenderFor(player, traveller), index + 1, gifts)]] : [];
  });
  const own = battleTeam(Side.EBattleSideAttack, Object.fromEntries(team), summonerContender(summonerOf(player)));
  own.baseInfo = infoOf(player);
  const travellerOf = (entityId: number): Traveller | undefined => heroes.find(({ uuid }) => uuid && uuid === places[(entityId % 100) - 1]);
  for (const entity of own.entities) entity.life = Math.ceil(entity.lifeMax * (travellerOf(entity.entityId)?.life ?? 1));
  const enemies = enemiesFor(stage.creeps, section).map(([code, level], index): [number, Contender] => [index + 1, creepContender(code, level)]);
  battle.teams.add(own).add(battleTeam(Side.EBattleSideDefence, Object.fromEntries(enemies)));
  fightOut(player, battle);
  for (const { entityId, lifeMax, life } of own.entities) {
    const traveller = travellerOf(entityId);
    if (traveller && entityId % 1000 < 200) traveller.life = Math.max(0, Math.min(1, (battle.entityLifeResult.getValue(entityId) ?? life) / lifeMax));
  }
  if (battle.result === EBattleResult_Battle_Enum.EBattleResultWin) advance(journey, random);
  else journey.status = Status.Ended;
  return battle;
}

/** A stage has been won, or skipped. */
export function advance(journey: Journey, random: Random): void {
  const { stageId, section, prizes } = journey;
  const stage = CanyonLO.get(stageId)!;
  prizes.push(...incomeOf('canyon', section, 1 / STAGES_A_DAY), ...listed(stage.rewards), ...listed(stage.fixedRewards));
  if (isBossStage(stageId)) for (const hero of journey.heroes) if (hero.life > 0) hero.life = 1;
  journey.stageId++;
  if (journey.stageId > STAGES()) journey.status = Status.Ended;
  else {
    journey.choices++;
    fillPlaces(journey);
    offerGifts(journey, random);
  }
}

/** Three that he doesn't have yet, if there are any left. What has been offered stays until he chooses. */
export function offerGifts(journey: Journey, random: Random): void {
  const { gifts, offer } = journey;
  if (!journey.choices || offer.length) return;
  while (offer.length < CANYON.offered) {
    const rest = CanyonBuffPoolLO.store.getValues().filter(({ id }) => !gifts.includes(id) && !offer.includes(id));
    const gift = drawn(rest, ({ weight }) => weight, random);
    if (!gift) break;
    offer.push(gift.id);
  }
  if (!offer.length) journey.choices = 0;
}

export function takeGift(journey: Journey, id: number, random: Random): void {
  journey.gifts.push(id);
  journey.offer = [];
  journey.choices--;
  offerGifts(journey, random);
}

/** For those who don't want to choose: the most precious one that most of the five can use. */
export function usefulGift({ offer, places, heroes }: Journey, player: Player): number {
  const codes = places.map((uuid) => (heroes.some((hero) => hero.uuid === uuid) ? ownedHero(player, uuid).code : 0));
  const use = (id: number): number => {
    const { bearers, color } = CanyonBuffPoolLO.get(id)!;
    return color * codes.filter((code, index) => code && canBear(bearers, code, index + 1)).length;
  };
  return [...offer].sort((a, b) => use(b) - use(a))[0]!;
}

function armed(hero: Contender, place: number, gifts: readonly number[]): Contender {
  const skills = gifts.map((id) => CanyonBuffPoolLO.get(id)!).filter(({ bearers }) => canBear(bearers, hero.code, place));
  return { ...hero, skillIds: [...hero.skillIds, ...skills.map(({ skill }) => skill)] };
}

function contenderFor(player: Player, { uuid, heirOf }: Traveller): Contender {
  const hero = ownedHero(player, uuid);
  return heirOf ? heir(player, hero, ownedHero(player, heirOf)) : heroInBattle(player, hero);
}

/** Himself, as strong as the other was, with all that the other wears. */
function heir(player: Player, hero: HeroState, origin: HeroState): Contender {
  const { level, sectionLevel } = origin;
  const grown = { ...hero, level, sectionLevel };
  const [before, bare] = [heroInBattle(player, origin), heroAttributes(origin)];
  const attributes = { ...heroAttributes(grown) };
  for (const [type, value] of Object.entries(before.attributes)) {
    attributes[Number(type)] = (attributes[Number(type)] ?? 0) + value - (bare[Number(type)] ?? 0);
  }
  const learned = before.skillIds.filter((id) => !heroSkillIds(origin).includes(id));
  return { ...grown, attributes, skillIds: [...heroSkillIds(grown), ...learned] };
}
