/** Fed units by their marks: the uuid, "#" and a number that tells those of one heap apart. */
export type ChosenUnits = { [mark: string]: boolean };

export const markOf = (uuid: string, number: number): string => `${uuid}#${number}`;
export const uuidOf = (mark: string): string => mark.split('#')[0]!;

/** As requests name them: each heap or magical once, with its count. */
export function unitsByUuid(chosen: ChosenUnits): { uuid: string; num: number }[] {
  const sums = new Map<string, number>();
  for (const mark of Object.keys(chosen)) {
    const uuid = uuidOf(mark);
    sums.set(uuid, (sums.get(uuid) ?? 0) + 1);
  }
  return [...sums].map(([uuid, num]) => ({ uuid, num }));
}
