import { SDKMgr } from '#client/core/utils/SDKMgr';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';

/**
 * The gesture "back" closes what is open. For that the page keeps an entry of its history, which the gesture takes away.
 * Where nothing is open any more it stays away, so that the next "back" leaves, unless somebody goes on playing.
 */
export function answerBack(): void {
  const hold = (): void => {
    if (!isHeld(history.state)) history.pushState({ isHeld: true }, '');
  };
  // Browsers pass over entries of pages that nobody has touched.
  window.addEventListener('pointerup', hold);
  window.addEventListener('popstate', ({ state }) => {
    if (isHeld(state)) return;
    if (SDKMgr.Ins.androidBackBtn()) hold();
    else PopMgr.Ins.show(i18n('再按一次返回键退出游戏'));
  });
}

const isHeld = (state: unknown): boolean => (state as { isHeld?: boolean } | null)?.isHeld === true;
