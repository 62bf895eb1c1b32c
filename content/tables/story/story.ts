/*
 * Turns the prologue and the meetings into rows of spoken lines and gathers them with the opening
 * and the guide into one list of tables. Each line is joined with the name, picture and voice of
 * its speaker and with his side of the stage.
 */
import { StorySubLO } from '#client/config/lo/StorySubLO';
import type { RowOf } from '#client/config/Table';
import { firstLine, meetingStory, StorySide } from '#client/rules/story';
import { HABITATS } from '#content/tables/creeps/roster';
import { HEROES } from '#content/tables/hero/roster';
import { flowTables } from '#content/tables/story/flows';
import { MEETINGS, PROLOGUE, type Line, type Speaker } from '#content/tables/story/lines';
import { opening } from '#content/tables/story/opening';
import { rowsOf } from '#content/tables/rows';

const PROLOGUE_STORY = 1;
/** How large they stand on the stage. */
const SCALES = { [StorySide.Left]: 2.3, [StorySide.Right]: 2.5, [StorySide.Onlooker]: 1.05 };

type Figure = { npcName: string; npcUrl: string; voice: string };

function speaker(who: Speaker, chapter: number): Figure {
  if (who === 'captain') return { npcName: '小队长', npcUrl: 'summoner_1', voice: '' };
  if (who === 'boss') {
    // Chapters count from 1, so chapter 1 reads the first habitat. The prologue keeps the default
    // chapter 0, so the boss can't speak in it.
    const { boss } = HABITATS[chapter - 1]!;
    return { npcName: boss.name, npcUrl: `creep_${boss.code}`, voice: '' };
  }
  return { npcName: HEROES.find(({ family }) => family === who)!.name, npcUrl: `hero_${who}`, voice: `hero_${who}_1` };
}

function story(id: number, lines: Line[], chapter = 0): RowOf<typeof StorySubLO>[] {
  return lines.map(([who, content, aside], index) => {
    // An aside comes first: even a boss who says one stands with the onlookers.
    const side = aside ? StorySide.Onlooker : who === 'boss' ? StorySide.Right : StorySide.Left;
    return { id: firstLine(id) + index, ...speaker(who, chapter), content, flipX: side, quality: 1, scale: SCALES[side] };
  });
}

export const storyTables = [
  rowsOf(StorySubLO, [
    ...story(PROLOGUE_STORY, PROLOGUE),
    ...MEETINGS.flatMap((lines, index) => story(meetingStory(index + 1), lines, index + 1)),
  ]),
  opening,
  ...flowTables,
];
