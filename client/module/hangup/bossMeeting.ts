import { HangUpLO } from '#client/config/lo/HangUpLO';
import { HomeMoments } from '#client/module/main/HomeMoments';
import { meetingStory } from '#client/rules/stories';

/** What the boss at the end of this section has to say. */
export const storyOfBoss = (sectionId: number): number => meetingStory(HangUpLO.get(sectionId)!.chapterID);

/** A chapter's boss wants to be seen: he waits until the player is there, and has nothing else before his eyes. */
export function awaitPlayer(begin: () => void): void {
  if (HomeMoments.Ins.isHomeFree) begin();
  else HomeMoments.Ins.add(begin);
}
