import { int, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class HeroSectionLO extends Table('section', {
  section: int,
  /** The level at which the next section is due. */
  maxLevel: int,
  /** From this section to the next; none at the last. */
  costs: rewardList,
  /** Ten-thousandths that all sections so far add to the attributes. */
  attrRate: int,
}) {}
