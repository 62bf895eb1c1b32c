import { EBattleSide_Battle_Enum as Side } from '#client/proxy/proto/BattleProto';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import { battleTeam, creepContender, type Contender } from '#client/rules/battle/team';
import { FORMATION_PLACES } from '#client/rules/battleFormation';
import { ErrorCode } from '#client/rules/ErrorCode';
import { MOST_TRAVELLERS, type Enemy } from '#client/rules/party';
import { summonerContender } from '#client/rules/summoner';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { fightOut } from '#host/module/battle/battles';
import { heroesOf, heroPower } from '#host/module/hero/heroes';
import { heirInBattle } from '#host/module/party/heirs';
import { infoOf } from '#host/module/player/cards';
import { summonerOf } from '#host/module/summoner/Summoner';

/** `life` from 0 to 1. `heirOf`: whose level and equipment he has. */
export type Traveller = { uuid: string; life: number; heirOf?: string };

/** Heroes on a journey: wounds stay, and who falls is out. */
export type Party = { heroes: Traveller[]; places: string[] };

export type FightOut = (player: Player, battle: BattleVo) => unknown;

/** What somebody can do besides, for this journey. `place` counts from 1. */
export type Learned = (heroCode: number, place: number) => readonly number[];

/** The strongest, who go along unless the player says otherwise. */
export function strongest(player: Player): string[] {
  const ranked = heroesOf(player).all.map((hero): [string, number] => [hero.uuid, heroPower(player, hero)]);
  return ranked.sort((a, b) => b[1] - a[1]).slice(0, MOST_TRAVELLERS).map(([uuid]) => uuid);
}

/** Those whom the player wants, in the places that they have at home. */
export function gather(uuids: readonly string[], formation: readonly string[]): Party {
  const heroes = uuids.map((uuid) => ({ uuid, life: 1 }));
  const places = Array.from({ length: FORMATION_PLACES }, (_, index) => (uuids.includes(formation[index] ?? '') ? formation[index]! : ''));
  const party = { heroes, places };
  fillPlaces(party);
  return party;
}

const isFit = ({ heroes }: Party, uuid: string): boolean => heroes.some((hero) => hero.uuid === uuid && hero.life > 0);

/** Who has fallen leaves his place to somebody who is fit. */
export function fillPlaces(party: Party): void {
  const { places, heroes } = party;
  places.forEach((uuid, index) => {
    if (!isFit(party, uuid)) places[index] = '';
  });
  const free = heroes.filter(({ uuid, life }) => life > 0 && !places.includes(uuid)).sort((a, b) => b.life - a.life);
  for (let index = 0; index < places.length; index++) if (!places[index]) places[index] = free.shift()?.uuid ?? '';
}

/** `places`: who stands where from now on; '' leaves one free. */
export function changePlaces(party: Party, places: readonly string[]): void {
  const taken = places.filter(Boolean);
  demand(places.length === FORMATION_PLACES && taken.length && new Set(taken).size === taken.length, ErrorCode.BadValue);
  demand(taken.every((uuid) => isFit(party, uuid)), ErrorCode.BadValue);
  party.places = [...places];
}

export function sendHome(party: Party, uuid: string): void {
  const place = party.places.indexOf(uuid);
  party.heroes = party.heroes.filter((hero) => hero.uuid !== uuid);
  if (place >= 0) party.places[place] = '';
  fillPlaces(party);
}

/** Fights with the lives that the party has left, and notes what remains of them. */
export function fightAlong(
  player: Player,
  { heroes, places }: Party,
  battle: BattleVo,
  enemies: readonly Enemy[],
  learned: Learned = () => [],
  fight: FightOut = fightOut,
): BattleVo {
  const team = places.flatMap((uuid, index): [number, Contender][] => {
    const traveller = heroes.find((hero) => hero.uuid === uuid);
    if (!traveller) return [];
    const hero = heirInBattle(player, traveller);
    return [[index + 1, { ...hero, skillIds: [...hero.skillIds, ...learned(hero.code, index + 1)] }]];
  });
  const own = battleTeam(Side.EBattleSideAttack, Object.fromEntries(team), summonerContender(summonerOf(player)));
  own.baseInfo = infoOf(player);
  const travellerOf = (entityId: number): Traveller | undefined => heroes.find(({ uuid }) => uuid && uuid === places[(entityId % 100) - 1]);
  for (const entity of own.entities) entity.life = Math.ceil(entity.lifeMax * (travellerOf(entity.entityId)?.life ?? 1));
  const others = enemies.map(([code, level], index): [number, Contender] => [index + 1, creepContender(code, level)]);
  battle.teams.add(own).add(battleTeam(Side.EBattleSideDefence, Object.fromEntries(others)));
  fight(player, battle);
  for (const { entityId, lifeMax, life } of own.entities) {
    const traveller = travellerOf(entityId);
    if (traveller && entityId % 1000 < 200) traveller.life = Math.max(0, Math.min(1, (battle.entityLifeResult.getValue(entityId) ?? life) / lifeMax));
  }
  return battle;
}

/** `share` of a whole life; who has fallen stays down. */
export function heal({ heroes }: Party, share: number): void {
  for (const hero of heroes) if (hero.life > 0) hero.life = Math.min(1, hero.life + share);
}
