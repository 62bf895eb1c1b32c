import type { Content } from '#tools/content/check/Content';
import { doubleKeys } from '#tools/content/check/doubles';
import { gaps } from '#tools/content/check/levels';
import { doubles, missingPictures } from '#tools/content/check/pictures';
import { wrongOdds } from '#tools/content/check/odds';
import { unknownReferences } from '#tools/content/check/references';
import { impossibleRewards } from '#tools/content/check/rewards';
import { unpayableSteps } from '#tools/content/check/sources';
import { payableShare } from '#tools/content/economy';
import { lazyLife } from '#tools/content/trial';

const FIRST_SECTIONS = 100;
const EARLY_SECTIONS = 60;
/** Of waiting, before somebody gives up. */
const MOST_HOURS = 12;

export function* problems(content: Content): Generator<string> {
  yield* doubleKeys(content);
  yield* unknownReferences(content);
  yield* impossibleRewards(content);
  yield* wrongOdds(content);
  yield* gaps(content);
  yield* unpayableSteps(content);
  yield* missingPictures(content);
  yield* doubles();
}

/** Only for content without problems: it plays with the tables. */
export function* dullness(content: Content): Generator<string> {
  const life = lazyLife(content, FIRST_SECTIONS);
  const share = payableShare(life);
  if (share < 0.3 || share > 0.9) {
    yield `a player can pay his next step after ${Math.round(share * 100)} % of the first ${FIRST_SECTIONS} sections: ` +
      'always or never is dull. See --economy.';
  }
  const waits = life.slice(0, EARLY_SECTIONS).map(({ waited }) => waited);
  const walls = waits.filter((hours) => hours > 0).length;
  if (walls === 0 || walls > EARLY_SECTIONS / 2) yield `a player is too weak for ${walls} of the first ${EARLY_SECTIONS} sections. See --battles.`;
  const longest = Math.max(...waits);
  if (longest > MOST_HOURS) yield `a player waits ${longest} hours before he can pass section ${waits.indexOf(longest) + 1}`;
}
