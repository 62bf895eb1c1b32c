import { PerformType } from '#client/core/constant/platform';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import type { GameLabel } from '#client/extension/display/GameLabel';
import type { GameSprite } from '#client/extension/display/GameSprite';

const parts = (name: PerformType): string[] => SDKMgr.Ins.getPerformConfig(name, '').split('|');

type Look = { image: GameSprite; place: number; title: GameLabel; titled(game: string): string; desc: GameLabel; from: PerformType };

/** What the remote switches put in place of the screen's own picture and texts. */
export function takeRemoteLook({ image, place, title, titled, desc, from }: Look): void {
  const [folder, ...pictures] = parts(PerformType.WelfareGameTitleImg);
  if (folder) image.source = `${folder}/${pictures[place] ?? ''}`;
  const game = SDKMgr.Ins.getPerformConfig(PerformType.GameName, '');
  if (game) title.string = titled(game);
  const [first, ...lines] = parts(from);
  if (first || lines.length) desc.string = lines.join('\n');
}
