import type { RewardTriple } from '#client/config/RewardList';
import type { Random } from '#client/rules/random';

/** The group holds rows whose rewards are the same kind; that of `BEST` has the prize that the player has picked. */
export type CanRow = [id: number, _unused: 0, rewards: RewardTriple[], _unused1: 0, _unused2: 0, group: number];
export type CansConfig = [cost: RewardTriple, best: RewardTriple[][], _unused: 0, ...pools: [rows: CanRow[]][]];
/** `opened`: by the place of the can what was in it. `picked`: which of its best prizes each layer holds. */
export type CansData = { poollayerK: number; opened: Record<number, number>; picked: number[] };
export type CansTold = CansData & { gameJarShow: [row: number][]; zMap: number[] };
/** Which cans have burst, and what was in them. */
export type Burst = { cans: [place: number, row: number][] };

/** Of a player who has opened nothing yet; what arrives at the client may say no more than it has to. */
export const FRESH_CANS: CansTold = { poollayerK: 1, opened: {}, picked: [], gameJarShow: [], zMap: [] };

export const LAYERS = 3;
export const BEST = 1;

export const rowsOfLayer = (config: CansConfig, layer: number): CanRow[] => (config[2 + layer] as [CanRow[]])[0];

/** In that of the best prize lies what the table says, until the player picks another one. */
export function rewardsInCan(config: CansConfig, { poollayerK, picked }: CansData, row: CanRow): RewardTriple[] {
  const choice = picked[poollayerK - 1];
  return row[5] === BEST && choice ? [config[1][poollayerK - 1]![choice]!] : row[2];
}

/** Each can that is still shut may hold anything that is left. */
export function knock(config: CansConfig, data: CansData, place: number, random: Random): CanRow {
  const won = new Set(Object.values(data.opened));
  const left = rowsOfLayer(config, data.poollayerK).filter(([id]) => !won.has(id));
  const row = left[Math.floor(random() * left.length)]!;
  data.opened[place] = row[0];
  return row;
}

/** Who has found the best prize may go on, and so may who has opened all. */
export function mayClimb(config: CansConfig, { poollayerK, opened }: CansData): boolean {
  const won = new Set(Object.values(opened));
  const rows = rowsOfLayer(config, poollayerK);
  return rows.every(([id, , , , , group]) => won.has(id) || group !== BEST) || won.size === rows.length;
}
