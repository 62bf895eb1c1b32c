/*
 * Builds the maps of the goat game from a seed per level. Eight twists last three levels each:
 * `goatMap` picks the twist, lets it place ground, dogs and obstacles, then hangs the hives.
 * `goatMaps` pairs each seed with the line drawn as its tip and writes both into a row. Tip and
 * map belong together, so a change to the building calls for new tips.
 */
import { MiniGameSaveGoatMapLO } from '#client/config/lo/MiniGameSaveGoatMapLO';
import { seeded, type Random } from '#client/rules/random';
import { Entity, writeThings, type GoatMap, type Thing } from '#client/rules/runs/goat/GoatMap';
import { GOAT_TIPS } from '#content/tables/games/goatTips';
import { rowsOf } from '#content/tables/rows';

export const GOAT_LEVELS = 24;
/** The upper edge of the bed. */
const GROUND = -320;
/**
 * From a dog's centre down to what it stands on.
 */
const DOG = 52;

const thing = (entity: Entity, x: number, y: number, width = 0, height = 0, angle = 0): Thing =>
  ({ entity, x: Math.round(x), y: Math.round(y), width: Math.round(width), height: Math.round(height), angle: Math.round(angle) });
/**
 * A thing is placed by its centre, so a slab 120 high sits 60 below `top`. `bed(-400, 400)` has
 * its centre at y -380 and its upper edge at -320.
 */
const bed = (left: number, right: number, top = GROUND): Thing => thing(Entity.Brick, (left + right) / 2, top - 60, right - left, 120);
const box = (x: number, width: number, height: number): Thing => thing(Entity.Brick, x, GROUND + height / 2, width, height);
const hive = (random: Random, side: number): Thing => thing(Entity.Hive, side * (150 + random() * 130), 180 + random() * 160);

type Twist = { readonly aim: string; readonly build: (random: Random, age: number) => Thing[] };

/** Something new every three levels. */
const TWISTS: readonly Twist[] = [
  { aim: '保护菜狗不被叮伤', build: (random) => [bed(-400, 400), thing(Entity.Dog, (random() - 0.5) * 200, GROUND + DOG)] },
  {
    aim: '菜狗爬到了高处', build: (random, age) => {
      // Height grows with age: 70, 115, 160, while the box narrows from 150 to 126. At age 2 the
      // dog's centre is at -320 + 160 + 52 = -108.
      const [x, height] = [(random() - 0.5) * 200, 70 + age * 45];
      return [bed(-400, 400), box(x, 150 - age * 12, height), thing(Entity.Dog, x, GROUND + height + DOG)];
    },
  },
  {
    aim: '木箱能帮上忙', build: (random) => {
      const x = (random() - 0.5) * 160;
      return [bed(-400, 400), thing(Entity.Dog, x, GROUND + DOG), box(x + 110 + random() * 40, 60, 130 + random() * 90)];
    },
  },
  {
    aim: '小心，下面是空的', build: (random, age) => {
      // `gap` is half the hole, which is thus 148, 172 or 196 wide. The dog starts in the air over
      // its middle.
      const [x, gap] = [(random() - 0.5) * 160, 74 + age * 12];
      return [bed(-400, x - gap), bed(x + gap, 400), thing(Entity.Dog, x, GROUND + DOG + 36)];
    },
  },
  {
    aim: '石头快要掉下来了', build: (random) => {
      const x = (random() - 0.5) * 220;
      return [bed(-400, 400), thing(Entity.Dog, x, GROUND + DOG), thing(Entity.Rock, x + (random() - 0.5) * 40, 40 + random() * 80, 70 + random() * 30)];
    },
  },
  {
    aim: '跷跷板可站不稳', build: (random, age) => {
      const x = (random() - 0.5) * 120;
      // The box ends at 60 and the plank spans 67 to 89 above the ground, so the dog starts 5
      // above it. Age moves the dog from 20 to 48 off the middle.
      return [bed(-400, 400), box(x, 30, 60), thing(Entity.Dog, x + 20 + age * 14, GROUND + 94 + DOG), thing(Entity.Seesaw, x, GROUND + 78, 300, 22)];
    },
  },
  {
    aim: '别让气球带走菜狗', build: (random) => {
      const x = (random() - 0.5) * 180;
      return [bed(-400, 400), thing(Entity.Dog, x, GROUND + DOG), thing(Entity.Balloon, x, GROUND + DOG + 170)];
    },
  },
  {
    aim: '两只菜狗都要保护', build: (random, age) => {
      const [x, apart] = [(random() - 0.5) * 80, 70 + age * 22];
      return [bed(-400, 400), thing(Entity.Dog, x - apart, GROUND + DOG), thing(Entity.Dog, x + apart, GROUND + DOG)];
    },
  },
];
const AGES = 3;

/** The same seed always gives the same map. */
export function goatMap(level: number, seed: number): GoatMap & { aim: string; type: number } {
  // All draws share this one stream. One draw more, or in another order, changes what the same
  // seed gives, and the stored tip no longer fits.
  const random = seeded(seed);
  const type = Math.floor((level - 1) / AGES);
  // Eight twists of three levels cover levels 1 to 24; level 25 would find none and throw.
  const { aim, build } = TWISTS[type]!;
  const things = build(random, (level - 1) % AGES);
  const side = random() < 0.5 ? 1 : -1;
  // From the third twist on they come from both sides.
  const hives = [hive(random, side), ...(level % AGES === 0 && level > AGES ? [hive(random, -side)] : [])];
  // Type 4 is the twist with the rock, known here by its index alone, so keep its place in TWISTS.
  // Bees grow from 3 on level 1 to 7 on level 24.
  return { aim, type, time: 10, beeCount: 3 + Math.floor(level / 6), stoneCrackPercent: type === 4 ? 25 + (level % AGES) * 10 : 0, things: [...things, ...hives] };
}

/** `points`: the line that a tip shows. */
export const goatMaps = rowsOf(MiniGameSaveGoatMapLO, GOAT_TIPS.map(([seed, points], index) => {
  const { aim, type, time, beeCount, stoneCrackPercent, things } = goatMap(index + 1, seed);
  return { id: index + 1, type, time, tips: aim, beeCount, stoneCrackPercent, points: points.join(','), mapData: writeThings(things) };
}));
