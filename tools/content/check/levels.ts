/*
 * Walks the rows of each listed table in their order and reports where a counted column skips,
 * repeats or goes back. The last value is kept for each group, so rows of different groups may be
 * mixed, but within a group they have to stand in rising order.
 */
import { mainTables } from '#client/config/lo/mainTables';
import type { Content } from '#tools/content/check/Content';

/** Columns that count up without gaps, each for itself or within rows that share other columns. */
const LADDERS: [table: string, step: string, within?: string][] = [
  ['HeroUpgradeCostsLO', 'level'],
  ['HeroSectionLO', 'section'],
  ['HeroUpstarCostsLO', 'star', 'color'],
  ['HeroLO', 'initStar', 'subType'],
  ['HeroAwakeLO', 'awakeLevel', 'subType'],
  ['PlayerLevelUpgradeLO', 'level'],
  ['CreepLevelLO', 'level'],
  ['HangUpLO', 'id'],
  ['HangUpChapterLO', 'id'],
  ['ChampionLO', 'id'],
  ['CanyonLO', 'id'],
  ['GuildTranscriptLO', 'id'],
  ['EquipUpgradeCostsLO', 'level', 'code'],
  ['EquipUpsectionCostsLO', 'section', 'code'],
  ['HeroArtifactLO', 'sectionLevel', 'subType'],
  ['HeroArtifactUpgradeLO', 'level', 'color'],
  ['HeroArtifactSectionLO', 'id', 'code'],
  ['MagicalUpgradeLO', 'level', 'color'],
  ['MagicalUpstarLO', 'level', 'id'],
  ['MagicalPositionAttrLO', 'level', 'pos'],
  ['SummonerUpGradeLO', 'level'],
  ['SummonerUpSectionLO', 'section'],
  ['SummonerDestinyLO', 'id'],
  ['SecondAchievementLevelLO', 'level'],
  ['RuneUnlockLO', 'slot'],
  ['TrialBossBossLO', 'code'],
];

export function* gaps(content: Content): Generator<string> {
  for (const [name, step, within] of LADDERS) {
    const last = new Map<unknown, number>();
    for (const row of content.rows(mainTables[name]!) as Record<string, number>[]) {
      const group = within ? row[within] : null;
      const before = last.get(group);
      // A group may begin at 1 or below, so levels that count from 0 pass, while a first row of 3
      // is reported with 1 expected. Later rows must be one more than the row before.
      const expected = before === undefined ? Math.min(row[step]!, 1) : before + 1;
      if (row[step] !== expected) {
        yield `${name}${within ? ` with ${within} ${group}` : ''}: ${step} ${row[step]} where ${expected} should be`;
      }
      // Going on from the value found, not from the expected one, reports a gap once: 1, 2, 5, 6
      // complains about 5 alone.
      last.set(group, row[step]!);
    }
  }
}
