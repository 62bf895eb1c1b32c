/*
 * Works out how a traveller fights and how he is shown when he may be the heir of another hero. An
 * heir stays himself, but takes the level and `sectionLevel` of the other and whatever that one
 * has beyond his bare values. Battle and display both go through `asGrownAs`, which works on a
 * copy, so the stored hero keeps his own level.
 */
import type { Hero_Canyon_S2C } from '#client/proxy/proto/CanyonProto';
import type { Contender } from '#client/rules/battle/team';
import { heroAttributes } from '#client/rules/hero';
import { heroSkillIds } from '#client/rules/heroSkill';
import type { Gear } from '#host/game/Hooks';
import type { Player } from '#host/game/Player';
import type { Sent } from '#host/game/serverModule';
import { heroInBattle, heroRecord, ownedHero, type HeroState } from '#host/module/hero/heroes';
import type { Traveller } from '#host/module/party/party';

/** As he fights on this journey: himself, or as strong as the one whose heir he is, with all that the other wears. */
export function heirInBattle(player: Player, { uuid, heirOf }: Traveller): Contender {
  const hero = ownedHero(player, uuid);
  return heirOf ? heir(player, hero, ownedHero(player, heirOf)) : heroInBattle(player, hero);
}

function heir(player: Player, hero: HeroState, origin: HeroState): Contender {
  const grown = asGrownAs(hero, origin);
  const [before, bare] = [heroInBattle(player, origin), heroAttributes(origin)];
  const attributes = { ...heroAttributes(grown) };
  // Adds what the origin has above his bare attributes. With 150 in battle and 100 bare, an heir
  // who has 80 by himself gets 80 + 150 - 100 = 130. A type that is missing on one side counts as
  // 0, so one that only equipment brings still comes through.
  for (const [type, value] of Object.entries(before.attributes)) {
    attributes[Number(type)] = (attributes[Number(type)] ?? 0) + value - (bare[Number(type)] ?? 0);
  }
  // Skills that the origin has by himself stay with him; those he gained on top pass to the heir,
  // next to the heir's own.
  const learned = before.skillIds.filter((id) => !heroSkillIds(origin).includes(id));
  return { ...grown, attributes, skillIds: [...heroSkillIds(grown), ...learned] };
}

/** What the player sees of him: his record, his life, and all that he wears on this journey. */
export function travellerRecord(player: Player, traveller: Traveller): Sent<Hero_Canyon_S2C> {
  const { uuid, life, heirOf = '' } = traveller;
  const hero = ownedHero(player, uuid);
  const wearer = heirOf || uuid;
  const gear = Object.assign({}, ...player.game.hooks('gear').map((gearOf) => gearOf(player, [wearer]))) as Gear;
  // Things are picked by who really wears them and then relabelled, on copies, with the
  // traveller's uuid, so that they appear on the hero who is shown. A list that no hook supplies
  // becomes empty.
  const worn = <T extends { heroUuid?: string }>(things: Iterable<T> = []): T[] =>
    [...things].filter(({ heroUuid }) => heroUuid === wearer).map((thing) => ({ ...thing, heroUuid: uuid }));
  // Life goes out in thousandths, rounded up: 0.0004 becomes 1, so a hero who still stands is not
  // shown with 0.
  return {
    uuid,
    life: Math.ceil(life * 1000),
    heirOf,
    hero: heroRecord(player, heirOf ? asGrownAs(hero, ownedHero(player, heirOf)) : hero),
    equipList: worn(gear.equipList),
    runeList: worn(gear.runeList),
    heroArtifactList: worn(gear.heroArtifactList),
    magicalList: worn(gear.magicalList),
    fishList: worn(gear.fishTankList),
  };
}

const asGrownAs = (hero: HeroState, { level, sectionLevel }: HeroState): HeroState => ({ ...hero, level, sectionLevel });
