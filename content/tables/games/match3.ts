import { MiniGameMatch3MapLO } from '#client/config/lo/MiniGameMatch3MapLO';
import { seeded, type Random } from '#client/rules/random';
import { ALIKE } from '#client/rules/runs/match3/Match3';
import { writeMap, type Match3Map } from '#client/rules/runs/match3/Match3Map';
import { rowsOf } from '#content/tables/rows';

export const MATCH3_LEVELS = 24;

/** `npx tsx tools/games/search.ts match3` has looked for them: from a level that clears itself to one that wants a plan. */
const SEEDS = [100, 224, 325, 402, 509, 621, 704, 811, 909, 1006, 1113, 1211, 1313, 1403, 1520, 1618, 1726, 1827, 1900, 2011, 2106, 2201, 2322, 2419];

type Place = { x: number; y: number; layer: number };
type Sketch = {
  /** Cards on the paw, and on each of its toes. */
  readonly pad: number;
  readonly toes: number;
  readonly kinds: number;
  /** How many sit in the tray at most while one clears it as it was laid: the more, the harder to see. */
  readonly load: number;
  readonly hidden: number;
  readonly pairs: number;
  readonly seats: number;
};

/** Something new every few levels: piles on the toes, faces that hide, friends who only go together, a seat that is taken. */
export function match3Sketch(level: number): Sketch {
  return {
    pad: 12 + Math.min(level, 15) * 2,
    toes: level < 4 ? 0 : 2 + Math.floor(level / 8),
    kinds: 4 + Math.floor(level / 4),
    load: level < 14 ? 3 : 4,
    hidden: level < 8 ? 0 : 0.2 + level * 0.015,
    pairs: level < 12 ? 0 : 1 + Math.floor((level - 12) / 3),
    seats: level < 18 ? 7 : 6,
  };
}

/** A level, and the order in which its cards clear it. */
export function layCards(sketch: Sketch, seed: number): { map: Match3Map; solution: number[] } {
  const random = seeded(seed);
  const places = placesOf(sketch, random);
  const order = takingOrder(places, random);
  const kinds = kindsAlong(order.length, sketch, random);
  const cards = places.map((place, index) => ({ ...place, kind: kinds[order.indexOf(index)]!, isHidden: random() < sketch.hidden }));
  return { map: { cards, pairs: friendsAlong(places, order, sketch.pairs, random), seats: sketch.seats }, solution: order };
}

const COLUMNS = [-4, -2, 0, 2, 4];
const ROWS = [-3, -1, 1, 3];
/** Above the pad, as on any paw. */
const TOES = [[-5.7, 5.1], [-2.3, 7.8], [2.3, 7.8], [5.7, 5.1]] as const;

function placesOf({ pad, toes }: Sketch, random: Random): Place[] {
  const places: Place[] = TOES.flatMap(([x, y]) => Array.from({ length: toes }, (_, layer) => ({ x, y, layer })));
  const total = Math.ceil((pad + places.length) / ALIKE) * ALIKE;
  for (let layer = 0; places.length < total; layer++) {
    // Every second layer lies between the cards below it.
    const shift = layer % 2;
    const free = COLUMNS.slice(shift).flatMap((x) => ROWS.slice(shift).map((y): Place => ({ x: x - shift, y: y - shift, layer })));
    for (let count = Math.round(free.length * (0.75 + random() * 0.25)); count > 0 && places.length < total; count--) {
      places.push(free.splice(Math.floor(random() * free.length), 1)[0]!);
    }
  }
  return places;
}

const covers = (upper: Place, lower: Place): boolean => upper.layer > lower.layer && Math.abs(upper.x - lower.x) < 2 && Math.abs(upper.y - lower.y) < 2;

/** One of many: whatever is free by then may go next. */
function takingOrder(places: readonly Place[], random: Random): number[] {
  const left = new Set(places.keys());
  const order: number[] = [];
  while (left.size) {
    const free = [...left].filter((index) => ![...left].some((other) => covers(places[other]!, places[index]!)));
    const next = free[Math.floor(random() * free.length)]!;
    left.delete(next);
    order.push(next);
  }
  return order;
}

/** Who sits where, so that whoever takes them in this order never has more than `load` in the tray. */
function kindsAlong(cards: number, { kinds, load }: Sketch, random: Random): number[] {
  const seated = new Map<number, number>();
  const times = Array.from({ length: kinds }, () => 0);
  const missing = (): number => [...seated.values()].reduce((sum, count) => sum + ALIKE - count, 0);
  const sitting = (): number => [...seated.values()].reduce((sum, count) => sum + count, 0);
  return Array.from({ length: cards }, (_, taken) => {
    const mayBegin = sitting() < load && cards - taken >= missing() + ALIKE;
    const absent = times.map((_, kind) => kind).filter((kind) => !seated.has(kind));
    // Everybody has his turn before somebody comes again.
    const others = absent.filter((kind) => times[kind] === Math.min(...absent.map((each) => times[each]!)));
    const begins = seated.size === 0 || (mayBegin && others.length > 0 && random() < 0.45);
    // Once there are enough, somebody leaves before another one sits down.
    const complete = [...seated.keys()].filter((kind) => seated.get(kind) === ALIKE - 1);
    const choice = begins ? others : sitting() >= load && complete.length ? complete : [...seated.keys()];
    const kind = choice[Math.floor(random() * choice.length)]!;
    if (begins) times[kind]!++;
    const count = (seated.get(kind) ?? 0) + 1;
    if (count === ALIKE) seated.delete(kind);
    else seated.set(kind, count);
    return kind;
  });
}

/** Two who would go one after the other anyway hold hands. */
function friendsAlong(places: readonly Place[], order: readonly number[], pairs: number, random: Random): [number, number][] {
  const friends: [number, number][] = [];
  const starts = order.map((_, at) => at).filter((at) => at + 1 < order.length && !order.slice(at).some((other) => covers(places[other]!, places[order[at + 1]!]!)));
  while (friends.length < pairs && starts.length) {
    const [at] = starts.splice(Math.floor(random() * starts.length), 1);
    const pair: [number, number] = [order[at!]!, order[at! + 1]!];
    const near = Math.abs(places[pair[0]]!.x - places[pair[1]]!.x) <= 4 && Math.abs(places[pair[0]]!.y - places[pair[1]]!.y) <= 4;
    if (near && !friends.flat().some((index) => pair.includes(index))) friends.push(pair);
  }
  return friends;
}

/** `target`: an order in which the cards clear the level. */
export const match3Maps = rowsOf(MiniGameMatch3MapLO, SEEDS.map((seed, index) => {
  const { map, solution } = layCards(match3Sketch(index + 1), seed);
  return { id: index + 1, steps: solution.length, target: solution.join(','), mapData: writeMap(map) };
}));
