/*
 * Answers the requests about heroes and tells the rest of the server how heroes are given, created
 * and counted. A growth request first finds the owned hero, then checks that the client's idea of
 * him is current, that the feature is open and that the step is due; grow then takes the price,
 * changes the hero and reckons the power anew. Changes of the formation run through rearrange in
 * the same way. Both work on the stored state in heroes.ts, from which the records in the replies
 * are built.
 */
import { HeroLO } from '#client/config/lo/HeroLO';
import { HeroDefine } from '#client/proxy/define/HeroDefine';
import { EEntityType_Common_Enum, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { FORMATION_PLACES } from '#client/rules/battleFormation';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import {
  awakeningStar,
  chipsInstead,
  growthSpent,
  isSectionDue,
  levelCosts,
  LEVELS_OF_A_PRESS,
  maxLevel,
  nextAwakening,
  nextStar,
  sectionCosts,
  starCosts,
} from '#client/rules/heroGrowth';
import { grant, pay, type Entry } from '#host/game/booking';
import { did } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { updatePower } from '#host/game/power';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { claimsOf, everHad, handBook, takeBookRewards } from '#host/module/handBook/book';
import {
  countHeroes,
  formationHeroes,
  grown,
  hasFamily,
  heroesOf,
  heroPower,
  heroRecord,
  ownedHero,
  rosterOf,
  welcome,
  type HeroState,
} from '#host/module/hero/heroes';
import { growTeam } from '#host/module/hero/robotTeam';

/**
 * Each entry makes the server build a whole record with attributes and power, so one request may
 * not ask for any number of them.
 */
const LONGEST_LIST = 200;
/** What a test begins with that asks for a late game: five stars each, one for each task in a fight. */
const LATE_TEAM = [41001105, 41001005, 41001205, 41001305, 41001405];

export const Hero = serverModule(HeroDefine, {
  GetHeroInfo: (player) => ({ heros: heroesOf(player).all.map((hero) => heroRecord(player, hero)) }),
  GetHeroCommonInfo: (player) => ({ info: { historyCodes: everHad(player, EEntityType_Common_Enum.EEntityTypeHero), ...handBook(player) } }),
  // One uuid that the player doesn't own refuses the whole request.
  GetHeroLastestInfo(player, { uuids = [] }) {
    demand(uuids.length <= LONGEST_LIST, ErrorCode.BadValue);
    return { heros: uuids.map((uuid) => heroRecord(player, ownedHero(player, uuid))) };
  },

  GetHeroPutOnInfo: (player) => formationReply(player),
  // Whoever stood at the place leaves the formation.
  HeroPutOn: (player, { uuid, pos = 0 }) => rearrange(player, pos, (formation) => {
    // Otherwise the same hero would stand at two places.
    demand(!formation.includes(ownedHero(player, uuid).uuid), ErrorCode.AlreadyDone);
    formation[pos - 1] = uuid!;
  }),
  // A hero who stands nowhere gives place -1, so rearrange gets 0 and refuses.
  HeroPutDown: (player, { uuid = '' }) => {
    const place = rosterOf(player).formation.indexOf(ownedHero(player, uuid).uuid);
    return rearrange(player, place + 1, (formation) => void (formation[place] = ''));
  },
  // The target may be empty: then the empty text moves to his old place. Somebody without a place
  // is refused, as there would be nothing to exchange.
  HeroChangeFormation: (player, { uuid = '', pos = 0 }) => rearrange(player, pos, (formation) => {
    const from = formation.indexOf(ownedHero(player, uuid).uuid);
    demand(from >= 0, ErrorCode.BadValue);
    [formation[from], formation[pos - 1]] = [formation[pos - 1]!, uuid];
  }),

  HeroUpGrade(player, { uuid, level, levels = 0 }) {
    const hero = ownedHero(player, uuid);
    // A press that arrives twice finds the level already raised, and so doesn't pay a second time.
    demand(level === hero.level, ErrorCode.AlreadyDone);
    demandUnlocked(player, Module.HeroUpGrade);
    demand(levels > 0 && levels <= LEVELS_OF_A_PRESS, ErrorCode.BadValue);
    demand(hero.level + levels <= maxLevel(hero.code, hero.sectionLevel), ErrorCode.LimitReached);
    // Whoever trains somebody anew learns nothing by it.
    did(player, Deed.HeroUpGradeTimes, Math.max(0, hero.level + levels - Math.max(hero.level, hero.formerLevel ?? 0)));
    // Comes after the count, which needs the old level: grow changes hero.level. With a former
    // level of 23, going from 20 to 25 counts 25 - 23 = 2.
    return grow(player, hero, levelCosts(hero.level, hero.level + levels), { level: hero.level + levels });
  },
  HeroUpSection(player, { uuid, sectionLevel }) {
    const hero = ownedHero(player, uuid);
    demand(sectionLevel === hero.sectionLevel, ErrorCode.AlreadyDone);
    demandUnlocked(player, Module.HeroUpSection);
    demand(isSectionDue(hero), ErrorCode.NotNow);
    return grow(player, hero, sectionCosts(hero.sectionLevel), { sectionLevel: hero.sectionLevel + 1 });
  },
  HeroUpStar(player, { uuid, starLevel }) {
    const hero = ownedHero(player, uuid);
    // The star isn't stored by itself; it is read from the configuration of the hero's code.
    demand(starLevel === HeroLO.get(hero.code)!.initStar, ErrorCode.AlreadyDone);
    demandUnlocked(player, Module.HeroUpStar);
    const code = nextStar(hero.code);
    demand(code, ErrorCode.LimitReached);
    // Rising means getting another code. The uuid stays, and with it his place in the formation.
    return grow(player, hero, starCosts(hero.code), { code });
  },
  AwakeHero(player, { uuid, awakeLevel }) {
    const hero = ownedHero(player, uuid);
    demand(awakeLevel === hero.awakeLevel, ErrorCode.AlreadyDone);
    demandUnlocked(player, Module.HeroAwaken);
    const step = nextAwakening(hero);
    demand(step, ErrorCode.LimitReached);
    // The next awakening has a star of its own that he must have reached, whatever he could pay.
    demand(HeroLO.get(hero.code)!.initStar >= awakeningStar(step.awakeLevel), ErrorCode.NotNow);
    return grow(player, hero, step.cost, { awakeLevel: step.awakeLevel });
  },

  HeroRollback(player, { uuid }) {
    const hero = ownedHero(player, uuid);
    // Must be reckoned before grow resets the level and section that it depends on.
    const spent = growthSpent(hero);
    // Somebody who has cost nothing yet has nothing to give back.
    demand(spent.length, ErrorCode.NotNow);
    return {
      ...grow(player, hero, [], { level: 1, sectionLevel: 0, formerLevel: Math.max(hero.level, hero.formerLevel ?? 0) }),
      clientReward: grant(player, spent),
    };
  },
  // Uses the same sum as the rollback but changes nothing; for an untrained hero the list is just
  // empty instead of a refusal.
  HeroRollbackPreview: (player, { uuid }) => ({
    clientReward: { items: growthSpent(ownedHero(player, uuid)).map(([type, code, num]) => ({ type, code, num })) },
  }),

  GetHeroStarHandBookPoint: claimsOf(EEntityType_Common_Enum.EEntityTypeHero),
  GetHeroStarHandBookReward: (player, { id }) => takeBookRewards(player, id),
}, {
  owns: {
    [EEntityType_Common_Enum.EEntityTypeHero]: {
      /** Nobody pays with heroes. */
      owned: () => 0,
      // At most one of the number becomes a hero, the others become chips. The family decides, not
      // the code, so a dog with two stars also turns into chips for somebody who has one with a
      // single star.
      add(player, code, num) {
        demand(HeroLO.get(code)?.isShow && num > 0, ErrorCode.BadValue);
        const isNew = !hasFamily(player, code);
        const heros = isNew ? [heroRecord(player, welcome(player, code))] : [];
        const chips = Array.from({ length: num - heros.length }, () => chipsInstead(code)).flat();
        grant(player, chips);
        updatePower(player);
        // The chips have been booked by the grant above; here they are only reported.
        return { heros, items: addedUp(chips) };
      },
    },
  },
  create(player, preset) {
    if (preset !== 'late game') return;
    // Goes past prices and limits, as there is no request behind it. The power is reckoned once,
    // after the last of them.
    for (const code of LATE_TEAM) grown(player, welcome(player, code), { level: 120, sectionLevel: 5 });
    updatePower(player);
  },
  grow: growTeam,
  /** Since he was here last, the game may have begun to count something, or to reckon otherwise. */
  enter(player) {
    countHeroes(player);
    // The empty step leaves the hero as he is, but reports his level, star and code once more.
    for (const hero of heroesOf(player).all) grown(player, hero, {});
    updatePower(player);
  },
  // Heroes without a place add nothing.
  power: (player) => formationHeroes(player).reduce((sum, hero) => sum + heroPower(player, hero), 0),
});

/**
 * Payment comes first, so a refused price leaves the hero untouched. The record is built last and
 * shows the new values.
 */
function grow(player: Player, hero: HeroState, costs: readonly Entry[], step: Partial<HeroState>) {
  const clientCost = pay(player, costs);
  grown(player, hero, step);
  updatePower(player);
  return { hero: heroRecord(player, hero), clientCost };
}

/**
 * Places count from 1 here and from 0 in the list. The range is checked before the callback writes
 * at pos - 1, which would otherwise stretch the list or miss it. The callback may still refuse, as
 * long as it does so before it writes.
 */
function rearrange(player: Player, pos: number, change: (formation: string[]) => void) {
  demand(pos >= 1 && pos <= FORMATION_PLACES, ErrorCode.BadValue);
  change(rosterOf(player).formation);
  countHeroes(player);
  updatePower(player);
  return formationReply(player);
}

const formationReply = (player: Player) => ({ heros: formationHeroes(player).map((hero) => heroRecord(player, hero)) });
