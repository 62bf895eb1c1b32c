import { HangUpLO } from '#client/config/lo/HangUpLO';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { HomeMoments } from '#client/module/main/HomeMoments';
import { StoryModule } from '#client/module/story/StoryModule';
import { meetingStory } from '#client/rules/stories';

/** In seconds; then the boss fights without a word. */
const PATIENCE = 120;

/** What the boss at the end of this section has to say. */
export const storyOfBoss = (sectionId: number): number => meetingStory(HangUpLO.get(sectionId)!.chapterID);

/** The player sees the battle, or a reward over it, for which an introduction waits. */
export const isPlayerThere = (): boolean =>
  HomeMoments.Ins.isHomeFree || (UIMgr.Ins.isOpenAndShowed('HangUpView') && UIMgr.Ins.isOpen('CommonRewardView'));

/** A boss who hasn't had his say yet waits a while for the player to come home. */
export function awaitPlayer(sectionId: number, begin: () => void): void {
  if (isPlayerThere() || StoryModule.Ins.isKnown(storyOfBoss(sectionId))) return begin();
  let isWaiting = true;
  const meet = (): void => {
    if (!isWaiting) return;
    isWaiting = false;
    begin();
  };
  TimeMgr.Ins.callLater(PATIENCE, meet);
  HomeMoments.Ins.add(meet);
}
