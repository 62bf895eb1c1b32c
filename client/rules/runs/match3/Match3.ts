import { seeded } from '#client/rules/random';
import type { LevelGame } from '#client/rules/runs/hall';
import type { Match3Map } from '#client/rules/runs/match3/Match3Map';

/** What the player does. A card is taken by its number. */
export enum Match3Act {
  Take,
  PutOut,
  Undo,
  Shuffle,
}

export type Match3Card = {
  readonly index: number;
  /** In half cards from the middle of the board. */
  readonly x: number;
  readonly y: number;
  readonly layer: number;
  kind: number;
  place: 'board' | 'tray' | 'bench' | 'gone';
};

export const ALIKE = 3;
/** So many leave the tram at once for a helping item. */
const OUT = 3;
const LONGEST = 1800;
/** Steps from one who gets in to the next: there is one door. */
const AT_THE_DOOR = 12;

/** Cards lie on each other; the free ones go into a tray, where three alike leave. Nobody may be left, and the tray never be full. */
export class Match3 implements LevelGame {
  readonly longest = LONGEST;
  readonly cards: Match3Card[];
  /** In the order of the seats: equals sit side by side. */
  tray: Match3Card[] = [];
  /** Who has been asked to wait outside. */
  bench: Match3Card[] = [];
  itemsUsed = 0;
  isOver = false;
  /** Those taken since three have last left, the newest at the end. */
  #taken: Match3Card[][] = [];
  #steps = 0;
  #doorFreeAt = 0;
  readonly #random;

  constructor(readonly map: Match3Map, seed: number, readonly tell: (left: readonly Match3Card[]) => void = () => {}) {
    this.#random = seeded(seed);
    this.cards = map.cards.map(({ x, y, layer, kind }, index) => ({ index, x, y, layer, kind, place: 'board' }));
  }

  get hasWon(): boolean {
    return this.cards.every(({ place }) => place === 'gone');
  }

  step(): void {
    if (++this.#steps >= LONGEST * 60) this.isOver = true;
  }

  act([act, index = -1]: readonly number[]): void {
    if (this.isOver) return;
    if (act === Match3Act.Take) this.#take(index);
    else if (this.mayUse(act!)) this.#help(act!);
  }

  /** Somebody is just getting in: nobody else can be taken. */
  get isDoorBusy(): boolean {
    return !this.isOver && this.#steps < this.#doorFreeAt;
  }

  /** Nothing lies on it, nor on whoever holds its hand. */
  isFree(card: Match3Card): boolean {
    return card.place === 'bench' || (card.place === 'board' && this.#withFriend(card).every((each) => !this.#isCovered(each)));
  }

  mayUse(act: Match3Act): boolean {
    if (act === Match3Act.PutOut) return this.tray.length > 0 && this.bench.length === 0;
    if (act === Match3Act.Undo) return this.#taken.length > 0;
    return act === Match3Act.Shuffle && this.cards.some(({ place }) => place === 'board');
  }

  friendOf({ index }: Match3Card): Match3Card | null {
    const pair = this.map.pairs.find((each) => each.includes(index));
    return pair ? this.cards[pair[0] === index ? pair[1] : pair[0]]! : null;
  }

  #withFriend(card: Match3Card): Match3Card[] {
    const friend = this.friendOf(card);
    return friend?.place === 'board' ? [card, friend] : [card];
  }

  #isCovered({ x, y, layer }: Match3Card): boolean {
    return this.cards.some((other) => other.place === 'board' && other.layer > layer && Math.abs(other.x - x) < 2 && Math.abs(other.y - y) < 2);
  }

  #take(index: number): void {
    const card = this.cards[index];
    if (!card || this.isDoorBusy || !this.isFree(card)) return;
    this.#doorFreeAt = this.#steps + AT_THE_DOOR;
    const together = card.place === 'board' ? this.#withFriend(card) : [card];
    this.#taken.push(together);
    for (const each of together) this.#seat(each);
    if (this.hasWon || this.tray.length >= this.map.seats) this.isOver = true;
  }

  #seat(card: Match3Card): void {
    this.bench = this.bench.filter((each) => each !== card);
    card.place = 'tray';
    const last = this.tray.findLastIndex(({ kind }) => kind === card.kind);
    this.tray.splice(last < 0 ? this.tray.length : last + 1, 0, card);
    const alike = this.tray.filter(({ kind }) => kind === card.kind);
    if (alike.length < ALIKE) return;
    for (const each of alike) each.place = 'gone';
    this.tray = this.tray.filter(({ place }) => place === 'tray');
    // What has left doesn't come back.
    this.#taken = [];
    this.tell(alike);
  }

  #help(act: Match3Act): void {
    this.itemsUsed++;
    if (act === Match3Act.PutOut) {
      this.bench = this.tray.splice(0, OUT);
      for (const card of this.bench) card.place = 'bench';
      this.#taken = [];
    } else if (act === Match3Act.Undo) {
      const back = this.#taken.pop()!;
      this.tray = this.tray.filter((card) => !back.includes(card));
      for (const card of back) card.place = 'board';
    } else this.#shuffle();
  }

  /** Everybody keeps his place, but somebody else sits there. */
  #shuffle(): void {
    const cards = this.cards.filter(({ place }) => place === 'board');
    const kinds = cards.map(({ kind }) => kind);
    for (const card of cards) card.kind = kinds.splice(Math.floor(this.#random() * kinds.length), 1)[0]!;
  }
}
