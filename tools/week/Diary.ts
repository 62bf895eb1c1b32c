import { HeroLO } from '#client/config/lo/HeroLO';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { itemsOf, type Entry } from '#host/game/booking';
import { heroesOf } from '#host/game/heroes';
import type { Player } from '#host/game/Player';
import type { Guest } from '#tools/week/Guest';

/** What the player sees on the evening of a day. */
export type Page = {
  section: number;
  power: number;
  /** How many of each quality, by `EColorType_Common_Enum`. */
  heroes: number[];
  /** How often he did what. */
  deeds: Map<string, number>;
  /** How often he wished for more of a thing, by its type and code. */
  lacks: Map<string, number>;
  /** In seconds. */
  longestWait: number;
  /** What he has of everything, by type and code. */
  purse: Map<string, number>;
};

const QUALITIES = 7;

/** Notes what a week was like, a page for each day. */
export class Diary {
  readonly pages: Page[] = [];
  readonly faults = new Set<string>();
  /** All that was ever spent of a thing, by its type and code. */
  readonly spent = new Map<string, number>();
  #page = this.#newPage();
  #since = 0;

  constructor(private readonly guest: Guest) {}

  did(deed: string): void {
    count(this.#page.deeds, deed);
  }

  lacked([type, code]: Entry): void {
    count(this.#page.lacks, `${type}/${code}`);
  }

  paid([type, code, num]: Entry): void {
    count(this.spent, `${type}/${code}`, num);
  }

  fault(text: string): void {
    this.faults.add(text);
  }

  /** Something went forward: the wait is over. An absence is no wait, unless he found nothing to do afterwards. */
  step(absence = 0): void {
    const { time } = this.guest.world;
    this.#page.longestWait = Math.max(this.#page.longestWait, time - this.#since - absence);
    this.#since = time;
  }

  endDay(): void {
    const { player } = this.guest;
    const heroes = Array.from({ length: QUALITIES }, () => 0);
    for (const { code } of heroesOf(player).all) heroes[HeroLO.get(code)!.color]!++;
    const waiting = Math.min(this.guest.world.time - this.#since, DAY_SECONDS);
    const longestWait = Math.max(this.#page.longestWait, waiting);
    this.pages.push({ ...this.#page, section: this.guest.section, power: player.state.fightCap, heroes, longestWait, purse: purseOf(player) });
    this.#page = this.#newPage();
  }

  #newPage(): Page {
    return { section: 0, power: 0, heroes: [], deeds: new Map(), lacks: new Map(), longestWait: 0, purse: new Map() };
  }
}

function count(counts: Map<string, number>, key: string, num = 1): void {
  counts.set(key, (counts.get(key) ?? 0) + num);
}

function purseOf(player: Player): Map<string, number> {
  const money = player.state.money.map((amount, index) => [`1/${index + 1}`, amount] as const);
  const items = Object.entries(itemsOf(player)).map(([code, num]) => [`3/${code}`, num] as const);
  return new Map([...money, ...items].filter(([, num]) => num > 0));
}
