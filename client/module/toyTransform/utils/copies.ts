import { HeroArtifactModule } from '#client/module/heroArtifact/HeroArtifactModule';
import type { ToyRecord } from '#client/rules/heroArtifact';

const SEPARATOR = '#';

/** A key for each toy of a record, so that single ones can be chosen. */
export function copyKeys({ uuid, num }: Pick<ToyRecord, 'uuid' | 'num'>): string[] {
  return Array.from({ length: num }, (_, index) => `${uuid}${SEPARATOR}${index + 1}`);
}

export const recordOf = (key: string): string => key.split(SEPARATOR)[0]!;

export function toyOfCopy(key: string): ToyRecord | null {
  return HeroArtifactModule.Ins.getArtifact(recordOf(key));
}

/** How many of each record, in the order in which they were first chosen. */
export function countCopies(keys: readonly string[]): { uuid: string; num: number }[] {
  const counts = new Map<string, number>();
  for (const key of keys) counts.set(recordOf(key), (counts.get(recordOf(key)) ?? 0) + 1);
  return [...counts].map(([uuid, num]) => ({ uuid, num }));
}
