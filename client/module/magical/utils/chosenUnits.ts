/** Fed units by their marks: the uuid, "#" and a number that tells those of one heap apart. */
export type ChosenUnits = { [mark: string]: boolean };

export const markOf = (uuid: string, number: number): string => `${uuid}#${number}`;

/** As requests name them: each heap or artifact once, with its count. */
export function unitsByUuid(chosen: ChosenUnits): { uuid: string; num: number }[] {
  const sums = new Map<string, number>();
  for (const mark of Object.keys(chosen)) {
    const uuid = mark.split('#')[0]!;
    sums.set(uuid, (sums.get(uuid) ?? 0) + 1);
  }
  return [...sums].map(([uuid, num]) => ({ uuid, num }));
}
