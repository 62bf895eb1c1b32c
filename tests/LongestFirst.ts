import { BaseSequencer, type TestSpecification } from 'vitest/node';

/** In a fresh clone nobody has measured yet which files take longest. */
const LONGEST = ['guide', 'guildWar', 'refusals', 'doubleTaps', 'live', 'offers', 'canyon', 'heroes', 'Guild', 'eventButtons', 'Friend', 'guild', 'home'];

/** Whoever takes longest begins first, so that nothing runs alone at the end. */
export default class LongestFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    const isLong = ({ moduleId, project }: TestSpecification) => project.name === 'game' && LONGEST.some((name) => moduleId.endsWith(`/${name}.test.ts`));
    const sorted = await super.sort(files);
    return [...sorted.filter(isLong), ...sorted.filter((file) => !isLong(file))];
  }
}
