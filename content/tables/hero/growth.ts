/*
 * What it costs and brings to raise a hero by level, section or star, and the player by level, is
 * calculated here from the curves, one row for each step. Rows for costs stop one step before the
 * top, or leave the cost empty there, because nothing follows that could be paid for.
 */
import { HeroRollbackLO } from '#client/config/lo/HeroRollbackLO';
import { HeroSectionLO } from '#client/config/lo/HeroSectionLO';
import { HeroStarHandbookLO } from '#client/config/lo/HeroStarHandbookLO';
import { HeroUpgradeCostsLO } from '#client/config/lo/HeroUpgradeCostsLO';
import { HeroUpstarCostsLO } from '#client/config/lo/HeroUpstarCostsLO';
import { PlayerLevelUpgradeLO } from '#client/config/lo/PlayerLevelUpgradeLO';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import { at, HAND_BOOK, HERO, PLAYER } from '#content/tables/curves';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, gold, item, steps } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

/**
 * Sections count from 0. The last one still needs its row for maxLevel and attrRate, but costs
 * nothing.
 */
const lastSection = HERO.sections - 1;
/**
 * Colours are used as plain numbers, up to that of red, and go into the id: colour 3 at star 4 is
 * row 304.
 */
const colors = steps(Color.EColorTypeRed);

/**
 * attrRate is what a section adds to the base, in ten-thousandths: 0 at section 0, and with a
 * growth of 1.1 it would be 2100 at section 2. The points of the hand book rise by ever larger
 * steps, 2, 6, 12 times HAND_BOOK.points, and each fifth reward adds a ticket.
 */
export const growthTables = [
  rowsOf(
    HeroUpgradeCostsLO,
    steps(HERO.sections * HERO.levelsOfSection - 1).map((level) => ({ level, costs: [gold(at(HERO.levelGold, level))] })),
  ),
  rowsOf(
    HeroSectionLO,
    steps(lastSection, 0).map((section) => ({
      section,
      maxLevel: (section + 1) * HERO.levelsOfSection,
      costs: section < lastSection ? [item(ITEM.heroSection, at(HERO.sectionBadges, section))] : [],
      attrRate: Math.round(10000 * (HERO.sectionGrowth ** section - 1)),
    })),
  ),
  rowsOf(
    HeroUpstarCostsLO,
    colors.flatMap((color) =>
      steps(HERO.stars - 1).map((star) => ({
        id: color * 100 + star, color, star, chips: at(HERO.starChips, star), costs: [gold(at(HERO.levelGold, star * 10))],
      })),
    ),
  ),
  rowsOf(HeroStarHandbookLO, steps(HAND_BOOK.rewards).map((id) => ({
    id, starPoint: HAND_BOOK.points * id * (id + 1), rewards: id % 5 ? [diamonds(20)] : [diamonds(20), item(ITEM.gashaponTicket, 1)],
  }))),
  // A hero that starts anew gives back all he ate, badges included, from the twentieth level on a tenth less.
  rowsOf(HeroRollbackLO, [{ level: 1, rate: 10000 }, { level: 20, rate: 9000 }]),
  rowsOf(
    PlayerLevelUpgradeLO,
    steps(PLAYER.levels).map((level) => ({
      level,
      exp: level < PLAYER.levels ? at(PLAYER.exp, level) : 0,
      rewards: [diamonds(20), gold(at(HERO.levelGold, level) * 5)],
    })),
  ),
];
