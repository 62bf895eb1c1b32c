import { HeroLO } from '#client/config/lo/HeroLO';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { CAMPAIGN } from '#content/tables/curves';
import { itemsOf, type Entry } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { campaignTeam, heroesOf } from '#host/module/hero/heroes';
import type { Team } from '#tools/fight/match';
import { canyonEnds } from '#tools/week/canyonEnds';
import { Defeats } from '#tools/week/Defeats';
import { duel, lastBoss, type Duel } from '#tools/week/duels';
import { Earnings, type Earned } from '#tools/week/Earnings';
import { shareWon } from '#tools/week/equals';
import { favourites, worthOfNight } from '#tools/week/favourites';
import type { Guest } from '#tools/week/Guest';
import { tankShare } from '#tools/week/habits/fishing';
import { nameOf } from '#tools/week/names';
import { acquaintances } from '#tools/week/news';
import { Wait } from '#tools/week/Wait';

/** What the player sees on the evening of a day. Things go by their names. */
export type Page = {
  section: number;
  power: number;
  team: Team;
  /** What fish add to the team, in hundredths of its fight power. */
  fish: number;
  /** How many of those he beats who are as strong as he, in hundredths. */
  won: number;
  /** How many of each quality, by `EColorType_Common_Enum`. */
  heroes: number[];
  /** How much stronger the gold of a night makes the team, in hundredths. */
  night: number;
  /** Who stands in the team for the first time. */
  changes: number;
  /** In seconds. */
  longestWait: number;
  /** How long each wave has taken that he has won, likewise; the chapters' bosses may take their time. */
  waves: number[];
  defeats: string[];
  /** What he met for the first time. */
  news: string[];
  /** How often he did what. */
  deeds: Map<string, number>;
  /** How often he looked for something to do. */
  looks: number;
  /** The part of a price that he lacked each time, added up: of everything for the wish that was nearest. */
  lacks: Map<string, number>;
  /** How much he spent of what. */
  spent: Map<string, number>;
  /** What he has of everything. */
  purse: Map<string, number>;
  /** By its source. */
  earned: Map<string, Earned>;
};

const QUALITIES = 7;

/** Notes what a week was like, a page for each day. */
export class Diary {
  readonly pages: Page[] = [];
  readonly faults = new Set<string>();
  /** All that was ever spent of a thing. */
  readonly spent = new Map<string, number>();
  readonly earnings = new Earnings();
  /** The first fight with the boss of each chapter. */
  readonly duels: Duel[] = [];
  /** His ranked matches. */
  readonly ranked: { rival: number; hasWon: boolean }[] = [];
  /** Fights for which he was just as strong as he was told to be. */
  readonly advice = { fights: 0, won: 0 };
  /** The stages of the canyon at which his team ends with the worst and the best gifts. */
  canyon: readonly [worst: number, best: number] = [0, 0];
  /** What the modes are worth to him on the last evening. */
  favourites: ReturnType<typeof favourites> = [];
  readonly #wait = new Wait();
  readonly #known = new Set<string>();
  readonly #lacking = new Map<string, number>();
  /** Sections, heroes and stars: what a player calls a step forward. */
  readonly #defeats = new Defeats();
  readonly #members = new Set<number>();
  #steps = 0;
  #power = 0;
  #today = newPage();

  constructor(private readonly guest: Guest) {}

  came(): void {
    this.#wait.come(this.#time);
    this.meetBosses();
  }

  left(): void {
    this.#wait.leave(this.#time);
  }

  /** `place`: where the same enemies wait for him again. */
  fought(place: string, hasWon: boolean): void {
    this.#defeats.fought(place, hasWon, this.#time);
  }

  foughtWave(section: number, hasWon: boolean, seconds: number): void {
    this.fought(`section ${section}`, hasWon);
    if (hasWon && section % CAMPAIGN.sectionsOfChapter) this.#today.waves.push(seconds);
  }

  advised(hasWon: boolean): void {
    this.advice.fights++;
    this.advice.won += Number(hasWon);
  }

  did(deed: string): void {
    count(this.#today.deeds, deed);
  }

  /** `part`: of the price. */
  lacked(type: number, code: number, part: number): void {
    const name = nameOf(type, code);
    this.#lacking.set(name, Math.min(this.#lacking.get(name) ?? 1, part));
  }

  paid([type, code, num]: Entry): void {
    count(this.spent, nameOf(type, code), num);
    count(this.#today.spent, nameOf(type, code), num);
  }

  /** Notes how he fares against each boss when he meets him first. */
  meetBosses(): void {
    const { player } = this.guest;
    while ((this.duels.at(-1)?.section ?? 0) < lastBoss(player)) this.duels.push(duel(player, (this.duels.length + 1) * CAMPAIGN.sectionsOfChapter));
  }

  fault(text: string): void {
    this.faults.add(text);
  }

  /** He has seen all that there is to do at the moment. */
  looked(): void {
    this.#today.looks++;
    for (const [name, part] of this.#lacking) count(this.#today.lacks, name, part);
    this.#lacking.clear();
  }

  /** Answers whether he is farther, or stronger, than ever before. */
  goesOn(): boolean {
    const { section, player } = this.guest;
    const steps = [...heroesOf(player).all].reduce((sum, { code }) => sum + HeroLO.get(code)!.initStar, section);
    const isStronger = player.state.fightCap > this.#power;
    if (isStronger) this.#power = player.state.fightCap;
    if (steps <= this.#steps) return isStronger;
    this.#steps = steps;
    this.#wait.step(this.#time);
    return true;
  }

  end(): void {
    this.canyon = canyonEnds(this.guest.player);
    this.favourites = favourites(this.guest.player);
  }

  endDay(): void {
    const { section, player } = this.guest;
    const heroes = Array.from({ length: QUALITIES }, () => 0);
    for (const { code } of heroesOf(player).all) heroes[HeroLO.get(code)!.color]!++;
    const news = acquaintances(player).filter((name) => !this.#known.has(name));
    for (const name of news) this.#known.add(name);
    const team = campaignTeam(player);
    const members = Object.values(team).map(({ code }) => HeroLO.get(code)!.subType);
    const changes = members.filter((family) => !this.#members.has(family)).length;
    for (const family of members) this.#members.add(family);
    this.pages.push({
      ...this.#today,
      section,
      power: player.state.fightCap,
      team,
      changes,
      night: worthOfNight(player),
      defeats: this.#defeats.endDay(),
      fish: tankShare(player),
      won: shareWon(player),
      heroes,
      news,
      longestWait: this.#wait.takeLongest(),
      purse: purseOf(player),
      earned: this.earnings.endDay(),
    });
    this.#today = newPage();
  }

  get #time(): number {
    return this.guest.world.time;
  }
}

function newPage(): Page {
  return {
    section: 0,
    power: 0,
    team: {},
    fish: 0,
    won: 0,
    heroes: [],
    night: 0,
    changes: 0,
    longestWait: 0,
    waves: [],
    defeats: [],
    news: [],
    deeds: new Map(),
    looks: 0,
    lacks: new Map(),
    spent: new Map(),
    purse: new Map(),
    earned: new Map(),
  };
}

function count(counts: Map<string, number>, key: string, num = 1): void {
  counts.set(key, (counts.get(key) ?? 0) + num);
}

function purseOf(player: Player): Map<string, number> {
  const purse = new Map<string, number>();
  player.state.money.forEach((amount, index) => count(purse, nameOf(Entity.EEntityTypeMoney, index + 1), amount));
  for (const [code, num] of Object.entries(itemsOf(player))) count(purse, nameOf(Entity.EEntityTypeItem, Number(code)), num);
  return purse;
}
