import { GashaponEntryLO } from '#client/config/lo/GashaponEntryLO';
import { GashaponItemsLO } from '#client/config/lo/GashaponItemsLO';
import { isInTown } from '#client/rules/arrivals';
import { drawn, type Random } from '#client/rules/random';

/** What a draw can bring, with its chance between 0 and 1. */
export type Prize = { readonly row: GashaponItemsLO; readonly chance: number };

/** `section`: how far the player has got in the campaign. Who isn't in town yet leaves his chance to the others of his colour. */
export function prizesOf(entry: number, section: number): Prize[] {
  const rows = GashaponItemsLO.store.getValues().filter((row) => row.entry === entry);
  const here = rows.filter((row) => isInTown(thingOf(row), section));
  const all = weightOf(rows);
  return here.map((row) => {
    const isAlike = (other: GashaponItemsLO): boolean => other.color === row.color && thingOf(other)[0] === thingOf(row)[0];
    return { row, chance: (row.weight / all) * (weightOf(rows.filter(isAlike)) / weightOf(here.filter(isAlike))) };
  });
}

const thingOf = ({ reward }: GashaponItemsLO) => reward.triples[0]!;
const weightOf = (rows: readonly GashaponItemsLO[]): number => rows.reduce((sum, { weight }) => sum + weight, 0);

/** The quality that is guaranteed. */
export function finest(prizes: readonly Prize[]): number {
  return Math.max(...prizes.map(({ row }) => row.color));
}

/** `missed`: how many draws in a row have brought none of the finest. */
export function isSure(entry: number, missed: number): boolean {
  return missed + 1 >= GashaponEntryLO.get(entry)!.guaranteeTimes;
}

export function draw(prizes: readonly Prize[], random: Random): GashaponItemsLO {
  return drawn(prizes, ({ chance }) => chance, random)!.row;
}
