import type { GameSpine } from '#client/extension/display/GameSpine';

const FOLDER = 'toyTransform/ui/finishView/spine';
const [TITLE, STARS] = ['ui_dachengjinjiang_1_01', 'ui_dachengjinjiang_1_02'];

/** The light around whoever is done. Heroes and toys share it; each hides the caption of the other, by its bone. */
export function playFinish(title: GameSpine, stars: GameSpine, hiddenCaption: string): void {
  title.setLoadCompletedHandle(() => {
    const caption = title.findBone(hiddenCaption);
    if (caption) caption.active = false;
  });
  title.source = `${FOLDER}/${TITLE}/${TITLE}`;
  title.play(TITLE, false, true);
  stars.source = `${FOLDER}/${STARS}/${STARS}`;
  stars.play(STARS, true, true);
}
