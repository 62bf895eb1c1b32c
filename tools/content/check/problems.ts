/*
 * Chains all checks into one lazy stream of messages, empty when nothing is wrong. They share one
 * Content, whose key sets are built at the first lookup and used again by later checks; otherwise
 * none depends on another, and their order is just that of the messages.
 */
import { turnedRows } from '#tools/content/check/activityRows';
import type { Content } from '#tools/content/check/Content';
import { doubleKeys } from '#tools/content/check/doubles';
import { gaps } from '#tools/content/check/levels';
import { wrongOdds } from '#tools/content/check/odds';
import { doubles, missingPictures } from '#tools/content/check/pictures';
import { unknownReferences } from '#tools/content/check/references';
import { impossibleRewards } from '#tools/content/check/rewards';
import { unpayableSteps } from '#tools/content/check/sources';

export function* problems(content: Content): Generator<string> {
  yield* doubleKeys(content);
  yield* unknownReferences(content);
  yield* impossibleRewards(content);
  yield* wrongOdds(content);
  yield* turnedRows(content);
  yield* gaps(content);
  yield* unpayableSteps(content);
  yield* missingPictures(content);
  // Takes the rosters by default, so it reports the same whatever content is given.
  yield* doubles();
}
