import { ItemLO } from '#client/config/lo/ItemLO';
import type { Content } from '#tools/content/check/Content';

const CERTAIN = 10_000;

/** Players read the probabilities of a box, so they have to be the whole truth. */
export function* wrongOdds(content: Content): Generator<string> {
  for (const { id, rewardsShow } of content.rows(ItemLO)) {
    const sum = (rewardsShow ?? []).reduce((all, [, , , probability]) => all + probability, 0);
    if (rewardsShow?.length && sum !== CERTAIN) yield `ItemLO ${id}: the probabilities come to ${sum / 100}%`;
  }
}
