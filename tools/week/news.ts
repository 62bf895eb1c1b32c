/*
 * Gathers from the player's state and the config tables the names of everything he has come
 * across. Codes from each module are looked up as rows, the rows give names, and all names end in
 * one list without duplicates. Things that share a name but should count separately, such as
 * awakenings and runes, get their step or level added. The player's state is read as it stands at
 * the moment of the call, so a rune that has left the bag and is not worn is no longer named.
 */
import { ActivityLO } from '#client/config/lo/ActivityLO';
import { FishingGroundLO } from '#client/config/lo/FishingGroundLO';
import { FishLO } from '#client/config/lo/FishLO';
import { HangUpChapterLO } from '#client/config/lo/HangUpChapterLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { MagicalLO } from '#client/config/lo/MagicalLO';
import { ModuleOpenLO } from '#client/config/lo/ModuleOpenLO';
import { RuneLO } from '#client/config/lo/RuneLO';
import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { slotsAt } from '#client/rules/friendPet';
import { equipSectionRow } from '#client/rules/heroEquip';
import { destinySkills } from '#client/rules/summoner';
import { moduleOfActivity } from '#client/rules/unlock';
import { steps } from '#content/tables/values';
import type { Player } from '#host/game/Player';
import { isUnlocked } from '#host/game/unlocks';
import { runsOf } from '#host/module/activity/runs';
import { anglerOf } from '#host/module/fishing/angler';
import { formationHeroes, heroesOf } from '#host/module/hero/heroes';
import { toysOf } from '#host/module/heroArtifact/toys';
import { piecesOf } from '#host/module/heroEquip/Equip';
import { chosenBuffs } from '#host/module/heroTransform/cabin';
import { magicalsOf } from '#host/module/magical/magicals';
import { runesOf } from '#host/module/rune/Rune';
import { summonerOf } from '#host/module/summoner/Summoner';
import { isHosted } from '#tools/content/hosted';

/**
 * All that a player has met in the game, by its name: features, chapters, heroes and each skill that awakens in them or that
 * the laundry teaches, what the captain has learnt, equipment of each kind, toys, magicals, runes of each level, fishing
 * grounds, fish, rooms for pets and events.
 */
export function acquaintances(player: Player): string[] {
  const features = ModuleOpenLO.store.getValues().filter(({ moduleId }) => isHosted(moduleId) && isUnlocked(player, moduleId));
  // The chapter he is in counts as met, along with all that have a lower id.
  const { chapterID } = HangUpLO.get(player.state.riskLayer)!;
  const chapters = HangUpChapterLO.store.getValues().filter(({ id }) => id <= chapterID);
  const heroes = heroesOf(player).all.map(({ code }) => HeroLO.get(code)!);
  // One name for each step, not just for the latest, so a hero who awakens further keeps the
  // earlier names in the list.
  const awakenings = heroesOf(player).all.flatMap(({ code, awakeLevel }) => steps(awakeLevel).map((step) => `${HeroLO.get(code)!.name}觉醒${step}`));
  const talents = heroesOf(player).all.flatMap(({ uuid }) => chosenBuffs(player, uuid));
  // Codes without a row are dropped here; kept as undefined they would fail below, where the name
  // is read. Pieces and runes are treated likewise.
  const skills = [...talents, ...destinySkills(summonerOf(player).destiny)].flatMap((code) => SkillBaseLO.get(code) ?? []);
  // Only what the heroes in the formation wear is looked at, while heroes, awakenings and talents
  // are taken from all he owns.
  const pieces = formationHeroes(player).flatMap(({ uuid }) => piecesOf(player, uuid)).flatMap(({ code, sectionLevel }) =>
    equipSectionRow(code, sectionLevel) ?? []
  );
  const toys = toysOf(player).all.map(({ code }) => HeroArtifactLO.get(code)!);
  const magicals = magicalsOf(player).all.map(({ code }) => MagicalLO.get(code)!);
  const { stock, worn } = runesOf(player);
  const runes = [...Object.keys(stock).map(Number), ...Object.values(worn).flat()].flatMap((code) => RuneLO.get(code) ?? []);
  const { level: fishingLevel, landings } = anglerOf(player);
  const grounds = FishingGroundLO.store.getValues().filter(({ unlockLevel }) => unlockLevel <= fishingLevel);
  const fish = Object.keys(landings).map((code) => FishLO.get(Number(code))!);
  // Only events that start on a date are named, and only once their module is unlocked; a row
  // without dates is left out.
  const events = player.game.change(() => runsOf(player)).map(({ code }) => ActivityLO.get(code)!)
    .filter(({ code, dates }) => dates?.from === 'date' && isUnlocked(player, moduleOfActivity(code)));
  // Only rows whose plain name is enough go in here. Events are called by productName and runes
  // need their level, so they join further down.
  const names = [...features, ...chapters, ...heroes, ...skills, ...pieces, ...toys, ...magicals, ...grounds, ...fish].map(({ name }) => name);
  // The rooms have no rows to take a name from, so one is made up from the number of the slot.
  const rooms = steps(slotsAt(player.state.riskLayer)).map((slot) => `第${slot}位宠物的房间`);
  // The set keeps the first of equal names: two copies of a toy count once, while the same rune at
  // levels 3 and 4 counts twice.
  return [
    ...new Set([...names, ...rooms, ...events.map(({ productName }) => productName), ...awakenings, ...runes.map(({ name, level }) => `${name}${level}`)]),
  ];
}
