import { GashaponEntryLO } from '#client/config/lo/GashaponEntryLO';
import { GashaponItemsLO } from '#client/config/lo/GashaponItemsLO';
import { drawn, type Random } from '#client/rules/random';

/** What a draw can bring, with its chance between 0 and 1. */
export type Prize = { readonly row: GashaponItemsLO; readonly chance: number };

export function prizesOf(entry: number): Prize[] {
  const rows = GashaponItemsLO.store.getValues().filter((row) => row.entry === entry);
  const sum = rows.reduce((weights, { weight }) => weights + weight, 0);
  return rows.map((row) => ({ row, chance: row.weight / sum }));
}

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
