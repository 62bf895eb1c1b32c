import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { GameSprite } from '#client/extension/display/GameSprite';
import type { TabBarComponent } from '#client/extension/list/TabBarComponent';

const common = ResPathUtils.getCommonTexturePath;

/** The pictures of the tabs below a screen. */
export const TAB_LOOK = {
  background: common('tab/common_bth_cwanniu_02'),
  backgroundSelected: common('tab/common_bth_cwanniu_01'),
  foreground: common('tab/common_bth_jiantou'),
};

const LOCK = 'resources/ui/kit/icon_locked';

/** Fills a bar of tall tabs, each with its sign; `kinds` says which of them there are. Those that aren't open yet have a lock. */
export function setSignedTabs<Kind extends number>(
  tabbar: TabBarComponent,
  kinds: readonly Kind[],
  tabs: Record<Kind, { text: string; sign: string; notice?: number }>,
  isClosed = (_kind: Kind): boolean => false,
): void {
  tabbar.setData(kinds.map((index) => ({ index, text: tabs[index].text, notice: tabs[index].notice, ...TAB_LOOK })));
  kinds.forEach((kind, place) => {
    const sign = tabbar.getItemByIndex(place)?.getChildByName('sign')?.getComponent(GameSprite);
    if (sign) sign.source = isClosed(kind) ? LOCK : tabs[kind].sign;
  });
}
