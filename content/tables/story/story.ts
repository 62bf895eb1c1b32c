import { GuideFlowLO } from '#client/config/lo/GuideFlowLO';
import { GuideStepLO } from '#client/config/lo/GuideStepLO';
import { StorySubLO } from '#client/config/lo/StorySubLO';
import type { RowOf } from '#client/config/Table';
import { HABITATS } from '#content/tables/creeps/roster';
import { HEROES } from '#content/tables/heroes/roster';
import { MEETINGS, PROLOGUE, type Line, type Speaker } from '#content/tables/story/lines';
import { rowsOf } from '#tools/content/rows';

const PROLOGUE_STORY = 1;

/** The story before the boss of a chapter. Its lines follow from story × 100 + 1 on. */
function meetingStory(chapter: number): number {
  return 100 + chapter;
}

function speaker(who: Speaker, chapter: number): { npcName: string; npcUrl: string } {
  if (who === 'captain') return { npcName: '小队长', npcUrl: 'summoner_1' };
  if (who === 'boss') {
    const { boss } = HABITATS[chapter - 1]!;
    return { npcName: boss.name, npcUrl: `creep_${boss.code}` };
  }
  return { npcName: HEROES.find(({ family }) => family === who)!.name, npcUrl: `hero_${who}` };
}

function story(id: number, lines: Line[], chapter = 0): RowOf<typeof StorySubLO>[] {
  return lines.map(([who, content], index) => ({
    id: id * 100 + index + 1, ...speaker(who, chapter), content, flipX: who === 'boss' ? 1 : 0, quality: 1, scale: 1, voice: '',
  }));
}

export const storyTables = [
  rowsOf(StorySubLO, [
    ...story(PROLOGUE_STORY, PROLOGUE),
    ...MEETINGS.flatMap((lines, index) => story(meetingStory(index + 1), lines, index + 1)),
  ]),
  rowsOf(GuideStepLO, [{
    id: 1, condition: '', target: '', toucharea: '', operation: 'tap', lockID: 0, guideType: 1, storyID: PROLOGUE_STORY,
    offset: { x: 0, y: 0 }, tips: '点一下小怪，帮队长出手！', tipOffset: [0, 120],
  }]),
  rowsOf(GuideFlowLO, [{ id: 1, condition: '', steps: [1], nextId: 0 }]),
];
