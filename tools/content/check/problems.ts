import type { Content } from '#tools/content/check/Content';
import { gaps } from '#tools/content/check/levels';
import { doubles, missingPictures } from '#tools/content/check/pictures';
import { unknownReferences } from '#tools/content/check/references';
import { impossibleRewards } from '#tools/content/check/rewards';
import { campaignLife, payableShare } from '#tools/content/economy';

const FIRST_SECTIONS = 100;

export function* problems(content: Content): Generator<string> {
  yield* unknownReferences(content);
  yield* impossibleRewards(content);
  yield* gaps(content);
  yield* missingPictures(content);
  yield* doubles();
}

/** Only for content without problems: it plays with the tables. */
export function* dullness(content: Content): Generator<string> {
  const share = payableShare(campaignLife(content, FIRST_SECTIONS));
  if (share < 0.3 || share > 0.9) {
    yield `a player can pay his next step after ${Math.round(share * 100)} % of the first ${FIRST_SECTIONS} sections: ` +
      'always or never is dull. See --economy.';
  }
}
