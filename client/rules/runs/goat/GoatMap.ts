/** What a map is built of. Places are those of the screen: its middle is 0, 0, and up is more. */
export enum Entity {
  Dog = 1,
  Hive,
  Brick,
  Rock,
  Seesaw,
  Balloon,
}

/** `width` and `height` only mean something for what has no size of its own; `angle` in degrees. */
export type Thing = {
  readonly entity: Entity;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly angle: number;
};

export type GoatMap = {
  /** Seconds for which the dog has to hold out. */
  readonly time: number;
  /** Of each hive. */
  readonly beeCount: number;
  /** When rocks come loose: that part of the time. */
  readonly stoneCrackPercent: number;
  readonly things: readonly Thing[];
};

export const writeThings = (things: readonly Thing[]): string =>
  things.map(({ entity, x, y, width, height, angle }) => [entity, x, y, width, height, angle].join(',')).join(';');

export function readThings(text: string): Thing[] {
  return text
    ? text.split(';').map((row) => {
      const [entity, x, y, width, height, angle] = row.split(',').map(Number);
      return { entity: entity as Entity, x: x!, y: y!, width: width!, height: height!, angle: angle! };
    })
    : [];
}

/** A row of the table as the game takes it. */
export const goatMapOf = (
  { time, beeCount, stoneCrackPercent, mapData }: { time: number; beeCount: number; stoneCrackPercent: number; mapData: string },
): GoatMap => ({ time, beeCount, stoneCrackPercent, things: readThings(mapData) });

export function pointsOf(text: string): { x: number; y: number }[] {
  const values = text.split(',').map(Number);
  return Array.from({ length: Math.floor(values.length / 2) }, (_, index) => ({ x: values[index * 2]!, y: values[index * 2 + 1]! }));
}
